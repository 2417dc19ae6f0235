/*
 * Receives debug commands as events and changes the player's data. Send raises the GM event, the
 * GM handler checks Allowed, and ActiveCmd passes the number and text to Obey, which reads the
 * value and picks the method. Most changes go through Change, which puts the writes into one
 * upload and logs or follows up in its callback. Text that can't be read throws, and ActiveCmd
 * turns that into a tip on the screen.
 */
using System.Globalization;

namespace ZovGame;

/// <summary>The entries of the debug window, and the commands of the same numbers.</summary>
public enum GMCommand
{
    /// <summary>
    /// The numbers are the positions of GMFrame's entries, so a new command must go in at the same
    /// place in both: Diamonds is 12 here, and entry 12 there is Set diamonds.
    /// </summary>
    Drop, Everything, MachineCount, ResetMachine, GoldHours, DeviceId, HeroLevel, HeroStar, MainLevel, EquipLevel, ShowFps,
    KeepTeamOnly, Diamonds, Gold, EmptyBag, ClearResonance, Dust, NewStart, Nothing, TowerFloor, Material, ServerError,
}

/// <summary>Carries out the developers' commands. A value that no table has a row for is held at the nearest that one has.</summary>
public sealed class GMModule : Module<GMModule>
{
    const string Done = "设置成功";
    const int NotAllowed = -1, MaterialCount = 1000;
    const float MostHours = 1_000_000, MostMachines = 1_000_000;

    /// <summary>Multiplies the machine's gold.</summary>
    public float MachineCount = 1;

    /// <summary>In a debug build, or where the server has granted it: no client can write that flag.</summary>
    public static bool Allowed => SDK_Configs.GM || Saved.Read(DataModule.Key_Gm, 0) > 0;

    /// <summary>
    /// Goes by way of the event, so the check in the GM handler applies to this caller too.
    /// </summary>
    public static void Send(GMCommand command, string value = "") => EventModule.Instance.HandleEvent(EventEnum.GM, (int)command, value);

    /// <summary>A text that is not the number asked for changes nothing.</summary>
    public void ActiveCmd(int index, string val)
    {
        // Only unreadable or too large numbers become a tip; any other exception passes on to the
        // caller.
        try
        {
            Obey((GMCommand)index, val);
        }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            SystemTip.Show(error.Message);
        }
    }

    /// <summary>
    /// Expects the command number as an int and its text as a string. Returns -1 when not allowed,
    /// otherwise 0, even if the text was refused with a tip.
    /// </summary>
    [Handles(EventEnum.GM)]
    static int GM(object[] objs)
    {
        if (!Allowed) return NotAllowed;
        Instance.ActiveCmd((int)objs[0], (string)objs[1]);
        return 0;
    }

    /// <summary>
    /// A number without a case here does nothing.
    /// </summary>
    void Obey(GMCommand command, string text)
    {
        // Holds a whole number within the limits: for a hero level, 0 becomes 1 and a number past
        // the table's count becomes that count. Text such as abc throws.
        int Number(int least = 0, int most = int.MaxValue) => Math.Clamp(int.Parse(text, CultureInfo.InvariantCulture), least, most);
        // MaxNumber prefers a number to NaN, so NaN and -3 both become 0; an infinite value is
        // held at the maximum.
        float Real(float most) => Math.Min(float.MaxNumber(float.Parse(text, CultureInfo.InvariantCulture), 0), most);

        switch (command)
        {
            case GMCommand.Drop: Grant(ItemTools.GetDrops(Drop(Number()))); break;
            case GMCommand.Everything: GrantEverything(); break;
            case GMCommand.MachineCount: SetMachineCount(Real(MostMachines)); break;
            case GMCommand.GoldHours: PourGold(Real(MostHours)); break;
            case GMCommand.DeviceId: QuitAs(text); break;
            case GMCommand.HeroLevel: SetHeroLevels(Number(1, CreatureLevelData.GetNum())); break;
            case GMCommand.HeroStar: SetHeroStars(Number(1)); break;
            case GMCommand.MainLevel: SetMainLevel(Number(1)); break;
            case GMCommand.EquipLevel: SetEquipLevels(Number(1)); break;
            case GMCommand.KeepTeamOnly: Change(KeepTeamOnly); break;
            case GMCommand.Diamonds: Change(() => DataModule.Diamond = Number()); break;
            case GMCommand.Gold:
                // Gold is a BigInteger, so amounts beyond an int are accepted; negative ones
                // become 0.
                Change(() => DataModule.Gold = BigInteger.Max(BigInteger.Parse(text, CultureInfo.InvariantCulture), 0));
                break;
            case GMCommand.EmptyBag: Change(EmptyBag); break;
            case GMCommand.ClearResonance: ClearResonance(); break;
            case GMCommand.Dust or GMCommand.NewStart: Change(() => DataModule.Dust = Number()); break;
            case GMCommand.TowerFloor: SetTowerFloors(Number()); break;
            case GMCommand.Material: Grant([new(Item(Number()), MaterialCount)], Done); break;
            // The lowest limit is int.MinValue here, so negative codes pass unchanged.
            case GMCommand.ServerError: ServerModule.Instance.PostErrorTest(Number(int.MinValue)); break;
        }
    }

    /// <summary>
    /// A FormatException is thrown on purpose: it is one of the two kinds that ActiveCmd shows as a
    /// tip.
    /// </summary>
    static int Drop(int id) => DropData.Has(id) ? id : throw new FormatException($"There is no drop {id}.");

    /// <summary>Anything that is counted. A hero is not: a thousand of him would be a thousand stars.</summary>
    static int Item(int id) =>
        id == ItemTools.ID_Gold || ItemTools.KindOf(id) is { KeyPath.Length: > 0 } ? id : throw new FormatException($"There is no material {id}.");

    /// <summary>
    /// Hands the write to one upload, with a callback that logs the line and then runs the
    /// follow-up. An empty line logs nothing.
    /// </summary>
    static void Change(Action write, string line = Done, Action? then = null) => EventModule.Instance.InOneUpload(write, () =>
    {
        if (line != "") Log.Debug(line);
        then?.Invoke();
    });

    static void Grant(List<ItemObj> items, string line = "") =>
        Change(() => ItemModule.Instance.GetDrop(items), line, () => GetItemsFrame.ShowAny(items));

    /// <summary>
    /// One of each hero and each piece of gear, given in a single drop so that they share one
    /// upload.
    /// </summary>
    static void GrantEverything()
    {
        var ids = CreatureData.All.Where(row => row.isHero).Select(row => row.ID).Concat(EquipData.GetKeys());
        Change(() => ItemModule.Instance.GetDrop([.. ids.Select(id => new ItemObj(id, 1))]), line: "");
    }

    /// <summary>
    /// The value is set before the notice, because the windows read it again when they hear of it.
    /// </summary>
    void SetMachineCount(float count)
    {
        MachineCount = count;
        NoticeTool.Broadcast(NoticeEnum.GM_UPDATE_MACHINE_COUNT);
    }

    static void PourGold(float hours)
    {
        Change(() => MachineModule.Instance.HarvestGroundGoldByTime(hours), line: "");
        ZovFrame.HideFrame(FrameEnum.GMFrame);
    }

    /// <summary>
    /// An empty text leaves the stored id as it was, but the app still quits.
    /// </summary>
    void QuitAs(string deviceId)
    {
        ZovFrame.HideFrame(FrameEnum.GMFrame);
        if (deviceId != "") StorageModule.SaveStruct(StorageKey.GM_DeviceID, deviceId);
        Stage.Device.Quit();
    }

    static void SetHeroLevels(int level) => ChangeHeroes(hero => hero.level = level, Done + level);

    /// <summary>
    /// Each hero is held at his own most: asking for 5 gives 3 to a hero whose MaxStar is 3.
    /// </summary>
    static void SetHeroStars(int star) => ChangeHeroes(hero => hero.s = Math.Min(star, CreatureData.Get(hero.c).MaxStar), Done + star);

    /// <summary>
    /// Changes each hero and writes him back under his own id, all within one upload.
    /// </summary>
    static void ChangeHeroes(Action<RealHeroData> change, string line) => Change(() =>
    {
        foreach (var hero in DataModule.GetHeroDataDic().Values)
        {
            change(hero);
            DataModule.SetHeroData(hero.id, hero);
        }
    }, line);

    static void ClearResonance()
    {
        Log.Debug("正在 clear共鸣英雄 。。。");
        Change(ResonanceModule.Instance.ClearResonanceHeros, "clear共鸣英雄 成功！");
    }

    /// <summary>
    /// The analytics value is sent in the follow-up, where it reads the level back from DataModule.
    /// </summary>
    static void SetMainLevel(int level) => Change(() => DataModule.MainLv = level, Done + level,
        () => ThinkingModule.Instance.UserData(UserDataOp.UserSet, new() { ["latest_main_lv"] = DataModule.MainLv }));

    /// <summary>
    /// Touches only gear with a level above 0, and holds each piece at its own MaxLevel: 50 becomes
    /// 30 where that is 30.
    /// </summary>
    static void SetEquipLevels(int level) => Change(() =>
    {
        foreach (var piece in EquipData.All.Where(piece => DataModule.GetEquip(piece.EquipID) > 0))
            DataModule.SetEquip(piece.EquipID, Math.Min(level, piece.MaxLevel));
    }, Done + level);

    /// <summary>
    /// Removes the heroes whose ids are not in the team list: with heroes 1, 2, 3 and a team of 2,
    /// heroes 1 and 3 go.
    /// </summary>
    static void KeepTeamOnly()
    {
        foreach (int id in DataModule.GetHeroDataDic().Values.Select(hero => hero.id).Except(DataModule.GetTeamList()))
            HeroModule.Instance.RemoveHero(id);
    }

    /// <summary>
    /// Sets the count of each item to 0.
    /// </summary>
    static void EmptyBag()
    {
        foreach (var item in DataModule.GetItems())
        {
            DataModule.SetItem(item.ID, 0);
            Log.Debug($"{item.ID}");
        }
    }

    /// <summary>
    /// Gives each tower the same floor, held at the number of rows in DustFightData; 0 is accepted.
    /// </summary>
    static void SetTowerFloors(int floor) => Change(() =>
    {
        foreach (var tower in Tower.All) DataModule.SetSpTaskLv(tower.Type, Math.Min(floor, DustFightData.GetNum()));
    });
}
