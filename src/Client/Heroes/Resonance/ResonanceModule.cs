namespace ZovGame;

/// <summary>Lends the level of the best heroes, the crystal heroes, to those who stand in its slots.</summary>
public sealed partial class ResonanceModule : Module<ResonanceModule>
{
    public const int CrystalSacrificeCount = 4, Nobody = -1, AllElements = 0;

    const int UnlockRow = 7;

    readonly List<int> crystalSacrificeId = [];

    /// <summary>The color of a level that is lent.</summary>
    public Color ColorLv { get; } = Color.Hex(0xFFBC00);
    public int LevelResonance => DataModule.GetResonanceLevel();
    public bool IsOpenResonance => DataModule.GetCanOpenResonance();
    /// <summary>The main level must be above it.</summary>
    public int UnlockLevel => SpTaskUIData.Get(UnlockRow).UnlockLevel;

    /// <summary>The heroes who may be put into a slot.</summary>
    public List<RealHeroData> RealHeroIdList { get; private set; } = [];
    /// <summary>Those of them who are of the element <see cref="ScreenNum"/>.</summary>
    public List<RealHeroData> ResonanceSelectList { get; private set; } = [];
    public int ScreenNum { get; set; }
    public int CurSelectHeroId { get; set; } = Nobody;
    public int CurSelectSpaceId { get; set; } = Nobody;

    /// <summary>The highest level first. The first reading after a start chooses them, and saves.</summary>
    public IReadOnlyList<int> CrystalSacrificeId
    {
        get
        {
            if (crystalSacrificeId.Count < CrystalSacrificeCount) GenerateCrystalSacrifice();
            return crystalSacrificeId;
        }
    }

    static EventModule Events => EventModule.Instance;

    protected override void WhenEnabled() => this.Listen(NoticeEnum.UPDATE_CRYSTALSACRIFICE, Handler);

    /// <summary>
    /// Frees heroes who resonate without a slot. Called by the login: <c>Init</c> can come where a write would break the digest.
    /// </summary>
    public void CheckAllHerosDataValid()
    {
        Log.Debug("共鸣数据校对 CheckAllHerosDataValid");
        var seated = DataModule.GetResonanceSpaceDataList().Select(space => space.idRealHero).ToHashSet();
        foreach (var hero in DataModule.GetHeroDataDic().Values.Where(hero => hero.isResonance))
        {
            if (IsOpenResonance && seated.Contains(hero.id))
            {
                Log.Debug("共鸣槽位有记录，无需重置");
                continue;
            }
            if (!IsOpenResonance) Log.Debug("没开启共鸣却有英雄正在共鸣，需要重置");
            Log.Debug($"共鸣记录里找不到该英雄，重置为不共鸣, Hero : {hero}");
            RemoveResonanceHero($"{hero.id}");
        }
    }

    public void CheckOpenResonance() => Events.InOneUpload(() =>
    {
        bool open = UnlockLevel < DataModule.MainLv && DataModule.HeroCount > CrystalSacrificeCount;
        if (open != IsOpenResonance) DataModule.SetCanOpenResonance(open);
        RefreshSacrificeAndSpace();
    });

    public Dictionary<string, RealHeroData> GetCrystalSacrificeDic() => DataModule.GetCrystalSacrificeList();

    public void RefreshSacrificeAndSpace()
    {
        if (!IsOpenResonance) return;
        GenerateCrystalSacrifice();
        RefreshSpaceData();
    }

    /// <summary>After a hero's own level has changed: chooses anew if that can have moved the shared level.</summary>
    public void FollowLevel(RealHeroData hero)
    {
        if (hero.level > LevelResonance || (hero.isCrystalSacrifice && hero.level < LevelResonance)) RefreshSacrificeAndSpace();
    }

    /// <summary>After heroes were used up: one who is gone lends no level.</summary>
    public void ReplaceGoneCrystals()
    {
        if (IsCrystalGone([.. DataModule.GetHeroDataDic().Values])) RefreshSacrificeAndSpace();
    }

    /// <summary>The same for a forecast: gives the records the levels that will count when only they are left. Nothing is saved.</summary>
    public void ForetellLevels(List<RealHeroData> left)
    {
        if (!IsOpenResonance || !IsCrystalGone(left)) return;
        var crystals = BestOf(left);
        foreach (var guest in left.Where(hero => hero.isResonance))
        {
            guest.isResonance = !crystals.Contains(guest);
            guest.lentThen = LentBy(crystals);
        }
    }

    /// <summary>
    /// Chooses the four with the highest own level; the last of them gives the shared one. With fewer heroes that stays as it was.
    /// </summary>
    public void GenerateCrystalSacrifice()
    {
        if (!IsOpenResonance)
        {
            Log.Debug("GetCanOpenResonance false");
            return;
        }
        Events.InOneUpload(() => HeroModule.Instance.WithOnePowerSum(ChooseCrystals), () =>
        {
            Log.Debug($"设置共鸣等级成功{LevelResonance}");
            NoticeTool.Broadcast(NoticeEnum.UPDATE_RESONANCELEVEL);
        });
    }

    public void AddResonanceHero(string key, RealHeroData value, Action? success) => Events.InOneUpload(() =>
    {
        value.isResonance = true;
        if (DataModule.GetHeroData(value.id) != null) DataModule.SetHeroData(value.id, value);
        else Log.Debug("CAN FIND REAL_HERO_DATA id : " + key);
        DataModule.AddResonanceHero(key, value);
    }, success);

    public void RemoveResonanceHero(string key)
    {
        if (!DataModule.GetResonanceHeroDic().ContainsKey(key)) Log.Debug("CAN FIND REAL_HERO_DATA IN ResonanceHeroDic, ID : " + key);
        if (DataModule.GetHeroData(int.Parse(key)) is not { } hero)
        {
            Log.Debug("CAN FIND REAL_HERO_DATA IN HeroDataDic, ID : " + key);
            Log.Debug("移除共鸣英雄失败,列表里没有该英雄!");
            return;
        }
        hero.isResonance = false;
        DataModule.SetHeroData(hero.id, hero);
        DataModule.RemoveResonanceHero(key);
    }

    /// <summary>Closes the resonance and frees everybody. For the workshop.</summary>
    public void ClearResonanceHeros() => Events.InOneUpload(() =>
    {
        DataModule.SetResonanceHeroDic([]);
        foreach (var hero in DataModule.GetHeroDataDic().Values.Where(hero => hero.isResonance || hero.isCrystalSacrifice))
        {
            hero.isResonance = hero.isCrystalSacrifice = false;
            DataModule.SetHeroData(hero.id, hero);
        }
        resonanceSpaceDataList = [];
        InitSpaceDatas();
        DataModule.SetCanOpenResonance(false);
        crystalSacrificeId.Clear();
    });

    public static bool MayJoin(RealHeroData hero) => hero is { isResonance: false, isCrystalSacrifice: false, isDisPatch: false };

    public void RefreshRealHeroDataList() => RealHeroIdList = [.. DataModule.GetHeroDataDic().Values.Where(MayJoin)];

    public void RefreshHeroListSelect() =>
        ResonanceSelectList = RealHeroIdList.FindAll(hero => ScreenNum == AllElements || hero.ele() == ScreenNum);

    public HeroDetailUIData GetResonanceUIData(RealHeroData rhdata, bool hasResonance) =>
        HeroDetailUIData.Of(rhdata, hasResonance ? rhdata.GetBaseInfoResonance() : rhdata.GetBaseInfo());

    /// <summary>Asks whether the chosen hero shall take the chosen slot.</summary>
    public void HandleResonance()
    {
        if (CurSelectSpaceId == Nobody || DataModule.GetHeroData(CurSelectHeroId) is not { } hero) return;
        var before = GetResonanceUIData(hero, hasResonance: false);
        var after = GetResonanceUIData(hero, hasResonance: true);
        HeroResonanceAskFrame.Show(before, after, CurSelectSpaceId);
    }

    void Handler()
    {
        GenerateCrystalSacrifice();
        HeroModule.Instance.AnnounceRoster();
    }

    void ChooseCrystals()
    {
        var heroes = DataModule.GetHeroDataDic().Values;
        var crystals = BestOf(heroes);
        foreach (var hero in heroes)
        {
            bool crystal = crystals.Contains(hero);
            if (hero.isCrystalSacrifice == crystal && !(crystal && hero.isResonance)) continue;
            if (crystal && hero.isResonance)
            {
                hero.isResonance = false;
                DataModule.RemoveResonanceHero($"{hero.id}");
            }
            hero.isCrystalSacrifice = crystal;
            DataModule.SetHeroData(hero.id, hero);
        }

        crystalSacrificeId.Clear();
        crystalSacrificeId.AddRange(crystals.Select(hero => hero.id));
        DataModule.SetCrystalSacrificDic(crystals.ToDictionary(hero => $"{hero.id}"));
        Log.Debug($"crystalSacrifice >>>[{string.Join(',', crystals.Select(hero => hero.c))}]");
        DataModule.SetResonanceLevel(LentBy(crystals));
    }

    bool IsCrystalGone(List<RealHeroData> left) => GetCrystalSacrificeDic().Values.Any(crystal => !left.Exists(hero => hero.id == crystal.id));

    static List<RealHeroData> BestOf(IEnumerable<RealHeroData> heroes) =>
        [.. heroes.OrderByDescending(hero => hero.level).Take(CrystalSacrificeCount)];

    int LentBy(List<RealHeroData> crystals) => crystals.Count == CrystalSacrificeCount ? crystals[^1].level : LevelResonance;
}
