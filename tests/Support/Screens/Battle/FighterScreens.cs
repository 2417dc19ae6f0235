/*
 * Shows fighters on the field at a chosen moment, without the windows that were open before the
 * fight. Begin seats a player of a given level, picks the team and starts the fight; MeetBoss adds
 * a chosen boss and waits until an enemy stands. A screen then brings about its event, such as a
 * fall or a special, and Later runs on to the moment of the picture. Begin replaces the player's
 * name in its own copy, which leaves the original free to carry seconds for Later.
 */
using System.Globalization;

namespace Support;

/// <summary>The fighters on the field. Seconds named as the player move the moment: player=0,0.1,0.2 gives a row of frames.</summary>
public static class FighterScreens
{
    const int Pepper = 6003, Linnet = 6002, Gruff = 6004, Rhea = 6001, Cato = 6028, KingJelly = 6200, OldBramble = 6201;

    [Screen("fighters")]
    public static Game Ordinary(Sitting sitting) => Later(Begin(sitting, level: 8), sitting, 2.4f);

    [Screen("fighters-boss")]
    public static Game Boss(Sitting sitting) => Later(MeetBoss(sitting, OldBramble), sitting, 3);

    /// <summary>Its name over his head, the leap, and what comes of it.</summary>
    [Screen("fighters-boss-special")]
    public static Game BossSpecial(Sitting sitting)
    {
        // The subject is the last part of a prefab path, "kingjelly" if none is given. A name that
        // no creature has makes First throw.
        string figure = Cast.Templates + (sitting.Subject ?? "kingjelly");
        var game = MeetBoss(sitting, CreatureData.All.First(row => row.PrefabPath == figure).ID);
        game.Run(2);
        var special = Fights.Standing(CreatureType.enimy).First(enemy => enemy.Row.PrefabPath == figure).GetSpSkill()!;
        special.curEnergy = 1000;
        // The energy was set to exactly 1000, so the first drop below it shows that the special
        // has been used.
        game.RunUntil(() => special.curEnergy < 1000);
        return Later(game, sitting, 0.5f);
    }

    [Screen("fighters-crown")]
    public static Game Crown(Sitting sitting)
    {
        var game = MeetBoss(sitting, KingJelly);
        game.Run(1);
        Fights.Standing(CreatureType.enimy).First(enemy => enemy.Row.ID == KingJelly).Hp = 0;
        return Later(game, sitting, 0.55f);
    }

    /// <summary>A hero and a monster fall in the same moment.</summary>
    [Screen("fighters-fall")]
    public static Game Fall(Sitting sitting)
    {
        var game = Begin(sitting, level: 8);
        game.Run(1);
        // Both fall in one statement, with no time run between, so neither death gets ahead of the
        // other. It needs an enemy and at least two partners on the field.
        Fights.Standing(CreatureType.enimy)[0].Hp = Fights.Standing(CreatureType.partner)[1].Hp = 0;
        return Later(game, sitting, 0.45f);
    }

    /// <summary>Cato's special, from its cut-in to the lion.</summary>
    [Screen("fighters-lion")]
    public static Game Lion(Sitting sitting)
    {
        var game = Begin(sitting, level: 8, first: Cato);
        game.Run(1);
        var special = Fights.Standing(CreatureType.partner)[0].GetSpSkill()!;
        special.curEnergy = special.NeedEnergy;
        // The cut-in stops the stage clock, so a scale of 0 marks its beginning, and the moment is
        // counted from there.
        game.RunUntil(() => game.Stage.Clock.Scale == 0);
        return Later(game, sitting, 0.4f);
    }

    static Game MeetBoss(Sitting sitting, int boss)
    {
        var game = Begin(sitting, level: 10, boss: boss);
        game.RunUntil(() => Fights.Standing(CreatureType.enimy).Count > 0);
        return game;
    }

    static Game Begin(Sitting sitting, int level, int first = Rhea, int? boss = null)
    {
        var game = Game.Sit(sitting with { Player = $"level{level}" });
        Some.Team([.. ((int[])[first, Gruff, Linnet, Pepper]).Select(creature => Some.Hero(creature, level))]);
        var fight = FightBuild.DownFloor(level);
        if (boss is { } id)
        {
            // Keeps just the last wave, the one with the boss: of five waves, the first four go.
            // The boss found there is then swapped for the chosen one, so the level must have a
            // boss in its last wave.
            fight.enimybuildlist.RemoveRange(0, fight.enimybuildlist.Count - 1);
            fight.enimybuildlist[0].First(enemy => IDTools.IsBossCId(enemy.creatureid)).creatureid = id;
        }
        // No screen here taps a card, so a hero's charged special has to go off by itself.
        ConfigInGame.AutoSpSkill = true;
        ZovFrame.HideAllFrame();
        game.StartFight(fight);
        return game;
    }

    /// <summary>
    /// A moment given with at= comes first, then a number given as the player, then the screen's
    /// usual time. player=0.1 runs 0.1 seconds, while the default "new" is no number and gives the
    /// usual time.
    /// </summary>
    static Game Later(Game game, Sitting sitting, float usually)
    {
        game.Run(sitting.Moment ?? (float.TryParse(sitting.Player, CultureInfo.InvariantCulture, out float seconds) ? seconds : usually));
        return game;
    }
}
