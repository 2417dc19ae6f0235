namespace ZovGame;

/// <summary>A hero's place on an errand's note: a plus, or his face.</summary>
public sealed class ErrandSeat : Component
{
    public const float Side = 128;

    public required Button Key;
    public required Node Well, Portrait;
    public required Image Plus, Face;

    protected override Node Tree()
    {
        Key = Skin.Catcher(At.Centre(Side, Side), Skin.Click(), this,
            Well = Skin.Well(At.Fill()),
            Plus = Skin.Icon("plus", At.Fill(34)),
            Portrait = new(nameof(Portrait), At.Fill(4), new Pop(), new RoundFill { Color = Hues.Mist, Radius = 26, Line = 4, Catches = false },
                new Node("View", At.Fill(4), new Mask { Radius = 22 }, Face = Skin.Picture(null, At.Inset(-14, -24, -14, -4)))));
        Key.Node.Active = false;
        return Key.Node;
    }

    public void Show(RealHeroData? hero)
    {
        Plus.Node.Active = hero == null;
        Portrait.Active = hero != null;
        if (hero != null) Face.SetSmallIconWithConfigId(hero.c);
    }
}
