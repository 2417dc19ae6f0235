namespace ZovGame;

// Where the picture is in each manner, counted from the "spritepoint" and as if the rules had neither turned nor mirrored that.
public sealed partial class ShotView
{
    /// <summary>1 while it goes to the right, -1 to the left.</summary>
    float Facing => AngleTools.IsLeft(heading) ? -1 : 1;

    /// <summary>From the spritepoint down to the ground.</summary>
    float Floor => Sunk - bullet!.spritepoint.Position.Y;

    void Pose()
    {
        var (offset, angle, scale) = Flies ? InFlight() : InPlace();
        var point = bullet!.spritepoint;
        var pose = Picture.Node.Parent!;
        float mirror = point.Scale.X;
        offset += stray * age.Between(0, 0.3f);
        if (offset != default) offset = Vector2.Transform(offset, AngleTools.AngleToRotation(-point.Angle));
        pose.Position = new(offset.X * mirror, offset.Y, 0);
        pose.Angle = mirror * (angle - point.Angle);
        pose.Scale = new(scale.X * size * mirror, scale.Y * size, 1);
    }

    Posture InFlight()
    {
        // What has struck is gone at once, in its burst.
        float whole = Pop(0.1f) * (bullet!.Spent ? 1 - sinceEnd.Between(0, 0.07f) : 1);
        Vector2 round = new(whole), upright = new(whole * Facing, whole);
        return manner switch
        {
            // Upside down on its way to the left, it is right side up again.
            Manner.Point => new(default, heading, new(whole, whole * Facing)),
            Manner.Spin => new(default, -600 * Facing * (age + phase), round),
            Manner.Lob => new(new(0, Arc()), -420 * Facing * age, round),
            Manner.Float => new(new(0, 0.018f * Swing(2.2f)), 14 * Swing(1.6f), upright),
            Manner.Flutter => new(new(0, 0.03f * Swing(3)), 12 * Swing(3), upright * new Vector2(1, 0.85f + 0.15f * Swing(11))),
            Manner.Hop => Hopping((age * 2.6f + phase) % 1, upright),
            _ => Standing(upright * new Vector2(1, 1 + 0.09f * Swing(4)), 5 * Swing(3)),
        };
    }

    Posture InPlace()
    {
        float going = sinceEnd.Between(0, 0.2f);
        switch (manner)
        {
            case Manner.Slash:
                // Every other stroke comes from below.
                float stroke = phase < 0.5f ? 1 : -1, swept = Eases.OutCubic(age.Between(0, 0.2f));
                float grown = 0.6f + 0.45f * swept;
                return new(default, Outward() + stroke * float.Lerp(65, -25, swept), new(grown * (1 - going / 2), grown * stroke));
            case Manner.Snap:
                return new(default, heading, new(Pop(0.06f), float.Lerp(1.45f, 0.75f, Eases.InQuad(age.Between(0.03f, 0.12f)))));
            case Manner.Sprout:
                float height = Pop(0.14f) * (1 - going * going) * (1 + 0.05f * Swing(6));
                return Standing(new(0.7f + 0.3f * Pop(0.2f), height), 4 * Swing(2.5f));
            case Manner.Fall:
                float left = 1 - age.Between(0, FallSeconds);
                float squash = 0.28f * Eases.Hump(age.Between(FallSeconds, FallSeconds + 0.14f)) - 0.25f * left;
                var landing = Standing(new(1 + squash, 1 - squash), 0);
                return landing with { Offset = landing.Offset + new Vector2(0, 0.9f * left + 0.1f * Eases.OutQuad(going)) };
            case Manner.Thump:
                return new(new(0, Floor + 0.1f), 0, new(Pop(0.1f) * (1 + going * 0.3f)));
            case Manner.Dome:
                return new(new(0, Floor + Width * 0.14f), 0, new Vector2(1 + 0.015f * Swing(2), 1 - 0.015f * Swing(2)) * Pop(0.3f));
            case Manner.Beam:
                float length = Baked.Reach * Eases.OutCubic(age.Between(0, 0.08f));
                float thickness = (1 + 0.12f * Swing(9)) * (1 - going * 0.8f);
                return new(AngleTools.Direction(heading) * length / 2, heading, new(length * 1.2f / Width, thickness * 1.5f));
            default:
                // What lies, spreads or billows outlasts its bullet, so specks show it.
                return default;
        }
    }

    /// <summary>The way a slash faces: as it was turned, or else away from its shooter.</summary>
    float Outward()
    {
        if (heading != 0 || Node.Scale.X < 0) return heading;
        return AngleTools.GetAngle(bullet!.spritepoint.World.Translation - bullet.DynamicCarry.Shoottans.World.Translation);
    }

    /// <summary>With its lower edge on the ground, however it is stretched.</summary>
    Posture Standing(Vector2 scale, float angle) => new(new(0, Floor + Width * 0.36f * scale.Y), angle, scale);

    Posture Hopping(float hop, Vector2 scale) =>
        new(new(0, Floor + Width * 0.3f + 0.2f * Eases.Hump(hop)), Facing * float.Lerp(20, -20, hop), scale);

    /// <summary>One arc to its target, and lower ones if it misses.</summary>
    float Arc()
    {
        float arcs = age / lobSeconds;
        return 0.4f * MathF.Min(lobSeconds, 0.7f) * Eases.Hump(arcs % 1) / (1 + 2 * (int)arcs);
    }

    float Pop(float seconds) => age >= seconds ? 1 : Eases.OutBack(age / seconds);
    float Swing(float perSecond) => MathF.Sin((age * perSecond + phase) * MathF.Tau);

    readonly record struct Posture(Vector2 Offset, float Angle, Vector2 Scale);
}
