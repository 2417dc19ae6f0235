namespace ZovGame;

/// <summary>What lies behind the curtain: it takes a play from cue to cue, then calls the cast out for the bow.</summary>
public sealed class PlayDirector : Component
{
    /// <summary>The second at which every play is over.</summary>
    public const float Ends = 14.6f;

    const float Apart = 0.39f;

    readonly Dictionary<Role, Puppet> puppets = [];

    /// <summary>The audience has reason to laugh or to clap.</summary>
    public event Action? Amused;

    /// <summary>A role's puppet; it waits in the wings until its first cue.</summary>
    public Puppet this[Role role]
    {
        get
        {
            if (puppets.TryGetValue(role, out var puppet)) return puppet;
            puppet = puppets[role] = Puppet.Of(role, puppets.Count);
            puppet.Node.Parent = Node;
            return puppet;
        }
    }

    public static Deed Laugh => boards => boards.Amused?.Invoke();

    public static Deed Noise(string name) => boards => boards.Sound(name, AudioModule.Instance.Audio, 0.9f);

    public static Deed Burst(string film, float x, float y, float scale = 1.3f) => boards =>
        Film(film, new(x, y), scale).Parent = boards.Node;

    public static Node Picture(string name, string layer) =>
        new(name, new SpriteView { Sprite = Stage.Current.Assets.Sprite("Theatre/" + name), Layer = layer });

    public static Node Film(string name, Vector2 at, float scale)
    {
        var film = Films.Make(name);
        film.Add<Reel>();
        film.Position = new(at, 0);
        film.Scale = new(scale, scale, 1);
        return film;
    }

    public void Perform(Play play) => Run(Cues(play));

    IEnumerator<Wait> Cues(Play play)
    {
        var tune = Sound("bgm_fight_6", AudioModule.Instance.Music, 0.35f);
        int frame = 0;
        foreach (var (at, deed) in play.Cues.Concat(Bow(play.Cast, tune)))
        {
            for (; frame < at * Clock.FramesPerSecond; frame++) yield return Wait.Frame;
            deed(this);
        }
    }

    /// <summary>The cast comes back on fresh sticks, whatever the play did to it.</summary>
    IEnumerable<(float, Deed)> Bow(Role[] cast, Source? tune)
    {
        yield return (Ends, _ =>
        {
            tune?.Stop();
            Sound("bgm_win", AudioModule.Instance.Music, 0.7f);
            foreach (var puppet in puppets.Values)
            {
                puppet.Sink(0.35f);
                After(0.35f, puppet.Node.Destroy, real: true);
            }
            puppets.Clear();
        }
        );
        foreach (var (i, role) in cast.Index())
            yield return (Ends + 0.35f + i * 0.1f, role.Rises((i - (cast.Length - 1) / 2f) * Apart - 0.02f, role.HasFeet ? 0 : 0.2f));
        yield return (Ends + 1, Laugh + Noise("applause") + Burst("confetti", -0.3f, 0.75f, 1) + Burst("confetti", 0.3f, 0.85f, 1));
        foreach (var role in cast) yield return (Ends + 1.1f, role.Leans(-32));
        foreach (var role in cast) yield return (Ends + 1.8f, role.Leans(0));
    }

    /// <summary>The game's own channels are silent during a play, so the theatre sounds by itself, and heeds the player's switches.</summary>
    Source? Sound(string name, bool wanted, float volume)
    {
        if (!wanted) return null;
        var source = Node.Add(new Source { Sound = Stage.Assets.Find<Sound>("Sounds/" + name), Volume = volume });
        source.Play();
        return source;
    }
}
