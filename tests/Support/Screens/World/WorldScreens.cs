/*
 * Builds pictures straight from the assets in an empty game. Home sets up one country's map with
 * the machine and the band, and gives the camera a group of their places to follow. Grid lays out
 * a list in cells, lets a callback fill each, and sets the camera far enough back for the whole;
 * the cast and the effects both go through it.
 */
namespace Support;

/// <summary>The world without any window: countries, the machine, the cast and their effects.</summary>
public static class WorldScreens
{
    /// <summary>
    /// The order matters: a hero's position here picks the child of the birth place and the start
    /// of the idle motion.
    /// </summary>
    static readonly string[] Band = ["nyx", "rhea", "snow", "linnet"];

    [Screen("meadow")]
    public static Game Meadow(Sitting sitting) => Home("sunnymeadow");

    /// <summary>The map that is named, such as of=clockfall.</summary>
    [Screen("map")]
    public static Game Map(Sitting sitting) => Home(sitting.Subject ?? "firstmorning");

    /// <summary>Everybody, in the motion that is named as the player, such as player=attack.</summary>
    [Screen("cast")]
    public static Game Everybody(Sitting sitting) =>
        Grid(Game.Empty(), [.. Art.Index.Figures.Where(name => !name.StartsWith("big/"))], 8, new(0.74f, 0.82f), (name, node) =>
        {
            var figure = Cast.Make(name);
            figure.Parent = node;
            // The player name "new" is taken as idle; another name is passed on as the motion to
            // hold.
            figure.Get<Animator>()!.Hold(sitting.Player == "new" ? "idle" : sitting.Player, 0.45f);
        });

    /// <summary>Every effect that the tables hang on figures, at its point.</summary>
    [Screen("effects")]
    public static Game Effects(Sitting sitting)
    {
        var rows = File.ReadLines(Path.Combine(Baked.Folder, "../content/tables/CreatureDisplayData.csv")).Skip(1).Select(line => line.Split(','));
        // Pairs the four points with columns 3 to 6 of a row, counted from 0, so column 3 belongs
        // to toppoint and column 6 to backpoint. Empty columns drop out, and a row can give up to
        // four effects.
        var effects = rows.SelectMany(row => ((string[])["toppoint", "bottompoint", "frontpoint", "backpoint"]).Zip(row[3..7]))
            .Where(effect => effect.Second != "");
        return Grid(Game.Empty(), [.. effects], 6, new(0.74f, 0.84f), (effect, node) =>
        {
            // The figure goes into the cell first, because the effect's point is then looked up
            // beneath that cell.
            Cast.Make("pepper").Parent = node;
            var film = node.Stage!.Assets.Find<Template>(effect.Second)!.Make();
            film.Parent = node.Find(effect.First);
            film.Get<Animator>()!.Hold(film.Get<Animator>()!.State, 0.4f);
        });
    }

    /// <summary>The band beside the machine, through the camera of the home.</summary>
    public static Game Home(string country)
    {
        var game = Game.Empty();
        var stage = game.Stage;
        var map = stage.Assets.Find<Template>(Maps.Templates + country)!.Make();
        map.Parent = stage.Scene;
        var group = stage.Scene.Add<TargetGroup>();
        var machine = Template.Make<MachineBody>();
        machine.Coins = 0.66f;
        machine.Smile = 0.66f;
        machine.Mercury = 0.45f;
        // The place joins the camera's group, and the machine hangs on the node of that same
        // target.
        machine.Node.Parent = group.Add(map.Find("event/machineplace")!, 10).Node;
        foreach (var (slot, name) in Band.Index())
        {
            var hero = Cast.Make(name);
            hero.Parent = group.Add(map.Find("event/playerbirth")!.Children[slot]).Node;
            // The slots give 0, 0.23, 0.46 and 0.69, so that the four do not move in step.
            hero.Get<Animator>()!.Play("idle", slot * 0.23f);
        }
        stage.Camera = new Node("camera") { Parent = stage.Scene }.Add(new Camera { Group = group });
        return game;
    }

    static Game Grid<T>(Game game, T[] things, int columns, Vector2 cell, Action<T, Node> fill)
    {
        var stage = game.Stage;
        // Rounds up, so a row that is partly filled still counts: 17 things in 8 columns make (17
        // + 7) / 8 = 3 rows.
        int rows = (things.Length + columns - 1) / columns;
        // Columns are centred on zero: with 8 columns of 0.74 they run from -2.59 to 2.59. Rows go
        // downwards from (rows - 1.7) / 2 cells, which for 3 rows is 0.65.
        foreach (var (i, thing) in things.Index())
            fill(thing, new Node("cell")
            {
                Position = new(new Vector2(i % columns - (columns - 1) / 2f, (rows - 1.7f) / 2 - i / columns) * cell, 0),
                Parent = stage.Scene,
            });
        _ = new Node("lawn", new SpriteView { Sprite = Art.Kit("panel"), Size = new(200, 200), Color = Color.Hex(0xB4E0B8) }) { Parent = stage.Scene };
        // Takes the larger of the grid's height and the height that its width needs at 9:16. For 3
        // rows and 8 columns of 0.74 by 0.82 that is 10.52 against 2.46, so the width decides.
        float height = Math.Max(rows * cell.Y, columns * cell.X * 16 / 9) + 0.3f;
        stage.Camera = new Node("camera") { Position = new(0, 0, -height * 2), Parent = stage.Scene }.Add<Camera>();
        return game;
    }
}
