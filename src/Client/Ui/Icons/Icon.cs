/*
 * Draws a single reward and plays its entrance. Init sorts the ID into hero, equipment or anything
 * else, fills the matching parts and ties the tap to a fitting answer; Show or FastShow then
 * starts a clip through the animator. The clip behind Show carries an event that
 * IconResolveAnimHandler hands on to PlayResolveAnim, which starts the change of a converted piece
 * of equipment. ShowResolve asks for the result directly, and both go through one flag, so that
 * only the first of them acts.
 */
using ItemEnum = ItemData.ItemEnum;

namespace ZovGame;

/// <summary>One reward of the reward window: an item, a hero, or a piece of equipment that turns into material if it is a double.</summary>
[Template("Prefabs/ui/icon/reward_icon")]
public sealed class Icon : Component
{
    /// <summary>
    /// Equipment has this in place of a count: Init(ID, -1) marks a piece as a double, and any
    /// other number leaves it as it is.
    /// </summary>
    const int Converted = -1;

    public required Text lineup, linedown;
    public required Image iconBG, icon;
    public required Animator animator;
    public required Node show;
    public required Button button;
    public required ItemHero itemHero;
    public required StarParentUI stars;
    public required EquipResolveDisplay equipResolveDisplay;

    bool _canclick = true, hasPlayResolve;

    public int ItemID { get; private set; }
    public bool isRepeatEquip { get; private set; }

    public bool CanClick { get => _canclick; set => button.Enabled = _canclick = value; }

    protected override Node Tree()
    {
        var front = new Node("Front", At.Fill(), iconBG = Slot.Ground(), icon = Slot.Picture());
        var slot = Slot.Festive(front, itemHero = ItemHero.Make(At.Fill(), framed: true), stars = StarParentUI.Make(At.Bottom(26, 1), 26),
            equipResolveDisplay = EquipResolveDisplay.Make(front), lineup = Slot.Count(), linedown = Slot.Caption());
        // Hidden until Init_Hero switches them on, since items and equipment share this tree and
        // have neither portrait nor stars.
        itemHero.Node.Active = stars.Node.Active = false;
        // The stars have the lower edge, the face all above the level.
        itemHero.levelTitle.Node.Area!.Anchored += new Vector2(0, 14);
        itemHero.levelTitle.Size = 21;
        // Hide switches off the body alone, so the root with its animator and button stays active
        // and keeps its place.
        show = slot.Body;
        return new("Icon", this, At.Centre(Slot.Side, Slot.Side), slot,
            animator = new() { Motions = IconClips.Reward }, new IconResolveAnimHandler { icon = this },
            button = new(), new Image(), Skin.Click(), show);
    }

    /// <summary>For a hero the number is his star.</summary>
    public void Init(int ID, int num)
    {
        ItemID = ID;
        var kind = ItemTools.GetIDEnum(ID);
        if (kind == ItemEnum.Creature) Init_Hero(ID, num);
        else if (kind == ItemEnum.Equip) Init_Equip(ID, num);
        else Init_Normal(ID, num);
        button.Clicked += () => Explain(kind, num);
    }

    public void Init_Hero(int ID, int star)
    {
        itemHero.Node.Active = stars.Node.Active = true;
        // The hero view takes the place of the common ground, and the count is hidden because the
        // number is shown as stars.
        iconBG.Node.Active = false;
        lineup.Node.Active = false;
        itemHero.Init(ID, star, 1);
        stars.StarByLv(CreatureData.Get(ID).MaxStar, star);
        linedown.Value = CreatureData.Get(ID).Name;
    }

    public void Init_Equip(int ID, int isrepeat)
    {
        var row = EquipData.Get(ID);
        iconBG.Node.Active = true;
        iconBG.SetHeroIcon(EquipModule.Instance.GetBgByQuality(row.Quality));
        icon.SetHeroIcon(row.Icon, true);
        lineup.Value = "";
        linedown.Value = row.Name;
        isRepeatEquip = isrepeat == Converted;
        // Filled only for a double; Resolve turns back for other pieces, so their display is never
        // started from here.
        if (isRepeatEquip) equipResolveDisplay.Init(row);
    }

    public void Init_Normal(int ID, int num)
    {
        var row = ItemTools.KindOf(ID)!;
        // Gold and diamonds have pictures of their own here, the diamond's being the third sprite
        // of its sheet, or none if the sheet is shorter. Other items use the first entry of their
        // row's IconArray.
        icon.Sprite = (int)row.MinID switch
        {
            ItemTools.ID_Gold => CacheModule.Instance.LoadResources<Sprite>("Images/luckydraw/UI_cut_520_gold2"),
            ItemTools.ID_Diamond => Stage.Current.Assets.Sprites("Images/ui_shop_gemcut").ElementAtOrDefault(2),
            _ => CacheModule.Instance.LoadResources<Sprite>(row.IconArray[0]),
        };
        icon.TakeNativeSize();
        // A single item shows no number: 1 gives an empty text, 2 an "x" followed by the shortened
        // number.
        lineup.Value = num == 1 ? "" : "x" + UITools.ShowBigNumber(num);
        linedown.Value = row.Name;
        iconBG.SetHeroIcon(IconUI.GetItemBgByQuality(row.Quality));
    }

    public void Modify_HeroItem(int level)
    {
        if (itemHero.Node.Active) itemHero.SetLevelTitle(level);
    }

    public void Hide() => show.Active = false;

    public void Show() => Enter("StartPlay");

    /// <summary>
    /// Its clip has no event for the resolve handler, so a double shows its material only once
    /// ShowResolve is called.
    /// </summary>
    public void FastShow() => Enter("FastPlay");

    public void PlayResolveAnim() => Resolve(equipResolveDisplay.PlayAnim);

    public void ShowResolve() => Resolve(equipResolveDisplay.ShowResult);

    static void OpenOnce(FrameEnum kind, Action show)
    {
        // A missing manager gives null, which is not true, so the window is opened in that case as
        // well.
        if (ZovFrameManager.Instance?.HaveFrame(kind) != true) show();
    }

    /// <summary>
    /// Runs at the time of the tap. A converted piece gets only a short message, as the player did
    /// not receive it as equipment.
    /// </summary>
    void Explain(ItemEnum kind, int num)
    {
        if (kind == ItemEnum.Creature) OpenOnce(FrameEnum.ItemDetailFrame, () => ItemDetailFrame.Show(new(ItemID, num)));
        else if (kind != ItemEnum.Equip) OpenOnce(FrameEnum.ItemFrame, () => ItemFrame.Show(ItemID));
        else if (isRepeatEquip) SystemTip.Show(LocalModule.Local("Auto_Resolve"));
        else OpenOnce(FrameEnum.EquipNewShowFrame, () => EquipNewShowFrame.Show(ItemID));
    }

    /// <summary>
    /// Switches the body on first, so that an icon put away by Hide is visible when its clip
    /// begins.
    /// </summary>
    void Enter(string trigger)
    {
        show.Active = true;
        animator.Trigger(trigger);
    }

    void Resolve(Action turn)
    {
        // Lets a double through once. The event of the clip and a direct ShowResolve may both
        // arrive, and the later one must not start the display again.
        if (!isRepeatEquip || hasPlayResolve) return;
        hasPlayResolve = true;
        lineup.Node.Active = false;
        equipResolveDisplay.Node.Active = true;
        turn();
    }
}

/// <summary>Starts the flip of a double when its entrance says so.</summary>
public sealed class IconResolveAnimHandler : AnimEventHandler
{
    public required Icon icon;

    protected override void WhenCreated() => RegistAction(PlayIconAnim);

    public void PlayIconAnim() => icon.PlayResolveAnim();
}
