/*
 * Builds five short plays as data; nothing here waits or draws. Each builder makes its roles as
 * locals, then hands the play two names, a list of roles and a list of cues. A cue pairs a second
 * with actions joined by +, and those actions refer to the same role objects all through the play.
 * Many cues therefore rely on where, how large or in what look an earlier cue left a role, so
 * moving one usually means adjusting those after it.
 */
using static ZovGame.PlayDirector;
using static ZovGame.Role;

namespace ZovGame;

/// <summary>
/// The band's plays. Each has one joke. The curtain is open from second 1.3, and the cues stand in the order of their seconds.
/// </summary>
public static class Repertoire
{
    /// <summary>
    /// Filled once, when the class is first used, so all readers share the same plays and roles. An
    /// exception in one builder would make the whole class unusable, not just that play. A new
    /// builder has to be called here to be found. In all five plays the cues at 0.0 set the stage,
    /// the next comes at 1.4 or later, and the last lies between 12.9 and 13.6.
    /// </summary>
    public static readonly Play[] All = [Gilt(), Shark(), Sheep(), Snowman(), Sunrise()];

    /// <summary>The crown that made the jelly big comes down on whoever knocked it off.</summary>
    static Play Gilt()
    {
        // The crown is used by the cues but is missing from the play's list of roles below, while
        // rhea is listed although her first cue comes only at 6.3. That list is thus neither the
        // full cast nor the opening picture.
        Role machine = new(RoleKind.Machine, "", 0.52f), jelly = Monster("jelly", 0.7f), rhea = Hero("rhea"), crown = Hung("crown", 0.24f);
        // The crown has to meet whoever is below it. It first drops at 0.32, where the jelly
        // stands, and the jelly grows at 4.1, before the crown appears at 4.4. The sword blow at
        // 7.1 is answered at 7.4. At 9.0 rhea flies to -0.16, so the second drop, at 11.5, aims at
        // -0.14; if her landing place changes, the crown's cues at 11.5 and 12.6 must change with
        // it. Grows(1) at 9.7 takes back the 3.1.
        return new("gilt", "sunnymeadow", [rhea, jelly, machine],
        [
            (0.0f, machine.Stands(-0.3f) + jelly.Stands(0.32f) + jelly.Faces(-1)),
            (1.4f, jelly.Says("love") + Noise("machine_hello")),
            (2.4f, machine.Leans(14, 0.9f) + machine.Shakes(1) + machine.Says("oh", 0.9f)),
            (3.5f, machine.Leans(-14, 0.08f) + machine.Does("hop") + Noise("machine_overheat") + Burst("coins", 0.1f, 0.35f)
                + Burst("hit_light", 0.32f, 0.15f, 1.8f)),
            (4.1f, machine.Leans(0) + jelly.Grows(3.1f) + Noise("level_up")),
            (4.4f, crown.Stands(0.32f, 1.4f) + crown.Drops(0.32f, 0.6f)),
            (5.0f, machine.Says("well", 0.8f)),
            (5.7f, machine.Walks(-Wings, 0.6f)),
            (6.3f, rhea.Enters(-1, -0.2f, 0.6f) + Noise("hero_back")),
            (7.1f, rhea.Does("attack")),
            (7.4f, jelly.Does("hit") + Noise("weapon_sword_1") + rhea.Flies(-0.42f, 0, 0.4f, arc: 0.14f)),
            (8.0f, jelly.Wears("laughing", 0.75f) + rhea.Shakes(0.9f) + rhea.Wears("burn") + Noise("hit_fire_1")),
            (9.0f, jelly.Wears(null) + rhea.Wears(null) + rhea.Does("special") + rhea.Flies(-0.16f, 0, 0.7f, arc: 0.3f)),
            (9.7f, Burst("crit", 0.2f, 0.4f, 2) + Noise("crit") + jelly.Grows(1, 0.25f) + crown.Flies(0.1f, 1.6f, 0.4f, spin: 360)),
            (10.4f, rhea.Does("special") + Noise("ui_reward")),
            (11.5f, crown.Stands(-0.14f, 1.4f) + crown.Drops(-0.14f, 0.49f)),
            (11.8f, Noise("coin_5") + rhea.Does("hit") + jelly.Says("oh", 0.8f)),
            (12.6f, rhea.Grows(2.7f, 0.5f) + crown.Flies(-0.14f, 1.4f, 0.2f) + jelly.Flies(0.46f, 0, 0.3f, arc: 0.2f) + Noise("level_up")
                + Laugh),
            (13.4f, jelly.Says("well")),
        ]);
    }

    /// <summary>Who has cried shark once is not believed when the fin is real.</summary>
    static Play Shark()
    {
        Role corky = Hero("corky");
        Role marlo = Hero("marlo");
        // One fin serves both the prank and the real shark. At 6.8 it starts from the same place
        // and height as at 1.5, so the second approach looks like the first.
        Role fin = Prop("fin", 0.3f);
        // Kept out of sight until the cue at 12.1. The small shark in the list below is a separate
        // role of 0.46 that no cue moves; the cues act on this one of 1.05.
        Role fish = Prop("shark", 1.05f);
        Role sea = new(RoleKind.Scenery, "waves");
        // The fin stops at 0.25 the first time, and marlo rises at that same 0.25 as it sinks. The
        // second time it stops at 0.3, where the blow's burst is placed too. Marlo has to sink at
        // 5.9 to be free to enter from the wings at 10.1. Each laughing look is ended by a
        // Wears(null) before that role's next scene.
        return new("shark", "saltglassharbour", [corky, marlo, Prop("shark", 0.46f)],
        [
            (0.0f, sea.Stands(0, 0.02f) + corky.Stands(-0.3f, 0.02f)),
            (1.5f, fin.Stands(Wings, 0.16f) + fin.Walks(0.25f, 1.5f) + Noise("warning")),
            (2.8f, corky.Says("oh") + corky.Shakes(1.2f) + corky.Flies(-0.38f, 0.02f, 0.4f, arc: 0.25f) + Noise("ui_error")),
            (4.0f, fin.Sinks(0.15f) + marlo.Faces(-1) + marlo.Rises(0.25f, 0.02f) + Burst("hit_water", 0.25f, 0.15f, 1.8f)
                + Noise("hit_water_1")),
            (4.4f, marlo.Wears("laughing", 0.6f) + Noise("machine_happy")),
            (5.0f, corky.Says("well")),
            (5.9f, marlo.Wears(null) + marlo.Sinks() + Noise("hit_water_2")),
            (6.8f, fin.Stands(Wings, 0.16f) + fin.Walks(0.3f, 1.3f) + Noise("warning")),
            (8.0f, corky.Walks(0.02f, 0.5f)),
            (8.6f, corky.Does("special")),
            (9.3f, fin.Shakes(0.5f) + Burst("hit_physics", 0.3f, 0.25f) + Noise("weapon_pan")),
            (9.7f, corky.Wears("laughing", 0.6f)),
            (10.1f, marlo.Enters(-1, -0.44f, 0.7f)),
            (10.8f, marlo.Says("what") + Noise("ui_notify")),
            (11.1f, corky.Wears(null) + corky.Faces(-1)),
            (11.7f, corky.Faces(1)),
            (11.9f, fin.Sinks(0.2f) + fish.Faces(-1) + Noise("boss_down")),
            (12.1f, fish.Rises(0.5f, 0.4f, 0.6f) + corky.Flies(-0.16f, 0.02f, 0.3f, arc: 0.2f) + Burst("hit_water", 0.4f, 0.2f, 3) + Laugh),
            (12.5f, corky.Says("oh", 0.7f) + marlo.Says("oh", 0.7f) + corky.Shakes(0.7f) + marlo.Shakes(0.7f)),
            (13.3f, corky.Walks(-Wings * 1.5f, 0.5f) + marlo.Walks(-Wings * 1.5f, 0.5f)),
            (13.6f, fish.Walks(-Wings * 1.2f, 1)),
        ]);
    }

    /// <summary>Counting sheep puts everybody to sleep but the one who counts.</summary>
    static Play Sheep()
    {
        // A single sheep role plays all three sheep: each time Stands puts it back at -0.9 before
        // it flies again, so one flight must be over before the next begins.
        Role gruff = Hero("gruff"), merino = Hero("merino"), moon = Hung("lullaby", 0.3f), sheep = Prop("sheep", 0.32f);
        // Each attack of merino's comes 0.3 seconds before its sheep: 4.0 and 4.3, 5.9 and 6.2,
        // 8.2 and 8.5. The first two sheep fly on to 1, but the third stops in the air at 0.06,
        // falls asleep there, and drops at 11.3 towards gruff, who stands at 0.18 and is hit at
        // 11.5.
        return new("sheep", "lanternruins", [gruff, merino],
        [
            (0.0f, moon.Stands(0.42f, 0.8f) + gruff.Stands(0.18f)),
            (1.4f, gruff.Says("well") + Noise("machine_tired")),
            (2.2f, merino.Enters(-1, -0.36f)),
            (3.3f, merino.Says("oh", 0.8f) + Noise("ui_notify")),
            (4.0f, merino.Does("attack")),
            (4.3f, sheep.Stands(-0.9f, 0.15f) + sheep.Flies(1, 0.15f, 1.3f, arc: 0.65f)),
            (5.0f, gruff.Says("one") + Noise("coin_1")),
            (5.9f, merino.Does("attack")),
            (6.2f, sheep.Stands(-0.9f, 0.15f) + sheep.Flies(1, 0.15f, 1.8f, arc: 0.65f)),
            (7.1f, gruff.Says("two") + Noise("coin_2") + merino.Leans(12, 0.8f)),
            (8.2f, merino.Leans(0, 0.1f) + merino.Does("attack")),
            (8.5f, sheep.Stands(-0.9f, 0.3f) + sheep.Flies(0.06f, 0.8f, 1.6f, arc: 0.18f)),
            (9.3f, merino.Leans(24, 0.7f) + merino.Dozes() + Noise("hero_down")),
            (10.2f, sheep.Wears("asleep", 0.16f, 1) + gruff.Says("what", 0.9f)),
            (11.3f, sheep.Drops(0.1f, 0.49f, 0.2f)),
            (11.5f, gruff.Does("hit") + Noise("hit_physics_1") + Laugh),
            (12.2f, moon.Wears("asleep", 0.06f, 0.9f) + moon.Leans(-40, 0.6f)),
            (13.2f, gruff.Says("three", 1.3f) + Noise("coin_3") + Laugh),
        ]);
    }

    /// <summary>Rhea is too warm to hug a snowman, so she has to stand in for him.</summary>
    static Play Snowman()
    {
        Role snow = Hero("snow");
        Role rhea = Hero("rhea");
        // The belly and the head are separate props, so they can be thrown one by one. The belly
        // lands at height 0.16 and the head above it at 0.42, nearly on the same spot.
        Role belly = Prop("snowball", 0.36f);
        Role head = Prop("snowman", 0.3f);
        Role puddle = Monster("puddle", 0.85f);
        // The belly and head sink at 7.7 before the puddle rises near them at 8.4, and the puddle
        // leaves before rhea takes the snowman's place. She walks to 0.1 at 10.3, which is where
        // the water bursts at 11.2. The head is turned and enlarged at 11.9, while it is still
        // sunk, and only then thrown again, now to 0.05 at height 0.33. Rhea gets no cue after she
        // freezes.
        return new("snowman", "mittenpass", [snow, puddle, rhea],
        [
            (0.0f, snow.Stands(-0.4f)),
            (1.4f, snow.Does("attack")),
            (1.7f, belly.Stands(-0.25f, 0.2f) + belly.Flies(0.02f, 0.16f, 0.5f, arc: 0.3f, spin: -360) + Noise("weapon_blaster")),
            (2.5f, snow.Does("attack")),
            (2.8f, head.Stands(-0.25f, 0.2f) + head.Flies(0.04f, 0.42f, 0.6f, arc: 0.4f, spin: -360) + Noise("weapon_blaster")),
            (3.6f, snow.Says("love") + Noise("heal")),
            (4.4f, rhea.Enters(1, 0.42f)),
            (5.5f, rhea.Says("love") + rhea.Wears("burn") + Noise("hit_fire_1")),
            (6.2f, snow.Says("oh") + snow.Shakes(1.2f) + Noise("ui_error")),
            (6.7f, rhea.Walks(0.26f, 0.4f)),
            (7.1f, rhea.Leans(16) + belly.Shakes(1) + head.Shakes(1)),
            (7.7f, belly.Sinks(0.7f) + head.Sinks(0.8f) + Burst("smoke", 0.02f, 0.35f, 1.8f) + Noise("machine_cooled")),
            (8.4f, puddle.Rises(-0.05f) + rhea.Leans(0) + rhea.Wears(null) + Noise("hit_water_1") + Laugh),
            (9.2f, puddle.Says("well", 0.9f)),
            (10.0f, puddle.Walks(Wings, 1.2f)),
            (10.3f, rhea.Walks(0.1f, 0.4f)),
            (10.9f, snow.Does("attack")),
            (11.2f,
                Burst("hit_water", 0.1f, 0.25f, 2) + rhea.Wears("chill") + rhea.Freezes("idle", 0) + rhea.Shakes(3) + Noise("hit_water_2")),
            (11.9f, snow.Does("attack") + head.Faces(-1) + head.Grows(1.5f)),
            (12.2f, head.Stands(-0.25f, 0.2f) + head.Flies(0.05f, 0.33f, 0.6f, arc: 0.5f, spin: -360) + Noise("weapon_blaster")),
            (13.0f, snow.Says("love", 1.4f) + Noise("heal") + Laugh),
        ]);
    }

    /// <summary>An egg that was flipped too high makes a fine sun, until it comes down.</summary>
    static Play Sunrise()
    {
        Role pepper = Hero("pepper"), marigold = Hero("marigold"), egg = Prop("egg", 0.2f);
        // Both practice tosses end where they began, at -0.08 and 0.26, with the arc growing from
        // 0.25 to 0.55. The third leaves the egg hanging at 0.22 and 0.84, where it gets its glow.
        // Marigold stops at 0.28, so the drop at 10.8 aims at 0.29; the two belong together.
        return new("sunrise", "whistlewood", [pepper, marigold],
        [
            (0.0f, pepper.Stands(-0.32f) + egg.Stands(-0.08f, 0.26f)),
            (1.5f, pepper.Does("attack")),
            (1.7f, egg.Flies(-0.08f, 0.26f, 0.6f, arc: 0.25f, spin: 360) + Noise("coin_1")),
            (2.7f, pepper.Does("attack")),
            (2.9f, egg.Flies(-0.08f, 0.26f, 0.9f, arc: 0.55f, spin: 720) + Noise("coin_3")),
            (4.1f, pepper.Does("special")),
            (4.4f, egg.Flies(0.22f, 0.84f, 0.5f, arc: 0.2f, spin: 720) + egg.Grows(1.8f) + Noise("coin_5")),
            (5.4f, pepper.Leans(12) + pepper.Says("what", 1.3f)),
            (6.6f, egg.Wears("ready", 0, 1.4f) + pepper.Leans(0) + Noise("skill_ready")),
            (7.2f, marigold.Enters(1, 0.28f, 1.1f)),
            (8.4f, marigold.Leans(-18) + marigold.Says("love", 1.4f) + Noise("heal")),
            (9.6f, pepper.Says("oh") + pepper.Shakes(1) + egg.Shakes(1.2f) + Noise("egg_shake")),
            (10.8f, egg.Wears(null) + egg.Drops(0.29f, 0.3f)),
            (11.1f, marigold.Leans(0, 0.1f) + marigold.Freezes("idle", 0) + Burst("hit_light", 0.28f, 0.3f) + Noise("egg_crack") + Laugh),
            (11.9f, pepper.Says("well")),
            (12.9f, marigold.Says("love", 1.5f) + marigold.Wears("ready", 0.3f, 1.7f) + Noise("level_up") + Laugh),
        ]);
    }
}
