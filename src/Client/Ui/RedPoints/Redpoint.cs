/*
 * Shows its image while the counters under its path sum to more than zero. The sum is not kept but
 * taken anew on enabling, on a new path, on a day change and on a matching announcement.
 */
namespace ZovGame;

/// <summary>The dot on a button that shows while something waits under its path.</summary>
[Template("Prefabs/ui/redpoint")]
public sealed class Redpoint : Component
{
    public string path = "";

    public bool Lit => RedModule.Instance.GetRedNum(path) > 0;

    protected override Node Tree() => new("redpoint", this, At.Spot(Anchor.TopRight, 48, 48), new Pop(),
        new Image { Sprite = Art.Icon("red_dot"), Catches = false });

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.UPDATE_REDPOINT, Handler);
        // A new day brings tries, gifts and cups back, and nobody announces them.
        this.Listen(NoticeEnum.UPDATE_DAYS, UpdateUI);
        UpdateUI();
    }

    public static void CreatePoint(Node parent, string path, out Node point)
    {
        point = ObjTools.CreateFromTemplate(parent, "Prefabs/ui/redpoint")!;
        point.Area!.Anchored = Vector2.Zero;
        point.Get<Redpoint>()!.UpdatePath(path);
    }

    public void UpdateUI()
    {
        if (Node.Get<Image>() is not { } image) return;
        bool lit = Lit;
        // Pops only on the step from dark to lit, so the old state is read before the next line
        // overwrites it.
        if (lit && !image.Enabled && Live) Node.Get<Pop>()?.Play();
        image.Enabled = lit;
    }

    public void UpdatePath(string newpath)
    {
        path = newpath;
        UpdateUI();
    }

    void Handler(object[] payload)
    {
        // Announcing a.b.c refreshes the dots at a.b and a.b.c, but not one at a.b.c.d.
        if (((string)payload[0]).StartsWith(path, StringComparison.Ordinal)) UpdateUI();
    }
}
