/*
 * Composes still pictures of a fight on the 1080 x 1920 canvas. Draw takes a Scene and paints in
 * layers: ground, fighters, shots, header and party bar. Fighters and shots are placed in world
 * units, which View turns into pixels, while header and party use pixels directly. Bramble and
 * Library are ready scenes whose shots are callbacks that run only when drawn. Several readings,
 * such as wave, clock and boss life, are fixed samples and do not follow the scene.
 */
using Baker.Art.Core;
using Baker.Art.Effects;
using Baker.Art.Figures;
using Baker.Art.Interface;
using Baker.Art.World;
using SkiaSharp;
using static Baker.Art.Interface.Kit;
using static Baker.Art.Screens.Chrome;
namespace Baker.Art.Screens;

public static class BattleScreen
{
    /// <summary>
    /// X and Y are world units with Y growing upwards. Clip and T choose the pose, and Life is a
    /// share from 0 to 1.
    /// </summary>
    public sealed record Fighter(string Name, float X, float Y, string Clip, float T, float Life, bool Struck = false);
    /// <summary>
    /// Boss only fills the header; to stand on the field it must be among the Fighters too. Party
    /// needs at least four names, and Ready is an index into it: a number outside 0 to 3 marks
    /// nobody.
    /// </summary>
    public sealed record Scene(Theme Theme, string Boss, Fighter[] Fighters, Action<View> Shots, string[] Party, int Ready);

    public static void Draw(SKCanvas c, Scene scene)
    {
        // Only the heroes' positions steer the camera, so moving a monster does not shift the
        // view.
        var eye = Stage.Fight([.. scene.Fighters.Where(f => Roster.Find(f.Name).IsHero).Select(f => new SKPoint(f.X, f.Y))]);
        var view = new View(c, scene.Theme, eye.X, eye.Y, Stage.FightHeight);
        view.Ground();
        view.Machine(0.8f, 0.86f);
        // Higher Y is further up the picture and so further away. Those go first, and nearer
        // fighters overlap them.
        foreach (var f in scene.Fighters.OrderByDescending(f => f.Y))
        {
            var spec = Roster.Find(f.Name);
            // Some fighters take on the element of the place, so the spec must be swapped before
            // it is drawn.
            if (Roster.Chameleons.Contains(f.Name)) spec = Roster.In(spec, scene.Theme.Element);
            view.Stand(spec, f.X, f.Y, f.Clip, f.T, !spec.IsHero, f.Struck);
            var p = view.At(f.X, f.Y);
            // The boss has its life in the header and gets no bar at its feet.
            if (!spec.Boss) Health(c, p.X, p.Y + 16, f.Life, spec.IsHero);
        }
        scene.Shots(view);
        Header(c, scene);
        Party(c, scene);
    }

    /// <summary>
    /// A dark track of 84 x 16 leaves 4 pixels around a fill that is 76 wide when full; a share of
    /// 0.3 fills 22.8.
    /// </summary>
    static void Health(SKCanvas c, float x, float y, float share, bool ours)
    {
        Paint p = ours ? Skin.Leaf : Skin.Coral;
        c.DrawPath(Shape.Box(x - 42, y - 3, 84, 16, 8), Ink.Fill(Skin.Ink));
        c.DrawPath(Shape.Box(x - 38, y + 1, 76 * share, 8, 4), Ink.Fill(p.Face));
        // The light strip is 8 shorter than the fill, so its width would fall below zero for
        // shares under about 0.105. At 0.15 it is still 3.4 wide.
        if (share > 0.15f) c.DrawPath(Shape.Box(x - 34, y + 2, 76 * share - 8, 3, 1.5f), Ink.Fill(p.Light));
    }

    static void Header(SKCanvas c, Scene scene)
    {
        // Darkens the top 250 rows so the light lettering stands out, and goes before everything
        // else in the header.
        using (var veil = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 250), [C("#1D2F86").Fade(0.55f), C("#1D2F86").Fade(0)], SKShaderTileMode.Clamp) }) c.DrawRect(0, 0, 1080, 250, veil);
        var boss = Roster.Find(scene.Boss);
        Core.Type.Draw(c, "Wave 3 / 3", 540, 60, 38, Lettering.Title, Align.Center);
        Bar(c, Box(214, 90, 660, 44), 0.64f, Skin.Coral, "148.2K");
        Core.Type.Draw(c, boss.Name, 222, 176, 34, Lettering.Title);
        Core.Type.Draw(c, "00:42", 868, 176, 34, Lettering.Title, Align.Right);
        // The plate ends at x = 216 and the bar starts at 214, so the plate follows to cover the
        // bar's end. Portrait and emblem then lie on the plate.
        Plate(c, Box(92, 48, 124, 124), 36, Skin.Coral, 8);
        Cards.Portrait(c, Box(98, 52, 112, 108), boss);
        Cards.Emblem(c, 208, 58, 21, boss.Element);
        Plate(c, Box(956, 44, 92, 92), 28, Skin.Plum, 8);
        Icon("pause").Fit(c, 1002, 85, 54);
    }

    static void Party(SKCanvas c, Scene scene)
    {
        // Reaches to 1930, ten pixels past the canvas, so the bar's lower edge is not seen.
        NavigationBar(c, Box(0, 1510, 1080, 420));
        // Sample values, one for each slot. The charge of the ready hero is ignored, as that bar
        // is shown full.
        float[] life = [0.8f, 0.55f, 0.92f, 0.7f], charge = [0.4f, 0.8f, 0.75f, 0.2f];
        for (int i = 0; i < 4; i++)
        {
            // Cards are 194 wide with gaps of 20, hence the step of 214. The fourth ends at 868,
            // 30 before the buttons.
            var r = Box(32 + i * 214, 1572, 194, 236);
            bool ready = i == scene.Ready;
            // The glow goes under the card, so only what reaches beyond the card is seen.
            if (ready) Clips.Find("ready").Draw(c, r.MidX, r.MidY, 420, 0.2f);
            Cards.Hero(c, r, Roster.Find(scene.Party[i]), Roster.Find(scene.Party[i]).Rarity + 1, 3 + i, 36 + i, plaque: false);
            Bar(c, Box(r.Left + 6, r.Bottom + 20, r.Width - 12, 20), life[i], Skin.Leaf);
            Bar(c, Box(r.Left + 6, r.Bottom + 52, r.Width - 12, 14), ready ? 1 : charge[i], ready ? Skin.Sun : Skin.Sky);
            if (!ready) continue;
            // The badge hangs 8 pixels over the card's top edge and therefore has to follow the
            // card.
            Plate(c, Box(r.MidX - 66, r.Top - 42, 132, 50), 20, Skin.Sun, 6);
            Core.Type.Draw(c, "READY", r.MidX, r.Top - 9, 29, Lettering.Title with { Edge = Skin.Sun.Lip.Mix(Skin.Ink, 0.6f), EdgeWidth = 0.12f }, Align.Center);
        }
        Button(c, Box(898, 1580, 150, 108), "AUTO", Skin.Leaf, 36);
        Button(c, Box(898, 1718, 150, 108), "×2", Skin.Plum, 50);
    }

    /// <summary>
    /// Puts one bullet per angle on a circle of radius far and turns it by the same angle, so it
    /// points away from the middle. The sine is subtracted because world Y grows upwards: 90 lands
    /// straight below, -30 above to the right.
    /// </summary>
    static void Fan(View v, string bullet, float x, float y, float far, params float[] degrees)
    {
        foreach (float d in degrees) v.Shoot(bullet, x + MathF.Cos(d * MathF.PI / 180) * far, y - MathF.Sin(d * MathF.PI / 180) * far, d);
    }

    /// <summary>
    /// Numbers larger than 60 are tilted by -6, so the 84 of a big hit leans and a 44 stays level.
    /// Without low, no second color is passed on.
    /// </summary>
    static void Number(View v, string text, float x, float y, float size, string color, string? low = null) { var p = v.At(x, y); Marks.Number(v.Canvas, text, p.X, p.Y, size, C(color), size > 60 ? -6 : 0, low == null ? null : C(low)); }

    public static readonly Scene Bramble = new(Themes.Meadow, "Old Bramble",
        [new("Rhea", 0.90f, -2.56f, "attack", 0.47f, 0.9f), new("Linnet", 0f, -1.98f, "attack", 0.4f, 0.7f), new("Pepper", -0.30f, -2.70f, "idle", 0.2f, 0.8f), new("Gruff", 0.30f, -3.16f, "attack", 0.47f, 0.55f),
         new("Old Bramble", 1.48f, -2.58f, "attack", 0.3f, 1), new("Snapdaisy", 1.10f, -3.60f, "run", 0.2f, 0.8f), new("Jelly", 0.84f, -3.10f, "hit", 0.2f, 0.3f, true), new("Chirp", 1.52f, -3.30f, "idle", 0.4f, 0.6f)],
        v =>
        {
            // Radius and angle grow together, which winds the petals into a spiral: from 0.52 at
            // 96 degrees to 1.07 at 261.
            for (int i = 0; i < 12; i++) Fan(v, "petal", 1.42f, -2.40f, 0.52f + i * 0.05f, 96 + i * 15f);
            v.Shoot("slash_fire", 1.20f, -2.48f, 6); v.Film("hit_fire", 1.34f, -2.36f, 0.34f);
            // The seeds leave one point in two waves, two at 0.24 and three at 0.56.
            Fan(v, "seed", 0.13f, -1.85f, 0.24f, -30, -8); Fan(v, "seed", 0.13f, -1.85f, 0.56f, -28, -19, -10); Fan(v, "gust", 0.42f, -3.06f, 0.24f, -22, 12);
            v.Shoot("plate", -0.02f, -2.80f); v.Film("heal", 0.30f, -3.04f, 0.4f);
            Number(v, "1,284", 1.40f, -1.62f, 84, "#FFF3A0", "#FFA62E"); Number(v, "318", 0.92f, -2.80f, 44, "#FFFFFF"); Number(v, "+95", 0.26f, -2.62f, 46, "#9BF57A");
        }, ["Rhea", "Linnet", "Pepper", "Gruff"], 0);

    public static readonly Scene Library = new(Themes.All[8], "The Night Librarian",
        [new("Nyx", -0.30f, -2.70f, "special", 0.5f, 0.7f), new("Gudrun", 0.86f, -2.50f, "attack", 0.46f, 0.85f), new("Kitsu", 0f, -1.98f, "attack", 0.5f, 0.6f), new("Faro", 0.20f, -3.14f, "attack", 0.38f, 0.9f),
         new("The Night Librarian", 1.46f, -2.62f, "special", 0.5f, 1), new("Blot", 0.82f, -3.02f, "hit", 0.25f, 0.4f, true), new("Bookmoth", 1.04f, -3.66f, "run", 0.3f, 0.8f), new("Hoot", 1.54f, -3.24f, "idle", 0.1f, 0.5f)],
        v =>
        {
            v.Shoot("moon", 1.04f, -3.52f, -20);
            // Seven bullets on a widening arc, from 0.52 at 100 degrees to 1.12 at 202.
            for (int i = 0; i < 7; i++) Fan(v, "chapter", 1.40f, -2.30f, 0.52f + i * 0.1f, 100 + i * 17);
            v.Shoot("anchor", 1.18f, -2.38f, 30); v.Film("hit_water", 1.30f, -2.32f, 0.3f);
            // Each flame is 0.13 further out and 9 degrees lower than the last, so the row bends
            // from -44 degrees to 1.
            for (int i = 0; i < 6; i++) Fan(v, "foxfire", 0.15f, -1.85f, 0.2f + i * 0.13f, -44 + i * 9);
            v.Beam("beam", 0.42f, -3.02f, -3, 1.2f);
            Number(v, "5,150", 0.62f, -3.62f, 92, "#E9D8FF", "#B58CF5"); Number(v, "640", 1.12f, -2.02f, 46, "#FFFFFF");
        }, ["Nyx", "Gudrun", "Kitsu", "Faro"], 0);
}
