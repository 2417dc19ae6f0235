using System.Text;
using System.Text.Json;

namespace ZovGame;

/// <summary>The arithmetic of composite ids, the weighted pick, and ids that are still free.</summary>
public static partial class IDTools
{
    /// <summary>What an id is multiplied by to make room for a star behind it.</summary>
    public const int StarDigits = 100;

    const int SkillDigits = 100;
    const int LeastLongID = 100_000, MostLongID = 999_999;

    /// <summary>The skill of the group that a hero of this level has unlocked last; 0 for none.</summary>
    public static int GetSkillID(int skillGroupID, int lv)
    {
        if (skillGroupID < 1) return 0;
        var group = SkillGroupData.Get(skillGroupID);
        int skill = 0;
        for (int i = 0; i < group.IDArray.Length && group.IDArray[i] > 0 && lv >= group.LvArray[i]; i++) skill = group.IDArray[i];
        return skill;
    }

    public static int GetSkillGroupID(int skillID) => skillID / SkillDigits;
    public static int GetPhysicsID(int creatureID, int star) => CreatureData.Get(creatureID).PhysicsGroupID * StarDigits + star;
    public static bool IsSelf(int fromIndex, int toIndex) => fromIndex == toIndex;
    public static bool IsSameSide(int fromIndex, int toIndex) => IsEnemy(fromIndex) == IsEnemy(toIndex);
    public static int ThemeIndex(int themeID) => ThemeData.Get(themeID).Index;

    /// <summary>Four digits of creature and two of star; a shorter id is the creature itself, with one star.</summary>
    public static int GetCreatureIdFromLongID(int longID, out int star)
    {
        while (longID > MostLongID) longID /= 10;
        (int creature, star) = longID < LeastLongID ? (longID, 1) : Math.DivRem(longID, StarDigits);
        return creature;
    }

    public static int RandPick(Xfloat[] list) => RandPick(Xfloat.ConvertArray(list));

    /// <summary>An index, each as likely as its weight.</summary>
    public static int RandPick(float[] list)
    {
        float roll = RandomTools.Range(0, list.Sum());
        for (int i = 0; i < list.Length; i++)
        {
            if (roll <= list[i]) return i;
            roll -= list[i];
        }
        Log.Error("RandPick(float[]) Error");
        return 0;
    }

    /// <summary>The entry of an index row for a theme, which is given as its position or as its item id.</summary>
    public static int IndexFinal(int indexID, int index)
    {
        if (index > ItemData.Get(ItemTools.Item_ItemIndex).MinID) index -= ItemData.Get(ItemTools.GetIDType(index)).MinID + 1;
        return IndexData.Get(indexID).IDArray[index];
    }

    /// <summary>The lowest id without a record, or -1 when all are taken.</summary>
    public static int GetNewHeroID() => FreeId(DataModule.HeroDataStr, ConfigInGame.MaxCreatureNumber);

    public static string GetUniqueTimestamp() => $"{CoreDataModule.Instance.Gid}@{TimeModule.Instance.NowTickUtcMilliSecond}";

    public static string TryPraseCpOrderID_receipt(string? receipt) => string.IsNullOrEmpty(receipt) ? "null" : Or(receipt, () =>
    {
        string? payload = receipt;
        foreach (string key in (string[])["Payload", "json", "developerPayload", "developerPayload"])
        {
            payload = Json.Parse(payload)[key]?.TextForm;
            if (payload != null) continue;
            Log.Error("No " + key);
            return null;
        }
        return TryPraseCpOrderID_developerPayload(Encoding.UTF8.GetString(Convert.FromBase64String(payload)));
    });

    public static string TryPraseCpOrderID_developerPayload(string payload) =>
        Or(payload, () => Json.Parse(payload)["zovgameOrderID"]?.TextForm);

    static int FreeId(Func<int, string> keyOf, int limit)
    {
        var document = CoreDataModule.Instance;
        for (int id = 1; id < limit; id++)
            if (!document.Have(keyOf(id)) || document.IsCleaned(keyOf(id))) return id;
        Log.Error("无法分配新ID");
        return -1;
    }

    /// <summary>What can be read out of a text from the store, or else that text.</summary>
    static string Or(string text, Func<string?> read)
    {
        try { return read() ?? text; }
        catch (Exception error) when (error is JsonException or FormatException or InvalidCastException) { return text; }
    }

    static bool IsEnemy(int index) => BattlefieldModule.Instance.GetCreatureRuntime(index)!.baseInfo.ctype == CreatureType.enimy;
}
