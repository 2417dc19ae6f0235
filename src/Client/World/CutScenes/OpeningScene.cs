/*
 * Scripts the opening as one timeline over a set of named nodes. Set builds the cast, props,
 * shouts and captions, and Script joins the tracks that move them; a track finds its node by name,
 * so the names in both must agree. The constants are seconds on one clock, which stops at the
 * three touches and at Fight. What answers a touch is timed slightly after it, so that it plays
 * when the clock runs again. Poses work from a share of their clip, from 0 to 1.
 */
using static ZovGame.Stagecraft;

namespace ZovGame;

/// <summary>
/// The first half minute: Rhea catches up with the runaway machine, three pats make it sneeze, and a jelly that licks the dust crowns itself.
/// </summary>
static class OpeningScene
{
    // The scene's seconds; they stand still at each touch.
    const float Hiccups = 2.4f, FirstTouch = 3.3f, SecondTouch = 4.4f, ThirdTouch = 5.6f, Inhales = 6.4f, Sneezes = 7.5f;
    /// <summary>
    /// Some shares below are tied to these times. Pile runs from 8 to 10.9, so its 0.62 falls at
    /// Licks, 9.8; Crown runs from 10.6 to 11.4, so its 0.37 falls at Crowned. Move a time and
    /// those shares must be worked out again.
    /// </summary>
    const float JellyComes = 8.7f, Licks = 9.8f, Crowned = 10.9f, KingLeaves = 13.4f, Charges = 14.9f, Fight = 15.7f;
    /// <summary>Shorter than a frame: the marker is gone before the guide's next step is due.</summary>
    const float Moment = 0.01f;
    /// <summary>
    /// Both the limit of the dust and the size of its one burst, so the whole burst fits.
    /// </summary>
    const int Motes = 130;
    const float KingSize = 1.4f, JellyHeight = 0.27f;

    /// <summary>
    /// Must rise, as the index sets the strength of the hiccup, the coins thrown and the sounds.
    /// </summary>
    static readonly float[] Touches = [FirstTouch, SecondTouch, ThirdTouch];
    static readonly Vector2 LeftWing = new(-1.8f, -2.5f), RheasPlace = new(0.2f, -2.46f), BlownBack = new(-0.04f, -2.56f);
    static readonly Vector2 RightWing = new(2.6f, -2.56f), JellysPlace = new(1.02f, -2.56f), Heap = new(0.78f, -2.57f);
    static readonly Vector3 CloseUp = new(-0.04f, -0.24f, -7.5f);

    public static Node[] Set() =>
    [
        Place(Cast.Make("rhea"), LeftWing),
        Place(new("king", Facing(-1, Cast.Make("jelly")), Picture("crown", "crown", 0.24f, Layers.Bullet)), RightWing),
        Place(Picture("heap", "dust_heap", 0.36f, Layers.Shadow), Heap),
        Place(Hidden("coronation", Films.Make("confetti")), JellysPlace + new Vector2(0, 0.3f)),
        Place(new("spill", Template.Make<MachineCoins>(), MachineEffects.GoldDust()), Maps.Machine),
        Place(Drift(), Maps.Machine),
        Shout("Hic", "ui_scene_hic", 76, Maps.Machine + new Vector2(0.66f, 0.95f), -8),
        Shout("Ah", "ui_opening_ah", 72, Maps.Machine + new Vector2(0.6f, 1.2f), -6),
        Shout("Achoo", "ui_opening_achoo", 150, Maps.Machine + new Vector2(-0.1f, 1.55f), 7),
        Overlay(Caption("Shed", "ui_opening_shed"), Caption("Crown", "ui_opening_crown"), Caption("Knock", "ui_opening_knock")),
        // All of the screen takes the touch, so that the scene goes on wherever the guide lets one through.
        Hidden("Touch", Overlay(Skin.Catcher(At.Fill(), new Guid_GetGold())),
            Place(
                new("target", At.Centre(4.4f, 4.8f),
                    Marker(GuideStep.FirstTouch), Marker(GuideStep.SecondTouch), Marker(GuideStep.ThirdTouch)),
                Maps.Machine + new Vector2(0, 0.54f))),
    ];

    /// <summary>
    /// The touch overlay and the wait begin together, and the overlay goes once the resumed clock
    /// has run for Moment. Fight has a wait but no overlay.
    /// </summary>
    public static Timeline Script() => new(
        new ActiveTrack("touch", [.. Touches.Select(touch => Cue.During(touch, touch + Moment))]) { Path = "Touch" },
        new Track("waits", [.. Touches.Append(Fight).Select(wait => Cue.At(wait, new WaitForTouchAsset(), Moment))]),
        // After the last touch: with the gift the guide saves its place, and the opening is never played again.
        new Track("gift", Cue.At(ThirdTouch + 0.1f, new NoticeAsset(nameof(NoticeEnum.TutorialDrop)))),
        On("CM vcam1", Cue.At(Sneezes, new CameraShakeAsset()), Cue.Pose(JellyComes, Fight - 0.05f, CloseIn)),
        MachineTrack(), GoldTrack(), RheaTrack(), JellyTrack(),
        On("drift", Cue.Call(Sneezes + 0.15f, drift => drift.Get<Particles>()!.Emit(Motes))),
        On("heap", Cue.Pose(Sneezes + 0.5f, Crowned, Pile)),
        On("crown", Cue.Pose(Crowned - 0.3f, Crowned + 0.5f, Crown)),
        On("coronation", Cue.Call(Crowned, film => film.Active = true), Sound(Crowned, "boss_arrives")),
        Sign("Shed", 0.1f, FirstTouch - 0.05f), Sign("Crown", Crowned - 0.3f, KingLeaves), Sign("Knock", KingLeaves, Fight),
        Sign("Hic", Hiccups, FirstTouch - 0.1f), Sign("Hic", FirstTouch + 0.05f, FirstTouch + 0.8f),
        Sign("Hic", SecondTouch + 0.05f, SecondTouch + 0.9f),
        Sign("Ah", Inhales, Sneezes), Sign("Achoo", Sneezes, Sneezes + 1.5f));

    /// <summary>
    /// Hiccups grow with the touches, 1, 2 and 3, and start Moment after the stop, so they play
    /// once the touch has let the scene go on.
    /// </summary>
    static Track MachineTrack() => On(nameof(Machine),
    [
        .. Hiccup(Hiccups, 0.6f), Sound(Hiccups, "machine_hello"),
        .. Touches.SelectMany((touch, i) => Hiccup(touch + Moment, 1 + i).Append(Sound(touch + Moment, $"machine_click_{i + 1}"))),
        Cue.Pose(Inhales, Sneezes, (machine, share) =>
        {
            // Two catches of breath, the second deeper, and a shiver at the top.
            float breath = 0.4f * Eases.OutCubic(share.Between(0, 0.25f)) + 0.6f * Eases.OutCubic(share.Between(0.45f, 0.75f));
            BodyOf(machine).Drowsy = share < 1;
            // Breath rests at 0.4 from a quarter of the clip to 0.45 and is full from 0.75, so the
            // lean is 3.6 and then 9 degrees. The shiver grows with share to at most 1.5 degrees.
            machine.Angle = 9 * breath + 1.5f * share * MathF.Sin(share * 70);
            Stretch(machine, 0.2f * breath);
        }),
        Sound(Inhales, "machine_warm"), Sound(Inhales + 0.5f, "machine_hot"), Sound(Sneezes, "machine_sneeze"),
        Cue.Call(Sneezes, machine => BodyOf(machine).Hop()),
        Cue.Pose(Sneezes, Sneezes + 0.9f, (machine, share) =>
        {
            // Starts at -1, which throws the machine from the 9 degrees of the inhale to -10, and
            // swings with falling force to exactly 0, so it ends upright.
            float lean = -MathF.Cos(share * 14) * (1 - share);
            machine.Angle = 10 * lean;
            Stretch(machine, 0.22f * lean);
        }),
        Sound(Sneezes + 1.1f, "machine_happy"),
    ]);

    /// <summary>
    /// The three pats throw 3, 7 and 11 coins, and half a second later sound coin_1, coin_3 and
    /// coin_5.
    /// </summary>
    static Track GoldTrack() => On("spill",
    [
        .. Touches.Select((touch, i) => Cue.Call(touch + 0.1f, spill => spill.GetBelow<MachineCoins>()!.Throw(3 + 4 * i))),
        .. Touches.Select((touch, i) => Sound(touch + 0.6f, $"coin_{1 + 2 * i}")),
        Cue.Call(Sneezes, spill =>
        {
            var coins = spill.GetBelow<MachineCoins>()!;
            coins.TakeAll();
            coins.Fountain();
            spill.Find("dust")!.Get<Particles>()!.Emit(64);
        }),
        Sound(Sneezes + 0.25f, "coin_shower"),
    ]);

    /// <summary>
    /// Each move begins where the last one ended, RheasPlace and then BlownBack; change a start
    /// alone and she jumps. The last walk reaches the first team place at Fight.
    /// </summary>
    static Track RheaTrack() => On("rhea",
        Cue.State(0, "run"), Walk(0.2f, 2, LeftWing, RheasPlace), Cue.State(2, "idle"),
        Cue.State(Sneezes, "hit"),
        Cue.Pose(Sneezes, Sneezes + 0.5f, (rhea, share) =>
            rhea.Position = new(Vector2.Lerp(RheasPlace, BlownBack, share) + new Vector2(0, 0.2f * Eases.Hump(share)), 0)),
        Cue.State(Sneezes + 0.7f, "idle"),
        Cue.State(KingLeaves + 0.2f, "attack"), Sound(KingLeaves + 0.35f, "weapon_sword_1"),
        Cue.State(Charges, "run"), Walk(Charges, Fight, BlownBack, Maps.Team[0]));

    /// <summary>
    /// Moves act on the king node, so the crown goes along; only the inner jelly is turned round
    /// for the way out.
    /// </summary>
    static Track JellyTrack() => On("king",
        Cue.Pose(JellyComes, Licks - 0.1f, (jelly, share) => Bounce(jelly, RightWing, JellysPlace, share, size: 1)),
        Cue.Pose(Licks, Crowned - 0.3f, (jelly, share) =>
        {
            // Three licks in 0.8 seconds, with peaks at shares 1/6, 1/2 and 5/6; the coin sounds
            // are set just before them.
            float lick = MathF.Abs(MathF.Sin(share * MathF.PI * 3));
            jelly.Angle = 14 * lick;
            jelly.Position = new(JellysPlace - new Vector2(0.07f * lick, 0), 0);
        }),
        Sound(Licks + 0.1f, "coin_2"), Sound(Licks + 0.37f, "coin_3"), Sound(Licks + 0.63f, "coin_4"),
        Cue.Pose(Crowned, Crowned + 0.9f, (jelly, share) =>
            Stretch(jelly, -0.3f * Ringing(share, 3), float.Lerp(1, KingSize, Eases.OutBack(share.Between(0, 0.4f))))),
        Cue.Call(KingLeaves + 0.4f, jelly => Facing(1, jelly.Find("jelly")!)),
        Cue.Pose(KingLeaves + 0.4f, Fight - 0.2f, (jelly, share) => Bounce(jelly, JellysPlace, RightWing, share, KingSize)));

    /// <summary>
    /// In during the first fifth, back during the last 14 percent: at share 1 the two eases cancel
    /// and the offset is normal again, just before the stop at Fight.
    /// </summary>
    static void CloseIn(Node camera, float share) => camera.Get<Camera>()!.Offset =
        Vector3.Lerp(CameraModule.FOLLOWOFFSET_NORMAL, CloseUp, Eases.InOut(share.Between(0, 0.2f)) - Eases.InOut(share.Between(0.86f, 1)));

    static void Bounce(Node jelly, Vector2 from, Vector2 to, float share, float size)
    {
        float height = MathF.Abs(MathF.Sin(share * MathF.PI * 3));
        jelly.Position = new(Vector2.Lerp(from, to, share) + new Vector2(0, 0.16f * height), 0);
        // On the ground height is 0 and the body is squashed by 0.14; at the top of a hop it is
        // stretched by 0.16. The last instant gives 0, so it comes to rest in its own shape.
        Stretch(jelly, share < 1 ? 0.3f * height - 0.14f : 0, size);
    }

    /// <summary>The dust settles into a heap, and is licked away.</summary>
    static void Pile(Node heap, float share) => heap.Scale = new(new(share.Between(0, 0.3f) - share.Between(0.62f, 0.9f)), 1);

    static void Crown(Node crown, float share)
    {
        // Falls faster and faster from 1.17 to 0.27, JellyHeight, and lands as the king starts to
        // grow; the tilt rings only after that.
        float fallen = Eases.InQuad(share.Between(0, 0.37f));
        crown.Scale = new(new(share.Between(0, 0.15f)), 1);
        crown.Position = new(0.02f, JellyHeight + 0.9f * (1 - fallen), 0);
        crown.Angle = -14 + 24 * Ringing(share.Between(0.37f, 1), 2);
    }

    static LogicTag Marker(int step) => new() { LogicID = step, iscamerapos = true };

    static Node Caption(string name, string key) =>
        Signboard(name, At.Centre(940, 220, 0, -560), Skin.Paper(At.Fill(), Skin.Words(key, 46, At.Inset(56, 26, 56, 36))));

    /// <summary>Gold dust that hangs over the whole land and sinks slowly.</summary>
    static Node Drift() => new("drift", new ParticleView { Sprite = Art.Prop("spark"), Layer = Layers.Front }, new Particles
    {
        Most = Motes,
        Field = new(3.2f, 2.6f),
        Life = (4, 9),
        Speed = (0.05f, 0.25f),
        Heading = (-120, -20),
        Size = (0.1f, 0.22f),
        Spin = (-60, 60),
        Growth = age => Math.Min(age * 16, 1 - age * age) * (0.8f + 0.2f * MathF.Sin(age * 50)),
        Colors = [Color.White, Color.Hex(0xFFB02E), Color.Hex(0xFFF6C8), Color.Hex(0xFFB02E), Color.White],
    });

    /// <summary>
    /// Starts at scale zero, so it is unseen until Pile or Crown gives it a size.
    /// </summary>
    static Node Picture(string name, string prop, float size, string layer) =>
        new(name, new SpriteView { Sprite = Art.Prop(prop), Size = new(size), Layer = layer, Order = 1 }) { Scale = default };

    static Node Place(Node node, Vector2 at)
    {
        node.Position = new(at, 0);
        return node;
    }

    static Node Facing(int side, Node figure)
    {
        figure.Scale = new(side, 1, 1);
        return figure;
    }

    static Node Hidden(string name, params ReadOnlySpan<Thing?> content) => new(name, content) { Active = false };
}
