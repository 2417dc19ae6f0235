/*
 * Fills the field in two steps for either side: first data records in Field, then figures on the
 * map. StartFight calls SetPlayerCreatures and then CreateCreatures, once per fight.
 * CreateNextEnimies calls SetEnimies and then ActiceEnimy for each wave, and the state Preload
 * marks who has yet to enter. Each record takes the current creature count as its index, by which
 * its figure is found later.
 */
using static ZovGame.ConfigInGame;

namespace ZovGame;

// Puts heroes and enemies on the field.
public sealed partial class RoomFight
{
    const string NoPlace = "hero找不到出生点";

    /// <summary>
    /// An empty slot is skipped but keeps its number: hero, null, hero gives slots 0 and 2 and a
    /// player_num of 2.
    /// </summary>
    void SetPlayerCreatures(List<CreatureBuild?> herobuildlist)
    {
        player_num = 0;
        foreach (var (slot, build) in herobuildlist.Index())
        {
            if (build == null) continue;
            var hero = new CreatureRuntimeData(
                Field.CreaturesCount(), CreatureType.partner, build.creatureid, Physique(build), build.lv, build.star, slot);
            Field.AddCreatureData(hero);
            hero.runtimeState = RuntimeState.Active;
            player_num++;
        }
    }

    void CreateCreatures()
    {
        // Without places the heroes are still created, only not moved to a birth place.
        var places = World.OnMap(GameController.TeamPlaces);
        if (places == null) Log.Error(NoPlace);
        bool harmony = fs.fourSameEle();
        foreach (int index in Field.GetHeroRuntimeIDList())
        {
            var hero = Field.creatures[index];
            var figure = Creature.CreateCreature(unitsobjlayer, index);
            // Buffs go on before SumUp asks for the fight values.
            if (harmony) hero.AddStableBuff(FourSameEleBuff);
            if (!fs.IsArena) hero.AddAllStables(TreeModule.Instance.FightBuffs());
            SumUp(hero);
            if (places != null) figure.WorldPosition = places.Children[hero.baseInfo.birthIndex].WorldPosition with { Z = 0 };
            World.Add2TargetGroup(figure, w: 1, r: 1, fs);
        }
    }

    static void SetEnimies(List<CreatureBuild> wave)
    {
        foreach (var (position, build) in wave.Index())
            Field.AddCreatureData(new(Field.CreaturesCount(), CreatureType.enimy, build.creatureid, Physique(build), build.lv, build.star)
            {
                Pass = position,
                runtimeState = RuntimeState.Preload,
                BirthIndex = build.posID,
            });
    }

    /// <summary>Lets in the enemies that wait, and tells how many came.</summary>
    int ActiceEnimy()
    {
        int entered = 0;
        foreach (var (position, enemy) in Field.GetAllEnimyRuntime().Index())
        {
            if (enemy.runtimeState != RuntimeState.Preload) continue;
            // The fallback position counts through all enemies of the fight, not just this wave.
            int area = fs.IsArena ? RivalSlot(enemy.baseInfo.creatureID) ?? position : enemy.BirthIndex;
            if (World.OnMap($"{GameController.EnemyPlaces}/birth_{area}")?.Get<Box>() is not { } box)
            {
                Log.Error(NoPlace);
                // It stays in Preload and out of the count. The caller adds that count to
                // enimy_num, which must reach zero for the wave to be beaten.
                continue;
            }
            Spawn(enemy, box);
            entered++;
        }
        return entered;
    }

    void Spawn(CreatureRuntimeData enemy, Box area)
    {
        var figure = Creature.CreateCreature(unitsobjlayer, enemy.index).Get<Creature>()!;
        figure.SetTheme(fs.ThemeID);
        // The boss of the day can't be beaten, so it shows no health.
        if (fs.Type == TaskType.Task_Coin) figure.uipoint.Scale = new(0, 0, 1);
        var centre = area.Node.WorldPosition.AsVector2();
        // Drawn from the fight's seeded source, so the order in which enemies spawn decides where
        // each one stands.
        enemy.Pos = fs.IsArena ? centre : Field.Random.GetRandomPos(centre, area.Size);
        enemy.runtimeState = RuntimeState.Active;
        if (fs.IsArena) SumUp(enemy);
    }

    /// <summary>Equipment is slow to add up. Done at the entrance, it does not fall into the frames of the first blows.</summary>
    static void SumUp(CreatureRuntimeData wearer)
    {
        // The results are dropped, as only the work of the call matters. The loop relies on the
        // numeric order of FType from ATK to HP_P.
        for (var kind = FType.ATK; kind <= FType.HP_P; kind++) wearer.GetFightValue(kind);
    }

    static int Physique(CreatureBuild build) => IDTools.GetPhysicsID(build.creatureid, build.star);

    /// <summary>
    /// Positions count from 1 and birth areas from 0, so pos 3 gives area 2. An unknown rival or a
    /// pos of 0 gives null.
    /// </summary>
    static int? RivalSlot(int creature) =>
        ArenaModule.Instance.OtherDefenceInfo.Find(rival => rival.id == creature && rival.pos > 0)?.pos - 1;

    static Node? FigureOf(int index) => Field.GetCreatureRuntime(index)?.creature.OrNull()?.Node;

    /// <summary>Which one only matters to the eye.</summary>
    static Node? AnyEnemyFigure()
    {
        // With no active figure left this returns null, and CountDamage then records no reward.
        Node[] shown = [.. Field.GetEnimy().Select(FigureOf).OfType<Node>().Where(figure => figure.Active)];
        return shown.Length == 0 ? null : shown[RandomTools.GetRandomInt(0, shown.Length)];
    }
}
