/*
 * Shows each sum as its own label, copied from an inactive template, and stacks the labels anew in
 * each frame. Show appends to the list, so it runs from oldest to newest, and LateInFrame walks it
 * backwards to give the newest the lowest place. Labels may hang under the coins' frame instead of
 * this node, so they are destroyed here by hand.
 */
namespace ZovGame;

/// <summary>
/// The "+240" above the machine. A new one pushes the older ones up, where they shrink and fade, so that none covers another.
/// </summary>
public sealed class MachineTips : Component
{
    const float Life = 1, Line = 0.2f, Rise = 0.16f, Highest = 0.5f;

    public required NumberView addcache_text;

    readonly List<(NumberView Label, double Born)> labels = [];
    FlyResourcesFrame? coins;

    /// <summary>The sums in the air, oldest first.</summary>
    public IEnumerable<NumberView> Sums => labels.Select(sum => sum.Label);

    /// <summary>
    /// The text given to Show can use only these characters.
    /// </summary>
    public static GlyphSheet Glyphs() =>
        new(Stage.Current.Fonts, "+0123456789,. KMGBTabcdefghijklmnopqrstuvwxyz", 84, Lettering.Edged with { Low = Color.Hex(0xFFD9A0) });

    public static MachineTips At(Vector3 place, GlyphSheet glyphs)
    {
        var model = new NumberView { Glyphs = glyphs, Layer = Layers.Top, Color = Color.Hex(0xFFE066) };
        var tips = new MachineTips { addcache_text = model }.On(new Node(nameof(addcache_text), model) { Active = false });
        tips.Node.Position = place;
        return tips;
    }

    protected override void LateInFrame()
    {
        if (labels.Count > 0) coins.OrNull()?.StandOver(Node.WorldPosition);
        float free = 0;
        for (int i = labels.Count - 1; i >= 0; i--)
        {
            var (label, born) = labels[i];
            float age = (float)(Clock.Real - born) / Life;
            // A label never sinks. With the newest at 0.16 the next stands at 0.36 and shrinks to
            // 0.73, which leaves 0.51 free: beyond Highest, so a third is dropped.
            float height = Math.Max(Math.Max(label.Node.Position.Y, Rise * Eases.OutCubic(age)), free);
            if (age >= 1 || height >= Highest || !label.Exists())
            {
                // Removal shifts only the newer labels, which this backward walk has already
                // passed.
                Drop(i);
                continue;
            }
            float size = float.Lerp(1, 0.55f, height.Between(Rise, Highest));
            free = height + Line * size;
            label.Node.Position = new(0, height, 0);
            label.Node.Scale = new(size * float.Lerp(0.6f, 1, Eases.OutBack(age.Between(0, 0.14f))));
            // Age fades it in its last quarter and height from 0.32 up; the further of the two
            // counts.
            label.Color = label.Color.WithAlpha(1 - Math.Max(age.Between(0.75f, 1), height.Between(Line * 1.6f, Highest)));
        }
    }

    protected override void WhenDisabled()
    {
        while (labels.Count > 0) Drop(0);
    }

    public void Show(string text)
    {
        // Looked up for each sum, because the frame with the flying coins may come and go. Without
        // one the label hangs under this node.
        coins = ZovFrameManager.Instance?.Listed.OfType<FlyResourcesFrame>().FirstOrDefault();
        var label = addcache_text.Copy(coins?.Front.Stand ?? Node);
        label.Value = text;
        label.Node.Active = true;
        labels.Add((label, Clock.Real));
    }

    void Drop(int index)
    {
        labels[index].Label.Node.Destroy();
        labels.RemoveAt(index);
    }
}
