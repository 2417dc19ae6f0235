/*
 * Draws one floor of a tower and plays its change from locked to open or from open to won. Init
 * sets the resting state from the tower's level: lit windows, guards and reward on show, or a lock
 * on top. DustTaskUI makes the copies, calls Init on each and, after a win, uses Open2Finish on
 * the floor just won and LockState, then Lock2Open, on the one above. Those animations start from
 * what Init left, so it must run first. DustHeroItem fills the guards' portraits.
 */
using static ZovGame.ConfigInGame;

namespace ZovGame;

/// <summary>A storey of a tower. Its guards and its reward hide its windows until it is won; then the lights go on.</summary>
public sealed class DustTaskItem : Component
{
    public const float Width = 880, Height = 320, FadeSeconds = 0.5f;

    const int Portraits = 4;

    static readonly Color Timber = Color.Hex(0x8A5638);

    public required Image Masonry, Lights;
    public required Group MsgGo, MaskGo;
    public required Text LvText;
    public required Button Btn;
    public required DustHeroItem[] DustHeroItems;
    public required RewardShow RewardShow;

    /// <summary>
    /// The number given to Init; DustTaskUI finds floors by it when it decides on roof, gate and
    /// climb.
    /// </summary>
    public int Floor { get; private set; }

    protected override Node Tree()
    {
        DustHeroItems = [.. Enumerable.Range(0, Portraits).Select(_ => Template.Make<DustHeroItem>())];
        Btn = Skin.Key("FIGHT", Lacquer.Sun, At.TopRight(330, 96, 48, 36), size: 50);
        // This group gives Lock2Open an alpha with which to fade the whole key.
        Btn.Node.Add<Group>();
        return new(nameof(DustTaskItem), this, At.Top(Height), new Node("Storey", At.Centre(Width, Height),
            Masonry = new Image().On(At.Fill()),
            Lights = Skin.Picture(Art.Picture("Images/explore/lights"), At.Fill()),
            MsgGo = new Group().On(At.Bottom(156, 18, 44), new RoundFill { Color = Hues.Night, Radius = 30, Line = 5 },
                new Node("Guards", [At.Left(484, 22), new Stack { Across = true, CrossAlign = 0.5f, Gap = 20 },
                    .. DustHeroItems]),
                RewardShow = RewardShow.Make(At.Right(270, 22), cell: 114, align: 1)),
            MaskGo = new Group().On(At.Inset(18, 0, 18), new RoundFill { Color = Lacquer.Ink.WithAlpha(0.42f), Catches = false },
                Skin.Icon("lock", At.TopRight(92, 92, 166, 36))),
            new Node("Plaque", At.TopLeft(300, 68, 48, 48), new RoundFill { Color = Timber, Radius = 12, Line = 5 },
                Nail(Anchor.Left, x: 18), Nail(Anchor.Right, x: -18),
                LvText = Skin.Label("", 42, At.Inset(34, 0, 34), Hues.Cream)),
            Btn));

        static RoundFill Nail(Anchor side, float x) =>
            new RoundFill { Color = Lacquer.Sun.Face, Radius = 6 }.On(At.Spot(side, 12, 12, x: x));
    }

    /// <summary>
    /// Call it once for each copy, since it adds a handler to the key.
    /// </summary>
    public void Init(int taskID, TaskType tas)
    {
        var tower = Tower.Of(tas)!;
        var (enemies, drop) = tower.Floor(taskID);
        Floor = taskID;
        Masonry.Sprite = Art.Picture("Images/explore/" + tower.Look);
        LvText.Value = string.Format(LocalModule.Local("Floor {0}"), taskID);
        RewardShow.Init(ItemTools.GetDrops(drop));
        ShowGuards(enemies);
        // With the tower at level 7, floor 7 and those below are won, 8 is next, and 9 and up
        // carry the lock. The next floor still shows no key until the tower is settled.
        bool won = taskID <= tower.Level;
        bool next = taskID == tower.Level + 1;
        Lights.Node.Active = won;
        MsgGo.Node.Active = !won;
        MaskGo.Node.Active = !won && !next;
        Btn.Node.Active = next && tower.Settled;
        Btn.Clicked += GameController.Instance.DustTask2PreBattleFrame;
    }

    /// <summary>
    /// Puts a floor that Init may have drawn as open back under its lock, so that the opening can
    /// be played.
    /// </summary>
    public void LockState()
    {
        Btn.Node.Active = Btn.Interactable = false;
        MaskGo.Node.Active = true;
    }

    /// <summary>
    /// Two fades in a row, each of 0.5 seconds: the lock goes, then the key comes. The key takes
    /// presses only when the second is done.
    /// </summary>
    public void Lock2Open()
    {
        LockState();
        FadeOut(MaskGo, () =>
        {
            var key = Btn.Node.Get<Group>()!;
            Btn.Node.Active = true;
            // It takes no press yet, but must not fade in grey.
            Btn.ShowsState = false;
            this.Tween(FadeSeconds, share => key.Alpha = share, then: () => Btn.Interactable = Btn.ShowsState = true, real: true);
        });
    }

    /// <summary>
    /// Init has already hidden the guards of a won floor, so they are brought back here to fade
    /// while the windows light up. The bell and next follow once they are gone; next may be null.
    /// </summary>
    public void Open2Finish(Action? next)
    {
        MsgGo.Node.Active = true;
        this.Tween(FadeSeconds, share => Lights.Color = Color.White.WithAlpha(share), Eases.InQuad, real: true);
        FadeOut(MsgGo, () =>
        {
            AudioModule.Instance.Sound_Custom("tower_bell");
            next?.Invoke();
        });
    }

    /// <summary>
    /// All waves of the group are strung into one list, and the first four get a portrait. With two
    /// guards the last two places are hidden; a null group hides all four.
    /// </summary>
    void ShowGuards(int group)
    {
        var guards = EnimyModule.Instance.GetEnimies(group)?.SelectMany(wave => wave).ToList() ?? [];
        foreach (var (place, portrait) in DustHeroItems.Index())
        {
            portrait.Node.Active = place < guards.Count;
            if (place < guards.Count) portrait.Init(guards[place].creatureID);
        }
    }

    /// <summary>
    /// Switches the part off at the end and leaves its alpha at 0, so showing it again also needs
    /// the alpha set back.
    /// </summary>
    void FadeOut(Group part, Action then) => this.Tween(FadeSeconds, share => part.Alpha = 1 - share, real: true, then: () =>
    {
        part.Node.Active = false;
        then();
    });
}

/// <summary>The portrait of one who guards a floor.</summary>
public sealed class DustHeroItem : Component
{
    public required Image HeroIcon, CareerIcon, ElementIcon;
    public required Text Name;

    protected override Node Tree()
    {
        // Four names do not fit side by side; the line-up tells them.
        Name = Slot.Caption();
        Name.Node.Active = false;
        // The picture reaches beyond its frame on each side, and the mask cuts it to the rounded
        // square.
        return new(nameof(DustHeroItem), this, At.Centre(106, 106), new RoundFill { Color = Hues.Mist, Radius = 24, Line = 4 },
            new Node("Face", At.Fill(4), new Mask { Radius = 20 }, HeroIcon = Skin.Picture(null, At.Inset(-20, -34, -20, -6))),
            ElementIcon = Slot.Mark(0), CareerIcon = Slot.Mark(1), Name);
    }

    public void Init(int creatureId)
    {
        var row = CreatureData.Get(creatureId);
        HeroIcon.SetHeroIcon(row.BigIconPath);
        CareerIcon.SetCareerIcon(row.Career);
        ElementIcon.SetEleIcon(row.Element);
        Name.Value = row.Name;
    }
}

/// <summary>Counts the player's dust.</summary>
public sealed class DustText : GoldText
{
    public DustText() => CapitalType = "DUST";
}
