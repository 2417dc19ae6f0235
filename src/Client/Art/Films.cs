namespace ZovGame;

/// <summary>
/// Short films of hits, spells and joy.
/// Each is a clip for a sprite view, a template of its own, and the picture of some effects of the tables.
/// </summary>
public static class Films
{
    public const string Clips = "Animation/films/", Templates = "Prefabs/films/", Effects = "SkillEffectRes/";

    /// <summary>In a film's square the floor lies this share of its side below the middle.</summary>
    const float Floor = 0.36f;

    /// <summary>Effects that stand on the floor around a figure's feet.</summary>
    static readonly (string Film, float Scale, string[] Effects)[] Standing =
    [
        ("arrive", 1.3f, ["born_light"]), ("smoke", 1.2f, ["born_puff"]), ("smoke", 2.2f, ["born_crown"]),
        ("burn", 1.15f, ["buff_burn", "buff_ember"]), ("chill", 1.15f, ["buff_chill"]),
        ("tangled", 1, ["buff_tangle"]), ("inked", 1.3f, ["buff_inked"]),
        ("weak", 1.2f, ["buff_moonmark", "buff_rust"]), ("guard", 1.3f, ["buff_wool", "buff_lint", "buff_flop"]),
        ("might", 1.3f, ["buff_lion", "buff_temper", "buff_pardon"]),
        ("shield", 1.3f, ["buff_nobody", "buff_aegis", "buff_bell"]),
        ("haste", 1.3f, ["buff_elsewhere", "buff_oiled"]), ("honeyed", 1.3f, ["buff_honey"]),
        ("regrow", 1.3f, ["buff_page", "buff_moss"]), ("ready", 1.1f, ["buff_polish"]), ("circle_yellow", 1, ["buff_harmony"]),
    ];

    /// <summary>
    /// Effects that float away from the point where they are hung: up from the feet, clear of the face, or down from above the hat.
    /// </summary>
    static readonly (string Effect, string Film, float Scale, Vector2 Offset)[] Floating =
    [
        ("buff_sneeze", "sneezing", 1.2f, new(0.1f, 0.24f)),
        ("buff_drowsy", "asleep", 1, new(0.12f, 0.42f)), ("buff_snore", "asleep", 1.4f, new(0.1f, 0.44f)),
        ("buff_exposed", "laughing", 1.1f, new(0.12f, 0.42f)), ("buff_audit", "audited", 1.1f, new(0.08f, 0.38f)),
        ("heal_plus", "heal", 1.3f, new(0, -0.24f)),
        ("flash_special", "ready", 1.3f, new(0, -0.3f)), ("flash_enemy", "crit", 0.6f, new(0, 0.08f)),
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
        foreach (var (film, scale, effects) in Standing)
            foreach (string effect in effects) Stand(Effects + effect, film, scale);
        foreach (var (effect, film, scale, offset) in Floating) Add(Effects + effect, film, scale, offset);
        foreach (string element in (string[])["fire", "wind", "water", "light", "dark", "dust"])
        {
            string film = element == "dust" ? "hit_physics" : "hit_" + element;
            Add($"{Effects}hit_{element}", film, 0.72f);
            Add($"{Effects}burst_{element}", film, 1.35f);
        }
        foreach (string color in (string[])["white", "blue", "purple", "orange", "red", "yellow"])
            Stand($"{Cast.Templates}hero_{color}_circle", "circle_" + color);

        void Stand(string path, string film, float scale = 1) => Add(path, film, scale, new(0, films[film].Size * scale * Floor));

        void Add(string path, string film, float scale = 1, Vector2 offset = default) =>
            assets.Add(path, () => new Node(Path.GetFileName(path),
                new Animator { Motions = new(film, assets.Find<Clip>(Clips + film)!) },
                new Node("picture",
                    new SpriteView { Layer = films[film].Behind ? Layers.Shadow : Layers.Bullet, Order = 1, MayComeLate = true })
                {
                    Position = new(offset, 0),
                    Scale = new(scale, scale, 1),
                }));
    }

    static Clip ClipOf(BakedFilm film, IReadOnlyList<Sprite> frames) => new(film.Name, film.Seconds, (node, share) =>
    {
        int frame = (int)(share * frames.Count);
        node.GetBelow<SpriteView>()?.Sprite = frame < frames.Count || film.Loops ? frames[frame % frames.Count] : null;
    }, film.Loops);
}
