namespace ZovGame;

/// <summary>Short films of hits, spells and joy. Each is a clip for a sprite view, a template of its own, and the picture of some effects of the tables.</summary>
public static class Films
{
    public const string Clips = "Animation/films/", Templates = "Prefabs/films/";

    /// <summary>In a film's square the floor lies this share of its side below the middle.</summary>
    const float Floor = 0.34f;
    /// <summary>From above a hat down to the middle of a body.</summary>
    const float HeadToBody = -0.3f;

    /// <summary>Effects that hang at a figure's feet.</summary>
    static readonly (string Name, string Film)[] AtFeet =
    [
        ("born_light", "arrive"), ("born_puff", "smoke"), ("buff_burn", "burn"), ("buff_ember", "burn"), ("buff_chill", "chill"), ("buff_tangle", "tangled"),
        ("buff_sneeze", "sneezing"), ("buff_drowsy", "asleep"), ("buff_snore", "asleep"), ("buff_exposed", "laughing"), ("buff_moonmark", "weak"), ("buff_rust", "weak"),
        ("buff_wool", "guard"), ("buff_lint", "guard"), ("buff_flop", "guard"), ("buff_nobody", "shield"), ("buff_aegis", "shield"), ("buff_bell", "shield"),
        ("buff_lion", "might"), ("buff_temper", "might"), ("buff_pardon", "might"), ("buff_elsewhere", "haste"), ("buff_oiled", "haste"), ("buff_honey", "honeyed"),
        ("buff_page", "regrow"), ("buff_moss", "regrow"), ("buff_polish", "ready"), ("buff_inked", "inked"), ("buff_audit", "audited"), ("buff_harmony", "circle_yellow"),
    ];

    /// <summary>Effects that hang above its head.</summary>
    static readonly (string Name, string Film, float Scale)[] AtHead =
    [
        ("heal_plus", "heal", 1), ("die_stars", "hit_light", 1.3f), ("die_puff", "smoke", 1.2f), ("die_crown_off", "coins", 2), ("flag_special", "ready", 1.2f), ("flag_enemy", "crit", 1),
    ];

    /// <summary>A film that begins when it is hung up, with its middle on the node. One that does not loop is unseen after its end.</summary>
    public static Node Make(string film) => Stage.Current.Assets.Find<Template>(Templates + film)?.Make() ?? new(film);

    internal static void Register(Assets assets)
    {
        var films = Art.Index.Films.ToDictionary(film => film.Name);
        foreach (var film in films.Values)
        {
            assets.AddLater(Clips + film.Name, () => ClipOf(film, assets.Sprites("Films/" + film.Name)));
            Add(Templates + film.Name, film.Name);
        }
        foreach (var (name, film) in AtFeet) Stand("SkillEffectRes/" + name, film);
        foreach (var (name, film, scale) in AtHead) Add("SkillEffectRes/" + name, film, scale, HeadToBody);
        Stand("SkillEffectRes/born_crown", "smoke", 2.4f);
        foreach (string element in (string[])["fire", "wind", "water", "light", "dark", "dust"])
        {
            string film = element == "dust" ? "hit_physics" : "hit_" + element;
            Add("SkillEffectRes/hit_" + element, film);
            Add("SkillEffectRes/burst_" + element, film, 1.7f);
        }
        foreach (string colour in (string[])["white", "blue", "purple", "orange", "red", "yellow"]) Stand($"{Cast.Templates}hero_{colour}_circle", "circle_" + colour);
        Stand(Cast.Templates + "effect/select_light", "ready");

        void Stand(string path, string film, float scale = 1) => Add(path, film, scale, films[film].Size * scale * Floor);

        void Add(string path, string film, float scale = 1, float lift = 0) => assets.Add(path, () => new Node(Path.GetFileName(path),
            new Animator { Motions = new(film, assets.Find<Clip>(Clips + film)!) },
            new Node("picture", new SpriteView { Layer = films[film].Behind ? Layers.Shadow : Layers.Bullet, Order = 1 }) { Position = new(0, lift, 0), Scale = new(scale, scale, 1) }));
    }

    static Clip ClipOf(BakedFilm film, IReadOnlyList<Sprite> frames) => new(film.Name, film.Seconds, (node, share) =>
    {
        int frame = (int)(share * frames.Count);
        node.GetBelow<SpriteView>()?.Sprite = frame < frames.Count || film.Loops ? frames[frame % frames.Count] : null;
    }, film.Loops);
}
