/*
 * Checks that the art named by the tables and the code exists, and that figures, effects and maps
 * show and free it as they should. Named searches the content tables with a pattern and gives the
 * distinct names, which the tests then look up in the assets. The other tests put a node into the
 * scene of an empty game, step some frames and look at its sprites, sheets or parts. The game
 * belongs to one test and is disposed after it.
 */
using System.Text.RegularExpressions;

namespace Client.Tests;

public sealed class ArtTests : IDisposable
{
    readonly Game game = Game.Empty();

    Assets Assets => game.Stage.Assets;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(@"Images/[\w/]+", typeof(Sprite))]
    [InlineData(@"(Animation/ani_prefabs|SkillEffectRes|Prefabs/map)/\w+", typeof(Template))]
    public void EveryPictureThatTheTablesNameIsThere(string pattern, Type kind) =>
        Assert.All(Named(pattern), path => Assert.NotNull(Assets.Find(path, kind)));

    [Fact]
    public void EveryIconInATextIsThere() =>
        Assert.All([.. Named(@"(?<=sprite name=""+)\w+"), "flytext_cri"], name => Assert.Equal(name, game.Stage.Icons(name)?.Name));

    [Fact]
    public void CellsFindPortraitsGearAndFramesInOneAtlas()
    {
        var atlas = Assets.Find<Atlas>("Images/HeroItems")!;
        string[] frames =
        [
            .. ConfigInGame.StarBGPath, .. ConfigInGame.StarBgLinePath, .. ConfigInGame.StarNewBGPath, .. ConfigInGame.StarNewBGBackPath,
            .. ConfigInGame.StarEnemyCardBgPath, .. ConfigInGame.StarIconBGPath, .. ConfigInGame.StarIconBGBackPath,
        ];

        // Names from both folders are looked up without their path, so they must all lie in this
        // one atlas. The paths below are looked up whole, as single sprites or templates.
        Assert.All([.. Named(@"(?<=Images/(UI_icon_611|l_icon/creature_icon)/)\w+"), .. frames], name => Assert.NotNull(atlas[name]));
        Assert.All([.. ConfigInGame.SRStarBGPath, .. ConfigInGame.BattleHeroCardPath, .. ConfigInGame.BattleBtnBGPath, .. ConfigInGame.SRBattleBtnBGPath],
            path => Assert.NotNull(Assets.Find<Sprite>(path)));
        Assert.All(ConfigInGame.StarBottomCirclePath, path => Assert.NotNull(Assets.Find<Template>(path)));
    }

    [Theory]
    [InlineData("Images/l_icon/creature_icon/icon_hero", "big_rhea")]
    [InlineData("Images/l_icon/creature_icon/icon_hero_bottom", "big_rhea")]
    [InlineData("Images/l_icon/creature_icon/icon_monster", "big_jelly")]
    [InlineData("Images/l_icon/creature_icon/icon_boss", "big_kingjelly")]
    [InlineData("Images/PreBattleFrame/battle_herocard", "battle_herocard_5")]
    [InlineData("Images/PreBattleFrame/battle_herocard_mask", "battle_herocard_mask_0")]
    [InlineData("Images/Arena/iconbadge", "iconbadge_12")]
    [InlineData("Images/ui_shop_gemcut", "ui_shop_gemcut_2")]
    [InlineData("Images/HeroItems", "icons_11")]
    [InlineData("Images/HeroItems", "icon_bg_yellow")]
    public void TheSheetsThatWindowsPreloadHoldWhatTheyAskFor(string sheet, string name) =>
        Assert.Contains(Assets.Sprites(sheet), sprite => sprite.Name == name);

    [Fact]
    public void EveryCreatureHasFramesForWindows() =>
        Assert.All(Named(@"(?<=Animation/ani_prefabs/)\w+"), name => Assert.True(Assets.Sprites("Ase/" + name).Count >= 4));

    [Fact]
    public void TheLengthOfAMotionNeedsNoPicture()
    {
        var sprites = Assets.Find<Atlas>("Figures/rhea")!;
        // Unloaded first, so that Loaded at the end tells whether making, running or measuring the
        // figure fetched the picture.
        sprites.Unload();
        var rhea = Cast.Make("rhea");
        rhea.Parent = game.Stage.Scene;
        game.Run(1);

        Assert.Equal(0.6f, rhea.Get<Animator>()!.Motions!.Find("attack")!.Length);
        Assert.False(sprites.Sprites[0].Sheet.Loaded);
    }

    [Fact]
    public void CatoPlaysHisSecondMotionsAsTheLion()
    {
        var cato = Cast.Make("cato");
        cato.Parent = game.Stage.Scene;

        Assert.Equal(["catolion", "cato"], [BodyIn("run_2"), BodyIn("idle")]);

        string BodyIn(string state)
        {
            cato.Get<Animator>()!.Play(state);
            // Play chooses the state; the figure shows its pictures after a frame. The body is
            // then known by comparing its sheet with those of the two figures.
            game.Frame();
            var sheet = cato.GetBelow<FigureView>()!.Figure.Parts[0].Front.Sheet;
            return ((string[])["cato", "catolion"]).Single(name => Assets.Sprites("Figures/" + name)[0].Sheet == sheet);
        }
    }

    [Theory]
    [InlineData("SkillEffectRes/hit_fire", false)]
    [InlineData("SkillEffectRes/buff_burn", true)]
    public void OnlyAFilmThatLoopsIsStillSeenLater(string path, bool seen)
    {
        var film = game.Show<Animator>(path).Node.GetBelow<SpriteView>()!;
        game.Frame();
        // Makes sure that the film was seen at all, so that a missing sprite after two seconds
        // means it has ended.
        Assert.NotNull(film.Sprite);

        game.Run(2);

        Assert.Equal(seen, film.Sprite != null);
    }

    [Fact]
    public void ABulletThatHasHitIsWholeWhenItFliesAgain()
    {
        var bullet = game.Show<Animator>("SkillEffectRes/bullet_arrow");
        var picture = bullet.Node.GetBelow<SpriteView>()!;
        bullet.Play("hit");
        game.Run(0.3f);
        // The hit fades the picture out. Bullets are used again, so fly has to bring back colour
        // and scale, or the next shot would be invisible.
        Assert.Equal(0, picture.Color.A);

        bullet.Play("fly");
        game.Frame();

        Assert.Equal((Color.White, Vector3.One), (picture.Color, picture.Node.Scale));
    }

    [Theory]
    [InlineData("sunnymeadow", true)]
    [InlineData("clockfall", false)]
    public void AMapFreesItsPicturesUnlessItIsBuiltAnew(string next, bool kept)
    {
        var old = Map("sunnymeadow");
        var sky = old.GetBelow<SpriteView>()!.Sprite!.Sheet;
        // Reading Image loads the sheet; without it Loaded could be false from the start and the
        // test would prove nothing.
        _ = sky.Image;

        // The old map goes at the end of the frame, after the next one is built. If that is the
        // same map, its pictures are in use again and stay loaded.
        old.Destroy();
        Map(next);
        game.Frame();

        Assert.Equal(kept, sky.Loaded);
    }

    [Fact]
    public void TheMachineShowsOnePairOfEyesAtATime()
    {
        var machine = Template.Make<MachineBody>();
        machine.Node.Parent = game.Stage.Scene;
        var seen = new List<string>();
        machine.Hop();
        for (int frame = 0; frame < 300; frame++)
        {
            game.Frame();
            // Single fails if two pairs show at once or none does. Only changes are noted, so 300
            // frames shrink to four entries: squeezed by the hop, then open, a blink, and open
            // again.
            string eyes = machine.Hull.Children.Single(part => part.Active && part.Name.StartsWith("eyes-")).Name;
            if (seen.LastOrDefault() != eyes) seen.Add(eyes);
        }

        Assert.Equal(["eyes-squeezed", "eyes-open", "eyes-shut", "eyes-open"], seen);
    }

    [Fact]
    public void TheMachinesCogStillTurnsInAGameThatHasRunForAWeek()
    {
        var machine = Template.Make<MachineBody>();
        machine.Node.Parent = game.Stage.Scene;
        // One second at this pace stands for a week. At 50 degrees a second that is 30,240,000
        // degrees, where a float can move only in steps of 2, so an angle that merely grew would
        // jerk or stand still.
        machine.Pace = 7 * 24 * 3600;
        game.Run(1);
        machine.Pace = 1;
        var cog = machine.Hull.Children.Single(part => part.Name == "cog");

        float before = cog.Angle;
        game.Frame();

        // The angle falls as the cog turns. Adding 360 before the remainder keeps the difference
        // positive when it wraps round within this frame.
        Assert.Equal(50 * Clock.Frame, (before - cog.Angle + 360) % 360, tolerance: 0.01);
    }

    Node Map(string name)
    {
        var map = Assets.Find<Template>(Maps.Templates + name)!.Make();
        map.Parent = game.Stage.Scene;
        return map;
    }

    static string[] Named(string pattern)
    {
        var tables = Directory.GetFiles(Path.Combine(Baked.Folder, "../content/tables")).Select(File.ReadAllText);
        string[] names = [.. tables.SelectMany(table => Regex.Matches(table, pattern)).Select(match => match.Value).Distinct()];
        // Assert.All passes on an empty list, so a pattern that matches nothing must fail here.
        Assert.NotEmpty(names);
        return names;
    }
}
