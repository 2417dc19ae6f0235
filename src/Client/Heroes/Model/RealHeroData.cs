using System.Text.Json.Serialization;

namespace ZovGame;

/// <summary>One owned hero as it is saved; all the rest follows from the row of its creature.</summary>
public sealed partial class RealHeroData
{
    public int id;
    /// <summary>The creature.</summary>
    public int c;
    /// <summary>The hero's own level, whatever the resonance lends it.</summary>
    public int level;
    /// <summary>The star.</summary>
    public int s;
    public bool isDisPatch;
    /// <summary>What the resonance lends at the time that a comparison shows, if that is not now. It is never saved.</summary>
    internal int? lentThen;

    public bool isResonance { get; set; }
    public bool isCrystalSacrifice { get; set; }

    /// <summary>The level that counts. It is stored before <see cref="level"/>, which therefore wins when the record is read.</summary>
    public int l
    {
        get => isResonance ? lentThen ?? ResonanceModule.Instance.LevelResonance : level;
        set => level = value;
    }

    [JsonInclude]
    public bool IsDispatchInUpStarUI => HeroStarUpModule.Instance.DispatchingIDList.Contains(id);

    CreatureData Row => CreatureData.Get(c);

    public int ele() => Row.Element;
    public int career() => Row.Career;
    public int maxStar() => Row.MaxStar;
    public int rare() => Row.Rare;

    public BaseInfo GetBaseInfo() => Identity(l, s);
    public BaseInfo GetBaseInfoResonance() => Identity(ResonanceModule.Instance.LevelResonance, s);

    /// <summary>The combat power.</summary>
    public BigInteger GetCE() => CalculateTool.CalculateCE(Con.Int("FormulaID_CE"), [l, s, rare()]);

    public override string ToString() => $"""
        <id>{id}</id>
        <creatureId>{c}</creatureId>
        <isResonance>{isResonance}</isResonance>
        <isCrystalSacrifice>{isCrystalSacrifice}</isCrystalSacrifice>
        <level>{level}</level>
        <l>{l}</l>
        <star>{s}</star>
        <isDisPatch>{isDisPatch}</isDisPatch>
        <IsDispatchInUpStarUI>{IsDispatchInUpStarUI}</IsDispatchInUpStarUI>
        """;

    BaseInfo Identity(int lv, int star) => new()
    {
        id = id,
        creatureID = c,
        Lv = lv,
        star = star,
        physiqueIDIndex = IDTools.GetPhysicsID(c, star),
    };
}
