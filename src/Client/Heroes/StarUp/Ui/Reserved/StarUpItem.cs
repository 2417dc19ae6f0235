// Cards of a star-up that no page uses.

namespace ZovGame;

/// <summary>A hero's large card with the marks of a star-up. The page uses the small <see cref="StarUpItemMini"/>.</summary>
[Template("Prefabs/ui/StarUpItem")]
public sealed class StarUpItem : Component
{
    public required HeroItem showitem;
    public required Node Tick, Mask, mRedPoint;
    public bool canStarup;

    int eleNum;

    public int hid { get; private set; }
    public bool RedpointBack => true;

    protected override Node Tree() => new(nameof(StarUpItem), this, Card.Place(Card.Width),
        showitem = HeroItem.Make(),
        Mask = new("Mask", At.Fill(), new RoundFill { Color = Hues.Night.WithAlpha(0.5f), Radius = 24, Catches = false }) { Active = false },
        Tick = StarUpItemMini.Mark("check", Lacquer.Leaf.Face),
        mRedPoint = Skin.Icon("red_dot", At.Spot(Anchor.TopRight, 48, 48)).Node);

    public void Init(RealHeroData hero)
    {
        hid = hero.id;
        eleNum = hero.ele();
        showitem.Init(hero, showFightStatus: true);
        SetRedPoint(canStarup);
        GetBtn();
    }

    public ButtonEx GetBtn() => showitem.InitForBtn();

    public void SetMask(bool on)
    {
        Mask.Active = on;
        GetBtn().Interactable = !on;
    }

    public void SetRedPoint(bool on) => mRedPoint.Active = on;

    public void SetTick(bool on) => Tick.Active = on;

    public void SetActive(int element) => Node.Active = element == 0 || element == eleNum;

    public void SetGreenEffectEnable(bool on) { }

    /// <summary>While the hero who shall gain is being chosen.</summary>
    public void SelStarUpState()
    {
        SetTick(false);
        SetMask(false);
        SetRedPoint(canStarup);
    }

    /// <summary>While his helpers are being chosen.</summary>
    public void SelMatState(RealHeroData target)
    {
        bool helps = DataModule.GetHeroData(hid) is { } hero && target.s < target.maxStar() && HeroModule.Suits(target, hero);
        SetMask(hid != target.id && !helps);
        SetRedPoint(false);
    }

    public void SetMatFake(RealHeroData target)
    {
        var row = CreatureStarUpData.Get(target.s);
        var wanted = target.GetCopy();
        wanted.s = row.CostStar;
        showitem.InitMatFake(wanted, row.IsSameCreature);
        showitem.EleImg.Enabled = target.s != 1;
    }
}

/// <summary>The parts of a box for the hero who shall gain a star. It does nothing by itself.</summary>
[Template("Prefabs/ui/StarUpTarget")]
public class StarUpTarget : Component
{
    public required ItemHero itemHero;
    public required Node redpoint;
    public Button? btn;

    protected override Node Tree() => new(GetType().Name, this, At.Centre(156, 156),
        itemHero = ItemHero.Make(At.Fill()),
        redpoint = Skin.Icon("red_dot", At.Spot(Anchor.TopRight, 48, 48)).Node);
}

/// <summary>The same for a helper.</summary>
[Template("Prefabs/ui/StarUpMat")]
public sealed class StarUpMat : StarUpTarget
{
    public void Init() => btn = itemHero.InitForBtn();
}
