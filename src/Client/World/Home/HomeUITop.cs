/*
 * Shows the current chapter as a row of level cells, with a sign at its end and a button that
 * pictures what comes next. UpdateUI runs on creation and on each change of the main level while
 * enabled; it calls Rebuild only when the theme has changed, and otherwise just refreshes the
 * cells. Rebuild sets themeID, startlv, endlv and items together, and the other methods rely on
 * these agreeing. The scroll to the current level follows a moment later.
 */
namespace ZovGame;

/// <summary>The chapter as a road of levels that can be scrolled, and a glimpse of the next country.</summary>
public sealed class HomeUITop : Component
{
    const float Drift = 30, SignWidth = 310;
    const int Margin = 3, Middle = 4;

    public required Text chaptername, levelname, levelnumber;
    /// <summary>The level that opens the next country.</summary>
    public required Text Opening;
    /// <summary>
    /// The sign and itemtemp are models for Lay to copy. They stand outside content, so emptying
    /// the road does not destroy them.
    /// </summary>
    public required Node content, nextchapter, topBg;
    public required HomeUITopItem itemtemp;
    public required ZovScrollRect scroll;
    public required Button Glimpse;
    public required Image Country, Lock;

    /// <summary>
    /// One cell per level in order, without the sign: level k is at k - startlv.
    /// </summary>
    readonly List<HomeUITopItem> items = [];
    int themeID, startlv, endlv;

    /// <summary>Behind the last country stands the house.</summary>
    bool LeadsHome => !FloorFightData.Has(endlv + 1);

    protected override Node Tree()
    {
        // Made first, since the scroll needs its area. It is placed after the track, so the cells
        // lie over the road.
        content = new Node("Content", At.Left(0), new Stack { Across = true, Fits = true, Gap = 0 });
        return new("Chapter", this, At.Spot(Anchor.Top, 1016, 144, y: -240), new Image { Sprite = Art.Kit("glass") },
            chaptername = Skin.Title("", 31, At.TopLeft(560, 44, 30, 4), align: 0),
            new Node("Stage", At.TopRight(280, 44, 150, 4), new Stack { Across = true, Align = 1, Gap = 8 },
                levelname = Word(Hues.Mist), levelnumber = Word(Hues.PaleGold)),
            scroll = new ZovScrollRect { Across = true, Content = content.Area }.On(At.Inset(12, 38, 140, 2),
                topBg = new Node("Track", At.Centre(1000, 104),
                    new Node("Road", At.Centre(1000, 14, 0, HomeUITopItem.RoadY), new RoundFill { Color = Lacquer.Ink })),
                content),
            Glimpse = Skin.Key(Lacquer.Plum, At.Spot(Anchor.Right, 108, 96, x: -72, y: 16),
                new Node("Window", At.Inset(6, 6, 6, 14), new Mask { Radius = 30 }, Country = Skin.Picture(null, At.Centre(96, 96)))),
            Skin.Row(At.BottomRight(132, 36, 6, 2), 4, Lock = Skin.Icon("lock", At.Centre(36, 36)), Opening = Word(Hues.PaleGold)),
            itemtemp = Template.Make<HomeUITopItem>(),
            nextchapter = new Node("NextChapter", At.Left(SignWidth),
                // At the last level there is room for one more cell, so the words begin behind that.
                Skin.Icon("explore", At.Centre(60, 60, (HomeUITopItem.Width - SignWidth) / 2, HomeUITopItem.RoadY + 4)),
                Skin.Label("ui_home_next_chapter", 26,
                    At.Centre(SignWidth - HomeUITopItem.Width, 28, HomeUITopItem.Width / 2, HomeUITopItem.RoadY - 43), Hues.Mist, align: 0))
            { Active = false });
    }

    protected override void WhenCreated()
    {
        scroll.onBeginDragCall = () =>
            AnalyticsModule.Instance.ReportEvent(EventReport.EventEnum.E_UI_HOME_TOPBAR_DRAG, UITools.GetTriggerPath(scroll.Node));
        // The track shifts far less than the cells, which gives depth: 30 units at position 0, 15
        // at 0.5, none at 1.
        scroll.Moved += position => topBg.Position = new((1 - position) * Drift, 0, 0);
        UpdateUI();
    }

    protected override void WhenEnabled() => this.Listen(NoticeEnum.MAINLV_UPDATE, UpdateUI);

    public void UpdateUI()
    {
        int lv = DataModule.MainLv;
        var theme = ThemeData.Get(FloorFightData.Get(lv).ThemeID);
        chaptername.Value = theme.ThemeName;
        levelname.Value = theme.StageName;
        levelnumber.Value = $"{lv}";
        if (theme.ThemeID != themeID) Rebuild(theme.ThemeID, lv);
        // Must follow Rebuild, which sets the bounds and the cells. In a chapter from 11 to 20,
        // level 13 is items[2]. Once the whole road is won, no cell is marked as current.
        for (int k = startlv; k <= endlv; k++) items[k - startlv].UpdateUI(k, DataModule.HasWon(k), k == lv && !DataModule.RoadWon);
        Lock.Sprite = Art.Icon(DataModule.RoadWon ? "check" : "lock");
        Run(TimeTools.DelayCallback(0.1f, () => Centre(lv)));
    }

    /// <summary>Says what is behind the lock.</summary>
    public void Explain()
    {
        if (LeadsHome) ZovFrame.ShowTips("Tips", string.Format(LocalModule.Local(DataModule.RoadWon ? "tips_home_reached{0}" : "tips_home_ahead{0}"), endlv));
        else ZovFrame.ShowGeneralTip();
    }

    static Text Word(Color color)
    {
        var word = Skin.Label("", 26, At.Centre(0, 44), color);
        word.Node.Add<TextFit>();
        return word;
    }

    void Rebuild(int theme, int lv)
    {
        // The children are copied to an array first, because destroying them changes the list
        // being walked.
        foreach (var cell in content.Children.Reverse().ToArray()) cell.DestroyNow();
        items.Clear();
        // Set before the search below, since InChapter compares with it. The search goes outwards
        // from lv and stops at the first level of another theme, so a chapter has to be one
        // unbroken run.
        themeID = theme;
        startlv = lv;
        endlv = lv;
        while (InChapter(startlv - 1)) startlv--;
        while (InChapter(endlv + 1)) endlv++;
        for (int k = startlv; k <= endlv; k++) items.Add(Lay(itemtemp.Node).Get<HomeUITopItem>()!);
        var sign = Lay(nextchapter);
        // The sign is emptied rather than left out, so the road still ends in a cell of its own.
        // LeadsHome depends on endlv and is valid only from here on.
        if (LeadsHome) ObjTools.ClearChild(sign);
        Opening.Value = LeadsHome ? "" : $"{endlv + 1}";
        Country.Sprite = LeadsHome ? Art.Icon("home") : Maps.Stamp(FloorFightData.Get(endlv + 1));
    }

    /// <summary>
    /// Has comes first, so the search also ends where there are no more levels, without asking for
    /// their data.
    /// </summary>
    bool InChapter(int lv) => FloorFightData.Has(lv) && FloorFightData.Get(lv).ThemeID == themeID;

    Node Lay(Node template)
    {
        var cell = ObjTools.CopyObject(content, template);
        // The sign's model is inactive, and its copy must be seen.
        cell.Active = true;
        return cell;
    }

    /// <summary>Rolls the level to the fifth place, as far as the ends of the road allow.</summary>
    void Centre(int lv)
    {
        // In a chapter from 11 to 20, level 16 is cell 5 and scrolls by 5 - 4 = 1 cell; level 20
        // is held at cell 6 and scrolls by 2. Level 11 is raised to cell 3 and gives -1, which
        // goes to Glide as it is. The upper limit is applied last, so it wins in a short chapter.
        int cell = Math.Min(Math.Max(lv - startlv, Margin), endlv - startlv - Margin);
        int place = Math.Min(Middle, items.Count / 2 + 1);
        scroll.Glide((cell - place) * HomeUITopItem.Width, 0.3f);
    }
}
