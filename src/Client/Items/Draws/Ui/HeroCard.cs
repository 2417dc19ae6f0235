/*
 * Shows one drawn card, from its glowing back through the turn to its face. Make builds the nodes,
 * Init fills them for a creature, and OpenCard starts a clip and times the sounds, sparks and
 * events to match it. The clips only call Pose, which alone decides whether back or face is seen.
 * A card is used again by calling SetClose and then Init, in that order, because Init adds a click
 * handler that SetClose clears.
 */
namespace ZovGame;

/// <summary>A drawn card. Its back glows with what is inside, and the better its star, the longer it trembles before it turns.</summary>
public sealed class HeroCard : Component
{
    const string Closed = "closed";
    const float FlipSeconds = 0.4f;
    const int PlainRank = 0;

    /// <summary>
    /// Ordered from plain to best and indexed by the rank that OpenCard works out. Tremble sets
    /// both the clip's length and the delay of the callbacks, so the two stay in step.
    /// </summary>
    static readonly (string Sound, string FaceSound, float Tremble, float Leap)[] Ranks =
    [
        (ConfigInGame.KEY_MUSIC_HEROCARD_N, "card_n", 0, 0.08f),
        (ConfigInGame.KEY_MUSIC_HEROCARD_R, "card_r", 0.12f, 0.2f),
        (ConfigInGame.KEY_MUSIC_HEROCARD_SR, "card_sr", 0.55f, 0.4f),
        (ConfigInGame.KEY_MUSIC_HEROCARD_SSR, "card_ssr", 0.8f, 0.5f),
    ];

    /// <summary>
    /// Shared by all cards, so each clip finds its card through the node. It has to stand below
    /// Ranks, since static fields are initialised in textual order, and each rank needs a trigger
    /// of the same number.
    /// </summary>
    static readonly MotionSet Turns = new(Closed,
    [
        new(Closed, 1.6f, (node, share) => node.Get<HeroCard>()!.Breathe(share), loop: true),
        .. Ranks.Select((rank, index) => Turning($"{index}", rank.Tremble, rank.Leap)),
    ])
    { Triggers = new() { ["0"] = "0", ["1"] = "1", ["2"] = "2", ["3"] = "3", ["reset"] = Closed } };

    public required Animator Animator;
    public required Button Button;
    public required HeroItem Item;
    public required EnemyCard enemyCard;
    public required Node Body, Face, DustMask, DustAnim, NewTag;
    public required Image Back, Halo;
    public required Particles Sparks;
    public required Text DustValueText;

    int rare;

    /// <summary>The face has come round.</summary>
    public event Action? FaceShown;
    /// <summary>The player asks about the hero whom he sees.</summary>
    public event Action? FaceTapped;

    /// <summary>
    /// True from the start of the turn, before the face is seen, so CardsFrame counts a card as
    /// soon as it is tapped.
    /// </summary>
    public bool Open { get; private set; }
    /// <summary>Open, and still with its back to the player.</summary>
    public bool Trembles { get; private set; }
    /// <summary>
    /// Rests on DustValue, so it holds for the current creature only after Init has set that.
    /// </summary>
    public bool isEnemy => DustValue > 0;
    /// <summary>What the card was worth; it has been the player's since the draw.</summary>
    public int DustValue { get; private set; }

    public static HeroCard Make(float width, float x, float y)
    {
        float zoom = width / Card.Width;
        var dust = Skin.Title("", 36, At.Centre(0, 44));
        // The animator runs in real time, as do the delayed calls in OpenCard; the turn and its
        // callbacks would drift apart otherwise.
        var card = new HeroCard
        {
            Animator = new() { Real = true },
            Button = new() { ShowsState = false },
            Item = HeroItem.Make(),
            enemyCard = EnemyCard.Make(),
            DustValueText = dust,
            DustMask = Skin.Pill(At.Bottom(50, 14, 30), Skin.Amount("dust", dust, At.Fill())),
            DustAnim = new Particles
            {
                Starts = true,
                Burst = 14,
                Field = new(150, 120),
                Life = (0.7f, 1.3f),
                Speed = (60, 200),
                Heading = 90,
                Size = (24, 52),
                Growth = Eases.Hump,
                Colors = [Hues.PaleGold, Lacquer.Sun.Face],
            }.On(At.Centre(0, 0), new ParticleImage { Sprite = Art.Prop("spark") }).Node,
            NewTag = new("New", At.TopRight(152, 48, -8, -26),
                new Plate { Lacquer = Lacquer.Coral, Radius = 16, Lip = 6, Shadow = false, Catches = false },
                Skin.Title("ui_new", 30, At.Inset(6, 0, 6, 5))),
            Back = Skin.Picture(null, At.Fill(-5)),
            Halo = Skin.Glow(At.Centre(370, 430), Color.None),
            Sparks =
                new Particles { Life = (0.4f, 0.9f), Speed = (700, 1300), Heading = (0, 360), Drag = 3, Size = (30, 70), Growth = Eases.Hump }
                .On(At.Centre(0, 0), new ParticleImage { Sprite = Art.Prop("spark") }),
            Face = new("Face", At.Fill()),
            Body = new("Body", Card.Place(Card.Width)),
        };
        // All that belongs to the front hangs under Face, so Pose hides or shows it with one
        // switch.
        foreach (var part in (Node[])[card.Item.Node, card.enemyCard.Node, card.DustMask, card.DustAnim, card.NewTag])
            part.Parent = card.Face;
        card.Back.Node.Parent = card.Face.Parent = card.Body;
        card.Animator.Motions = Turns;
        return card.On(At.Spot(Anchor.Bottom, width, Card.Height * zoom, x: x, y: y), new Image(), card.Button, Skin.Tick(), card.Animator,
            Card.Body(width, card.Halo, card.Sparks, card.Body));
    }

    public void Init(int cid, int star, bool isNew)
    {
        var creature = CreatureData.Get(cid);
        DustValue = creature.DustNum;
        // Has to follow DustValue, which isEnemy reads. Dust cards get 0, which also means no halo
        // and no swaying.
        rare = isEnemy ? 0 : (int)creature.Rare;
        DustValueText.Value = $"{DustValue}";
        DustAnim.Active = false;
        DustMask.Active = enemyCard.Node.Active = isEnemy;
        Item.Node.Active = !isEnemy;
        NewTag.Active = isNew && !isEnemy;
        if (isEnemy) enemyCard.Init(cid, star);
        else Item.Init(new RealHeroData { c = cid, level = 1, s = star }, showFightStatus: false);
        // Its worth stands there.
        enemyCard.name.Node.Active = false;
        enemyCard.Lift(isEnemy);
        Back.Sprite = DrawSkin.Sprite($"back_{rare}");
        Sparks.Colors = [Color.White, DrawSkin.Light(rare)];
        // Keeps this cid and star. If an earlier handler were still there, it would run first and
        // open the card with the old star.
        Button.Clicked += () => OpenCard(cid, star);
    }

    public void OpenCard(int cid, int star)
    {
        // A card may be tapped while all are being turned; the second call must not restart the
        // clip or the callbacks.
        if (Open) return;
        // Two stars make a rank: 0 and 1 give 0, 2 and 3 give 1, 4 and 5 give 2, and 6 or more
        // stay at 3.
        int rank = Math.Min(star / 2, Ranks.Length - 1);
        Open = Trembles = true;
        Animator.Trigger($"{rank}");
        AudioModule.Instance.Sound_Custom(Ranks[rank].Sound);
        Button.Forget();
        // Sent after Open is set, because CardsFrame recounts the open cards when it hears this.
        NoticeTool.Broadcast(NoticeEnum.HERO_CARD_OPEN);
        // Fires halfway through the flip, when the face appears: after 0.2 seconds for rank 0 and
        // after 1 second for rank 3.
        After(Ranks[rank].Tremble + FlipSeconds / 2, real: true, action: () =>
        {
            // Cleared before FaceShown, whose listener in CardsFrame starts the introductions only
            // if no card trembles any more.
            Trembles = false;
            DustAnim.Active = isEnemy && rank == PlainRank;
            Sparks.Emit(6 + 10 * rank);
            AudioModule.Instance.Sound_Custom(Ranks[rank].FaceSound);
            FaceShown?.Invoke();
        });
        // The second press of a double click comes before that.
        After(Ranks[rank].Tremble + FlipSeconds, real: true, action: () =>
        {
            if (!isEnemy) Button.Clicked += () => FaceTapped?.Invoke();
        });
    }

    /// <summary>
    /// Stops the pending callbacks first, so that a turn cut short cannot show its face or hook up
    /// a tap on the next deal's card.
    /// </summary>
    public void SetClose()
    {
        StopAll();
        Animator.Trigger("reset");
        Open = Trembles = false;
        Button.Forget();
    }

    static Clip Turning(string name, float tremble, float leap) => new(name, tremble + FlipSeconds, (node, share) =>
    {
        // Turns the clip's share back into seconds. Rank 2 lasts 0.95 seconds: at share 0.5 it is
        // at 0.475, with tension about 0.86 and flip still 0. The check for a tremble of 0 avoids
        // a division by zero.
        float time = share * (tremble + FlipSeconds);
        float tension = tremble > 0 && time < tremble ? time / tremble : 0, flip = time.Between(tremble, tremble + FlipSeconds);
        node.Get<HeroCard>()!.Pose(flip, 1 - 0.1f * tension + leap * Eases.Hump(flip),
            9 * tension * MathF.Sin(time * 60), 1 - flip * flip * 0.4f);
    });

    void Breathe(float share)
    {
        // Both sines complete whole turns within the clip, so the loop has no seam. A rare of 0
        // leaves size and angle still.
        float wave = MathF.Sin(share * MathF.Tau);
        Pose(0, 1 + 0.015f * rare * wave, rare * MathF.Sin(2 * share * MathF.Tau), 0.8f + 0.2f * wave);
    }

    /// <param name="flip">0 shows the back, 1 the face.</param>
    void Pose(float flip, float size, float angle, float glow)
    {
        // The sides change at 0.5, where the cosine makes the body infinitely thin and hides the
        // swap. Abs keeps the width positive afterwards, so the face is not mirrored.
        Face.Active = flip >= 0.5f;
        Back.Node.Active = !Face.Active;
        Body.Scale = new(size * MathF.Abs(MathF.Cos(flip * MathF.PI)), size, 1);
        Body.Angle = angle;
        Halo.Color = DrawSkin.Light(rare).Fade(rare > 0 ? glow : 0);
    }
}
