/*
 * Plays great moments of the game and compares the sounds recorded in game.Heard with an expected
 * list. One theory opens a screen and lets it run; the other looks up a deed in Deeds, clears
 * Heard, performs the taps and listens to what follows. Both end in AssertHeard, which checks
 * presence and order but lets other sounds pass. The helpers find their buttons through Top on the
 * current stage, so they need an open game whose screen already shows the component.
 */
namespace Screens.Tests;

/// <summary>A key that the sound table lacks plays nothing and says nothing, so the great moments are listened to.</summary>
public sealed class DeedSoundTests
{
    /// <summary>
    /// The hero whose special is heard as special_blaze.
    /// </summary>
    const int Rhea = 6001;

    /// <summary>The screen on which each begins, and the taps that lead to its reward.</summary>
    static readonly Dictionary<string, (string Screen, Action<Game> Taps)> Deeds = new()
    {
        ["all mail"] = ("home", ClaimAllMail),
        ["gift code"] = ("gift-code", RedeemACode),
        ["reset"] = ("hero", game => Confirm(game, Top<HeroDetailFrame>().ResetLvBtn)),
        ["dismissal"] = ("hero-limit", game => Confirm(game, Top<HeroDetailFrame>().ResolveBtn)),
        ["nest"] = ("eggtree-nest", game => Watch(game, Top<CollectFrame>().okbtn)),
        ["egg retry"] = ("eggtree-failed", game => Watch(game, Top<TreeUpGradeFailedFrame>().upgradebtn)),
        ["wheel's chest"] = ("wheel-spring", game => game.Tap(Top<LuckyDrawFrame>().BoxParent.Children[3])),
        ["battery gift"] = ("battery-gift", game => game.Tap(Top<GetBatteryFrame>().btn)),
        ["battery for a play"] = ("battery-offer", game => Watch(game, Top<GetBatteryADFrame>().WatchBtn)),
        ["extra try"] = ("challenge-no-tries", game => Watch(game, Top<ShowAdTips>().okbtn)),
        ["doubled harvest"] = ("machine-morning", game => Watch(game, Top<OfflineHarvestFrame>().adgetbtn)),
        ["doubled victory"] = ("home", DoubleAVictory),
        ["gear for a play"] = ("draw-gear", game => Watch(game, Top<LotteryEquip>().oneadbtn)),
        ["play towards a hero"] = ("draw-regular", game => Watch(game, Top<AdHeroPanel>().WatchAdBtn)),
        ["hero for plays"] = ("draw-regular", game => game.Tap(Top<EverydayGoldHeroUI_n>().GetPHeroBtn)),
    };

    /// <summary>
    /// Beats are sound names without their "Sounds/" prefix, parted by spaces and in the order in
    /// which they must come. The third value picks the player, who is "new" unless stated.
    /// </summary>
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

        // Every beat has to fall within these four seconds or while the screen was being set up,
        // since Heard is not cleared in between.
        game.Run(4);

        AssertHeard(game, beats);
    }

    [Theory]
    [InlineData("all mail", "ui_reward")]
    [InlineData("gift code", "ui_reward")]
    [InlineData("reset", "ui_reward")]
    [InlineData("dismissal", "ui_reward")]
    [InlineData("nest", "ui_reward")]
    [InlineData("egg retry", "egg_wobble")]
    [InlineData("wheel's chest", "ui_reward")]
    [InlineData("battery gift", "loot_drop")]
    [InlineData("battery for a play", "ui_reward")]
    [InlineData("extra try", "ui_reward")]
    [InlineData("doubled harvest", "ui_reward")]
    [InlineData("doubled victory", "ui_reward")]
    [InlineData("gear for a play", "ui_reward")]
    [InlineData("play towards a hero", "task_stamp")]
    [InlineData("hero for plays", "ui_reward")]
    public void ARewardSoundsLikeOneAndNotLikeAClick(string deed, string beats)
    {
        var (screen, taps) = Deeds[deed];
        using var game = ScreenAttribute.All()[screen](new("veteran"));
        game.Run(1);
        // Forgets what the opening screen played, so that a reward sound from there cannot pass
        // for the deed's own.
        game.Heard.Clear();

        taps(game);
        game.Run(3);

        AssertHeard(game, beats);
    }

    [Fact]
    public void MoreSoundIsKeptReadyUntilHomeIsLoaded()
    {
        using var game = Game.Launch();
        game.Run(1);
        Assert.True(game.Stage.Speaker.Patient);

        game.Arrive().Run(1.1f);
        Assert.False(game.Stage.Speaker.Patient);
    }

    [Fact]
    public void ASpecialIsHeardOnceTimeGoesOnAfterItsCutIn()
    {
        using var game = Game.Home("level8");
        // With a team of one, the first partner standing in the fight is this hero.
        Some.Team([Some.Hero(Rhea, 8)]);
        game.StartFight();
        game.Run(2);
        var special = Fights.Standing(CreatureType.partner)[0].GetSpSkill()!;
        // Fills the energy to what the special needs, so the test need not wait for the fight to
        // charge it.
        special.curEnergy = special.NeedEnergy;
        // The cut-in stops the clock by setting its scale to 0. Clearing Heard at that point
        // leaves only what sounds during the cut-in and after it.
        game.RunUntil(() => game.Stage.Clock.Scale == 0);
        game.Heard.Clear();

        // Stops as soon as time moves again. Nothing may have sounded by then; the special's sound
        // belongs to the next tenth of a second.
        game.RunUntil(() => game.Stage.Clock.Scale > 0);
        Assert.Empty(game.Heard);

        game.Run(0.1f);
        Assert.Contains("Sounds/special_blaze", game.Heard);
    }

    [Fact]
    public void TheWheelTicksMoreSlowlyThanItsLightRuns()
    {
        using var game = ScreenAttribute.All()["wheel"](new("new"));
        game.Tap(Top<LuckyDrawFrame>().BtnSpin);
        game.Heard.Clear();

        game.Run(1);

        // The upper bound keeps the ticks apart even when the light moves faster, and the lower
        // one makes sure that the wheel is heard at all.
        Assert.InRange(game.Heard.Count(sound => sound == "Sounds/wheel_tick"), 6, 12);
    }

    [Fact]
    public void NoTwoTapsOnTheMachineInARowSoundAlike()
    {
        using var game = Game.Home();
        game.Heard.Clear();

        for (int tap = 0; tap < 6; tap++) game.Tap(Top<Machine>().button);

        // Matches by prefix, because the click has several variants.
        string[] taps = [.. game.Heard.Where(sound => sound.StartsWith("Sounds/machine_click"))];
        // Counted first, because with fewer than two sounds there would be no pairs and the next
        // check would pass on nothing.
        Assert.Equal(6, taps.Length);
        // Pairs each sound with the one after it, five pairs for six taps. A variant may return,
        // only not directly.
        Assert.All(taps.Zip(taps.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));
    }

    [Fact]
    public void TheLastWaveThickensTheMusicUntilItIsBeaten()
    {
        using var game = Game.Home("level10");

        game.StartFight();
        game.Win();
        game.Run(4);

        AssertHeard(game, "warning bgm_boss boss_arrives boss_down bgm_win");
        // No looping source may still play after the victory, or the music of the boss would go on
        // beneath it.
        Assert.DoesNotContain(AudioModule.Instance.Node.AllBelow<Source>(), source => source is { Loop: true, Playing: true });
    }

    /// <summary>
    /// Takes the last live component of the type in tree order, and throws when there is none, so a
    /// wrong screen fails here and not at a later tap.
    /// </summary>
    static T Top<T>() where T : Component => Stage.Current.Root.AllBelow<T>().Last(shown => shown.Live);

    static void ClaimAllMail(Game game)
    {
        game.Tap(Top<HomeUI>().mailbtn);
        // The mail list needs time to open before Top can find it.
        game.Run(1);
        game.Tap(Top<MailListFrame>().getall);
    }

    static void RedeemACode(Game game)
    {
        // Takes a code from the game's own table, so it is one that the game knows.
        Top<GiftFrame>().inputField.Value = GiftData.All.First().text;
        game.Tap(Top<GiftFrame>().okbtn);
    }

    static void DoubleAVictory(Game game)
    {
        // Makes the player's current level offer the doubled reward, whatever its table row says.
        Planted.Row(FloorFightData.Get(DataModule.MainLv), row => row.AdDouble = true);
        game.SetOut();
        // Ends the fight as won without playing it through.
        GameController.Instance.roomFight!.TaskFinish(true);
        Watch(game, game.Result<ResultFrame>().DoubleRewardBtn_2);
    }

    static void Confirm(Game game, Button key)
    {
        game.Tap(key);
        game.Run(1);
        // The last key of the dialog is the one that agrees.
        game.Tap(Top<TipsFrame>().Node.AllBelow<TipsKey>().Last().Key);
    }

    /// <summary>A play has sounds of its own, so only what follows it counts.</summary>
    static void Watch(Game game, Button key)
    {
        game.Tap(key);
        // Stops half a second before the play ends, so that its end and the reward fall into the
        // time the caller runs next.
        game.Run(Curtain.Seconds - 0.5f);
        game.Heard.Clear();
    }

    /// <summary>In this order, whatever else sounds in between.</summary>
    static void AssertHeard(Game game, string beats)
    {
        // Each sound heard is compared only with the beat at the head of the queue. For "a b",
        // hearing "x a c b" empties the queue, while "b a" leaves b waiting and fails.
        var awaited = new Queue<string>(beats.Split(' '));
        foreach (string sound in game.Heard)
            if (awaited.TryPeek(out string? next) && sound == "Sounds/" + next) awaited.Dequeue();
        Assert.Empty(awaited);
    }
}
