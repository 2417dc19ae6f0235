/*
 * Chooses which key to the equipment collection the home page shows, and supplies the popup behind
 * the locked one. WhenCreated compares the player's main level with one row of UnlockData, once,
 * when the entrance is created. The locked key opens PreviewNewTips with that row's number, and
 * the open key leads to EquipCollisionFrame.
 */
namespace ZovGame;

/// <summary>The home page's key to the equipment collection: first unseen, then locked, then open.</summary>
public sealed class TreeEntrance : Component
{
    public const int UnlockRow = 60001;

    const string RedPath = "bottom.homeui.equipcollision";

    public required Button buttonlock, button;

    public static TreeEntrance Make(Area at)
    {
        var entrance = new TreeEntrance
        {
            buttonlock = Skin.SideKey("lock", "ui_belongings_title", At.Fill(), lacquer: Lacquer.Off),
            button = Skin.SideKey("anvil", "ui_belongings_title", At.Fill(), RedPath, Lacquer.Leaf),
        };
        return entrance.On(at, entrance.buttonlock, entrance.button);
    }

    protected override void WhenCreated()
    {
        var unlock = UnlockData.Get(UnlockRow);
        // With a ShowLevel of 5 and a Level of 10, level 4 shows neither key, 5 to 9 the locked
        // one, and 10 onwards the open one. Both fill the same area, so they must never be active
        // together.
        bool shown = DataModule.MainLv >= unlock.ShowLevel, open = DataModule.MainLv >= unlock.Level;
        buttonlock.Node.Active = shown && !open;
        button.Node.Active = shown && open;
        buttonlock.Clicked += () => PreviewNewTips.Show(UnlockRow);
        button.Clicked += EquipCollisionFrame.Show;
    }
}

/// <summary>A glimpse of something that opens at a later level.</summary>
[Template("Prefabs/ui/PreviewNewTips")]
public sealed class PreviewNewTips : Popup
{
    public required Text btntext;
    public required Button cancel;
    public required Image image;

    protected override (string, string?)? Quip => ("gruff", "ui_unlock_quip");

    protected override Node Tree()
    {
        var tree = Frame("",
            Vitrine.Of(420, 0, (image = Slot.Part(At.Centre(0, 0))).Node),
            Skin.Row(At.Top(130), 0, cancel = Skin.Key("", Lacquer.Sky, At.Centre(700, 130), "lock")));
        // The key makes its own text, so it can be fetched only once the tree above is built. Init
        // then writes the required level into it.
        btntext = cancel.Node.GetBelow<Text>()!;
        return tree;
    }

    public static void Show(int unlockRow) => ShowFrame(FrameEnum.PreviewNewTips, [unlockRow]);

    public override void Init(object[] objects)
    {
        var unlock = UnlockData.Get((int)objects[1]);
        title.Value = unlock.Title;
        btntext.Value = string.Format(LocalModule.Local("{0}to_unlock"), (int)unlock.Level);
        image.SetPicture(unlock.Image);
        // The wide key that names the required level also closes the popup.
        cancel.Clicked += Hide;
    }
}
