/*
 * Shows the player's face, name, power, team and masked device ID, and leads to the windows that
 * change face and name. Tree makes one card for each team slot, and Init fills everything, the
 * team through InitTeam. After that the window listens only for a new name or icon, so it does not
 * follow later changes of power or team by itself.
 */
namespace ZovGame;

/// <summary>The player's card: face, name, strength and team.</summary>
[Template("Prefabs/ui/PlayerProfileUI")]
public sealed class PlayerProfileUI : Popup
{
    const int LongName = 15;

    public required Button EditIconBtn, EditNameBtn;
    public required PortraitCard Avatar;
    public required Text Name, Power, DID;
    public required Node TeamContent;

    public Button Mask => maskbtn;
    public Image Icon => Avatar.Picture;

    protected override Node Tree() => Frame("ui_profile_title", At.Centre(1000, 1090),
        Skin.Rays(At.Spot(Anchor.TopLeft, 410, 470, x: 216, y: -290), Lacquer.Sun.Face),
        EditIconBtn = new Button().On(At.Spot(Anchor.TopLeft, 260, 320, x: 216, y: -290), new Image(), Skin.Click(),
            Avatar = PortraitCard.Make(At.Fill(), scale: 1.25f),
            new Plate { Lacquer = Lacquer.Sky, Radius = 28, Lip = 7 }.On(At.Spot(Anchor.BottomRight, 84, 84, x: -14, y: 22),
                Skin.Icon("edit", At.Inset(10, 7, 10, 13)))),
        // A name is neither a key nor markup, whatever it looks like.
        Name = new Text { Rich = false, Lettering = Lettering.Display, Color = Hues.Words, Align = 0 }.On(At.TopLeft(420, 100, 410, 146)),
        EditNameBtn = Skin.IconKey("edit", At.TopRight(96, 96, 56, 148), Lacquer.Sky),
        Skin.Well(At.TopRight(544, 170, 52, 280),
            Skin.Icon("fight", At.Spot(Anchor.Left, 110, 110, x: 80)),
            Skin.Words("Information_total_combat", 32, At.Inset(156, 22, 24, 102), Hues.Quiet, 0),
            Power = Skin.Label("", 60, At.Inset(156, 66, 24, 22), align: 0)),
        Skin.Divider(At.Top(6, 510, 52)),
        Skin.Label("ui_profile_team", 42, At.Top(60, 536, 60)),
        TeamContent = Skin.Row(At.Top(PortraitCard.Height, 670), 26, [.. Enumerable.Range(0, GameController.Slots).Select(Member)]),
        Skin.Row(At.Bottom(44, 46), 12, Footnote("ui_profile_device"), DID = Footnote("")));

    /// <summary>
    /// Caption and device ID are both made here, so that they keep the same look side by side.
    /// </summary>
    static TextEx Footnote(string key)
    {
        var words = Skin.Label(key, 28, At.Centre(0, 44), Hues.Quiet);
        words.Node.Add(new TextFit { Most = 440 });
        return words;
    }

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.NAME_CHANGE, ChangeName);
        this.Listen(NoticeEnum.ICON_PATH_CHANGE, ChangeIconPath);
    }

    public override void Init(object[] objects)
    {
        ChangeName();
        ChangeIconPath();
        Power.Value = $"{DataModule.Power}";
        InitTeam();
        EditNameBtn.Clicked += () => ShowFrame(FrameEnum.ModifyNameUI);
        EditIconBtn.Clicked += () => ShowFrame(FrameEnum.ModifyIconUI);
        DID.Value = AccountModule.Masked(ZovExtern.DeviceBundleID());
    }

    public void SetName(string name)
    {
        Name.Value = name;
        // A length of 14 still gets size 60, while 15 gets 48, because the field keeps its width
        // of 420.
        Name.Size = UITools.GetStringLen(name) < LongName ? 60 : 48;
    }

    public void InitTeam()
    {
        // Zip pairs slots and heroes by position and stops at the shorter list, so a slot without
        // a partner stays as it is. A null hero is an empty place, and its slot is hidden.
        foreach (var (slot, hero) in TeamContent.Children.Zip(DataModule.GetTeamListData()))
        {
            slot.Active = hero != null;
            if (hero == null) continue;
            var row = CreatureData.Get(hero.c);
            // The team shows the sprite from GetHeroBottomSprite instead of the usual portrait;
            // the path is still passed because the card finds the rarity by it.
            slot.Get<PortraitCard>()!.Show(row.BigIconPath, SpriteResMgr.Instance.GetHeroBottomSprite(row.BigIconPath));
            slot.GetBelow<Text>()!.Value = row.Name;
        }
    }

    /// <summary>
    /// The delay grows with the slot, so the cards pop in one after another: 0.12 for slot 0, 0.18
    /// for slot 1, 0.24 for slot 2.
    /// </summary>
    static PortraitCard Member(int slot) =>
        PortraitCard.Make(At.Centre(PortraitCard.Width, PortraitCard.Height), 1, new Pop { Delay = 0.12f + 0.06f * slot },
            Skin.Label("", 32, At.Bottom(46, -64)));

    void ChangeName() => SetName(DataModule.Name);

    /// <summary>
    /// Show looks for a creature with this path to color the card, and falls back to grade 0 when
    /// there is none.
    /// </summary>
    void ChangeIconPath() => Avatar.Show(DataModule.IconPath);
}
