/*
 * Drives the profile card and the two windows opened from it, one for the name and one for the
 * face, by taps and typed keys as a player would. Results are read from the visible nodes and from
 * DataModule, and some tests reopen the game to see that a choice was stored and not just shown.
 * Rename, Cell and FaceOf carry the steps that the tests share.
 */
namespace Client.Tests;

public sealed class ProfileTests : IDisposable
{
    const int Rhea = 6001, Snow = 6016, Nyx = 6036;

    /// <summary>
    /// Not readonly, because Reopen hands back another Game; a test must assign it here so that
    /// Dispose ends the current one.
    /// </summary>
    Game game = Game.Start();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The sizes change with the length: 14 Latin letters still show at 60, 15 at 48, and eight Han
    /// characters are already at 48.
    /// </summary>
    [Theory]
    [InlineData("Mo", 60)]
    [InlineData("龙", 60)]
    [InlineData("一二三四五六七八", 48)]
    [InlineData("Fourteenletter", 60)]
    [InlineData("พี่น้อง", 60)]
    [InlineData("Fifteen letters", 48)]
    public void ATypedNameShowsOnTheCardAndIsKept(string name, float size)
    {
        var card = Rename(name);

        Assert.Equal((name, size), (card.Name.Value, card.Name.Size));
        Assert.Equal(["Modify_name_success"], game.Toasts);
        Assert.False(game.Shows(FrameEnum.ModifyNameUI));
        game = game.Reopen();
        Assert.Equal(name, DataModule.Name);
    }

    /// <summary>
    /// The length cases fit a limit of 16 in which a Han character counts as two: eight of them
    /// pass above, while eight and an x make 17 and are refused. M followed by a tab and a bell is
    /// too short, although the string holds three characters.
    /// </summary>
    [Theory]
    [InlineData("", "Modify_name_length")]
    [InlineData("M", "Modify_name_length")]
    [InlineData("Seventeen letters", "Modify_name_length")]
    [InlineData("一二三四五六七八x", "Modify_name_length")]
    [InlineData("M\t\a", "Modify_name_length")]
    [InlineData("Mo\u202Eeb", "ui_name_unreadable")]
    [InlineData("\u200B\u200B", "ui_name_unreadable")]
    [InlineData("   ", "ui_name_unreadable")]
    [InlineData("\u3164\u3164", "ui_name_unreadable")]
    [InlineData("ሰላም", "ui_name_unreadable")]
    [InlineData("龘龘", "ui_name_unreadable")]
    [InlineData("Mo\u0301\u0302\u0303", "ui_name_unreadable")]
    public void ANameOfTheWrongLengthOrThatCannotBeReadIsRefusedWithTheReason(string name, string reason)
    {
        var card = Rename(name);

        Assert.Equal(("Player", "Player"), (DataModule.Name, card.Name.Value));
        Assert.True(game.Window<ModifyNameUI>().warning.Active);
        Assert.Equal([reason], game.Toasts);
        // The field stays selected after a refusal, so the player can type again without another
        // tap.
        Assert.Same(game.Window<ModifyNameUI>().inputField, game.Stage.Pointer.Selected);
    }

    [Theory]
    [InlineData("<color=#FF0000>x")]
    [InlineData("OK")]
    public void ANameIsShownAsItWasTypedEvenIfItLooksLikeATagOrAKey(string name)
    {
        var shown = Rename(name).Name;

        Assert.Equal(name, shown.Value);
        // A swallowed tag would leave the carets close together. The 16 characters of the tagged
        // name need more than 150 units between the first caret and the one before the x.
        Assert.True(shown.CaretAt(name.Length - 1).X > shown.CaretAt(0).X + 10 * (name.Length - 1));
    }

    [Theory]
    [InlineData(Key.Enter, "Mira")]
    [InlineData(Key.Escape, "Player")]
    public void OnlyEnterConfirmsAName(Key key, string name)
    {
        game.Open<ModifyNameUI>(FrameEnum.ModifyNameUI);
        // No tap on the field comes first, so this also relies on the window selecting its field
        // when it opens.
        game.Stage.Keyboard.Type("Mira");

        game.Stage.Keyboard.Press(key, false);

        Assert.Equal(name, DataModule.Name);
    }

    [Fact]
    public void TheFaceOfAHeroWhoJoinedCanBeChosenAndNoOther()
    {
        Some.Hero(Snow);
        var card = game.Open<PlayerProfileUI>(FrameEnum.PlayerProfileUI);
        var album = game.Enter<ModifyIconUI>(card.EditIconBtn);
        Assert.True(Cell(album, Rhea)._toggle.IsOn);

        game.Tap(Cell(album, Snow));
        album.Album.Position = 0;
        game.Tap(Cell(album, Nyx));
        // Nyx has not joined, so the tap on her cell must leave Snow as the one lit cell.
        Assert.Equal([Cell(album, Snow)], album.Content.AllBelow<PlayerIconItem>().Where(cell => cell._toggle.IsOn));
        game.Tap(album.backBtn);
        game.Settle();

        Assert.Same(SpriteResMgr.Instance.GetSprite(FaceOf(Snow)), card.Icon.Sprite);
        game = game.Reopen();
        Assert.Equal(FaceOf(Snow), DataModule.IconPath);
    }

    [Fact]
    public void TheAlbumOpensWhereThePresentFaceIs()
    {
        Some.Hero(Nyx);
        Some.Change(() => DataModule.IconPath = FaceOf(Nyx));

        var album = game.Open<ModifyIconUI>(FrameEnum.ModifyIconUI);

        // The album has to scroll by itself: the middle of the cell must lie within the visible
        // area without any input.
        Assert.True(album.Album.Node.Area!.Contains(game.Middle(Cell(album, Nyx).Node)));
    }

    [Fact]
    public void TheCardShowsTheTeamInItsOrderWithoutTheEmptySlots()
    {
        Some.Team(null, Some.Hero(Nyx), null, Some.Hero(Snow));

        var card = game.Open<PlayerProfileUI>(FrameEnum.PlayerProfileUI);

        // Unused slots remain as inactive children, so they are filtered out before the order is
        // compared.
        Assert.Equal(["big_nyx", "big_snow"],
            card.TeamContent.Children.Where(slot => slot.Active).Select(slot => slot.Get<PortraitCard>()!.Picture.Sprite!.Name));
    }

    [Fact]
    public void TheCardTellsAllOfThePowerAndLittleOfTheIdThatLogsThePlayerIn()
    {
        var giant = Some.Hero(Nyx, level: 700);

        var card = game.Open<PlayerProfileUI>(FrameEnum.PlayerProfileUI);

        // Parse accepts plain digits only, so a shortened power such as 1.2K would throw here.
        Assert.True(System.Numerics.BigInteger.Parse(card.Power.Value) >= giant.GetCE());
        Assert.Equal("…" + game.Stage.Device.Id[^6..], card.DID.Value);
    }

    static string FaceOf(int creature) => CreatureData.Get(creature).BigIconPath;

    /// <summary>
    /// Single throws when no cell or more than one cell has this face, so a doubled entry fails the
    /// test too.
    /// </summary>
    static PlayerIconItem Cell(ModifyIconUI album, int creature) => album.Content.AllBelow<PlayerIconItem>().Single(cell => cell.IconPath == FaceOf(creature));

    /// <summary>
    /// Returns the card whether or not the name was accepted. The card stays open beneath the
    /// editor, so a caller can compare it with DataModule.Name.
    /// </summary>
    PlayerProfileUI Rename(string name)
    {
        var card = game.Open<PlayerProfileUI>(FrameEnum.PlayerProfileUI);
        var editor = game.Enter<ModifyNameUI>(card.EditNameBtn);
        game.Stage.Keyboard.Type(name);
        game.Tap(editor.btnConfirm);
        game.Settle();
        return card;
    }
}
