namespace Screens.Tests;

/// <summary>A key that the sound table lacks plays nothing and says nothing, so the great moments are listened to.</summary>
public sealed class DeedSoundTests
{
    [Theory]
    [InlineData("opening", "machine_sneeze coin_shower boss_arrives bgm_fight_1")]
    [InlineData("journey", "bgm_go_down ground_cracks band_lands road_onward bgm_home")]
    [InlineData("machine-battery-in", "battery_in battery_hum")]
    [InlineData("result-won", "band_ready wave_next bgm_fight_1 bgm_win")]
    [InlineData("result-lost", "hero_down bgm_defeat")]
    [InlineData("result-boxes", "loot_drop bgm_win coin_1")]
    [InlineData("hero-breakthrough", "level_up")]
    [InlineData("starup-bow", "star_gather star_burst star_fall star_up")]
    [InlineData("resonance-rolling", "log_sit level_tick campfire")]
    [InlineData("draw-ten-turned", "capsule_rattle card_flick card_n card_r card_tremble card_sr hero_new")]
    [InlineData("wheel-running", "wheel_tick wheel_stop ui_reward")]
    [InlineData("gear-new", "gear_found")]
    [InlineData("gear-band-done", "anvil_1 anvil_2 anvil_3 forge_done", "veteran")]
    [InlineData("gear-tree-lighting", "lantern_lit", "veteran")]
    [InlineData("explore-unlock", "lock_rattle lock_open")]
    [InlineData("errands-leaving", "errand_returns hero_steps_in errand_leaves")]
    [InlineData("eggtree-roll", "egg_wobble egg_hatch")]
    [InlineData("tower-climb", "tower_bell")]
    [InlineData("arena-badge", "badge_up")]
    [InlineData("pack-covered", "cloth_pull")]
    [InlineData("tasks-sliding", "task_stamp ui_reward")]
    [InlineData("checkin-pouring", "tea_pour")]
    public void AGreatMomentIsHeardBeatByBeat(string screen, string beats, string player = "new")
    {
        using var game = ScreenAttribute.All()[screen](new(player));

        game.Run(4);

        AssertHeard(game, beats);
    }

    [Fact]
    public void TheLastWaveThickensTheMusicUntilItIsBeaten()
    {
        using var game = Game.Home("level10");

        game.StartFight();
        game.Win();
        game.Run(4);

        AssertHeard(game, "warning bgm_boss boss_arrives boss_down bgm_win");
        Assert.DoesNotContain(AudioModule.Instance.Node.AllBelow<Source>(), source => source.Loop);
    }

    /// <summary>In this order, whatever else sounds in between.</summary>
    static void AssertHeard(Game game, string beats)
    {
        var awaited = new Queue<string>(beats.Split(' '));
        foreach (string sound in game.Heard)
            if (awaited.TryPeek(out string? next) && sound == "Sounds/" + next) awaited.Dequeue();
        Assert.Empty(awaited);
    }
}
