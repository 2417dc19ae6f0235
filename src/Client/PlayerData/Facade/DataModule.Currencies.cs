using static ZovGame.Saved;

namespace ZovGame;

// What the player can spend, and the counters that the top bar shows.
public sealed partial class DataModule
{
    /// <summary>The stored gold and what the machine has made since. Writing it stores all of it.</summary>
    public static BigInteger Gold
    {
        get => BigInteger.Parse(Read(Key_Gold, "0")) + GoldCache - GoldFolded;
        set
        {
            if (MachineModule.Inited && GoldCache != GoldFolded) MachineModule.Instance.StoreCollection();
            WriteLocal(Key_GoldCache, "0");
            GoldFolded = 0;
            Write(Key_Gold, value.ToString(), NoticeEnum.GOLD);
        }
    }

    public static BigInteger GoldCache
    {
        get => BigInteger.Parse(ReadLocal(Key_GoldCache, "0"));
        set
        {
            WriteLocal(Key_GoldCache, value.ToString());
            NoticeTool.Broadcast(NoticeEnum.GOLD);
        }
    }

    /// <summary>The part of the cache that the stored gold holds already, while its save is under way or has failed.</summary>
    public static BigInteger GoldFolded
    {
        get => BigInteger.Parse(ReadLocal(Key_GoldFolded, "0"));
        set => WriteLocal(Key_GoldFolded, value.ToString());
    }

    /// <summary>A common divisor, not a quotient. Every report has it, so a level without a row must not make it throw.</summary>
    public static long GoldTime => FloorFightData.GetData(MainLv) is { } level
        ? long.CreateSaturating(BigInteger.GreatestCommonDivisor(Gold, CalculateTool.Calculate2BigInt(MainLv, level.GoldSecond)))
        : 0;

    public static BigInteger Power
    {
        get => BigInteger.Parse(Read(Key_Power, "0"));
        set
        {
            WriteLocal(Key_PowerCache, "0");
            Write(Key_Power, value.ToString(), NoticeEnum.POWER);
        }
    }

    public static int Exp
    {
        get => Read(Key_Exp, 0) + ExpCache;
        set
        {
            ExpCache = 0;
            Write(Key_Exp, value, NoticeEnum.Exp);
        }
    }

    public static int ExpCache { get => ReadLocal(Key_ExpCache, 0); set => WriteLocal(Key_ExpCache, value); }

    public static int Diamond
    {
        get => Read(Key_Diamond, 0);
        set
        {
            Write(Key_Diamond, value, NoticeEnum.DIAMOND);
            RedModule.Announce("bottom.lottery");
        }
    }

    public static int Dust { get => Read(Key_Dust, 0); set => Write(Key_Dust, value, NoticeEnum.DUST); }
    public static int Egg { get => Read(Key_Egg, 0); set => Write(Key_Egg, value, NoticeEnum.EGG); }
    public static int CollectEgg { get => Read(Key_CollectEgg, 0); set => Write(Key_CollectEgg, value, NoticeEnum.COLLECT_EGG); }
    public static int Battery { get => Read(Key_battery, 0); set => Write(Key_battery, value, NoticeEnum.BATTERY); }
    public static int Achieve { get => Read(Key_Achieve, 0); set => Write(Key_Achieve, value); }
    public static int AdNum { get => Read(Key_adnum, 0); set => Write(Key_adnum, value, NoticeEnum.AD_NUM); }
    public static int FreeAd { get => Read(Key_freead, 0); set => Write(Key_freead, value, NoticeEnum.FREE_ADNUM); }

    /// <summary>The last day without advertisements, or -1.</summary>
    public static int SkipAdTime { get => Read(Key_SkipAdTime, -1); set => Write(Key_SkipAdTime, value); }

    public static bool SkipAd() => SkipAdTime != -1 && TimeModule.Instance.Days <= SkipAdTime;
}
