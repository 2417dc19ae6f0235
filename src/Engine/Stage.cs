using System.Collections.Concurrent;
using SkiaSharp;

namespace Engine;

/// <summary>Everything a running game has, and the order of a frame.</summary>
public sealed class Stage
{
    const int MostErrors = 100;

    readonly ConcurrentQueue<Action> posted = new();
    double stepped;
    string? next;
    bool drawn;

    public Stage(DateTime now)
    {
        Clock = new(now);
        Routines = new(Clock, Report);
        Scheduler = new(this);
        Pointer = new(this);
        Speaker = new(this);
        Keyboard = new(this);
        Root = new("stage") { Stage = this, ActiveInTree = true };
        Scene = new("scene") { Parent = Root };
        Kept = new("kept") { Parent = Root };
        Current = this;
    }

    /// <summary>The running game, for code that stands on no node.</summary>
    public static Stage Current { get; private set; } = null!;

    public Clock Clock { get; }
    public Fonts Fonts { get; set; } = Fonts.None;
    public Routines Routines { get; }
    public Bodies Bodies { get; } = new();
    public Painter Painter { get; } = new();
    public Pointer Pointer { get; }
    public Keyboard Keyboard { get; }
    public Assets Assets { get; } = new();
    public Speaker Speaker { get; }
    public Web Web { get; } = new();
    public Device Device { get; init; } = new();
    public Preferences Preferences { get; init; } = new();
    public Vector2 Size { get; private set; } = new(1080, 1920);
    public Camera? Camera { get; set; }
    /// <summary>The only source of chance.</summary>
    public Random Random { get; set; } = new();
    /// <summary>Inline sprites of texts, by name.</summary>
    public Func<string, Sprite?> Icons { get; set; } = _ => null;
    /// <summary>Makes a surface for pictures that are drawn once; on the graphics card when there is one.</summary>
    public Func<int, int, SKSurface> Surface { get; set; } = (width, height) => SKSurface.Create(new SKImageInfo(width, height));
    /// <summary>The first things that handlers threw. The frame goes on; a test looks here, a developer in the log.</summary>
    public List<Exception> Errors { get; } = [];

    public Node Root { get; }
    /// <summary>What the next scene replaces.</summary>
    public Node Scene { get; private set; }
    /// <summary>What survives it.</summary>
    public Node Kept { get; }

    internal Scheduler Scheduler { get; }
    internal List<Node> Leaving { get; } = [];

    /// <summary>Hands work from any thread to the start of the next frame.</summary>
    public void Post(Action work) => posted.Enqueue(work);

    /// <summary>At the end of this frame everything in the scene goes, and the template of this name takes its place.</summary>
    public void Open(string scene) => next = scene;

    /// <summary>Counts the steps of the bodies from this moment, so that what begins now runs alike whenever it begins.</summary>
    public void RestartSteps() => stepped = Clock.Game;

    public void Resize(Vector2 size)
    {
        Size = size;
        foreach (var canvas in Painter.Canvases) canvas.Fit();
    }

    public void Frame()
    {
        for (int i = posted.Count; i > 0 && posted.TryDequeue(out var work); i--)
            try { work(); }
            catch (Exception error) { Report(error); }
        Web.Deliver(this);
        Pointer.BeginFrame();
        Clock.Advance();
        for (; stepped + Clock.Step <= Clock.Game; stepped += Clock.Step)
        {
            Scheduler.Step();
            Bodies.Step();
        }
        Scheduler.Frame();
        Scheduler.Animate();
        Routines.Resume(frameEnd: false);
        Scheduler.Late();
        Routines.Resume(frameEnd: true);
        for (int i = 0; i < Leaving.Count; i++) Life.DestroyNow(Leaving[i]);
        Leaving.Clear();
        if (next != null) Change(next);
        Scheduler.Arrange();
        if (Clock.Frames % 60 == 0) Preferences.Save();
        Pointer.EndFrame();
    }

    public void Draw(SKCanvas canvas)
    {
        drawn = true;
        Painter.Draw(canvas, Size, Camera);
    }

    /// <summary>Begins to read a picture that is wanted soon. A stage that has never been drawn spares itself the work.</summary>
    public void ReadAhead(Sprite? sprite)
    {
        if (drawn) sprite?.Sheet.ReadAhead();
    }

    /// <summary>Minimised, restored and so on: the window tells, every live component hears it.</summary>
    public void Tell(AppChange change)
    {
        foreach (var part in Root.AllBelow<Component>().ToArray())
            if (part.Live) Guard(part, part => part.WhenApp(change));
    }

    /// <summary>Notes a fault that the game lives through.</summary>
    public void Report(Exception error) => Report(error, error.ToString());

    public void Report(Exception error, string line)
    {
        if (Errors.Count < MostErrors) Errors.Add(error);
        Log.Error(line);
    }

    /// <summary>One component's fault must not stop the others.</summary>
    internal void Guard(Component part, Action<Component> call)
    {
        try { call(part); }
        catch (Exception error) { Report(error); }
    }

    void Change(string name)
    {
        next = null;
        if (Assets.Find<Template>(name) is not { } scene)
        {
            Report(new InvalidOperationException($"There is no scene {name}."));
            return;
        }
        Life.DestroyNow(Scene);
        Scene = scene.Make();
        Scene.Parent = Root;
    }
}
