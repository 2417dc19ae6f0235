/*
 * Builds the page of one hero and keeps it up to date. Make sets up the tree, then an Init fills
 * it: show writes what belongs to the creature and his star, and ShowDesc writes level, figures
 * and skill rows. The figures come from newInfo, which Init and LvUpUpdate set and which ShowDesc,
 * Total, EquipInit and ShowCE read, so an Init has to come first. The power is summed from the
 * gear cells as they stand, so EquipInit goes before ShowCE. A press on a skill row reaches
 * Select, which puts that row's text below the rows.
 */
namespace ZovGame;

/// <summary>A whole screen about one hero: himself among his gear above, his values and skills on a paper below.</summary>
public sealed class HeroDetailUI : Component
{
    /// <summary>
    /// PaperTop is the upper edge of the paper counted from the foot of the screen: 850 high plus a
    /// margin of 24 gives 874. What stands above the paper is placed from it, so a change of
    /// PaperHeight moves hero, stars and gear along.
    /// </summary>
    const float PaperHeight = 850, PaperTop = PaperHeight + 24, KeysHeight = 160, GearSize = 130, GearStep = 152, ValueWidth = 252;
    const float ValueHeight = 104;
    /// <summary>
    /// These counts also fix which place of the creature's gear list each cell shows: 0 to 2 are
    /// the slots, 3 and 4 the artifacts.
    /// </summary>
    const int Slots = 3, Artifacts = 2;

    /// <summary>The sky, by half the stored star.</summary>
    public static readonly Color[] ColotBg =
        [Color.Hex(0x7FA3C8), Color.Hex(0x4AA3F0), Color.Hex(0x9A62F0), Color.Hex(0xF5862E), Color.Hex(0xF2627A), Color.Hex(0x3CCFC0)];

    public required Text NameText, CareerText, EleText, hero_desc, LvText, HpText, AtkText, DefText, RangeText, CEText;
    public required Text HpRate, AtkRate, DefRate, SkillDetailText;
    public required Image CareerImg, EleImg;
    public required Plinth IconImg;
    public required Daylight ColorBg;
    public required StarParentUI ShowStar;
    public required Button RareParent;
    public required SkillDetailItem SPDetailItem, SkillDetailItem1, SkillDetailItem2;
    public required SingleEquipItem[] singleEquipItems;
    public required GlobalEquipItem[] globalEquipItems;
    /// <summary>The strip at the foot of the paper, 960 by 160, for the keys of the window.</summary>
    public required Node Keys;

    /// <summary>
    /// Set by Init(int) and Reset, but not by the Init that takes the hero's data. LvUpUpdate looks
    /// the hero up by it.
    /// </summary>
    int id;
    /// <summary>
    /// The figures on show. After LvUpUpdate its level may be higher than the hero's stored one.
    /// </summary>
    BaseInfo newInfo = new();
    /// <summary>
    /// Null until the first Select. It outlives a redraw, so the reader's chosen skill stays open
    /// while levels are tried.
    /// </summary>
    SkillDetailItem? curItem;
    bool isCollectFrame;

    SkillDetailItem[] SkillRows => [SPDetailItem, SkillDetailItem1, SkillDetailItem2];

    /// <param name="top">The room to leave above the name.</param>
    /// <param name="keys">What stands in <see cref="Keys"/>.</param>
    public static HeroDetailUI Make(float top = 40, params ReadOnlySpan<Thing?> keys)
    {
        var panel = new HeroDetailUI
        {
            ColorBg = new Daylight { Horizon = PaperTop + 90 }.On(At.Fill()),
            IconImg = Plinth.Make(At.Spot(Anchor.Bottom, 640, 640, y: PaperTop + 410)),
            ShowStar = StarParentUI.Make(At.Bottom(64, PaperTop + 56), 64),
            EleImg = Skin.Picture(null, At.TopLeft(84, 84, x: 32, y: 16)),
            CareerImg = Skin.Picture(null, At.TopLeft(84, 84, x: 116, y: 16)),
            NameText = Skin.Title("", 64, At.TopLeft(540, 78, x: 216), align: 0),
            EleText = Caption(),
            CareerText = Caption(),
            CEText = new(),
            hero_desc = Skin.Words("", 32, At.Top(84, 124, 60), Color.White),
            RareParent = Skin.Catcher(At.BottomLeft(250, 70, x: 44, y: PaperTop + 22), [Skin.Click(), .. Card.Rarities(30)]),
            singleEquipItems = [.. Enumerable.Range(0, Slots).Select(i => SingleEquipItem.Make(Gear(Anchor.BottomRight, -1, i)))],
            globalEquipItems = [.. Enumerable.Range(0, Artifacts).Select(i => GlobalEquipItem.Make(Gear(Anchor.BottomLeft, 1, i + 0.5f)))],
            LvText = Skin.Title("", 48, At.Inset(20, 0, 20, 8)),
            HpText = Amount(),
            AtkText = Amount(),
            DefText = Amount(),
            RangeText = Amount(),
            HpRate = Grade(),
            AtkRate = Grade(),
            DefRate = Grade(),
            SPDetailItem = SkillDetailItem.Make(At.Top(SkillDetailItem.Height, 0, 14)),
            SkillDetailItem1 = SkillDetailItem.Make(At.Top(SkillDetailItem.Height, 0, 14)),
            SkillDetailItem2 = SkillDetailItem.Make(At.Top(SkillDetailItem.Height, 0, 14)),
            SkillDetailText = Skin.Words("", 29, At.Top(30, 0, 24), Hues.Cream, align: 0),
            Keys = new("Keys", [At.Bottom(KeysHeight, 36, 32), .. keys]),
        };
        // A hat or a pair of ears may pass behind it.
        panel.hero_desc.Lettering = Lettering.Edged;
        // One group for the three rows, so that choosing one gives up the other. It must itself be
        // hung on the panel below.
        var choice = new ToggleGroup();
        foreach (var row in panel.SkillRows) row.Toggle.Group = choice;
        // The order runs from back to front: sky, hero, then the head with its words, and the
        // paper last.
        return panel.On([At.Fill(), choice, panel.ColorBg, panel.IconImg, panel.Head(top), panel.ShowStar, panel.RareParent,
            .. panel.singleEquipItems, .. panel.globalEquipItems, panel.Paper()]).Named(nameof(HeroDetailUI));
    }

    /// <summary>A ribbon opposite that of the rarity, for a window with something to say about the figures.</summary>
    public static Node Remark(string key) => Skin.Ribbon("plum", At.BottomRight(268, 70, 40, PaperTop + 22), Skin.Title(key, 30, At.Inset(30, 0, 30, 6)));

    /// <summary>A dark ground as high as a skill's text, whose pale grey could not be read on paper.</summary>
    public static Node Slate(Text text, float sides)
    {
        // The text takes the height of its words, and the fitting stack then grows from 0 to that
        // height plus 14 above and 16 below. The text is changed and moved into the slate, so hand
        // over one that has no other place.
        text.Node.Add<TextFit>();
        return new("Slate", At.Top(0, 0, sides), new RoundFill { Color = Hues.Night, Radius = 24, Catches = false },
            new Stack { Fits = true, Padding = new(Top: 14, Bottom: 16) }, text);
    }

    protected override void WhenCreated()
    {
        RareParent.Clicked += () => ZovFrame.ShowFrame(FrameEnum.TipsSignFrame);
        foreach (var row in SkillRows)
            row.Toggle.Changed += on =>
            {
                // A row that is switched off reports too. It is passed over, or it could put its
                // own text back.
                if (on) Select(row);
            };
    }

    /// <summary>All but gear and power.</summary>
    public void Init(RealHeroData rdata, bool isCollect)
    {
        // Must be set before ShowDesc, which leaves out the level limit for a collection.
        isCollectFrame = isCollect;
        show(rdata);
        // Must come before ShowDesc, whose level, limit and totals are all read from newInfo.
        newInfo = rdata.GetBaseInfo();
        ShowDesc(rdata);
        if (!rdata.isResonance) return;
        foreach (var text in (Text[])[LvText, HpText, AtkText, DefText, CEText])
        {
            // Gold needs an edge to be read on paper.
            text.Lettering = Lettering.Edged;
            text.Color = ResonanceModule.Instance.ColorLv;
        }
    }

    /// <summary>
    /// The order matters: the inner Init sets newInfo, by whose creatureID EquipInit finds the
    /// pieces, and ShowCE then adds up the filled cells. An id without a hero is not provided for.
    /// </summary>
    public void Init(int id)
    {
        this.id = id;
        Init(DataModule.GetHeroData(id)!, isCollect: false);
        EquipInit(real: true, canclick: true, lv: 0);
        ShowCE();
    }

    /// <summary>
    /// Leaves the gear cells alone, so the power is summed from the pieces they already hold.
    /// Colours set for resonance stay as well.
    /// </summary>
    public void Reset(int id)
    {
        this.id = id;
        show(DataModule.GetHeroData(id)!);
        LvUpUpdate(0);
    }

    /// <summary>Shows levels that are not saved yet.</summary>
    public void LvUpUpdate(int addLv)
    {
        // Needs the id from Init(int) or Reset. The added levels go into newInfo only, while
        // range, resonance and skill groups are still read from the hero.
        var hero = DataModule.GetHeroData(id)!;
        newInfo = hero.GetBaseInfo();
        newInfo.Lv += addLv;
        ShowDesc(hero);
        ShowCE();
    }

    /// <param name="real">The pieces as the player has them, or else all at <paramref name="lv"/>.</param>
    public void EquipInit(bool real, bool canclick, int lv)
    {
        var pieces = EquipModule.Instance.GetCreatureEquip(newInfo.creatureID);
        foreach (var (place, cell) in Cells().Index())
        {
            // A list shorter than the five cells gives 0 for the missing places, the same as an
            // empty place, and the cell is hidden. With three pieces listed, both artifacts
            // vanish.
            int piece = pieces.ElementAtOrDefault(place);
            cell.Node.Active = piece != 0;
            if (piece == 0) continue;
            // Real pieces show their own stored level; otherwise lv stands for all of them, as in
            // a preview.
            cell.Init(piece, real ? DataModule.GetEquip(piece) : lv);
            cell.Key.Enabled = canclick;
            if (canclick) cell.SetClick(real, lv);
        }
    }

    public void ShowCE()
    {
        // A passing hero is made from creature, shown level and star, so that levels not yet saved
        // count in the power. Cells that are gray add nothing.
        var power = new RealHeroData { c = newInfo.creatureID, level = newInfo.Lv, s = newInfo.star }.GetCE();
        foreach (var cell in Cells().Where(cell => !cell.IsGray())) power += cell.GetCENum();
        CEText.Value = $"{power}";
    }

    /// <summary>
    /// The fitted width lets the stack in the head set element, dot and career side by side,
    /// whatever their length.
    /// </summary>
    static TextEx Caption(string text = "")
    {
        var caption = Skin.Title(text, 30, At.Centre(0, 40));
        caption.Node.Add<TextFit>();
        return caption;
    }

    /// <summary>
    /// Rows go downwards from 1404 in steps of 152, so slots lie at 1404, 1252 and 1100. Artifacts
    /// use half rows and lie between them, at 1328 and 1176. The sign of inwards turns the 104 away
    /// from the screen's edge on either side.
    /// </summary>
    static Area Gear(Anchor corner, int inwards, float row) =>
        At.Spot(corner, GearSize, GearSize, x: inwards * 104, y: PaperTop + 530 - row * GearStep);

    static TextEx Amount() => Skin.Label("", 40, At.Bottom(54, 4, 10));

    static TextEx Grade() => Skin.Label("", 28, At.TopRight(44, 40));

    Node Head(float top) => new("Head", At.Top(210, top), EleImg, CareerImg, NameText,
        new Node("Kind", At.TopLeft(540, 40, x: 218, y: 74), new Stack { Across = true, Gap = 10 }, EleText, Caption("·"), CareerText),
        Skin.Currency("fight", CEText, At.TopRight(250, 60, x: 32, y: 26)), hero_desc);

    /// <summary>
    /// The heights depend on each other. The values start at 60 and are 104 high, so the scroll
    /// begins at 164; it ends 222 above the foot, where the divider (216 plus 6) begins. Three
    /// values of 252, the range of 168 and three gaps of 12 make 960, the width of the keys.
    /// </summary>
    Node Paper() => Skin.Paper(At.Bottom(PaperHeight, PaperTop - PaperHeight, 28),
        new Node("Level", At.Spot(Anchor.Top, 400, 84), new Plate { Lacquer = Lacquer.Plum, Radius = 30 }, LvText),
        Skin.Row(At.Top(ValueHeight, 60), 12,
            Value("health", HpText, HpRate), Value("attack", AtkText, AtkRate), Value("defence", DefText, DefRate),
            Skin.Well(At.Centre(168, ValueHeight), Skin.Label("ui_range", 28, At.Top(44, 6, 8), Hues.Quiet), RangeText)),
        Skin.Scroll(At.Inset(20, 164, 20, KeysHeight + 62), 8, SPDetailItem, SkillDetailItem1, SkillDetailItem2,
            Slate(SkillDetailText, sides: 16)),
        Skin.Divider(At.Bottom(6, KeysHeight + 56, 32)),
        Keys);

    static Node Value(string name, Text amount, Text grade)
    {
        var label = Skin.Label($"ui_{name}", 28, At.Centre(0, 44), Hues.Quiet);
        // Icon 42, gap 8 and at most 186 for the label make 236, which leaves 16 of the 252 free.
        label.Node.Add(new TextFit { Most = ValueWidth - 66 });
        var heading = Skin.Row(At.Top(44, 6), 8, Skin.Icon(name, At.Centre(42, 42)), label);
        return Skin.Well(At.Centre(ValueWidth, ValueHeight), heading, amount, grade);
    }

    /// <summary>
    /// Slots first, then artifacts: EquipInit matches this order to the places in the gear list.
    /// </summary>
    IEnumerable<SingleEquipItem> Cells() => singleEquipItems.Concat(globalEquipItems.Select(artifact => artifact.Cell));

    void show(RealHeroData rdata)
    {
        var creature = CreatureData.Get(rdata.c);
        NameText.Value = creature.Name;
        IconImg.Show(creature);
        ShowStar.StarByLv(creature.MaxStar, rdata.s);
        // Two stars share a colour: 4 and 5 both give index 2. Six colours cover stars up to 11.
        ColorBg.Tint = ColotBg[rdata.s / 2];
        CareerImg.SetCareerIcon(creature.Career);
        CareerText.Value = PathTools.CareerNames[creature.Career];
        EleImg.SetEleIcon(creature.Element);
        EleText.Value = PathTools.EleNames[creature.Element];
        hero_desc.Value = creature.Desc;
        // A ribbon's place among the children is its rarity, so Rare 2 shows the third child
        // alone. A node put in before them would shift the match.
        foreach (var (rare, ribbon) in RareParent.Node.Children.Index()) ribbon.Active = rare == creature.Rare;

        // The scores are listed from the first star, so star 5 reads entry 4, and a star of 0 has
        // no entry.
        var grades = PhysiqueScoreData.Get(rdata.c);
        HpRate.Value = grades.HpScore[rdata.s - 1];
        AtkRate.Value = grades.AtkScore[rdata.s - 1];
        DefRate.Value = grades.DefScore[rdata.s - 1];
        HpRate.Node.Active = AtkRate.Node.Active = DefRate.Node.Active = false;
    }

    void ShowDesc(RealHeroData rdata)
    {
        int cap = PhysiqueStarData2.Get(newInfo.physiqueIDIndex).LevelUpMax;
        // The limit follows the level as in " / 60", but not for a resonant hero or in a
        // collection.
        LvText.Value = UITools.Level(newInfo.Lv) + (rdata.isResonance || isCollectFrame ? "" : $" / {cap}");
        HpText.Value = Total(FType.MAXHP, FType.HP_P);
        AtkText.Value = Total(FType.ATK, FType.ATK_UP_P);
        DefText.Value = Total(FType.DEF, FType.DEF_UP_P);
        RangeText.Value = ((float)CreatureData.Get(rdata.c).Range).ToString(LocalModule.Numbers);

        SPDetailItem.Init(HeroModule.SkillGroup(rdata, HeroModule.SkillUpLv.main), newInfo.Lv);
        SkillDetailItem1.Init(HeroModule.SkillGroup(rdata, HeroModule.SkillUpLv.nor1), newInfo.Lv);
        SkillDetailItem2.Init(HeroModule.SkillGroup(rdata, HeroModule.SkillUpLv.nor2), newInfo.Lv);
        // Runs after the rows are filled, because Select copies the row's text and would otherwise
        // keep that of the former level. The first time it opens the SP row.
        Select(curItem ?? SPDetailItem);
    }

    string Total(FType value, FType bonus)
    {
        var values = FightValueModule.Instance;
        // The bonus is a fraction added to one: 1250 with a bonus of 0.15 gives 1437.5, and the
        // conversion cuts it to 1437.
        var whole = new BigInteger(values.CalculateValue(newInfo, value) * (values.CalculateValue(newInfo, bonus) + 1));
        return whole.ToString("###,###", LocalModule.Numbers);
    }

    void Select(SkillDetailItem row)
    {
        curItem = row;
        // Needed when ShowDesc makes the choice, since no press has switched the row on then.
        row.Toggle.IsOn = true;
        SkillDetailText.Value = row.DetailStr;
    }
}
