/*
 * Composes an animated campfire from a glow, three flames, firewood and an ember emitter, and
 * hands out still pictures of the camp and a log for the same scene. Make hangs the parts on one
 * node at the foot of the fire and keeps the flames and the light in fields. EachFrame then scales
 * and tilts those from sine waves of the real clock, so the motion holds no state of its own.
 */
namespace ZovGame;

/// <summary>A fire that flickers and sends up embers, with its foot on its node.</summary>
public sealed class Campfire : Component
{
    public const float CampHeight = 620;

    public required Node[] Flames;
    public required Node Light;

    /// <summary>The clearing in the woods, under a sky that lies behind it.</summary>
    public static Image Camp() =>
        Skin.Picture(Art.Picture("Growth/camp"), At.Spot(Anchor.Bottom, HeroManagePage.Width, CampHeight, y: CampHeight / 2));

    public static Image Log(Area at) => Skin.Picture(Art.Picture("Growth/log"), at);

    public static Campfire Make(float x, float y)
    {
        var fire = new Campfire
        {
            Flames = [Flame(-44, 0.6f), Flame(46, 0.66f), Flame(0, 1)],
            Light = Skin.Glow(At.Centre(620, 560, y: 90), Color.Hex(0xFFB23F).WithAlpha(0.55f)).Node,
        };
        var embers = new Particles
        {
            Starts = true,
            Rate = 7,
            Life = (1, 1.8f),
            Speed = (90, 170),
            Heading = (70, 110),
            Field = new(90, 20),
            Size = (14, 30),
            Colors = [Color.White, Lacquer.Sun.Face, Lacquer.Coral.Face.WithAlpha(0)],
        }.On(At.Centre(0, 0, y: 130), new ParticleImage { Sprite = Art.Prop("spark") });
        return fire.On([At.Spot(Anchor.Bottom, 0, 0, x: x, y: y), fire.Light, .. fire.Flames,
            Skin.Picture(Art.Picture("Growth/firewood"), At.Centre(260, 110, y: -8)), embers]);

        // The picture hangs on an empty node near its base, because EachFrame scales that node: at
        // size 1 it spans -15 to 215, so a stretch moves the tip and hardly the foot.
        static Node Flame(float x, float size) =>
            new("Flame", At.Centre(0, 0, x: x), Skin.Picture(Art.Picture("Growth/flame"), At.Centre(170 * size, 230 * size, y: 100 * size)));
    }

    protected override void EachFrame()
    {
        for (int i = 0; i < Flames.Length; i++)
        {
            // Each flame gets its own speeds, 7 and 17 for the first, 9 and 14 for the second, so
            // they don't move in step. The sum stays within 0.11 either way, and the width gives
            // back half of what the height gains.
            float lick = Wave(7 + 2 * i) * 0.07f + Wave(17 - 3 * i) * 0.04f;
            Flames[i].Scale = new(1 - lick / 2, 1 + lick, 1);
            Flames[i].Angle = 4 * Wave(3 + i);
        }
        Light.Scale = new(new Vector2(1 + 0.04f * Wave(9)), 1);

        float Wave(float speed) => (float)Math.Sin(Clock.Real * speed);
    }
}
