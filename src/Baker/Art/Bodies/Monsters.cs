/*
 * Builds a rig by picking one drawing method from spec.Body and running it on a fresh Rig. Hip and
 * Torso are seated first, because methods such as Slime hang their parts on Torso without placing
 * it themselves. The chosen method then fills that same rig in place, and Build hands it back.
 */
using Baker.Art.Figures;
using static Baker.Art.Figures.Joint;

namespace Baker.Art.Bodies;

/// <summary>Puts other bodies on the heroes' joints, so that the same motions play on them.</summary>
public static class Monsters
{
    public static Rig Build(FigureSpec spec, bool fine = false)
    {
        var rig = new Rig(spec, fine);
        // Zero offsets leave a body such as Slime standing at the root; one that needs height puts
        // Hip again itself, as Cloudlamb does with -66.
        rig.Put(Hip, Root, 0, 0);
        rig.Put(Torso, Hip, 0, 0);
        // A Body value without its own arm falls through to Scales instead of throwing, so a new
        // value needs an arm here.
        Action<Rig, FigureSpec> body = spec.Body switch
        {
            Body.Slime => SmallBodies.Slime,
            Body.Beast => SmallBodies.Beast,
            Body.Bird => SmallBodies.Bird,
            Body.Golem => LargeBodies.Golem,
            Body.Ghost => LargeBodies.Ghost,
            Body.Plant => LargeBodies.Plant,
            Body.Machine => LargeBodies.Machine,
            Body.Puddle => SoftBodies.Puddle,
            Body.Gull => SoftBodies.Gull,
            Body.Tumble => SoftBodies.Tumble,
            Body.Dustbunny => SoftBodies.Dustbunny,
            Body.Blot => SoftBodies.Blot,
            Body.Cloudlamb => SoftBodies.Cloudlamb,
            Body.Mitten => SoftBodies.Mitten,
            Body.Whistler => SoftBodies.Whistler,
            Body.Keelrock => MadeBodies.Keelrock,
            Body.Kiln => MadeBodies.Kiln,
            Body.Oreling => MadeBodies.Oreling,
            Body.Clock => MadeBodies.Clock,
            Body.Chest => MadeBodies.Chest,
            Body.Tongs => MadeBodies.Tongs,
            Body.Clerk => OddBodies.Clerk,
            Body.Chandelier => OddBodies.Chandelier,
            Body.Cactus => OddBodies.Cactus,
            Body.Bookmoth => OddBodies.Bookmoth,
            Body.Admiral => BossBodies.Admiral,
            Body.Stove => BossBodies.Stove,
            Body.ForestBoar => BossBodies.ForestBoar,
            Body.NightcapWolf => BossBodies.NightcapWolf,
            Body.Teapot => BossBodies.Teapot,
            Body.Librarian => BossBodies.Librarian,
            _ => BossBodies.Scales,
        };
        body(rig, spec);
        return rig;
    }
}
