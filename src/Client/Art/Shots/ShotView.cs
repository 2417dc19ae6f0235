/*
 * Follows one bullet from its launch to its fading, reading its body and carries but never
 * changing them. LateInFrame drives it all: Begin settles the manner, size and chance values once,
 * Pose places the picture on each frame in which time runs, and Trail, Land and End throw specks
 * through the shared Flourishes. Pose has to come before those three, because they may read where
 * the picture now is. WhenEnabled clears the progress, so the same component can act out another
 * launch.
 */
namespace ZovGame;

/// <summary>
/// Watches a bullet and acts it out in its style: poses the picture, and throws what it leaves behind. The rules never ask it anything.
/// </summary>
public sealed partial class ShotView : Component
{
    /// <summary>Small bullets are drawn larger than they were baked, so that they read, and those of a special larger still.</summary>
    const float Legible = 1.15f, Grandeur = 1.4f;
    const float SmallRadius = 0.1f, FallSeconds = 0.1f, HeraldWidth = 0.22f;

    static readonly Color ShadowColor = Color.Hex(0x2A1B3D, 0.2f);

    public required BakedBullet Baked;
    public required ShotStyle Style;
    /// <summary>
    /// Picture must sit in a node of its own below the spritepoint, since Pose overwrites that
    /// parent's place, angle and scale. The alpha of its colour is written by the clips in Shots
    /// and only read here, to fade the shadow along with it.
    /// </summary>
    public required SpriteView Picture, Shadow;

    Bullet? bullet;
    Flourishes flourishes = null!;
    Manner manner;
    Color tint;
    Vector2 last, stray;
    bool begun, landed, ended, special;
    /// <summary>
    /// The two times count Clock.Delta, so they stand still with the game. The field unshed is the
    /// distance flown since the last dropped speck, and phase a chance value that keeps bullets
    /// launched together from swinging in step.
    /// </summary>
    float age, sinceEnd, heading, size, unshed, phase, lobSeconds;

    /// <summary>
    /// Rests on the order of Manner: all that flies must be declared before Slash. It means nothing
    /// for a new launch until Begin has set the manner.
    /// </summary>
    bool Flies => manner < Manner.Slash;

    /// <summary>Where the picture is in the world.</summary>
    Vector2 Seen => Picture.Node.World.Translation;

    /// <summary>The spot on the ground that it belongs to. A follow-up's body lies a lift below that.</summary>
    Vector2 Foot => Node.World.Translation + new Vector2(0, Sunk);

    float Sunk => Flies || bullet!.DynamicCarry.Generation == 0 ? 0 : bullet.StaticCarry.up;
    float Width => Picture.Sprite!.WorldSize.X * size;

    protected override void WhenEnabled()
    {
        begun = landed = ended = false;
        age = sinceEnd = unshed = 0;
        Shadow.Color = Color.None;
    }

    protected override void LateInFrame()
    {
        bullet ??= Node.Get<Bullet>();
        if (bullet?.StaticCarry == null) return;
        // What is launched while time stands waits unseen.
        if (Clock.Delta == 0)
        {
            if (!begun) Picture.Node.Parent!.Scale = default;
            return;
        }
        var velocity = bullet.rigid.Velocity;
        // A spent bullet has its velocity set to zero, so the last heading is kept and the picture
        // does not swing round as it fades.
        if (velocity != default) heading = AngleTools.GetAngle(velocity);
        else if (!begun) heading = bullet.spritepoint.Angle;
        if (!begun) Begin();
        age += Clock.Delta;
        // Runs before End is called below, so the frame in which the bullet ends is still posed
        // with sinceEnd at 0.
        if (ended) sinceEnd += Clock.Delta;
        Pose();
        if (Flies) Trail();
        if (!landed && (manner != Manner.Fall || age >= FallSeconds)) Land();
        if (!ended && bullet.Ended) End();
        // Set last, because Trail must still see the first frame as such: it has no earlier point
        // to draw from.
        begun = true;
    }

    void Begin()
    {
        var shot = bullet!.StaticCarry;
        flourishes = Flourishes.Instance;
        var shooter = BattlefieldModule.Instance.GetCreatureRuntime(shot.fromIndex);
        special = shooter?.baseInfo.spskillid.Value == shot.fromSkillID;
        manner = Style.Rains && bullet.rigid.Velocity == default ? Manner.Fall : Style.Manner;
        size = Style.Scale;
        // Asks the style's manner and not the one just chosen, so a bullet that rains is enlarged
        // too. A "match" with a radius under 0.1 gets 1.25 * 1.15 = 1.44, or 1.25 * 1.4 = 1.75 in
        // a special.
        if (Style.Manner < Manner.Slash && Baked.Radius < SmallRadius) size *= special ? Grandeur : Legible;
        tint = Color.Hex(Baked.Glow);
        phase = flourishes.Between(0, 1);
        // With nine guises a phase of 0.5 gives 4, the "cork". The remainder brings a phase of
        // exactly 1 back to 0 instead of past the end.
        if (Style.Guises.Length > 0) Picture.Sprite = flourishes[Style.Guises[(int)(phase * Style.Guises.Length) % Style.Guises.Length]];
        if (Style.Herald && bullet.DynamicCarry.Firenode.next is [var next, ..]) Resemble(Shots.Of(FireData.Get(next.fireID)));
        // The root spreads the pictures evenly over a disc, where the bare phase would crowd them
        // in the middle. Only the picture strays, not the collider.
        stray = Style.Strays == 0 ? default : AngleTools.Direction(flourishes.Between(0, 360)) * Style.Strays * MathF.Sqrt(phase);
        if (manner == Manner.Lob) lobSeconds = SecondsToTarget();
        // What an omen has brought down is there already.
        if (manner == Manner.Fall && Style.Heavy) age = FallSeconds;
        if (special && shooter!.IsHero && (Style.Emblem != null || Style.Blackout) && flourishes.Opens(bullet)) Announce();
    }

    void Resemble(BakedBullet? other)
    {
        if (other == null) return;
        tint = Color.Hex(other.Glow);
        Picture.Sprite = flourishes[ShotStyles.Find(other.Name)?.Emblem ?? other.Name];
        // Makes Width come to HeraldWidth for any picture, in place of the style's scale: one 0.44
        // wide gets a size of 0.5.
        size = HeraldWidth / Picture.Sprite.WorldSize.X;
    }

    float SecondsToTarget()
    {
        var target = bullet!.StaticCarry.TargetTrans.OrNull() ?? Node;
        float distance = Vector2.Distance(target.World.Translation, Node.World.Translation);
        // Both floors matter, as Arc divides by the result. Without a target the distance is 0 and
        // the lob takes 0.25 seconds.
        return MathF.Max(distance / MathF.Max(bullet.rigid.Velocity.Length(), 1), 0.25f);
    }

    void Announce()
    {
        var origin = bullet!.DynamicCarry.Shoottans.World.Translation;
        // A falling bullet has had its blackout already, from Foretell, when its omen began.
        if (Style.Blackout && manner != Manner.Fall) flourishes.Blackout(origin);
        if (Style.Emblem is { } emblem)
            flourishes.Emblem(emblem, origin + new Vector2(0, bullet.DynamicCarry.Generation == 0 ? 0.8f : 0.85f), 0.44f, tint);
    }

    void Trail()
    {
        var at = manner == Manner.Plough ? Foot : Seen;
        var from = begun ? last : at;
        last = at;
        float alpha = Picture.Color.Alpha;
        Shadow.Color = manner == Manner.Plough || bullet!.Spent ? Color.None : ShadowColor.Fade(alpha);
        Shadow.Size = new Vector2(0.55f, 0.2f) * Width;
        if (ended || from == at) return;
        if (Style.Ribbon > 0)
        {
            var layer = manner == Manner.Plough ? flourishes.Ground : flourishes.Trails;
            float seconds = Style.Ribbon * (special ? Grandeur : 1);
            flourishes.Ribbon(layer, from, at, MathF.Min(Width * 0.3f, 0.1f), tint.Mix(Color.White, 0.35f), seconds);
        }
        // Not only a shortcut: with a step of 0 the loop below would never end.
        if (Style.Sheds == 0) return;
        // What is left over carries into the next frame: 0.4 flown with a step of 0.16 drops two
        // specks and keeps 0.08.
        for (unshed += Vector2.Distance(from, at); unshed >= Style.Sheds; unshed -= Style.Sheds)
            flourishes.Shed(Style.Litter, at, special ? 1.2f : 0.9f);
    }

    /// <summary>What is put down makes its stir at once; what flies, at its end.</summary>
    void Land()
    {
        landed = true;
        if (Flies) return;
        float radius = Baked.Radius;
        switch (manner)
        {
            case Manner.Slash or Manner.Snap:
                flourishes.Burst(Style.Litter, Seen, Style.Pieces, radius * 1.2f);
                break;
            case Manner.Sprout or Manner.Fall or Manner.Thump:
                flourishes.Ring(Foot, radius * (Style.Heavy ? 2.2f : 1.3f), tint.Mix(Color.White, manner == Manner.Sprout ? 0.2f : 0.7f));
                flourishes.Burst(Style.Litter, Foot + new Vector2(0, 0.1f), Style.Pieces, radius * 1.6f, Style.Heavy ? 1.5f : 1);
                if (manner == Manner.Sprout) flourishes.Glow(Foot, radius * 1.5f, tint.WithAlpha(0.7f), 0.8f);
                break;
            case Manner.Lie:
                flourishes.Ground.Add(new(Picture.Sprite!, Foot, Width, Color.White, 0.9f, Course.Linger));
                flourishes.Ring(Foot, radius, tint);
                flourishes.Rise(Style.Litter, Foot, Style.Pieces, Width / 2);
                break;
            case Manner.Wave or Manner.Dome:
                if (manner == Manner.Wave) flourishes.Ground.Add(new(Picture.Sprite!, Foot, Width, Color.White, 0.85f, Course.Swell));
                flourishes.Glow(Foot, Width * 0.45f, tint.WithAlpha(0.45f), 0.9f);
                flourishes.Rise(Style.Litter, Foot, Style.Pieces, Width * 0.4f);
                break;
            case Manner.Beam or Manner.Jet:
                Blow();
                break;
        }
        if (Style.Heavy) Quake();
    }

    /// <summary>Litter that is blown along a beam.</summary>
    void Blow()
    {
        var from = bullet!.spritepoint.World.Translation;
        // Counting from 1 lets share end at exactly 1. With 4 pieces the specks reach from 0.4 to
        // 1.15 of the beam's length, and with none nothing is divided.
        for (int i = 1; i <= Style.Pieces; i++)
        {
            var litter = Style.Litter;
            float share = (float)i / Style.Pieces;
            var way = AngleTools.Direction(heading + flourishes.Between(-7, 7)) * Baked.Reach * (0.15f + share);
            var speck = new Speck(flourishes[litter.Picture], from,
                litter.Size * (0.7f + 1.2f * share), litter.Colors[i % litter.Colors.Length], 0.5f);
            flourishes.Air.Add(speck with { Way = way, Sink = litter.Sink, Delay = flourishes.Between(0, 0.07f) });
        }
    }

    void Quake()
    {
        if (manner != Manner.Wave) flourishes.Crack(Foot, Baked.Radius * 1.3f);
        if (special) Stage.Camera?.Node.Get<CameraShake>()?.GenerateImpulse();
    }

    void End()
    {
        ended = true;
        if (Flies && (bullet!.Spent || Style.Pieces > 4))
            flourishes.Burst(Style.Litter, Seen, Style.Pieces, 0.12f + 0.02f * Style.Pieces, special ? 1.25f : 1);
        foreach (var next in bullet!.DynamicCarry.Firenode.next) Foretell(FireData.Get(next.fireID));
    }

    /// <summary>Something heavy that follows this bullet after a delay spends the delay falling.</summary>
    void Foretell(FireData fire)
    {
        if (fire.FireDelay <= 0 || Shots.Of(fire)?.Name is not { } name || ShotStyles.Find(name) is not { Manner: Manner.Fall } style) return;
        // A spent bullet has no velocity left, so the omen falls where it struck. One that ended
        // otherwise is carried on along its course for the length of the delay.
        var at = Node.World.Translation + bullet!.rigid.Velocity * fire.FireDelay;
        if (style.Blackout) flourishes.Blackout(at);
        flourishes.Omen(flourishes[name], at, flourishes[name].WorldSize.X * style.Scale, fire.FireDelay + Clock.Delta / 2);
    }
}
