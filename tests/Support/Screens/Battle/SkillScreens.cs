/*
 * Stages a single skill in a fight where the creatures are kept from acting on their own. Use
 * finds the creature and its skill, has Gather start the fight and set the camera, places two
 * friends and three foes around Middle, and sets the skill off by hand. Positions come after
 * Gather, because the creatures do not exist before the fight has started.
 */
using System.Numerics;

namespace Support;

/// <summary>
/// One skill, used once on a field where everybody else holds still. A row of frames of two heroes:
/// <c>./shot special x.png of=rhea,nyx at=0.1,0.25,0.4,0.6,0.8,1.1 size=400x320</c>
/// </summary>
public static class SkillScreens
{
    const int Ally = 6003, Jelly = 6300;

    static readonly Vector2 Middle = new(0.75f, -2.55f);

    [Screen("special")]
    public static Game Special(Sitting sitting) => Use(sitting, group: 0);

    [Screen("attack")]
    public static Game Attack(Sitting sitting) => Use(sitting, group: 1);

    /// <summary>The third skill, which not everybody has.</summary>
    [Screen("trick")]
    public static Game Trick(Sitting sitting) => Use(sitting, group: 2);

    static Game Use(Sitting sitting, int group)
    {
        var row = CreatureData.All.First(row => row.PrefabPath == Cast.Templates + (sitting.Subject ?? "rhea"));
        var skill = SkillData.Get(SkillGroupData.Get(row.SkillGroupArray[group]).IDArray[0]);
        // IDs below 6200 are taken as heroes. The user's side gets two creatures and the other
        // three, and the sides are swapped when the user is a monster.
        bool hero = row.ID < 6200;
        int[] own = [row.ID, hero ? Ally : Jelly], others = hero ? [Jelly, Jelly + 2, Jelly + 3] : [6001, 6002, Ally];
        var game = Game.Sit(sitting);
        Gather(game, row.ID, hero ? own : others, hero ? others : own);

        var friends = Fights.Standing(hero ? CreatureType.partner : CreatureType.enimy);
        var foes = Fights.Standing(friends[0].GetHostileType());
        // Mirrors x alone, so that a monster acts from the right. A hero with range 2 gets the
        // largest gap, 1.05, and stands at x 0.125 with the first foe at 1.175; a monster would
        // stand at 1.375 facing 0.325.
        var forward = new Vector2(hero ? 1 : -1, 1);
        float gap = Math.Clamp(skill.Range, 0.35f, 1.05f);
        Place(friends[0], -gap / 2 - 0.1f, 0);
        Place(friends[1], -0.85f, -0.45f);
        Place(foes[0], gap / 2 - 0.1f, 0);
        Place(foes[1], gap / 2 + 0.2f, 0.38f);
        Place(foes[2], gap / 2 + 0.15f, -0.42f);
        game.Run(1);
        foreach (var creature in BattlefieldModule.Instance.creatures) creature.FaceToward((friends.Contains(creature) ? foes : friends)[0].index);

        // The order is a preference: a foe if the skill's condition accepts one, else the ally,
        // else the user. A skill that accepts none of them makes First throw.
        CreatureRuntimeData[] candidates = [foes[0], friends[1], friends[0]];
        var target = candidates.First(other => ConditionTool.BulletCollidePoint(skill.SkillConditionID, friends[0].index, other.index));
        friends[0].baseInfo.spskillid = group == 0 ? skill.ID : 0;
        friends[0].ActiveSkillByID(skill.ID, target.index, null);
        game.Run(sitting.Moment ?? 0.3f);
        return game;

        void Place(CreatureRuntimeData creature, float x, float y) => creature.Pos = Middle + new Vector2(x, y) * forward;
    }

    /// <summary>A fight in which nobody decides anything and hardly anybody falls, seen from near by and without its windows.</summary>
    static void Gather(Game game, int user, int[] heroes, int[] enemies)
    {
        var fight = FightBuild.DownFloor(DataModule.MainLv);
        fight.herobuildlist = [.. heroes.Select(Build)];
        fight.enimybuildlist = [[.. enemies.Select(Build)], [Build(Jelly, 0)]];
        game.StartFight(fight);
        // The creatures are there only after StartFight. An endless busy time keeps them from
        // choosing actions, so the skill started by Use is the one seen.
        foreach (var creature in BattlefieldModule.Instance.creatures) creature.BusyTime = float.MaxValue;
        game.Run(0.5f);
        foreach (var canvas in game.Stage.Root.AllBelow<Canvas>().ToArray()) canvas.Enabled = false;
        GameController.Instance.ActiveMachineObj(false);
        var camera = game.Stage.Camera!;
        camera.Enabled = false;
        // The camera moves back for tall pictures: 540x960 gives 1.78 * 1.25 = 2.22 and a distance
        // of about 8.9, while 400x320 gives exactly 1 and stays at 4.
        camera.Node.WorldPosition = new(Middle.X, Middle.Y + 0.2f, -4 * MathF.Max(1, game.Stage.Size.Y / game.Stage.Size.X * 1.25f));

        // The level goes by creature ID, so an ally of the user's own kind also gets 12 instead of
        // 40.
        CreatureBuild Build(int creature, int place) => new() { creatureid = creature, posID = place, lv = creature == user ? 12 : 40, star = 1 };
    }
}
