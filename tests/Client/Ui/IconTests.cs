/*
 * Checks how rewards, items, equipment and heroes are drawn as icons: picture, ground, name,
 * count, stars, entrance and the window a tap opens. Each test builds a widget, gives it to
 * `Hang`, fills it through `Init` or a similar call and reads the nodes that result. Where time or
 * input matters, `game.Run` moves the clock and `Tap` plays the finger, after which `asked` is
 * compared with the window expected. Several tests fill the same widget twice, since cells are
 * reused and must not keep anything of their former content.
 */
namespace Client.Tests;

public sealed class IconTests : ItemWindowTest
{
    [Fact]
    public void EverythingInTheTablesHasAPictureANameAndTheFrameOfItsQuality()
    {
        // Only rows whose range holds a single id are taken, so that `MinID` alone stands for the
        // row.
        var goods = ItemData.All.Where(kind => kind.MinID == kind.MaxID).Select(kind => (Stack: new ItemObj(kind.MinID, 2), Frame: $"item {kind.Quality}"));
        var pieces = EquipData.All.Select(row => (Stack: new ItemObj(row.EquipID, 1), Frame: $"piece {row.Quality}"));
        // Values run from 0 to 10 and every two share a frame: 6 and 7 both give "hero 3", while
        // 10 alone gives "hero 5".
        var heroes = CreatureData.All.Where(row => row.isHero).Select((row, i) => (Stack: new ItemObj(row.ID, i % 11), Frame: $"hero {i % 11 / 2}"));
        Dictionary<string, (int, int)> frames = [];

        foreach (var (stack, frame) in goods.Concat(pieces).Concat(heroes))
        {
            var loader = Hang(new IconLoader().On(Middle));
            var reward = Hang(Template.Make<Icon>());
            loader.Init(stack, false);
            reward.Init(stack.ID, stack.Value);
            (Image Picture, Image Ground, Text Name)[] icons = loader.icon is IconHero hero
                ? [(hero.head, hero.bg, hero.text), (reward.itemHero.icon, reward.itemHero.backBack, reward.linedown)]
                : [(((IconItem)loader.icon!).head, ((IconItem)loader.icon).bg, ((IconItem)loader.icon).linedown),
                    (reward.icon, reward.iconBG, reward.linedown)];
            foreach (var (picture, ground, name) in icons)
            {
                Assert.True(picture is { Live: true, Sprite.Name: not "missing" }, $"{stack.ID} has no picture");
                Assert.True(name.Value != "" && name.Value != Key(name), $"{stack.ID} has no name");
                // The first icon of a frame key sets the expected position and is compared with
                // itself; later ones, including the reward window's icon of the same stack, must
                // match it.
                frames.TryAdd(frame, (ground.Sprite!.X, ground.Sprite.Y));
                Assert.Equal(frames[frame], (ground.Sprite.X, ground.Sprite.Y));
            }
        }
        // The key's first word is its family, so "item 3" and "item 4" must differ in ground,
        // while an item and a hero may share one.
        Assert.All(frames.GroupBy(frame => frame.Key.Split(' ')[0]), family => Assert.Distinct(family.Select(frame => frame.Value)));
    }

    /// <summary>
    /// The three widgets shorten at different counts: 12345 is written out in the strip but is "x12
    /// K" in the other two, and a single piece shows a count only in the cell.
    /// </summary>
    [Theory]
    [InlineData(1, "", "", "x1")]
    [InlineData(9999, "x9,999 ", "x9999", "x9999")]
    [InlineData(12345, "x12 K", "x12345", "x12 K")]
    [InlineData(296000, "x296 K", "x296 K", "x296 K")]
    public void EachIconWritesCountsInItsOwnWay(int count, string inRewardWindow, string inStrip, string inCell)
    {
        var reward = Hang(Template.Make<Icon>());
        var item = Hang(Template.Make<IconItem>());
        reward.Init(Screw, count);
        item.Init(new(Screw, count), false);

        Assert.Equal((inRewardWindow, inStrip, inCell), (reward.lineup.Value, item.lineup.Value, IconUI.Of(new(Screw, count), Middle).numText!.Value));
    }

    /// <summary>
    /// The limits lie just above the lower value of each pair: 50 diamonds still enter plainly, 51
    /// do not, and 1001 reach the last step. Gold stays at entrance 0 even at 5000, so the amount
    /// alone doesn't decide.
    /// </summary>
    [Theory]
    [InlineData(Diamond, 50, 0)]
    [InlineData(Diamond, 51, 1)]
    [InlineData(Diamond, 1000, 1)]
    [InlineData(Diamond, 1001, 2)]
    [InlineData(Gold, 5000, 0)]
    [InlineData(Rhea, 2, 0)]
    [InlineData(Rhea, 3, 1)]
    [InlineData(Rhea, 4, 1)]
    [InlineData(Rhea, 5, 2)]
    public void GreaterRewardsMakeAGreaterEntranceAndAllEndAtRest(int id, int value, int entrance)
    {
        var loader = Hang(IconLoader.Nameless(Middle));
        loader.Init(new(id, value), false);
        var slot = ((Component)loader.icon!).Node.Get<Slot>()!;

        Assert.Equal(IconClips.Entrances[entrance].Length, loader.GetAnimationTime());
        loader.PlayAnimation();
        // Read before any time has run: the face must be at zero width at once, or the icon would
        // show at full size before its entrance.
        Assert.Equal(0, slot.Face.Scale.X);
        game.Run(loader.GetAnimationTime());
        Assert.Equal((Vector3.One, 0f, false), (slot.Face.Scale, slot.Face.Angle, slot.Flash!.Live));
    }

    [Theory]
    [InlineData(Screw, 5, "ItemFrame 44001 False False")]
    [InlineData(Rhea, 3, "ItemDetailFrame 6001/3")]
    [InlineData(Sword, 1, "EquipNewShowFrame 41011")]
    public void ATapOnAStripOpensTheWindowOfThatReward(int id, int value, string window)
    {
        var strip = Hang(RewardShow.Make(At.Centre(900, 150)));
        strip.Init([new(Gold, 1), new(Diamond, 1), new(Gold, 2)]);
        // `Reset` gets one reward fewer than `Init`, so a cell left over from the first filling
        // would show up as a third live one.
        strip.Reset([new(Gold, 1), new(id, value)]);

        var cells = strip.Node.AllBelow<IconLoader>().Where(cell => cell.Live).ToList();
        // The reward under test is the last of the strip; the gold before it must not answer the
        // tap.
        Tap(cells[^1]);

        Assert.Equal(2, cells.Count);
        Assert.Equal([window], asked);
    }

    /// <summary>
    /// The sum tells the callbacks apart: 1 + 10 = 11. Had the first callback survived the second
    /// filling, the result would be 12, and a callback surviving the third would add to it again.
    /// </summary>
    [Fact]
    public void ACellThatIsFilledAgainForgetsItsFormerTapAndDrawsNoHero()
    {
        var (cell, taps) = (Hang(IconUI.Make(Middle)), 0);
        cell.Init(new(Gold, 1), true, () => taps++);
        Tap(cell);
        cell.Init(new(Rhea, 1), true, () => taps += 10);
        Tap(cell);
        Assert.False(cell.iconImg.Live || cell.bgImg.Live || cell.numText!.Live);

        // Without a callback the tap falls back to opening the item's window.
        cell.Init(new(Screw, 1), true);
        Tap(cell);

        Assert.Equal(11, taps);
        Assert.Equal(["ItemFrame 44001 True True None"], asked);
    }

    [Theory]
    [InlineData(1, 1, "")]
    [InlineData(6, 0, "...")]
    [InlineData(10, 7, "***/.")]
    [InlineData(10, 10, "*****")]
    [InlineData(7, 7, "***")]
    public void AStarRowCountsInHalvesAndReplacesTheOneBefore(int max, int star, string row)
    {
        var stars = Hang(StarParentUI.Make(Middle, 30));
        // This leaves four places behind, more than some of the cases need, so the next call has
        // to put the surplus away.
        stars.StarByLv(8, 3);
        stars.StarByLv(max, star);

        // A star's first child wins over its second, so a full star may keep its half active
        // underneath.
        Assert.Equal(row, string.Concat(stars.StarParent.Children.Where(one => one.Active)
            .Select(one => one.Children[0].Active ? '*' : one.Children[1].Active ? '/' : '.')));
    }

    [Fact]
    public void PathsOfTheTablesAndBareNamesFindTheSameSpriteAndMissingOnesNone()
    {
        var sprites = SpriteResMgr.Instance;
        Assert.All(CreatureData.All, row =>
        {
            Assert.Equal(Path.GetFileName(row.IconPath), sprites.GetHeroItemSprite(row.IconPath)?.Name);
            Assert.Same(sprites.GetHeroItemSprite(Path.GetFileName(row.BigIconPath)), sprites.GetHeroItemSprite(row.BigIconPath));
            Assert.NotNull(sprites.GetSprite(row.BigIconPath));
        });
        Assert.All(ConfigInGame.BattleHeroCardPath.Append("Images/Arena/iconbadge_1"), path => Assert.NotNull(sprites.GetSprite(path)));
        Assert.NotNull(sprites.GetHeroBottomSprite(CreatureData.Get(Rhea).BigIconPath));
        Assert.Null(sprites.GetHeroItemSprite("nobody"));
    }

    [Fact]
    public void ElementZeroIsThatOfTheEnemiesAndTheLastHasNoMark()
    {
        var mark = Slot.Mark(0);
        // Element 0 takes its mark from the enemies of the current level, so the level has to be
        // set before the icon is asked for.
        Some.Change(() => DataModule.MainLv = FloorFightData.GetKeys().First(level => ThemeData.Get(FloorFightData.Get(level).ThemeID).EnimyElement == 3));

        mark.SetEleIcon(0);
        Assert.Equal("icons_8", mark.Sprite?.Name);
        mark.SetEleIcon(6, true);
        Assert.Null(mark.Sprite);
    }

    [Fact]
    public void ASmallCellShowsTheWholeHat()
    {
        var cell = Hang(ItemHero.Make(Middle));

        cell.Init(Rhea, star: 5, level: 1);

        // The mask cuts off whatever rises above its upper edge; 0.1 allows for rounding.
        Assert.InRange(Top(cell.icon.Node), 0, Top(cell.icon.Node.GetAbove<Mask>()!.Node) + 0.1f);

        static float Top(Node node) => Vector2.Transform(node.Area!.Corner + node.Area.Size, node.World).Y;
    }

    [Fact]
    public void AHeroInAWindowStandsFourRoundsAndThenMoves()
    {
        var image = new Image();
        var player = new ImageAnimation { image = image };
        var hero = Hang(new UIHeroAnimHandler
        {
            imgAnim = player,
            creatureId = Rhea,
            motionStartFrames = [4],
            motionEndFrames = [9]
        }.On(Middle, image, player));
        game.Run(0.25f);

        // Frames 0 to 3, before the motion starts, are repeated four times, then 4 to 9 follow
        // once with the end frame included: 16 + 6 = 22 sprites.
        Assert.Equal("0123012301230123456789", string.Concat(hero.spList.Select(frame => frame.Name)));
        Assert.Equal("2", image.Sprite!.Name);
    }
}
