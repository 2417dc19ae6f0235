/*
 * Shows a short notice and makes room for it among those still on the screen. Show opens the
 * window, and Init fills it, measures it, hides older ones with the same text, pushes the older
 * ones away and starts the clip. The clip's closing event calls CallBackAnimation, which hides by
 * kind and not by instance.
 */
namespace ZovFramework;

/// <summary>One sentence that floats up over everything. Taps go through it, and all leave once the oldest has had its time.</summary>
[Template("Prefabs/ui/SystemTip")]
public sealed class SystemTip : ZovFrame
{
    const float Seconds = 2.2f, Gap = 16;

    static readonly Clip SystemTipShow = new(nameof(SystemTipShow), Seconds, (window, share) =>
    {
        float come = share.Between(0, 0.12f), gone = share.Between(0.88f, 1);
        // Of 2.2 seconds the arrival takes 0.26, and the note is opaque after half of that. It
        // rises from -60 to 0, and in the last 0.26 seconds on to 60 while it fades.
        FrameClips.Move(window, alpha: Math.Min(come * 2, 1 - gone), y: 60 * (Eases.OutBack(come) - 1 + gone * gone));
    })
    { Events = { new(Seconds, nameof(CallBackAnimation)) } };

    public required Text Title;
    public required Area selfrect, Note;

    protected override Node Tree()
    {
        Title = Skin.Paragraph(size: 40, color: Hues.Cream);
        var glass = new RoundFill { Color = Hues.Night, Radius = 44, Line = 5, LineColor = Hues.Mist, Catches = false };
        return new(nameof(SystemTip), this, selfrect = At.Fill(), new ClipPlayer { Clips = [SystemTipShow], Real = true },
            FrameClips.Panel(new Node("Note", Note = At.Spot(new(0.5f, 0.62f), 880, 0), glass,
                new Stack { Fits = true, Padding = new(0, 30, 0, 32) }, Title)));
    }

    public static void Show(string text) => ShowFrame(FrameEnum.SystemTip, [text]);

    public override void Init(object[] objects)
    {
        selfrect.Stretch();
        Title.Value = $"{objects[1]}";
        // The stack must fit the note to its new text now, since the shift of the older ones uses
        // Note.Height.
        Note.Node.Get<Stack>()!.Place();
        var older = ZovFrameManager.Instance!.Listed.OfType<SystemTip>().Where(tip => tip != this).ToArray();
        // Whoever taps three times need not read it three times.
        foreach (var same in older.Where(tip => tip.Title.Value == Title.Value)) same.Hide();
        // Half of both heights plus the gap keeps neighbours apart: for heights 120 and 100 the
        // shift is 110 + 16 = 126.
        foreach (var tip in older) tip.Note.Anchored += new Vector2(0, (Note.Height + tip.Note.Height) / 2 + Gap);
        anim.Play(nameof(SystemTipShow));
    }

    public void CallBackAnimation() => HideFrame(FrameEnum.SystemTip);
}
