namespace ZovGame;

/// <summary>The square of one piece of equipment, in the collection or in a box to choose from. A tap opens the piece's window.</summary>
public sealed class SingleEquipItem : Component
{
    public required Image Icon, BG, HeroIconFrame, HeroIcon;
    public required Text LvText;
    public required Redpoint redPoint;
    public required Button Key;
    /// <summary>Of the background in the collection.</summary>
    public float scaleRate = 1;

    public int id { get; private set; }
    /// <summary>False for a preview.</summary>
    public bool real { get; private set; }
    /// <summary>0 for a piece that is not owned.</summary>
    public int lv { get; private set; }

    public static SingleEquipItem Make(Area at)
    {
        var cell = new SingleEquipItem
        {
            BG = Slot.Ground(),
            Icon = Slot.Picture(0.74f, 1),
            LvText = Slot.Count(),
            HeroIcon = Slot.Part(At.Fill()),
            HeroIconFrame = Slot.Ground(),
            redPoint = Skin.Dot(""),
            Key = new(),
        };
        new Node("Face", At.Fill(7), new Mask { Radius = 17 }, cell.HeroIcon).Parent = cell.HeroIconFrame.Node;
        cell.redPoint.Node.Scale = new(0.72f, 0.72f, 1);
        cell.redPoint.Node.Active = false;
        var wearer = new Node("Wearer", At.Spot(Anchor.BottomRight, 0, 0, x: -16, y: 16),
            cell.HeroIconFrame)
        { Scale = new(0.45f, 0.45f, 1) };
        var slot = Slot.Of(cell.BG, cell.Icon, cell.LvText, wearer, cell.redPoint);
        return cell.On(at, slot, cell.Key, new Image(), Skin.Click(), slot.Body);
    }

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.EQUIP_UPGRADED, OnUpgraded);
        this.Listen(NoticeEnum.EQUIP_SHOW_FULL, OnChangeShow);
    }

    /// <summary>The player's own piece.</summary>
    public void Init(int id)
    {
        Init(id, DataModule.GetEquip(id));
        SetClick(true, 0);
    }

    public void Init(int id, int lv)
    {
        Draw(id, lv, nativeSize: true);
        if (scaleRate > 0) BG.Node.Scale = new(scaleRate, scaleRate, 1);
        LvText.Node.Active = !IsGray();
        LvText.Value = $"+{lv}";
        Icon.Look = BG.Look = IsGray() ? Slot.Missing : null;
        if (IsGray()) redPoint.Node.Get<Image>()!.Enabled = false;
        InitHeroIcon(0, FrameEnum.None);
    }

    /// <summary>A piece that a box offers.</summary>
    public void Init(int id, int lv, FrameEnum frame, int delBoxId)
    {
        Draw(id, lv, nativeSize: false);
        if (frame == FrameEnum.BoxEquipFrame) LvText.Node.Active = false;
        InitHeroIcon(EquipData.Get(id).CreatureGroupID, frame);
        SetClickWithFrame(frame, delBoxId);
    }

    /// <param name="lv">The level of a preview. The player's own piece keeps the level at which it was drawn.</param>
    public void SetClick(bool real, int lv)
    {
        this.real = real;
        if (!real) this.lv = lv;
        Key.Forget();
        Key.Clicked += real ? () => EquipDetailFrame.ShowOwn(id) : () => EquipDetailFrame.ShowPreview(id, lv);
        redPoint.Node.Active = real;
        if (real) redPoint.UpdatePath(RedModule.RedPointTools.EquipPath(id));
    }

    public void SetClickWithFrame(FrameEnum frame, int delBoxId)
    {
        redPoint.Node.Active = false;
        Key.Forget();
        if (frame == FrameEnum.BoxEquipFrame) Key.Clicked += () => EquipDetailFrame.ShowChoice(id, delBoxId);
    }

    public void InitHeroIcon(int cgId, FrameEnum frame)
    {
        HeroIconFrame.Node.Active = frame == FrameEnum.BoxEquipFrame;
        if (!HeroIconFrame.Node.Active) return;
        var wearers = CreatureGroupData.Get(cgId);
        HeroIconFrame.Sprite = BG.Sprite;
        HeroIcon.SetHeroIcon(wearers.IconArray[0]);
        ColorTools.SetImageGray(HeroIcon, !HeroModule.Instance.CheckHeroIsExisted(wearers.CreatureDArray[0]));
    }

    public void OnUpgraded(object[] args)
    {
        if (real && (int)args[0] == id) Init(id, (int)args[1]);
    }

    public void OnChangeShow(object[] args) => ShowFull((bool)args[0]);

    /// <summary>Shows the piece at its top level, or again as the player has it.</summary>
    public void ShowFull(bool wanted)
    {
        if (id == 0) return;
        int full = EquipData.Get(id).MaxLevel;
        if (!wanted || full == DataModule.GetEquip(id)) Init(id);
        else
        {
            Init(id, full);
            SetClick(false, full);
        }
    }

    public bool IsGray() => lv == 0;

    public BigInteger GetCENum() => id == 0 ? 0 : EquipModule.Instance.GetCENum(id, lv);

    void Draw(int id, int lv, bool nativeSize)
    {
        this.id = id;
        this.lv = lv;
        Icon.SetEquipIconWithConfigId(id, true);
        BG.SetHeroIcon(EquipModule.Instance.GetBgByQuality(EquipData.Get(id).Quality), nativeSize);
    }
}
