/*
 * Shows the progress of one count task as a bar with a prize key. The owner calls Init with the
 * task's id and the key's action; after that the slider reads the task again on enabling and on
 * each notice of a changed count or a claimed reward.
 */
namespace ZovGame;

/// <summary>How far it is to a guarantee, with the key that takes it.</summary>
public sealed class LotterySlider : Component
{
    public required Bar Slider;
    public required Button Button;
    public required Text Text, Promise;
    public required Node TagGo, GouGo;
    public required string PromiseKey;

    int id;

    public static LotterySlider Make(string promiseKey, string icon)
    {
        var bar = Skin.Bar(Lacquer.Sun, At.Bottom(38, 22));
        var slider = new LotterySlider
        {
            Slider = bar,
            Text = bar.Count,
            PromiseKey = promiseKey,
            Promise = Skin.Label("", 32, At.Top(48, 16), DrawSkin.PaleWords, align: 0),
            Button = DrawSkin.Prize(icon, Lacquer.Sun, At.Spot(Anchor.Right, 108, 108, x: -84), out var waits, out var taken),
            TagGo = waits,
            GouGo = taken,
        };
        return slider.On(At.Bottom(132, DrawSkin.BarUp, 48),
            Skin.Glass(At.Fill(), new Node("Progress", At.Inset(36, 0, 166), slider.Promise, bar), slider.Button));
    }

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.COUNTTASK_COUNTCHANGE, Refresh);
        this.Listen(NoticeEnum.COUNTTASK_REWARD, Refresh);
        Refresh();
    }

    public void Init(int id, Action onClick)
    {
        this.id = id;
        Show(id);
        Button.Clicked += onClick;
    }

    /// <summary>
    /// Without a task the last display stays. At 30 of 50 there is no mark, at 50 with L[0] = 0 the
    /// waiting mark shows, and with L[0] = 1 the taken mark, with the key locked. Before that the
    /// key stays live, so a tap can explain what is missing.
    /// </summary>
    public void Show(int id)
    {
        if (DataModule.GetRealCountTask(id) is not { } task) return;
        bool full = task.C >= task.FullCount(), taken = full && task.L[0] != 0;
        Promise.Value = string.Format(LocalModule.Local(PromiseKey), task.FullCount());
        Slider.Show(task.C, task.FullCount());
        Text.Value = taken ? "get_already" : $"{task.C}/{task.FullCount()}";
        TagGo.Active = full && !taken;
        GouGo.Active = taken;
        Button.Interactable = !taken;
    }

    void Refresh() => Show(id);
}
