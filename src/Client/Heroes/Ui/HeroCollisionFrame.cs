/*
 * Fills a scroll with three parts, one per rarity, and opens HeroCollectFrame for a tapped card.
 * Init first gives each part its final height and then deals the cards as a chain of coroutines:
 * each part calls back when it is done, which starts the next lower rarity. Only when the last
 * part is finished does Loaded become true, which allows the window to close and lets the scroll
 * glide to a waiting reward.
 */
namespace ZovGame;

/// <summary>Every hero there is, by rarity; those whom the player has not met are pale.</summary>
[Template("Prefabs/ui/HeroCollisionFrame")]
public sealed class HeroCollisionFrame : PaperSheet
{
    const int LastHero = 6199;
    const float GlideSeconds = 0.6f;

    public required HeroCollisionPart SRPart, RPart, NPart;
    public required Scroll Cards;

    public Button BackBtn => Cross;
    public bool Loaded { get; private set; }

    protected override (string, string?)? Quip => ("pepper", "ui_collection_quip");

    protected override Node Tree() => Frame("ui_heroes_collection",
        Cards = Skin.Scroll(At.Inset(20, 64, 20, 28), 0,
            SRPart = HeroCollisionPart.Make(), RPart = HeroCollisionPart.Make(), NPart = HeroCollisionPart.Make()));

    public override void Init(object[] objects)
    {
        // Rows above LastHero are left out. A lookup gives an empty sequence for a rarity without
        // rows, so the calls below need no check.
        var byRarity = CreatureData.All.Where(row => row.ID <= LastHero).ToLookup(row => (int)row.Rare);
        // The position in this array is the number of the rarity, so the order matters.
        HeroCollisionPart[] parts = [NPart, RPart, SRPart];
        foreach (var (rare, part) in parts.Index()) part.SetHeight(byRarity[rare].Count());
        // Starts with the highest rarity, SRPart at 2, and counts down; -1 means that all are
        // dealt.
        Fill(parts.Length - 1);

        void Fill(int rare)
        {
            Loaded = rare < 0;
            if (Loaded) ShowFirstReward();
            else Run(parts[rare].Init(rare, [.. byRarity[rare]], () => Fill(rare - 1)));
        }
    }

    protected override void Leave()
    {
        // Closing is refused while cards are still being dealt.
        if (Loaded) Hide();
    }

    /// <summary>The red point that led here may belong to a card far below the legends.</summary>
    void ShowFirstReward()
    {
        // Leaves the scroll alone if the player has already moved it or if no point is lit.
        if (Cards.Offset > 0 || Cards.Node.AllBelow<Redpoint>().FirstOrDefault(point => point.Lit) is not { } first) return;
        // Both middles are brought into the scroll's own space. The difference is positive if the
        // point lies below the middle of the view, and is then the way to scroll.
        float belowMiddle = Cards.Node.ToLocal(Cards.Node.Area!.Middle).Y - Cards.Node.ToLocal(first.Node.Area!.Middle).Y;
        Cards.Glide(Math.Clamp(belowMiddle, 0, Cards.Range), GlideSeconds);
    }
}

/// <summary>The heroes of one rarity under their ribbon.</summary>
public sealed class HeroCollisionPart : Component
{
    const int Columns = 4;
    const float OriginHeight = 230, RowGap = 110;

    public required Node RareUIParent, ItemParent, ItemTemplate;

    public int rare { get; private set; }

    public static HeroCollisionPart Make()
    {
        var part = new HeroCollisionPart
        {
            RareUIParent = new("RareUIParent", [At.Spot(Anchor.Top, 440, 74, y: -50), .. Card.Rarities(42)]),
            ItemParent = new("ItemParent", At.Inset(top: 146),
                new Grid { Cell = new(Card.Width, Card.Height), Gap = new(34, RowGap), Columns = Columns, Align = 0.5f }),
            ItemTemplate = HeroItem.Make(named: true).Node,
        };
        // The template only serves to be copied; Deal switches each copy on.
        part.ItemTemplate.Active = false;
        return part.On(At.Top(OriginHeight), part.RareUIParent, part.ItemParent, part.ItemTemplate);
    }

    /// <summary>Before the cards come, so that the scroll has its length from the start.</summary>
    public void SetHeight(int dataCount)
    {
        // Rounds up to whole rows: 9 cards make (9 + 3) / 4 = 3 rows, and the height is 2 * 110 +
        // 3 * 244 + 230 = 1182.
        int rows = (dataCount + Columns - 1) / Columns;
        Node.Area!.Height = (rows - 1) * RowGap + rows * Card.Height + OriginHeight;
    }

    /// <summary>Deals one card a frame.</summary>
    public IEnumerator<Wait> Init(int rare, List<CreatureData> datas, Action finishCB)
    {
        this.rare = rare;
        var met = DataModule.FirstGetHeroList;
        // The rarity is also the index of the ribbon, so it has to match the order in
        // Card.Rarities.
        RareUIParent.Children[rare].Active = true;
        foreach (var creature in datas)
        {
            Deal(creature, met.Contains(creature.ID));
            yield return Wait.Frame;
        }
        // Runs after the last card, or at once for an empty list, so the chain goes on either way.
        finishCB();
    }

    void Deal(CreatureData creature, bool met)
    {
        var cell = ItemTemplate.Copy(ItemParent);
        cell.Name = $"HeroItem_{creature.ID}";
        cell.Active = true;
        // A made-up hero with the creature's highest star and the highest level which that star
        // allows. He has no place in the roster and is also what the detail window is given.
        var best = new RealHeroData
        {
            c = creature.ID,
            s = creature.MaxStar,
            level = PhysiqueStarData2.Get(IDTools.GetPhysicsID(creature.ID, creature.MaxStar)).LevelUpMax,
        };
        var card = cell.Get<HeroItem>()!;
        card.Init(best, showFightStatus: false);
        card.NameText.Lettering = Lettering.Display;
        card.NameText.Color = met ? Hues.Words : Hues.Quiet;
        card.InitForBtn().Clicked += () => HeroCollectFrame.Show(best);
        if (!met)
        {
            card.ShowMask(true, creature.MaxStar);
            // Follows ShowMask, so that white is the portrait's final color; the pale look then
            // goes on every picture in the cell.
            card.IconImg.Color = Color.White;
            foreach (var picture in cell.AllBelow<Image>()) picture.Look = Slot.Missing;
        }
        else
        {
            Redpoint.CreatePoint(cell, RedModule.RedPointTools.HeroPath(creature.ID), out var point);
            // Below the career's mark.
            point.Area!.Anchored = new(-4, -74);
        }
    }
}
