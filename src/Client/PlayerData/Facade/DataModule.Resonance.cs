/*
 * Keeps the state of the resonance as whole entries of the document: a switch, a level, a list of
 * spaces and two dictionaries of heroes. An absent entry reads as closed, level 1 or an empty
 * collection. The setters store what they are given without checking it and queue no notice, so a
 * screen that shows these values has to be refreshed by the caller.
 */
using static ZovGame.Saved;

namespace ZovGame;

// The slots, heroes and shared level of the resonance.
public sealed partial class DataModule
{
    /// <summary>
    /// The switch is kept as a number: 0 is closed, and whatever else is stored reads as open.
    /// </summary>
    public static bool GetCanOpenResonance() => Read(Key_OpenResonance, 0) != 0;
    public static void SetCanOpenResonance(bool open) => Write(Key_OpenResonance, open ? 1 : 0);

    public static int GetResonanceLevel() => Read(Key_ResonanceLevel, 1);
    public static void SetResonanceLevel(int lv) => Write(Key_ResonanceLevel, lv);

    public static List<ResonanceSpaceData> GetResonanceSpaceDataList() => Read<List<ResonanceSpaceData>>(Key_ResonanceSpaceList, []);
    public static void SetResonanceSpaceDataList(List<ResonanceSpaceData> spaces) => Write(Key_ResonanceSpaceList, spaces);

    public static Dictionary<string, RealHeroData> GetCrystalSacrificeList() =>
        Read<Dictionary<string, RealHeroData>>(Key_CrystalSacrificeDic, []);
    public static void SetCrystalSacrificDic(Dictionary<string, RealHeroData> heroes) => Write(Key_CrystalSacrificeDic, heroes);

    public static Dictionary<string, RealHeroData> GetResonanceHeroDic() => Read<Dictionary<string, RealHeroData>>(Key_ResonanceHeroDic, []);
    public static void SetResonanceHeroDic(Dictionary<string, RealHeroData> heroes) => Write(Key_ResonanceHeroDic, heroes);

    /// <summary>Replaces what an earlier hero of the same id has left behind.</summary>
    public static void AddResonanceHero(string key, RealHeroData hero) => SetResonanceHeroDic(new(GetResonanceHeroDic()) { [key] = hero });

    public static void RemoveResonanceHero(string key)
    {
        var heroes = GetResonanceHeroDic();
        heroes.Remove(key);
        // The dictionary is written back whole, even when the key was absent and nothing was
        // removed.
        SetResonanceHeroDic(heroes);
    }
}
