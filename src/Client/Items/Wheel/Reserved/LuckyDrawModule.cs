// The home page has no marks for a spin that can be paid, nor for a prize of the long run that waits.

namespace ZovGame;

public sealed partial class LuckyDrawModule
{
    public const string RED_POINT_PATH_AFFORD = "spin.afford", RED_POINT_PATH_ACCUMULATION = "spin.accumulation";

    bool canAffordDraw, canCanGetAccumulation;

    public void CheckCanAffordDraw()
    {
        bool affordable = DataModule.Diamond >= Price(SingleCost);
        if (affordable == canAffordDraw) return;
        canAffordDraw = affordable;
        if (affordable) RedModule.Regist(RED_POINT_PATH_AFFORD, RedPointActive);
        else RedModule.UnRegist(RED_POINT_PATH_AFFORD);
        Light(RED_POINT_PATH_AFFORD_SPIN, affordable);
    }

    public void CheckAccumulationCanGet()
    {
        bool waiting = DataModule.LuckyDrawAccumulationList.Contains((int)LuckyDrawAccumulationState.AVAILIBLE);
        if (waiting == canCanGetAccumulation) return;
        canCanGetAccumulation = waiting;
        Light(RED_POINT_PATH_ACCUMULATION, waiting);
    }
}
