namespace ZovGame;

/// <summary>The elements, careers and stars that an errand asks for. A sign is pale until somebody of the party brings it.</summary>
public sealed class WishRow : Component
{
    public static readonly Color Unmet = new(128, 128, 128);

    /// <summary>Grey alone makes a sign too dark to tell what is asked for.</summary>
    static readonly Look Faded = Look.Lighter(gain: 0.95f, lift: 0.5f);

    public required Node Signs, StarParent;
    public float Size;

    Image[] elements = [], careers = [];
    Wishes? wishes;

    public static WishRow Make(Area at, float size)
    {
        var row = new WishRow { Size = size, Signs = Skin.Row(At.Top(size), 6), StarParent = Skin.Row(At.Bottom(size * 0.6f), 0) };
        return row.On(at, row.Signs, row.StarParent);
    }

    public void Show(DisPatchData task)
    {
        ObjTools.ClearChild(Signs);
        ObjTools.ClearChild(StarParent);
        wishes = new(task);
        elements = [.. wishes.ELELIST.Select(element => Sign(sign => sign.SetEleIcon(element)))];
        careers = [.. wishes.CAREERLIST.Select(career => Sign(sign => sign.SetCareerIcon(career)))];
        // As on the heroes' cards, one star stands for two steps and a plus for an odd one.
        for (int left = task.RequiredStars; left > 0; left -= 2)
        {
            var star = Skin.Icon("star", At.Centre(Size * 0.6f, Size * 0.6f)).Node;
            if (left == 1) Skin.Picture(Art.Kit("half_step"), At.Spot(Anchor.TopRight, Size * 0.42f, Size * 0.42f)).Node.Parent = star;
            star.Parent = StarParent;
        }
        Light([]);
    }

    /// <summary>Lights the signs that the party brings.</summary>
    public void Light(List<RealHeroData> party)
    {
        Light(elements, Wishes.Met(wishes!.ELELIST, party.Select(hero => hero.ele())));
        Light(careers, Wishes.Met(wishes.CAREERLIST, party.Select(hero => hero.career())));
    }

    static void Light(Image[] signs, bool[] met)
    {
        foreach (var (sign, lit) in signs.Zip(met))
        {
            sign.Color = lit ? Color.White : Unmet;
            sign.Look = lit ? null : Faded;
        }
    }

    Image Sign(Action<Image> dress)
    {
        var sign = Skin.Picture(null, At.Centre(Size, Size));
        dress(sign);
        sign.Node.Parent = Signs;
        return sign;
    }
}
