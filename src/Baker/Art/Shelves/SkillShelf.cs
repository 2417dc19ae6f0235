using System.Globalization;
using Baker.Art.Core;
using Baker.Art.Effects;
using Baker.Art.Interface;
using Baker.Art.Packing;
using CsvHelper;
using SkiaSharp;
using static Baker.Art.Core.Colors;
using static Baker.Art.Interface.Goods;
using static Baker.Art.Interface.Icons;

namespace Baker.Art.Shelves;

/// <summary>Icons of skills and buffs. A skill shows what it throws, so a new row in the tables brings its icon along.</summary>
static class SkillShelf
{
    const string Folder = "Images/skill_icon";
    const int Side = 128;

    public static readonly string[] Tables = ["content/tables/SkillGroupData.csv", "content/tables/SkillData.csv", "content/tables/FireData.csv"];

    static readonly (string Name, Stamp Icon)[] Gifts =
    [
        ("wool", Shot("sheep")), ("nobody", Shot("armour")), ("aegis", Find("defence")), ("bell", Bell), ("lion", Shot("claw_lion")),
        ("temper", Find("critical")),
        ("elsewhere", Shot("blink")), ("oiled", Shot("oil")), ("honey", Shot("bee")), ("page", Shot("chapter")), ("lint", Shot("lint")),
        ("flop", Find("crown")),
        ("pardon", Shot("court")), ("moss", Leaf(Hues.Green)), ("polish", Shot("bigstar")), ("harmony", Find("harmony")),
    ];

    static readonly (string Name, Stamp Icon)[] Curses =
    [
        ("burn", Shot("campfire")), ("ember", Shot("teacup")), ("chill", Shot("flake")), ("tangle", Shot("yarn")), ("sneeze", Shot("achoo")),
        ("drowsy", Shot("gust")),
        ("exposed", Shot("giggle")), ("moonmark", Shot("moon")), ("snore", Shot("lullaby")), ("rust", Find("cog")), ("inked", Shot("ink")),
        ("audit", Shot("bill")),
    ];

    public static void Fill(Catalogue catalogue)
    {
        var (groups, skills, fires) = (Rows(Tables[0]), Rows(Tables[1]), Rows(Tables[2]));
        var known = new Dictionary<(Bullet, bool), Drawing>();
        foreach (var group in groups.Values)
        {
            var thrown = skills[group["IDArray"].Split('|')[0]]["FireArray"].Split('|')
                .Where(fires.ContainsKey).Select(fire => Bullets.All.First(bullet => $"{bullet.Id}" == fires[fire]["BulletID"]));
            // Rings that cover the whole field and the unseen carrier say little about a skill.
            var shown = thrown.OrderBy(bullet => bullet.Radius > 1 || bullet.Key == "carrier").FirstOrDefault() ?? Bullets.Find("bigstar");
            var look = (shown, Special: group["skillFlagDisplayID"] != "0");
            known.TryAdd(look, Skill(shown, look.Special));
            catalogue.Add(Path.GetFileName(group["Icon"]), known[look], Folder);
        }
        // What all bosses of the day have in common: they cannot be beaten.
        catalogue.Add("skill_icon_102", Skill(Find("defence"), Skin.Coral.Face, special: true), Folder);
        foreach (var (name, icon) in Gifts) catalogue.Add("buff_" + name, Buff(icon, Skin.Leaf), Folder);
        foreach (var (name, icon) in Curses) catalogue.Add("buff_" + name, Buff(icon, Skin.Plum), Folder);
        for (int part = 0; part < 3; part++) catalogue.Add($"eggtree_{part}", Buff(TreePart(part, 1), Skin.Sun), Folder);
    }

    /// <summary>The cells of a table by key and column. Whoever reads one names it among the inputs of the job.</summary>
    public static Dictionary<string, Dictionary<string, string>> Rows(string table)
    {
        using var csv = new CsvParser(File.OpenText(Path.Combine(Job.Root, table)), CultureInfo.InvariantCulture);
        var lines = new List<string[]>();
        while (csv.Read()) lines.Add(csv.Record!);
        return lines.Skip(1).ToDictionary(line => line[0], line => lines[0].Zip(line).ToDictionary());
    }

    static Stamp Bell => new(ink => Trinkets.Bell(ink, Hues.Gold, Hues.Steel, Hues.Blue));

    static Drawing Skill(Bullet bullet, bool special) =>
        Skill(new(ink => ink.At(0, 0, () => bullet.Draw(ink), bullet.Flight == Flight.Point ? -30 : 0)), Hex(bullet.Glow), special);

    /// <summary>On a deep field of its own color; a special has rays and a golden rim.</summary>
    static Drawing Skill(Stamp picture, SKColor glow, bool special) => new("skills", Side, Side, canvas =>
    {
        // Gold darkens to brown, and gold things need another color behind them anyway.
        var deep = glow.Hue is > 30 and < 65 ? Skin.Plum.Light : glow;
        using var field = Shape.Box(13, 13, Side - 26, Side - 26, 22);
        using var light = new SKPaint { IsAntialias = true };
        light.Shader = SKShader.CreateRadialGradient(new(64, 64), 76, [deep.Mix(Skin.Night, 0.1f), deep.Mix(Skin.Night, 0.8f)], SKShaderTileMode.Clamp);
        canvas.DrawPath(Shape.Box(1, 1, Side - 2, Side - 2, 33), Ink.Fill(Skin.Ink));
        canvas.DrawPath(Shape.Box(6, 6, Side - 12, Side - 12, 28), Ink.Fill(special ? Skin.Sun.Face : Skin.Rarity[0].Light));
        canvas.DrawPath(field, light);
        if (special) canvas.DrawPath(Shape.Star(64, 64, 12, 110, 30).And(field), Ink.Fill(SKColors.White.Fade(0.22f)));
        canvas.DrawPath(field, Ink.Stroke(Skin.Ink.Fade(0.75f), 3));
        picture.Fit(canvas, 64, 64, 88);
    });

    static Drawing Buff(Stamp icon, Paint paint) => new("skills", 96, 96, canvas =>
    {
        canvas.DrawCircle(48, 48, 47, Ink.Fill(Skin.Ink));
        canvas.DrawCircle(48, 48, 42, Ink.Fill(paint.Lip));
        canvas.DrawCircle(48, 47, 36, Ink.Fill(paint.Light));
        icon.Fit(canvas, 48, 47, 64);
    });
}
