/*
 * Plays the change of badge as a timed sequence. Init derives the badge from the player's current
 * credit, shows the one below it and squeezes it flat; Reveal then swaps picture and name at the
 * moment of zero width and widens the new badge. CreatItem lays out the reward cells, which pop in
 * while that badge is still opening.
 */
namespace ZovGame;

/// <summary>The old badge turns over into the new one, above the reward, which is already the player's.</summary>
[Template("Prefabs/ui/ArenaUpFrame")]
public sealed class ArenaUpFrame : Popup
{
    /// <summary>
    /// In seconds: the old badge rests until 0.6 and is flat at 0.85, when Reveal starts; the new
    /// one is fully open at 1.35.
    /// </summary>
    const float TurnsAfter = 0.6f, HalfTurn = 0.25f;

    public required Image RankImage;
    public required Text RankName;
    public required Node Light, itemparent;
    public required Button closeBtn;

    protected override Node Tree() => Frame("ui_arena_badge_up",
        new Node("Scene", At.Top(560, 0, 40), new Mask { Radius = 36 }, Wall.Night.On(At.Fill()),
            Light = new(nameof(Light), At.Centre(0, 0, y: 50), new Pop(),
                Skin.Rays(At.Centre(1000, 1000)), Skin.Glow(At.Centre(620, 620), Hues.PaleGold)),
            RankImage = Skin.Picture(null, At.Centre(340, 340, y: 50)),
            RankName = Skin.Title("", 54, At.Bottom(84, 30, 30))),
        itemparent = Skin.Row(At.Top(168), 24),
        closeBtn = Skin.Key("OK", Lacquer.Sun, At.Top(124, 0, 240)));

    public static void Show(List<ItemObj> reward) => ShowFrame(FrameEnum.ArenaUpFrame, [reward]);

    public override void Init(object[] objects)
    {
        var arena = ArenaModule.Instance;
        int badge = arena.BadgeOf(arena.UserPvpStatus?.credit ?? 0);
        closeBtn.Clicked += Hide;
        Light.Active = false;
        // The credit already counts towards the new badge, so the old one is one lower; for badge
        // 1 that is 0, which ShowBadge draws as a shadow without a name.
        ShowBadge(badge - 1);
        this.Tween(HalfTurn, share => RankImage.Node.Scale = new(1 - share, 1, 1), delay: TurnsAfter, real: true);
        After(TurnsAfter + HalfTurn, () => Reveal(badge), real: true);
        CreatItem((List<ItemObj>)objects[1]);
    }

    void CreatItem(List<ItemObj> reward)
    {
        foreach (var stack in reward)
        {
            var cell = IconUI.Of(stack, At.Centre(168, 168));
            // This is 1.1 seconds, halfway through the widening that runs from 0.85 to 1.35.
            cell.Node.Add(new Pop { Delay = TurnsAfter + 2 * HalfTurn });
            cell.Node.Parent = itemparent;
        }
    }

    void Reveal(int badge)
    {
        ShowBadge(badge);
        Light.Active = true;
        AudioModule.Instance.Sound_Custom("badge_up");
        this.Tween(2 * HalfTurn, share => RankImage.Node.Scale = new(share, 1, 1), Eases.OutBack, real: true);
    }

    /// <summary>Before the first badge there is only its shadow.</summary>
    void ShowBadge(int badge)
    {
        RankImage.Color = badge > 0 ? Color.White : Hues.Night;
        RankImage.Sprite = Stage.Assets.Sprite($"Images/Arena/great_badge_{Math.Max(1, badge)}");
        RankName.Value = badge > 0 ? ArenaRank.Get(badge).Name : "";
    }
}
