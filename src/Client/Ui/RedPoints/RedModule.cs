namespace ZovGame;

/// <summary>Counts what waits for the player. Counters have dotted paths, and a path sums all that begin with it.</summary>
public sealed class RedModule : Module<RedModule>
{
    static readonly Dictionary<string, Func<int>> dict = [];

    static RedModule() => Boot.Resetting += dict.Clear;

    protected override void WhenDestroyed() => dict.Clear();

    public static void Regist(string path, Func<int> counter) => dict[path] = counter;

    public static void UnRegist(string path) => dict.Remove(path);

    /// <summary>Refreshes the dots on this path and on its prefixes.</summary>
    public static void Announce(string path) => NoticeTool.Broadcast(NoticeEnum.UPDATE_REDPOINT, path);

    public bool Contains(string path) => dict.ContainsKey(path);

    // Over a copy: a counter may be the first to ask for a module, which then registers its own.
    public int GetRedNum(string path) => Under(path).Sum(entry => entry.Value());

    static KeyValuePair<string, Func<int>>[] Under(string prefix) =>
        [.. dict.Where(entry => entry.Key.StartsWith(prefix, StringComparison.Ordinal))];

    /// <summary>One point for each hero and each piece of equipment that the player has not looked at yet.</summary>
    public static class RedPointTools
    {
        const string Heroes = "bottom.herolist.collision.", Equipment = "bottom.homeui.equipcollision.equip.";

        public static string HeroPath(int cid) => $"{Heroes}{cid}.btn";
        public static string EquipPath(int eid) => $"{Equipment}{eid}.btn";

        public static void RegistNewHero(int cid)
        {
            if (!Instance.Contains(HeroPath(cid))) LightUntil(HeroPath(cid), () => DataModule.FirstGetRewardList.Contains(cid));
        }

        public static void RegistNewEquip(int eid) => LightUntil(EquipPath(eid), () => DataModule.FirstSeeEquipList.Contains(eid));

        public static void RegistAllNewHero()
        {
            foreach (int cid in DataModule.FirstGetHeroList.Except(DataModule.FirstGetRewardList)) RegistNewHero(cid);
        }

        public static void RegistAllNewEquip()
        {
            foreach (int eid in DataModule.FirstGetEquipList.Except(DataModule.FirstSeeEquipList)) RegistNewEquip(eid);
        }

        public static void UnRegistAllNewHero() => UnRegistAll(Heroes);
        public static void UnRegistAllNewEquip() => UnRegistAll(Equipment);

        static void LightUntil(string path, Func<bool> seen)
        {
            Regist(path, () => seen() ? 0 : 1);
            Announce(path);
        }

        static void UnRegistAll(string prefix)
        {
            foreach (var (path, _) in Under(prefix)) UnRegist(path);
        }
    }
}
