/*
 * Shows one place of a party; DispatchItem keeps one hidden as a template, copies it for each
 * element asked for and fills the copies through Show.
 */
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
            Portrait = Slot.Cameo(At.Fill(4), radius: 26, Face = Skin.Picture(null, Slot.CloseUp(Side - 8))));
        Portrait.Add<Pop>();
        // Hides the template; DispatchItem.ShowItemUIInfo switches each copy on.
        Key.Node.Active = false;
        return Key.Node;
    }

    public void Show(RealHeroData? hero)
    {
        // Null means a free place.
        Plus.Node.Active = hero == null;
        Portrait.Active = hero != null;
        if (hero != null) Face.SetSmallIconWithConfigId(hero.c);
    }
}
