namespace ZovFramework;

/// <summary>
/// Does from the logo on what a window's first opening would have to: it compiles the code, reads tables, fonts, pictures and motions,
/// and draws every window unseen, so that the card gets its pictures, letters and programs. A frame takes one small step.
/// </summary>
public sealed class WarmUp : Component
{
    const int GraphicsInAStep = 5;
    /// <summary>A character of each script that has a font of its own.</summary>
    const string Scripts = "ก简體한";

    /// <summary>For pictures that a window chooses only when it opens.</summary>
    static readonly string[] Atlases =
        ["Kit", "Icons", "Mascots", ConfigInGame.PathHeroItems, "Images/store",
            "Images/luckydraw", "Images/ui_shop_gemcut", "Images/l_icon/creature_icon/icon_hero"];

    /// <summary>What every fight draws in its first seconds. The bullets' sheet alone would stall the first shot for a dozen frames.</summary>
    static readonly string[] FightAtlases = ["Bullets", "Films/arrive", "Films/smoke", "Films/heal"];

    /// <summary>Those that are first read while a window opens.</summary>
    static readonly Type[] Records =
    [
        typeof(ResonanceSpaceData), typeof(PvpstatusRes), typeof(PvptopRes), typeof(PvpTopUserInfo),
        typeof(UserPvpDefence), typeof(PvpDefendSend), typeof(PvpRivalInfo), typeof(PvpHistoryInfoRes), typeof(PvpAwardRes),
        typeof(tower_topRes), typeof(Tower_rank_getRes),
        typeof(DailyData), typeof(AchievementData), typeof(RealCountTask), typeof(FundDataInfo),
    ];

    /// <summary>False where the processor draws: it would learn little, and take long.</summary>
    public bool Draws;

    public bool Done { get; private set; }

    public static WarmUp Begin(Stage stage, bool draws)
    {
        // Faint enough to change no pixel; at 0 it would not be drawn.
        var warmUp = new WarmUp { Draws = draws }.On(new Canvas(), new ZovCanvusSettings(), new Group { Alpha = 0.001f, Clickable = false });
        warmUp.Node.Parent = stage.Kept;
        return warmUp;
    }

    protected override void WhenStarted() => Run(Steps().GetEnumerator());

    IEnumerable<Wait> Steps()
    {
        // The first picture comes after the first frame, and shall not wait for any of this.
        yield return Wait.Frame;
        Type[] oneOfEachProject = [typeof(WarmUp), typeof(Stage), typeof(Schema)];
        var compiling = Compiler.CompileAhead(oneOfEachProject.SelectMany(type => type.Assembly.GetTypes()));
        foreach (var sprite in Stage.Assets.Sprites("Title")) sprite.Sheet.ReadAhead();
        // Trees read tables, which an update may replace until the login is over.
        var loggedIn = Wait.Until(() => LoginProcessModule.Instance.Finished);
        yield return loggedIn;
        foreach (var table in Schema.Tables)
        {
            Schema.Load(table);
            yield return loggedIn;
        }
        var mapping = JsonRecords.Rehearse(Records);
        var items = ItemData.All.SelectMany(row => row.IconArray).Select(Stage.Assets.Peek<Sprite>).OfType<Sprite>().ToArray();
        foreach (var sprite in Atlases.Concat(FightAtlases).SelectMany(Stage.Assets.Sprites).Concat(items).DistinctBy(sprite => sprite.Sheet))
            foreach (var step in Rehearse(Skin.Picture(sprite, At.Centre(100, 100)).Node)) yield return step;
        foreach (char character in Scripts)
            foreach (var step in Rehearse(Skin.Words($"{character}", 40, At.Centre(100, 100)).Node)) yield return step;
        foreach (var step in Swatches.All(items[0]).SelectMany(Rehearse)) yield return step;
        foreach (var row in FrameData.All.ToArray())
        {
            yield return loggedIn;
            var window = Stage.Assets.Find<Template>(row.PrefabPathFile)!.Make();
            yield return Wait.Frame;
            // Lists copy their rows, and the first copy of each kind of component is slow.
            window.Copy();
            foreach (var step in Rehearse(window)) yield return step;
        }
        foreach (string figure in Art.Index.Figures)
        {
            Stage.Assets.Find<MotionSet>(Cast.MotionSets + figure);
            yield return Wait.Frame;
        }
        yield return loggedIn;
        // A fight works out its heroes' values in its first frame, with code that the compiler can't find ahead.
        foreach (var hero in DataModule.GetTeamHeroes())
            new CreatureRuntimeData(0, CreatureType.partner, hero.c, IDTools.GetPhysicsID(hero.c, hero.s), hero.l, hero.s).GetFightValueXXX(FType.MAXHP);
        yield return Wait.Until(() => compiling.IsCompleted && mapping.IsCompleted);
        Done = true;
        Node.Destroy();
        Task.WaitAll(compiling, mapping);
    }

    IEnumerable<Wait> Rehearse(Node tree)
    {
        KeepOnlyItsLooks(tree);
        Sheet[] sheets = [.. tree.AllBelow<Component>().SelectMany(Sprites).Select(sprite => sprite.Sheet).Distinct()];
        foreach (var sheet in sheets) sheet.Keep();
        yield return Wait.Until(() => !sheets.Any(sheet => sheet.Underway));

        Graphic[] graphics = [.. tree.AllBelow<Graphic>()];
        Show(graphics, false);
        tree.Parent = Node;
        // At last all together: for what it draws in one go the card needs programs of their own.
        foreach (var few in graphics.Length > GraphicsInAStep ? graphics.Chunk(GraphicsInAStep).Append(graphics) : [graphics])
        {
            Show(few, Draws);
            foreach (var text in few.OfType<Text>()) _ = text.Lines;
            do yield return Wait.Frame;
            while (few.Any(graphic => graphic is Text { Waits: true }));
            Show(few, false);
        }
        tree.Destroy();
    }

    /// <summary>It must neither listen, report nor sound. What it would show later, it shows now.</summary>
    static void KeepOnlyItsLooks(Node tree)
    {
        foreach (var part in tree.AllBelow<Component>().ToArray())
        {
            part.Node.Active = true;
            if (part is Text { Value: "" } blank) blank.Value = "0";
            if (part is not (Area or Arrangement or Mask or Graphic or Visual or Particles)) part.Remove();
        }
    }

    static IEnumerable<Sprite> Sprites(Component part) => part switch
    {
        Image { Sprite: { } sprite } => [sprite],
        SpriteView { Sprite: { } sprite } => [sprite],
        FigureView view => view.Figure.Parts.Select(piece => piece.Front),
        _ => [],
    };

    static void Show(Graphic[] graphics, bool shown)
    {
        foreach (var graphic in graphics) graphic.Enabled = shown;
    }
}
