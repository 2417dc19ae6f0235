/*
 * Shows one hero's portrait in the album and passes the choice on. Init sets path and lock,
 * dresses the card and hooks Choose to the toggle. From then on a switch shows or hides the tick,
 * and switching on hands the path to the parent window. The toggle of a hero who has not joined is
 * disabled.
 */
namespace ZovGame;

/// <summary>One portrait to choose from; that of a hero who has not joined stands in the shade.</summary>
[Template(Path)]
public sealed class PlayerIconItem : Component
{
    public const string Path = "Prefabs/ui/icon/PlayerIconItem";

    public required PortraitCard Card;
    public required Node Mask, Tick;
    public required Toggle _toggle;

    ModifyIconUI parent = null!;

    public Image Icon => Card.Picture;
    public string IconPath { get; private set; } = "";

    protected override Node Tree()
    {
        var glow = new RoundFill { Color = Lacquer.Sun.Face, Radius = 42, Line = 4, Catches = false };
        var chosen = new Node("Chosen", At.Fill(), new Pop(), new Node("Glow", At.Fill(-14), glow));
        _toggle = new() { Mark = chosen };
        return new(nameof(PlayerIconItem), this, At.Centre(PortraitCard.Width, PortraitCard.Height), _toggle, new Image(), new ToggleSound(),
            chosen,
            Card = PortraitCard.Make(At.Fill()),
            Tick = new("Tick", At.Spot(Anchor.BottomRight, 92, 92, x: -24, y: 30), new Pop(),
                Skin.Icon("check", At.Fill()))
            { Active = false },
            Mask = Skin.Icon("lock", At.Spot(Anchor.BottomRight, 68, 68, x: -40, y: 44)).Node);
    }

    public void Init(string iconPath, bool isActive, ModifyIconUI ui)
    {
        parent = ui;
        IconPath = iconPath;
        Mask.Active = !isActive;
        _toggle.Enabled = isActive;
        Card.Show(iconPath);
        if (!isActive)
        {
            // Card.Show has just set ground and rim by rarity, so the plain ones have to come
            // after it.
            Card.Ground.Sprite = Art.Kit("card_0");
            Card.Rim.Sprite = Art.Kit("card_rim_0");
            Icon.Color = Color.Hex(0x6F6394);
        }
        // Hooked before IsOn is set, so that the portrait in use gets its tick and becomes the
        // parent's starting choice. Choose needs parent and IconPath, which are therefore set
        // above.
        _toggle.Changed += Choose;
        _toggle.IsOn = isActive && IconPath == DataModule.IconPath;
    }

    void Choose(bool on)
    {
        Tick.Active = on;
        // Going off leaves the parent's choice alone, so it does not matter whether the old card
        // goes off before or after the new one goes on.
        if (on) parent.SetTempIconPath(IconPath);
    }
}
