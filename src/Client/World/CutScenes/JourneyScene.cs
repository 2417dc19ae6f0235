using static ZovGame.Stagecraft;

namespace ZovGame;

/// <summary>
/// The way into a new country: the machine hiccups, the ground opens, and all fall past its stones until they land in its dust.
/// </summary>
static class JourneyScene
{
    const float Opens = 0.95f, Drops = 1.55f, Swallowed = 1.9f, Daylight = 3.6f, Lands = 4.15f, Home = 6.2f;
    const int Stones = 22, Streaks = 16;
    /// <summary>From where a stone comes to where it is gone, in world units: a little more than the camera sees.</summary>
    const float Depth = 7.4f;
    /// <summary>Steps by this share never repeat, and leave no clumps.</summary>
    const float Golden = 0.618f;

    static readonly Vector2 Middle = new(0.47f, -1.9f), HoleMiddle = new(0.4f, -2.3f);
    static readonly string[] Kinds = ["keepsake", "boulder", "pebble", "sod"];
    /// <summary>How far each of the band drifts from his place as he falls.</summary>
    static readonly Vector2[] Drifts = [new(0.6f, -0.05f), new(0.4f, -0.1f), new(-0.35f, 0.6f), new(0.05f, 0.1f)];

    /// <summary>All that takes on the colors of the new country. Each part is unseen until it is given a size.</summary>
    public static Node Shaft() => new("stones",
    [
        Stone("hole", "hole", Layers.Ground, 1),
        Stone("shaft", "shaft", Layers.Ground, 2),
        new Node("streaks", [.. Enumerable.Range(0, Streaks).Select(_ => Stone("streak", "streak", Layers.Ground, 3))]),
        new Node("flying", [.. Enumerable.Range(0, Stones).Select(i =>
            Stone("stone", Kinds[i % Kinds.Length], Near(i) ? Layers.Front : Layers.Ground, 4))]),
    ]);

    public static Node Smoke(Vector2 place, float size) => new("smoke",
        new ParticleView { Sprite = Art.Prop("puff"), Layer = Layers.Bullet },
        new Particles
        {
            Starts = true,
            Burst = 12,
            Field = new Vector2(0.3f, 0.05f) * size,
            Life = (0.45f, 0.8f),
            Speed = (0.5f * size, 1.3f * size),
            Heading = (-10, 190),
            Drag = 5,
            Size = (0.2f * size, 0.32f * size),
            Angle = (-30, 30),
            Growth = age => 1 - age * age,
        })
    { Position = new(place, 0), Active = false };

    public static Node Signs() => new("signs",
        Shout("Hic", "ui_scene_hic", 96, Maps.Machine + new Vector2(0.7f, 1.1f), -8),
        Overlay(Signboard("Country", At.Centre(1000, 420, 0, 660),
            Skin.Ribbon("grand", At.Centre(940, 150), Skin.Title("", 80, At.Inset(110, 0, 110, 12)).Named("Name")),
            Skin.Title("ui_journey_arrived", 48, At.Centre(940, 70, 0, 128)))));

    public static Timeline Script() => new(
    [
        new Track("world",
            Cue.At(0, new UIActiveAsset(Active: false)),
            Cue.At(Opens, new CameraShakeAsset()),
            Cue.At(Swallowed + 0.1f, new NewPlayableAsset()),
            Cue.At(Lands, new SmokeShowAsset()),
            Cue.At(Lands, new CameraShakeAsset()),
            Cue.At(Home, new MainLvFinishAsset()),
            Cue.At(Home, new DestroyAsset())),
        new ActiveTrack(CutOutPlayer.OldMapTrack, Cue.During(0, Swallowed - 0.12f)),
        new ActiveTrack(CutOutPlayer.NewMapTrack, Cue.During(Daylight, Home + 1)),
        new Track(CutOutPlayer.NewMapMotionTrack,
            Cue.Pose(Daylight, Lands, (map, share) => map.Position = new(0, -0.8f * (1 - share), 0)),
            // The camera lost its places with the old map, and must not follow the new ones while they still rise.
            Cue.Call(Lands, _ => GameController.Instance.HomeTargetGroup())),
        MachineTrack(),
        .. Enumerable.Range(0, GameController.Slots).Select(HeroTrack),
        On("hole", Cue.Pose(Opens, Swallowed, Gape), Sound(Opens, "ground_cracks"), Cue.Call(Swallowed, hole => hole.Active = false)),
        On("shaft", Cue.Pose(Swallowed - 0.15f, Lands, Pass)),
        On("streaks", Cue.Pose(Swallowed - 0.2f, Daylight + 0.2f, Rush)),
        On("flying", Cue.Pose(Drops, Lands, Fly)),
        On("Name", Cue.Call(0, name => name.Get<TextEx>()!.Value = CutOutPlayer.Destination.ThemeName), Sound(Lands + 0.35f, "road_onward")),
        Sign("Hic", 0.05f, 0.5f), Sign("Hic", 0.55f, 1.2f), Sign("Country", Lands + 0.35f, Home),
    ]);

    static Track MachineTrack() => new(CutOutPlayer.MachineTrack,
    [
        .. Hiccup(0, 1), Sound(0, "machine_click_1"), .. Hiccup(0.5f, 3), Sound(0.5f, "machine_click_3"),
        // Its loose coins would stay lying on nothing.
        Cue.Pose(Opens, Lands, (machine, share) => machine.GetBelow<MachineCoins>()!.Node.Active = share == 1),
        Cue.Pose(Drops, Lands, (machine, share) => Tumble(machine, Maps.Machine, new(0.1f, 0.55f), share, beat: 0, swing: 16)),
        Sound(Lands, "band_lands"), Cue.Pose(Lands, Lands + 0.6f, Land), Sound(Lands + 0.9f, "machine_happy"),
    ]);

    /// <summary>They run on the spot for a moment before they notice that the ground is gone.</summary>
    static Track HeroTrack(int slot) => new(CutOutPlayer.HeroTrack + slot,
        Cue.State(Opens + 0.05f * slot, "run"),
        Cue.Pose(Drops, Lands, (hero, share) => Tumble(hero.Find("flipX")!, default, Drifts[slot], share, beat: 1 + slot, swing: 34)),
        Cue.State(Lands, "idle"),
        Cue.Pose(Lands, Lands + 0.6f, (hero, share) => Land(hero.Find("flipX")!, share)));

    static void Tumble(Node body, Vector2 place, Vector2 drift, float share, int beat, float swing)
    {
        float adrift = Eases.InOut(share.Between(0, 0.25f)) - Eases.InQuad(share.Between(0.84f, 1));
        float sway = MathF.Sin(share * (11 + beat) + beat * 2);
        body.Position = new(place + (drift + new Vector2(0.05f * sway, 0.09f * MathF.Cos(share * 9 + beat))) * adrift, 0);
        body.Angle = swing * sway * adrift;
        body.Find("shadow")?.Active = share == 1;
    }

    static void Land(Node body, float share) => Stretch(body, -0.3f * MathF.Cos(share * 13) * (1 - share));

    /// <summary>It opens under the band, waits, and then swallows the view.</summary>
    static void Gape(Node hole, float share)
    {
        float open = Eases.OutBack(share.Between(0, 0.25f)), dive = Eases.InQuad(share.Between(0.6f, 1));
        hole.Position = new(HoleMiddle, 0);
        hole.Scale = new(open + 3 * dive, open + 5 * dive, 1);
    }

    /// <summary>The shaft covers all, until its lower edge rises and lets the day in.</summary>
    static void Pass(Node shaft, float share)
    {
        shaft.Scale = Vector3.One;
        shaft.Position = new(Middle + new Vector2(0, Depth * share.Between(0.77f, 0.95f)), 0);
        shaft.Get<SpriteView>()!.Color = Color.White.WithAlpha(share.Between(0, 0.06f));
        shaft.Active = share < 1;
    }

    static void Rush(Node streaks, float share)
    {
        foreach (var (i, streak) in streaks.Children.Index())
        {
            Rise(streak, i, (share * (4 + i % 3) + i * 0.37f) % 1);
            streak.Scale = new(Math.Min(Eases.Hump(share) * 3, 1), 1 + i % 3 * 0.4f, 1);
        }
    }

    /// <summary>Each stone passes once; the near ones are larger and faster.</summary>
    static void Fly(Node stones, float share)
    {
        foreach (var (i, stone) in stones.Children.Index())
        {
            float lasts = Near(i) ? 0.26f : 0.46f, begins = (0.95f - lasts) * i / Stones;
            float way = share.Between(begins, begins + lasts);
            Rise(stone, i, way);
            stone.Angle = (i % 2 == 0 ? 70 : -220) * (way - 0.5f);
            float size = Near(i) ? 1.5f : 0.75f + i % 3 * 0.15f;
            stone.Scale = new(new(way is 0 or 1 ? 0 : size), 1);
        }
    }

    static void Rise(Node thing, int index, float way) =>
        thing.Position = new(Middle + new Vector2((index * Golden % 1 - 0.5f) * 3, (way - 0.5f) * Depth), 0);

    static bool Near(int stone) => stone % 5 == 3;

    static Node Stone(string name, string picture, string layer, int order) =>
        new(name, new SpriteView { Sprite = Art.Picture(CutOutPlayer.Stones + picture), Layer = layer, Order = order }) { Scale = default };
}
