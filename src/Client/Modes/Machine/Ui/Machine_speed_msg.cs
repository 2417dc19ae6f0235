/*
 * Shows gold per second on a pill, with a badge for the multiplier when it is above 100 percent.
 * The gold text is redrawn on enabling and on MAINLV_UPDATE, while the percentage is polled each
 * frame and redrawn when its whole number changes. Each frame, once MachineModule is ready, it
 * also clears golduiFlash, so a reader of that flag must come earlier in the frame.
 */
namespace ZovGame;

/// <summary>The gold of a second, and by how much charge and battery raise it.</summary>
public sealed class Machine_speed_msg : Component
{
    public const float Height = 60, Width = 324;

    public required Text speedText, multiText;
    public required Node Badge;

    int percent = -1;

    protected override Node Tree() => Skin.Pill(At.TopRight(Width, Height), this, Skin.Icon("gold", At.Spot(Anchor.Left, 66, 66, x: 28)),
        speedText = Skin.Label("", 33, At.Inset(64, 0, 16, 2), Hues.PaleGold),
        Badge = new(nameof(Badge), At.Spot(Anchor.Right, 116, 44, x: -66),
            new Plate { Lacquer = Lacquer.Leaf, Radius = 16, Lip = 5, Shadow = false },
            multiText = Skin.OnLacquer("", 27, Lacquer.Leaf).On(At.Inset(6, 0, 6, 5)))
        { Active = false });

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.MAINLV_UPDATE, UpdateUI);
        UpdateUI();
    }

    protected override void EachFrame()
    {
        if (!MachineModule.Inited) return;
        int now = (int)(MachineModule.Instance.Multiple() * 100);
        if (now != percent) ShowPercent(now);
        GameController.Instance.golduiFlash = false;
    }

    /// <summary>
    /// The badge may still be shrinking from 1.35 to 1 when the label is disabled.
    /// </summary>
    protected override void WhenDisabled() => Badge.Scale = Vector3.One;

    public void UpdateUI() =>
        speedText.Value = string.Format(LocalModule.Local("{0}/s"),
            UITools.ShowBigNumber(MachineModule.GoldSecond(DataModule.MainLv)).TrimEnd());

    /// <summary>
    /// At 100 or less the badge goes, the pill narrows from 324 to 216 and the text ends 24 from
    /// the edge. With the badge it ends at 132, which is 8 clear of the badge: that is 116 wide
    /// around a centre 66 from the edge.
    /// </summary>
    void ShowPercent(int now)
    {
        percent = now;
        multiText.Value = $"x{now}%";
        Badge.Active = now > 100;
        speedText.Node.Area!.OffsetMax = new(Badge.Active ? -132 : -24, 0);
        Node.Area!.Width = Badge.Active ? Width : Width - 108;
        this.Tween(0.25f, t => Badge.Scale = new(new Vector2(float.Lerp(1.35f, 1, t)), 1), Eases.OutBack);
    }
}
