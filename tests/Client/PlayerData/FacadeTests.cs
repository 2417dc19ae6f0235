using System.Reflection;
using TaskType = ZovGame.ConfigInGame.TaskType;

namespace Client.Tests;

public class FacadeTests : DocumentTest
{
    [Fact]
    public void Every_read_works_before_there_is_a_document_and_writes_nothing()
    {
        RootModule.DestroyInstance();
        var reads = typeof(DataModule).Assembly.GetExportedTypes()
            .Where(type => type.Name.StartsWith("Saved") || type == typeof(HeroOrderings))
            .SelectMany(type => type.GetMethods(BindingFlags.Public | BindingFlags.Static))
            .Where(method => method.ReturnType != typeof(void))
            .ToList();
        Assert.Contains(reads, read => read.Name == "get_GoldTime");

        foreach (var read in reads) read.Invoke(null, new object?[read.GetParameters().Length]);
        Red("");

        Assert.Empty(Core.DirtyKeys);
    }

    [Fact]
    public void Gold_is_exact_at_any_size_and_writing_it_takes_in_what_the_machine_made()
    {
        var heard = Hear(NoticeEnum.GOLD);
        var fortune = BigInteger.Pow(10, 29);
        DataModule.GoldCache = 250;
        Assert.Single(heard);
        Assert.Empty(Core.DirtyKeys);

        DataModule.Gold += fortune;

        Assert.Equal((fortune + 250, $"{fortune + 250}"), (DataModule.Gold, Core.Get(DataModule.Key_Gold, "")));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(-1, false)]
    public void The_time_without_advertisements_includes_its_last_day(int daysLeft, bool skips)
    {
        DataModule.SkipAdTime = TimeModule.Instance.Days + daysLeft;
        Assert.Equal(skips, DataModule.SkipAd());
    }

    [Fact]
    public void The_main_level_and_the_spins_stop_at_the_ends_of_their_tables()
    {
        DataModule.MainLv = DataModule.LuckyDrawTimes = 10000;
        Assert.Equal((FloorFightData.GetNum(), FloorFightData.GetNum()), (DataModule.MainLv, DataModule.NextMainLv));
        Assert.Equal(LuckyDrawAccumulation.Get(1).Frequency[^1].Value, DataModule.LuckyDrawTimes);
    }

    [Fact]
    public void A_name_goes_to_the_server_at_once_and_an_unknown_face_reads_as_the_first_hero()
    {
        Core.SetRoot("""{"SiconPath":"Images/gone"}""");
        DataModule.Name = "Pip";

        Assert.Equal("""{"SplayerName":"Pip"}""", Upload);
        Assert.Equal(CreatureData.Get(6001).BigIconPath, DataModule.IconPath);
    }

    [Fact]
    public void An_item_is_new_only_the_first_time()
    {
        DataModule.SetItem(44001, 3);
        DataModule.SetItem(44002, 1);
        DataModule.SetItem(44002, 0);
        DataModule.SetItem(44003, 0);
        Assert.Equal(("44001x3", 2), (Listed(DataModule.GetItems()), DataModule.GetItemNewCount()));

        DataModule.ClearItemState();
        DataModule.SetItem(44002, 2);
        DataModule.SetItem(44003, 2);
        Assert.Equal((false, true), (DataModule.GetItemIsNew(44002), DataModule.GetItemIsNew(44003)));
    }

    [Fact]
    public void A_hero_who_is_gone_leaves_an_empty_slot_in_every_team_but_nothing_is_rewritten()
    {
        var (stays, goes) = (Some.Hero(6002, level: 10, resonating: true), Some.Hero());
        Some.Team(null, stays, goes);
        Core.Set<List<int>>(DataModule.Key_FireTeam, [goes.id, 0, 0, stays.id]);
        DataModule.SetResonanceLevel(60);

        DataModule.Clear(DataModule.HeroDataStr(goes.id));

        Assert.Equal([0, 6002, 0, 0], DataModule.GetTeamCIDs());
        Assert.Equal([0, 0, 0, stays.id], DataModule.GetTowerTeamList(GameController.TowerAttribute.fire));
        Assert.Equal(60, DataModule.GetTeamListLvSum());
        Assert.Equal(goes.id, Core.Get("OTeam/2", 0));
    }

    [Fact]
    public void A_tower_level_reads_back_only_when_the_server_has_told_it()
    {
        DataModule.MainLv = SpTaskUIData.Get(8).UnlockLevel;
        DataModule.SetResonanceLevel(60);
        Some.Team(Some.Hero(6002, level: 10, resonating: true), null, Some.Hero(6003, level: 4));

        DataModule.SetSpTaskLv(TaskType.Fire_Dust, 7);
        Assert.Equal("Fire [6002,6003] [10,4]", $"{Request["tower"]!.Text} {Request["hero_id"]} {Request["hero_lv"]}");
        Answer();
        Assert.Equal(0, DataModule.GetSpTaskLv(TaskType.Fire_Dust));

        Answer(new Json { ["result"] = 1, ["score_fire"] = 7, ["score_normal"] = 2 });
        Assert.Equal((7, 2), (DataModule.GetSpTaskLv(TaskType.Fire_Dust), DataModule.GetSpTaskLv(TaskType.Task_Dust)));
    }

    [Fact]
    public void Tower_scores_are_not_asked_for_before_the_towers_open()
    {
        DataModule.GetAllTaskLv();
        Assert.Empty(OpenRequests);
    }

    [Fact]
    public void Only_errand_slots_in_state_0_are_idle()
    {
        DataModule.DispatchList = ["5-0-0-0", "6-1700-1-2/3", "", "7-0"];
        Assert.Equal(1, DataModule.GetDispatchIdleCount());
    }

    [Theory]
    [InlineData(1, 9, new[] { 0 }, 0)]
    [InlineData(1, 10, new[] { 0 }, 1)]
    [InlineData(1, 10, new[] { 1 }, 0)]
    [InlineData(2, 5, new[] { 0, 0 }, 1)]
    [InlineData(2, 14, new[] { 1, 0 }, 0)]
    [InlineData(2, 15, new[] { 1, 0 }, 1)]
    [InlineData(3, 90, new[] { 0 }, 1)]
    public void The_draw_point_shows_while_a_counted_reward_is_due(int task, int count, int[] claimed, int point)
    {
        DataModule.RefreshKeyTeamList();
        DataModule.SetRealCountTask(task, new() { ID = task, C = count, L = claimed });
        Assert.Equal(point, Red("bottom.lottery"));
    }

    [Fact]
    public void The_bag_point_counts_new_items_until_there_is_a_box()
    {
        DataModule.RefreshKeyTeamList();
        Some.Items(44001, 1);
        Some.Items(44002, 1);
        Assert.Equal(2, Red("rightlist.bag"));

        Some.Items(2101, 1);
        DataModule.ClearItemState();
        Assert.Equal(1, Red("rightlist.bag"));
    }
}
