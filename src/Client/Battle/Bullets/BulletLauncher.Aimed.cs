using static ZovGame.AngleTools;

namespace ZovGame;

// The patterns that are about directions: streams, fans and rings.
public sealed partial class BulletLauncher
{
    /// <summary>Cato's claws, and what they become in his second body.</summary>
    const int Claws = 4250, LionClaws = 4251;

    /// <summary>A stream along the aim, each shot a little off.</summary>
    static IEnumerator<Wait> Speed(Volley volley)
    {
        float num = volley[0], dspeed = volley[1], start_distance = volley[2], interval_t = volley[3], randomr = volley[5];
        yield return Wait.Seconds(volley[4]);
        for (int i = 0; i < num && volley.Shooter.Exists(); i++)
        {
            float heading = volley.Aim + Chance(-randomr, randomr);
            volley.Shoot(volley.Origin + start_distance * Direction(volley.Aim), heading, dspeed)?.Node.Get<BulletTest>()!.SetRotation();
            yield return Wait.Seconds(interval_t);
        }
    }

    /// <summary>A ring that stands around the shooter.</summary>
    IEnumerator<Wait> Circle(Volley volley)
    {
        float num = volley[0], radius = volley[1], interval_t = volley[2], interval_angle = volley[3];
        yield return Wait.Seconds(volley[4]);
        var centre = volley.Origin;
        for (int i = 0; i < num && volley.Shooter.Exists(); i++)
        {
            int bulletID = volley.Fire.BulletID;
            if (bulletID == Claws && Node.GetAbove<Creature>() is { changeBody: true }) bulletID = LionClaws;
            volley.Issue(centre + radius * Direction(volley.Aim + interval_angle * i), bulletID);
            if (interval_t > 0) yield return Wait.Seconds(interval_t);
        }
    }

    /// <summary>A ring or a spiral, thrown outward one bullet at a time.</summary>
    static IEnumerator<Wait> CircleSpeed(Volley volley)
    {
        float num = volley[0], radius = volley[1], interval_t = volley[2];
        float first = volley.Aim + volley[3], interval_angle = volley[4], speed = volley[5];
        var centre = volley.Origin;
        for (int i = 0; i < num; i++)
        {
            float heading = first + interval_angle * i;
            volley.Shoot(centre + radius * Direction(heading), heading, speed);
            yield return Wait.Seconds(interval_t);
        }
    }

    /// <summary>A fan that stands still: beams.</summary>
    static IEnumerator<Wait> HU_NET1(Volley volley)
    {
        Fan(volley, speed: 0);
        yield return Wait.FrameEnd;
    }

    /// <summary>A fan that flies.</summary>
    static IEnumerator<Wait> HU_NET2(Volley volley)
    {
        Fan(volley, speed: volley[2]);
        yield return Wait.FrameEnd;
    }

    static IEnumerator<Wait> HU_NET3(Volley volley) => HU_NET2(volley);

    /// <summary>Fan after fan with the aim of the first, each from where the shooter is by then.</summary>
    static IEnumerator<Wait> Multi_Sectors(Volley volley)
    {
        float speed = volley[2], count = volley[3], interval = volley[4];
        for (int i = 0; i < count; i++)
        {
            Fan(volley, speed);
            yield return Wait.Seconds(interval);
        }
    }

    /// <summary>Balls that go round the origin of the layer.</summary>
    static IEnumerator<Wait> MAGICBALL(Volley volley)
    {
        float num = volley[0], radius = volley[1], speed = volley[2];
        for (int i = 0; i < num; i++)
        {
            if (volley.Issue(default) is not { } ball) continue;
            ball.rigid.Kind = BodyKind.Kinematic;
            ball.Node.Add<CircleMove>().SetInit(radius, speed, 360 / num * i);
        }
        yield return Wait.FrameEnd;
    }

    /// <summary>One shot that is not turned.</summary>
    static IEnumerator<Wait> Throw(Volley volley)
    {
        float speed = volley[0], distance = volley[1];
        var way = Direction(volley.Aim);
        volley.Issue(volley.Origin + distance * way)?.rigid.Velocity = speed * way;
        yield return Wait.FrameEnd;
    }

    /// <summary>One shot that makes whoever it touches cast a skill at those around.</summary>
    static IEnumerator<Wait> Sputter_Sectors(Volley volley)
    {
        float distanceAndSpeed = volley[3];
        var place = volley.Origin + distanceAndSpeed * Direction(volley.Aim);
        if (volley.Shooter.Exists() && volley.Shoot(place, volley.Aim, distanceAndSpeed) is { } bullet)
        {
            bullet.SetSputterInfo(num: (int)volley[1], field: volley[2], distanceAndSpeed, sputSkillId: (int)volley[0]);
            bullet.Node.Get<BulletTest>()!.SetRotation();
        }
        yield return Wait.Frame;
    }

    /// <summary>
    /// Beyond half a turn a fan leaves a gap after its last bullet, so that a ring has none twice. A fan of one goes along the aim.
    /// </summary>
    static void Fan(Volley volley, float speed)
    {
        float num = volley[0], spread = volley[1];
        float gaps = spread > 180 ? num : num - 1;
        float first = gaps > 0 ? volley.Aim - spread / 2 : volley.Aim;
        float step = gaps > 0 ? spread / gaps : 0;
        for (int i = 0; i < num; i++) volley.Shoot(volley.Origin, first + step * i, speed);
    }

    static float Chance(float from, float to) => BattlefieldModule.Instance.Random.Range(from, to);
}
