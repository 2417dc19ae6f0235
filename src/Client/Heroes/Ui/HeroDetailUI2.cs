namespace ZovGame;

/// <summary>A hero's card above his values: one side of a comparison on paper.</summary>
public sealed partial class HeroDetailUI2 : Component
{
    /// <summary>The place that it needs; a level limit adds a <see cref="Line"/>.</summary>
    public const float Width = 340, Height = 530, Line = 62;

    public required HeroItem Item;
    public required Text HpText, AtkText, DefText, CEText;
    public Text? MaxLvText;

    /// <param name="gain">Writes the values in green.</param>
    public static HeroDetailUI2 Make(Area at, bool withMaxLv = false, bool gain = false)
    {
        var ink = gain ? Color.Hex(0x27823A) : Hues.Words;
        var panel = new HeroDetailUI2
        {
            Item = HeroItem.Make(),
            HpText = Amount(),
            AtkText = Amount(),
            DefText = Amount(),
            CEText = Amount(),
            MaxLvText = withMaxLv ? Amount() : null,
        };
        var limit = panel.MaxLvText is { } level
            ? Skin.Well(At.Top(Line - 6), Skin.Label("ui_starup_cap", 28, At.Inset(16, 0, 104), Hues.Quiet, align: 0), level)
            : null;
        return panel.On(at, new Node("Card", At.Top(Card.Height), panel.Item),
            new Node("Values", At.Inset(top: Height - 4 * Line), new Stack { Gap = 6 }, limit,
                Row("fight", panel.CEText), Row("health", panel.HpText), Row("attack", panel.AtkText), Row("defence", panel.DefText)));

        TextEx Amount() => Skin.Label("", 38, At.Inset(70, 0, 20), ink, align: 1);

        static Node Row(string icon, Text amount) =>
            Skin.Well(At.Top(Line - 6), Skin.Icon(icon, At.Spot(Anchor.Left, 50, 50, x: 38)), amount);
    }

    public void Init(HeroDetailUIData data)
    {
        Item.Init(data.rhdata, showFightStatus: false);
        MaxLvText?.Value = $"{data.maxLv}";
        HpText.Value = Full(data.maxhp);
        AtkText.Value = Full(data.atk);
        DefText.Value = Full(data.def);
        // As on the hero's own page: the other values count his gear too.
        CEText.Value = $"{data.ceNum + HeroModule.GearPower(data.rhdata.c)}";

        // One level adds three percent, and "10 K" would become "10 K".
        static string Full(BigInteger value) => value.ToString("N0", LocalModule.Numbers);
    }
}
