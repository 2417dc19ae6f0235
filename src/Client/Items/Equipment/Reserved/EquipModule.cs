// What all artifacts of a hero do, in one text. No window shows it.

using static ZovFramework.LocalModule;

namespace ZovGame;

public sealed partial class EquipModule
{
    public string GetGlobalDescReal(int cID) => DescribeArtifacts(cID, " : ", id => DataModule.GetEquip(id), real: true);
    public string GetGlobalDescFake(int cID, int lv) => DescribeArtifacts(cID, "", _ => lv, real: false);

    /// <summary>
    /// Skips the first Slots entries and empty places, whose id is 0. levelOf sets the level: the
    /// stored one of each artifact for Real, the same lv for all in Fake. Level 0 gives the
    /// not-active text instead of an effect.
    /// </summary>
    string DescribeArtifacts(int creature, string separator, Func<int, int> levelOf, bool real) => string.Concat(
        from id in GetCreatureEquip(creature).Skip(Slots)
        where id != 0
        let level = levelOf(id)
        let effect = level == 0 ? Local("not_active_equip") : GetDesc(id, level, real, showsuit: true)
        select $"{Local(EquipData.Get(id).Name)}{separator}{effect}\n");
}
