using static ZovGame.AngleTools;

namespace ZovGame;

// The patterns that are about places: their bullets get no speed.
public sealed partial class BulletLauncher
{
    const float RoadDelay = 0.5f;

    /// <summary>One slash along the aim, turned or mirrored to face it.</summary>
    static IEnumerator<Wait> Cut(Volley volley)
    {
        float distance = volley[0];
        bool mirrors = volley[1] > 0, left = IsLeft(volley.Aim);
        // A shooter that looks left is mirrored, and so is what it carries.
        var slash = volley.Fire.WithBody
            ? volley.Attach(distance * Direction(left ? 180 - volley.Aim : volley.Aim))
            : volley.Issue(volley.Origin + distance * Direction(volley.Aim));
        if (!mirrors) slash?.SetQuaternion(volley.Aim, isRotate: false);
        else if (left) slash?.Node.Scale *= new Vector3(-1, 1, 1);
        yield return Wait.FrameEnd;
    }

    /// <summary>One effect, set down along the aim.</summary>
    static IEnumerator<Wait> PlaceFire(Volley volley)
    {
        volley.Issue(volley.Origin + volley[0] * Direction(volley.Aim))?.SetQuaternion(volley.Aim, isRotate: false);
        yield return Wait.FrameEnd;
    }

    /// <summary>A row along the aim.</summary>
    static IEnumerator<Wait> STAB_ROW(Volley volley)
    {
        float num = volley[0], first = volley[1], gap = volley[2], interval_t = volley[3];
        bool keep_rotate = volley[4] > 0;
        var start = volley.Origin;
        for (int i = 0; i < num; i++)
        {
            var stab = volley.Issue(start + (first + gap * i) * Direction(volley.Aim));
            if (!keep_rotate) stab?.SetQuaternion(volley.Aim, isRotate: false);
            if (interval_t > 0) yield return Wait.Seconds(interval_t);
        }
    }

    /// <summary>Rain around the shooter.</summary>
    static IEnumerator<Wait> YunShi(Volley volley)
    {
        float num = volley[0], radius = volley[1], interval_t = volley[2];
        for (int i = 0; i < num; i++)
        {
            volley.Issue(volley.Origin + Scatter(radius));
            yield return Wait.Seconds(interval_t);
        }
    }

    /// <summary>A strike that jumps on from each of its hits, up to a last generation.</summary>
    static IEnumerator<Wait> Shining(Volley volley)
    {
        if (volley.Generation <= (int)volley[1]) volley.Issue(volley.Origin + Scatter(volley[0]))?.SetSelfcontinue();
        yield return Wait.FrameEnd;
    }

    /// <summary>A trail behind a shooter that walks.</summary>
    static IEnumerator<Wait> Road(Volley volley)
    {
        float num = volley[0], interval_t = volley[1];
        yield return Wait.Seconds(RoadDelay);
        for (int i = 0; i < num; i++)
        {
            volley.Issue(volley.Origin);
            yield return Wait.Seconds(interval_t);
        }
    }

    /// <summary>A guard that the shooter carries.</summary>
    static IEnumerator<Wait> CA_Huti(Volley volley)
    {
        volley.Attach(new(0, volley[0]));
        yield return Wait.FrameEnd;
    }

    /// <summary>A trap to the upper right of the shooter, whatever the aim.</summary>
    static IEnumerator<Wait> Trap(Volley volley)
    {
        volley.Issue(volley.Origin + new Vector2(volley[0]));
        yield return Wait.FrameEnd;
    }

    /// <summary>The distance is even, not the area, so the points gather in the middle.</summary>
    static Vector2 Scatter(float radius) => Direction(Chance(0, 360)) * Chance(0, radius);
}
