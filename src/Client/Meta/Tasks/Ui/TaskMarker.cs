namespace ZovGame;

/// <summary>A reward that stands on a bar: it waits, rattles in the light when it is due, and is ticked off when it is taken.</summary>
public sealed class TaskMarker : Component
{
    const float Side = 100, RattleEvery = 1.6f;

    public required Button Key;
    public required Image Picture;
    public required Node Glow, Claimed;
    public required Text Num;

    /// <summary>Its origin lies on the middle line of the bar.</summary>
    protected override Node Tree() => new(nameof(TaskMarker), this, At.Spot(Anchor.Left, 0, 0),
        Glow = new("Glow", At.Centre(0, 0, y: 66), Skin.Rays(At.Centre(190, 190), Lacquer.Sun.Face)),
        Key = Skin.Catcher(At.Centre(116, 176, y: 32), Skin.Click(), Picture = Skin.Picture(null, At.Centre(Side, Side, y: 34))),
        Claimed = new("Claimed", At.Centre(54, 54, x: 34, y: 40), new Pop(), Skin.Icon("check", At.Fill())),
        Num = Skin.Label("", 30, At.Centre(116, 40, y: -40)));

    protected override void EachFrame()
    {
        if (!Glow.Active) return;
        float share = (float)(Clock.Real / RattleEvery % 1), swing = Eases.Hump(share.Between(0.6f, 1));
        Picture.Node.Angle = 9 * swing * MathF.Sin(share * MathF.Tau * 8);
        Picture.Node.Scale = new(new Vector2(1.1f + 0.1f * swing), 1);
    }

    public void Show(Sprite? picture, bool due, bool claimed)
    {
        Picture.Sprite = picture;
        Picture.Node.Angle = 0;
        Picture.Node.Scale = Vector3.One;
        Glow.Active = due;
        Claimed.Active = claimed;
    }
}
