/*
 * Turns entries of HeroStarUpModule's list into cells and sends taps back to it. The list item
 * sits on the same node as its StarUpItemMini: Init looks up the entry for an index and translates
 * its state into the marks of the cell, while the cell itself knows nothing of the module. A tap
 * goes to AddHero and a long press opens the hero's details. Cells are filled again and again for
 * other heroes, so each Init has to set every mark anew.
 */
namespace ZovGame;

/// <summary>One entry of the star-up list.</summary>
public sealed class StarUpListItemVirtual : Component, VirtualListItem
{
    public required StarUpItemMini starupitem;

    /// <summary>
    /// Set by a long press and cleared only by the next push, so that the click which may follow
    /// the long press does not also choose the hero.
    /// </summary>
    bool heldLong;

    public int indexItem { get; private set; }

    static HeroStarUpModule Stars => HeroStarUpModule.Instance;

    public static StarUpListItemVirtual Make()
    {
        var cell = StarUpItemMini.Make(At.Centre(156, 156));
        return cell.Node.Add(new StarUpListItemVirtual { starupitem = cell });
    }

    protected override void WhenCreated()
    {
        starupitem.button.Pushed += () => heldLong = false;
        starupitem.button.Clicked += OnItemClick;
        starupitem.button.OnLongPress += ShowDetail;
    }

    public void Init(int index)
    {
        // The index is kept even when the entry is gone; the cell then goes on showing its former
        // hero.
        indexItem = index;
        // Helpers leave the document before the list hears of it.
        if (Stars.StarUpListItemDatas.ElementAtOrDefault(index) is not { HeroData: { } hero } entry) return;
        // Has to come before ShowRedPoint, which lights the point only if canStarup is set too.
        starupitem.canStarup = entry.redpoint;
        starupitem.Init(hero);
        starupitem.ShowRedPoint(entry.state == StarUpItemState.Normal);
        starupitem.SetTargetSelect(entry.state == StarUpItemState.SelectStarUp);
        starupitem.SetMatSelect(entry.state is StarUpItemState.SelectMat or StarUpItemState.SelectMat2);
        // Comes after Init, because the choice of the mask depends on the stars that Init stores.
        starupitem.SetMask(entry.state == StarUpItemState.Mask);
        // The halo marks heroes who can still be picked as helpers, so it needs a chosen target as
        // well as a normal state.
        starupitem.ShowBgLight(entry.state == StarUpItemState.Normal && Stars.ExistUpStarHero);
    }

    void OnItemClick()
    {
        // The hero may have left the roster since the cell was filled, so he is looked up again at
        // the click.
        if (heldLong || DataModule.GetHeroData(starupitem.hid) is not { } hero) return;
        if (hero.IsDispatchInUpStarUI) ZovFrame.ShowTips("", "Now is dispatching, not selected as material.");
        else Stars.AddHero(hero.id);
    }

    void ShowDetail()
    {
        heldLong = true;
        if (DataModule.GetHeroData(starupitem.hid) != null) HeroDetailFrame.Show(starupitem.hid, "H");
    }
}

/// <summary>A hero's cell with his stars below it, and the marks of a star-up: chosen, helping, able to help, of no use.</summary>
public sealed class StarUpItemMini : Component
{
    public required ItemHero showitem;
    public required StarParentUI Stars;
    public required ButtonEx button;
    public required Node SelectDisplayTargets, SelectDisplayMats, bgLight;
    public required Node[] Masks;
    public bool canStarup;

    /// <summary>
    /// Kept from Init for SetActive, which filters cells by element without a further look at the
    /// hero.
    /// </summary>
    int eleNum;
    (int Most, int Lit) stars;

    public int hid { get; private set; }
    public bool RedpointBack => true;

    public static StarUpItemMini Make(Area at)
    {
        var cell = new StarUpItemMini
        {
            showitem = ItemHero.Make(At.Fill()),
            Stars = StarParentUI.Make(At.Bottom(34, -28), 34),
            button = new(),
            bgLight = Halo(Lacquer.Leaf.Light),
            SelectDisplayTargets = Mark("star_up", Lacquer.Sun.Face),
            SelectDisplayMats = Mark("check", Lacquer.Leaf.Face),
            // Plain frames, frames with a half step, and the last frame.
            Masks = [Veil(0.5f), Veil(0.55f), Veil(0.6f)],
        };
        return cell.On([at, new Image(), cell.button, Skin.Click(),
            cell.bgLight, cell.showitem, .. cell.Masks, cell.SelectDisplayTargets, cell.SelectDisplayMats, cell.Stars]);

        static Node Halo(Color color) => new("Halo", At.Fill(-8), new RoundFill { Color = color, Radius = 36, Catches = false });

        static Node Veil(float alpha) =>
            new("Mask", At.Fill(), new RoundFill { Color = Hues.Night.WithAlpha(alpha), Radius = 28, Catches = false });
    }

    /// <summary>A ring in a color round a dimmed cell, and a sign in its middle.</summary>
    public static Node Mark(string icon, Color ring) => new("Chosen", At.Fill(-2),
        new RoundFill { Color = Lacquer.Ink.WithAlpha(0.4f), Radius = 34, Line = 8, LineColor = ring, Catches = false },
        new Node("Sign", At.Centre(92, 92), new Pop(), Skin.Icon(icon, At.Fill())))
    { Active = false };

    public void Init(RealHeroData hero)
    {
        hid = hero.id;
        eleNum = hero.ele();
        showitem.Init(hero, isFightState: true);
        // The row of stars is rebuilt only if its length or the lit count differs from what the
        // cell already shows. This saves work when a cell is handed to a similar hero.
        if (stars == (hero.maxStar(), hero.s)) return;
        stars = (hero.maxStar(), hero.s);
        Stars.StarByLv(stars.Most, stars.Lit);
    }

    public void SetTargetSelect(bool on) => SelectDisplayTargets.Active = on;

    public void SetMatSelect(bool on) => SelectDisplayMats.Active = on;

    /// <summary>A masked cell is deaf and keeps its colors: they tell its star.</summary>
    public void SetMask(bool on)
    {
        ShowMask(on);
        button.Enabled = !on;
    }

    public void ShowMask(bool on)
    {
        // Picks the one mask whose strength fits the hero's frame: star 4 gives mask 0, star 5
        // gives mask 1, and star 10 falls through to mask 2. At most one mask is on, and with on
        // false all go off.
        int shown = stars.Lit switch { 1 or 2 or 4 or 6 or 8 => 0, 3 or 5 or 7 or 9 => 1, _ => 2 };
        for (int i = 0; i < Masks.Length; i++) Masks[i].Active = on && i == shown;
        // The hat stands out of the masks.
        showitem.icon.Color = on ? Hues.Mist.Mix(Hues.Night, 0.35f) : Color.White;
    }

    public void ShowBgLight(bool on) => bgLight.Active = on;

    public void ShowRedPoint(bool on) => showitem.SetRed(on && canStarup);

    /// <summary>
    /// Element 0 stands for no filter and shows every cell.
    /// </summary>
    public void SetActive(int element) => Node.Active = element == 0 || element == eleNum;

    public void SetGreenEffectEnable(bool on) { }
}
