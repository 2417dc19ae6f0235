/*
 * Lists the baking jobs as pairs of a group name and an action, and holds two helpers that they
 * use. Reading All builds the list anew and paints nothing; work starts when a caller invokes an
 * action. Steps that read baked files share a job with the step that writes them: Proof follows
 * the figure atlases, and the kit screen follows the widgets. Keep such pairs together, because
 * separate jobs have no promised order.
 */
using Baker.Art.Atlas;
using Baker.Art.Figures;
using Baker.Art.Screens;
using Baker.Art.World;
namespace Baker.Art.Sheets;

/// Everything that the baker makes. The jobs are independent and run side by side, long ones first.
public static class Baking
{
    public static IEnumerable<(string Group, Action Run)> All =>
    [
        .. Themes.Everything.Select(t => ("maps", (Action)(() => Atlases.Map(t)))),
        ("figures", () =>
        {
            // The call returns once all four parts have ended, so Proof finds finished atlases. If
            // one of them throws, the exception surfaces here and Proof does not run.
            Parallel.Invoke(MotionList.Save, () => Atlases.Figures("heroes", Roster.Heroes.Append(Roster.Lion), Atlases.FigureScale), () => Atlases.Figures("monsters", Roster.Monsters.Concat(Roster.Variants), Atlases.FigureScale), () => Atlases.Figures("bosses", Roster.Bosses, Atlases.FigureScale));
            Proof();
        }),
        .. Roster.Heroes.Append(Roster.Lion).Select(s => ("big", (Action)(() => Atlases.Big(s)))),
        ("icons", Atlases.Signs), ("icons", Atlases.Portraits), ("icons", () => { Atlases.Widgets(); Screen("kit", KitScreen.Draw); }),
        ("effects", Atlases.Machine), ("effects", Atlases.Shots), ("effects", Atlases.Films),

        ("screens", () => Screen("home", c => HomeScreen.Draw(c, Themes.Meadow))),
("screens", () => Screen("home-library", c => HomeScreen.Draw(c, Themes.All[8]))),
        ("screens", () => Screen("battle", c => BattleScreen.Draw(c, BattleScreen.Bramble))), ("screens", () => Screen("battle-library", c => BattleScreen.Draw(c, BattleScreen.Library))),
        ("screens", () => Screen("hero", c => HeroScreen.Draw(c, HeroScreen.Gudrun))), ("screens", () => Screen("hero-nyx", c => HeroScreen.Draw(c, HeroScreen.Nyx))),
        ("screens", () => Screen("hero-list", HeroListScreen.Draw)), ("screens", () => Screen("draw", DrawScreen.Draw)), ("screens", () => Screen("draw-reveal", DrawScreen.Reveal)),
        ("screens", () => Screen("store", StoreScreen.Draw)), ("screens", () => Screen("tasks", TasksScreen.Draw)),
        ("screens", () => Screen("explore", ExploreScreen.Draw)), ("screens", () => Screen("result", ResultScreen.Draw)), ("screens", () => Screen("opening", OpeningScreen.Draw)),

        ("sheets", () => FigureSheets.Cast("heroes", Roster.Heroes, 6, 2)),
        ("sheets", () => FigureSheets.Cast("monsters", Roster.Monsters, 8, 1.4f)), ("sheets", () => FigureSheets.Cast("bosses", Roster.Bosses, 5, 2)),
        ("sheets", () => FigureSheets.Silhouettes("silhouettes", [.. Roster.Heroes, .. Roster.Monsters, .. Roster.Bosses], 18)),
        ("sheets", () => FigureSheets.Strips("motion", 8, ("Rhea", "attack"), ("Linnet", "attack"), ("Snow", "attack"), ("Nyx", "attack"), ("Quip", "attack"), ("Marlo", "attack"), ("Ribbert", "attack"), ("Isolde", "special"), ("Orla", "special"), ("Gruff", "run"), ("Kitsu", "hit"), ("Cato", "idle"), ("Cato-lion", "idle"), ("Cato-lion", "run"), ("Cato-lion", "attack"))),
        ("sheets", () => FigureSheets.Strips("motion-monsters", 8, ("Jelly", "hit"), ("Tusker", "hit"), ("Chirp", "hit"), ("Wisp", "hit"), ("Clinker", "hit"), ("Mossrock", "hit"), ("Snapdaisy", "hit"), ("Tumble", "run"), ("Oreling", "attack"), ("King Jelly", "special"), ("Pudding", "die"))),
        ("sheets", () => MapSheets.Overview("maps")),
        ("sheets", () => BulletSheets.All("bullets")), ("sheets", () => ClipSheets.All("effects")),
        ("sheets", () => IconSheets.Signs("icons")), ("sheets", () => IconSheets.Equipment("equipment")), ("sheets", () => IconSheets.Portraits("portraits")),
    ];

    /// Upper row from the baked files, lower row from the drawings: they must look alike.
    static void Proof()
    {
        // Two atlases are opened here, and IsHero chooses between them. Bosses are written to a
        // third, so the list below should name heroes and monsters.
        using var heroes = new AtlasFigure(Path.Combine(Picture.Folder, "atlas"), "heroes");
        using var monsters = new AtlasFigure(Path.Combine(Picture.Folder, "atlas"), "monsters");
        (string Name, string Clip, int Frame)[] who = [("Rhea", "attack", 4), ("Linnet", "attack", 6), ("Nyx", "special", 9), ("Gudrun", "run", 3), ("Quip", "attack", 9), ("Tumble", "run", 2), ("Gullet", "hit", 2), ("Tallyman", "idle", 3)];
        Picture.Save("atlas-proof", 1800, 700, c =>
        {
            c.Clear(SkiaSharp.SKColor.Parse("#A9D98C"));
            for (int i = 0; i < who.Length; i++)
            {
                // An unknown clip name makes First throw, which stops the proof.
                var spec = Roster.Find(who[i].Name); var clip = MotionList.Clips.First(m => m.Clip == who[i].Clip);
                (spec.IsHero ? heroes : monsters).Draw(c, spec.Slug, who[i].Clip, who[i].Frame, 110 + i * 222, 320, 0.6f);
                // The drawing needs a moment from 0 to 1 that matches the baked frame. A clip that
                // plays once ends on its last frame, so frame 9 of 10 is 9 / 9 = 1. A loop stops
                // one step before its start comes round again, so frame 7 of 8 is 7 / 8. A clip
                // that does not loop therefore needs at least two frames.
                Roster.Rig(spec).Draw(c, 110 + i * 222, 670, 0.6f, Motions.Play(who[i].Clip, who[i].Frame / (clip.Frames - (clip.Loops ? 0f : 1f)), spec), shadow: false);
            }
        });
    }

    /// <summary>
    /// Gives the screens one canvas size and the same prefix, so "store" is saved under the name
    /// "screen-store".
    /// </summary>
    static void Screen(string name, Action<SkiaSharp.SKCanvas> draw) => Picture.Save("screen-" + name, 1080, 1920, draw);
}
