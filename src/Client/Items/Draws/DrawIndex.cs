namespace ZovGame;

/// <summary>The numbers by which the constants table names the seven kinds of draw.</summary>
public static class DrawIndex
{
    public static int FreeHero => Con.Int(Con.One_DailyFreeLotteryID);
    public static int AdHero => Con.Int(Con.One_AdLotteryID);
    public static int OneHero => Con.Int(Con.One_PayLotteryID);
    public static int TenHeroes => Con.Int(Con.Ten_LotteryID);

    /// <summary>Itself a drop: this one rolls no pool.</summary>
    public static int AdPiece => Con.Int(Con.One_AdLotteryID_Equip);
    public static int OnePiece => Con.Int(Con.One_PayLotteryID_Equip);
    public static int TenPieces => Con.Int(Con.Ten_LotteryID_Equip);

    public static bool IsFree(int index) => index == FreeHero || index == AdHero;

    public static int Times(int index) => index == TenHeroes || index == TenPieces ? LotteryModule.Ten : 1;
}
