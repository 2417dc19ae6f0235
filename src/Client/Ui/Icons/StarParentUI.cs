/*
 * Draws a rating by copying one hidden star, which stays the row's first child as the template.
 * StarByLv removes the earlier copies, then has ShowStar add each star and light one child of it,
 * or none.
 */
namespace ZovGame;

/// <summary>A row of full, half and dark stars.</summary>
public sealed class StarParentUI : Component
{
    /// <summary>
    /// Indexes into the template's children, so they must follow the order in which Make adds the
    /// lights.
    /// </summary>
    const int Full = 0, Half = 1;

    public required Node StarGo, StarParent;

    /// <summary>Stars of this size, around the middle of their place.</summary>
    public static StarParentUI Make(Area at, float size)
    {
        var star = new Node("Star", At.Centre(size, size),
            new Image { Sprite = Art.Icon("star_empty"), Catches = false }, Light("star"), Light("star_half"))
        { Active = false };
        var row = Skin.Row(At.Fill(), -size * 0.12f, star);
        return new StarParentUI { StarGo = star, StarParent = row }.On(at, row);

        static Node Light(string icon) => new(icon, At.Fill(), new Image { Sprite = Art.Icon(icon), Catches = false }) { Active = false };
    }

    /// <summary>Both numbers count half stars.</summary>
    public void StarByLv(int max, int star)
    {
        while (StarParent.Children.Count > 1) StarParent.Children[^1].DestroyNow();
        // With max 10 and star 5 this gives two full stars, a half one at i = 2 (4 < 5 and 5 == 5)
        // and two dark ones.
        for (int i = 0; i < max / 2; i++) ShowStar(light: 2 * i < star, half: 2 * i + 1 == star);
    }

    public void ShowStar(bool light, bool half)
    {
        var star = StarGo.Copy(StarParent);
        star.Active = true;
        if (light) star.Children[half ? Half : Full].Active = true;
    }
}
