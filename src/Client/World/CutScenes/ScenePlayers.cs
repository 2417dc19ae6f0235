/*
 * Runs the two scripted scenes, the opening and the journey to a new country, each as a node built
 * from a template that holds both its player and its timeline. GameController creates the node and
 * then calls Init, which indexes the tracks, lets the scene bind the world's objects in Prepare,
 * and starts playback. The opening can then be held and resumed, while the journey takes its
 * actors from the world as it is prepared.
 */
namespace ZovGame;

/// <summary>Plays the timeline that stands on its own node.</summary>
public abstract class ScenePlayer : Component
{
    TimelinePlayer Director => Node.Get<TimelinePlayer>()!;

    protected TimelineUnit unit { get; } = new();

    public void Init()
    {
        unit.Init("", Director, Director.Timeline!);
        // Bindings come after the unit has indexed the tracks, since SetBinding looks them up
        // there, and before playback starts.
        Prepare();
        unit.Play();
    }

    public void SetBinding(string trackName, Thing? o) => unit.SetBinding(trackName, o);

    protected virtual void Prepare() { }
}

/// <summary>Plays the <see cref="OpeningScene"/>, and holds it while the world waits for a touch.</summary>
[Template(Path)]
public sealed class StartTutorialHandler : ScenePlayer
{
    public const string Path = "Prefabs/timeline_tutorial";

    protected override Node Tree() => new("timeline_tutorial",
        [this, new TimelinePlayer { Timeline = OpeningScene.Script() }, .. OpeningScene.Set()]);

    public void Pause() => unit.Pause();

    public void Resume() => unit.Resume();
}

/// <summary>
/// Plays the <see cref="JourneyScene"/> with the world's own map, machine and band, among the stones of the country that lies ahead.
/// </summary>
[Template(Path)]
public sealed class CutOutPlayer : ScenePlayer
{
    public const string Path = "Images/TransformLevel/prefab/timeline", Stones = "Images/TransformLevel/ani_stone/";
    public const string OldMapTrack = "d_OldMapActive", MachineTrack = "d_machine", HeroTrack = "d_HeroPos";
    public const string NewMapTrack = "d_NewMapActive", NewMapMotionTrack = "d_NewMapAnim";

    public required Node KjSmoke, StoneParent;
    /// <summary>One for each place of the team.</summary>
    public required Node[] Smokes;

    public static ThemeData Destination => ThemeData.Get(FloorFightData.Get(DataModule.MainLv).ThemeID);

    static GameController World => GameController.Instance;

    /// <summary>
    /// The node fields are assigned while this list is evaluated, so they are filled before Prepare
    /// needs the stones.
    /// </summary>
    protected override Node Tree() => new("timeline", [this, new TimelinePlayer { Timeline = JourneyScene.Script() },
        StoneParent = JourneyScene.Shaft(),
        KjSmoke = JourneyScene.Smoke(Maps.Machine, size: 1.8f),
        .. Smokes = [.. Maps.Team.Select(place => JourneyScene.Smoke(place, size: 1))],
        JourneyScene.Signs()]);

    public void ActiveSmokes()
    {
        KjSmoke.Active = true;
        foreach (var (slot, smoke) in Smokes.Index())
        {
            // A slot without a figure has its smoke switched off.
            var figure = World.FakeCreatueList[slot].OrNull();
            if (figure != null) smoke.WorldPosition = figure.WorldPosition;
            smoke.Active = figure != null;
        }
    }

    protected override void Prepare()
    {
        SetBinding(OldMapTrack, World.mapobj);
        SetBinding(MachineTrack, World.GetMachine());
        // Slot 0 binds to d_HeroPos0, slot 1 to d_HeroPos1; a figure without an active animator
        // binds null.
        foreach (var (slot, figure) in World.FakeCreatueList.Index())
            if (figure.Exists())
                SetBinding(HeroTrack + slot, figure.AllBelow<Animator>().FirstOrDefault(animator => animator.Node.ActiveInTree));
        SetStoneSprite();
    }

    void SetStoneSprite()
    {
        int index = Destination.Index;
        // A stone whose sprite is named s loads s for index 1, but s-3 for index 3.
        string ending = index == 1 ? "" : $"-{index}";
        foreach (var stone in StoneParent.AllBelow<SpriteView>().Where(view => view.Node.ActiveInTree))
            stone.Sprite = CacheModule.Instance.LoadResources<Sprite>(Stones + stone.Sprite!.Name + ending);
    }
}
