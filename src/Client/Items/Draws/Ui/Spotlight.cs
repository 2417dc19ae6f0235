/*
 * Stages what happens above the cards. Deal brings the machine back and rattles it; Present puts a
 * hero or dust in its place, with name, stars, ribbon and light according to rarity. Both begin
 * with Clear, which ends the animations of the previous guest and empties the stage. Shown keeps
 * the rarity of the present guest for callers to compare.
 */
namespace ZovGame;

/// <summary>The plinth above the cards. The machine deals from it, and then makes way for whoever was turned.</summary>
public sealed class Spotlight : Component
{
    public const float Floor = 1060;

    const float FigureHeight = 640, CheerSeconds = 1.1f;
    const int Dust = -1, Legendary = 2;

    /// <summary>Gold over the violet wall would be beige.</summary>
    static readonly Color Sunrise = Color.Hex(0xFF8A4C);
    /// <summary>
    /// Indexed by rarity from 0 to 2; a higher rarity would need a ribbon here, or Present would
    /// run past the end.
    /// </summary>
    static readonly string[] Ribbons = ["sky", "plum", "sun"];

    public required CapsuleMachine Machine;
    public required Node Stand, Guest, Rarity, NameRibbon, Burst;
    public required Text RarityText, NameText;
    public required StarParentUI Stars;
    public required Rays Rays;
    public required Image Aura;
    public required RoundFill Flash;

    /// <summary>The rarity of whoever stands there; nobody and dust count less than any hero.</summary>
    public int Shown { get; private set; } = Dust;

    /// <summary>
    /// Flash comes last, so that it lies over the whole scene, and does not catch taps.
    /// </summary>
    protected override Node Tree() => new(nameof(Spotlight), this, At.Fill(),
        Aura = Skin.Glow(At.Spot(Anchor.Bottom, 2000, 2000, y: Floor + 300), Color.None),
        DrawSkin.Scene("heroes", Floor, Rays = DrawSkin.PaleRays(),
            Stand = new("Stand", At.Centre(0, 0), Machine = CapsuleMachine.Make("heroes", At.Centre(0, 0))),
            Burst = Celebration.Confetti(At.Centre(0, 0, y: -100)),
            Guest = new("Guest", At.Centre(0, 0), new Pop()),
            NameRibbon = Skin.Ribbon("coral", At.Centre(600, 96, y: -76), new Pop(),
                NameText = Skin.Title("", 56, At.Inset(60, 0, 60, 6)),
                Stars = StarParentUI.Make(At.Bottom(56, -58), 56)),
            Rarity = Skin.Ribbon("sun", At.Centre(640, 110, y: 720), new Pop(), RarityText = Skin.Title("", 68, At.Inset(70, 0, 70, 6)))),
        Flash = new RoundFill { Color = Color.None, Catches = false }.On(At.Fill(-200)));

    /// <summary>
    /// Dust is decided before rarity, so a creature with a DustNum above 0 gives -1 whatever its
    /// Rare says.
    /// </summary>
    public static int RarityOf(CreatureData creature) => creature.DustNum > 0 ? Dust : (int)creature.Rare;

    /// <summary>The machine is back, and rattles out the next cards.</summary>
    public void Deal()
    {
        Clear();
        Shown = Dust;
        Stand.Active = true;
        Aura.Color = Color.None;
        Rays.Color = Color.White.Fade(0.22f);
        Machine.Rattle();
    }

    public void Present(CreatureData creature, int star)
    {
        Clear();
        Shown = RarityOf(creature);
        bool hero = Shown != Dust;
        // Dust has rarity -1 but is lit and framed like rarity 0, which also keeps the index into
        // Ribbons valid.
        int rare = Math.Max(Shown, 0);
        Component figure = hero
            ? Skin.Figure("big/" + Path.GetFileName(creature.PrefabPath), At.Centre(FigureHeight, FigureHeight, y: FigureHeight / 2 - 10))
            : Skin.Icon("dust", At.Centre(320, 320, y: 150)).Swaying();
        figure.Node.Parent = Guest;
        NameText.Value = creature.Name;
        Stars.StarByLv(hero ? (int)creature.MaxStar : 0, star);
        RarityText.Value = hero ? $"EquipQua_{rare}" : string.Format(LocalModule.Local("ui_draw_dust{0}"), (int)creature.DustNum);
        Rarity.Get<Image>()!.Sprite = Art.Kit($"ribbon_{Ribbons[rare]}");
        Guest.Active = NameRibbon.Active = Rarity.Active = true;
        // Grows with the square of the rarity: 0, 4 and 16 for rarities 0, 1 and 2.
        foreach (var confetti in Burst.AllBelow<Particles>()) confetti.Emit(4 * rare * rare);
        Aura.Color = rare == Legendary ? Sunrise : DrawSkin.Light(rare).Fade(0.3f + 0.35f * rare);
        Rays.Color = DrawSkin.Light(rare).Mix(Color.White, 0.3f).Fade(0.4f + 0.3f * rare);
        if (rare == Legendary) this.Tween(0.45f, share => Flash.Color = Hues.Cream.Fade(0.7f * (1 - share)), Eases.OutQuad, real: true);
        if (hero) Cheer(figure.Node.GetBelow<Animator>()!);
    }

    void Clear()
    {
        // Must precede the resets: a flash tween still running would colour the screen again, and
        // a delayed "idle" would reach a figure already destroyed.
        StopAll();
        Flash.Color = Color.None;
        while (Guest.Children.Count > 0) Guest.Children[^1].DestroyNow();
        Stand.Active = Guest.Active = NameRibbon.Active = Rarity.Active = false;
    }

    /// <summary>
    /// Only for heroes, because the dust icon is not given an Animator here.
    /// </summary>
    void Cheer(Animator hero)
    {
        hero.Play("special");
        After(CheerSeconds, () => hero.Play("idle"), real: true);
    }
}
