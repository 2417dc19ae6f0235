/*
 * Builds the rows of a challenge's level list. LevelRow puts itself and a button on the node of an
 * SpTaskItem3, which draws the level, and adds what a tap does. Both compare the stage's level
 * with the highest one won, so the picture and the button agree on what is locked. The small
 * subclasses only name the mode, which decides the counter and the offer used when no tries are
 * left.
 */
using static ZovGame.ConfigInGame;

namespace ZovGame;

/// <summary>A level of a challenge in the list. A tap starts it, or offers a try when none is left.</summary>
public abstract class LevelRow : Component, ISpTaskItem
{
    public required Button Button;

    protected abstract ChallengeMode Mode { get; }

    /// <summary>
    /// The button and this component join the node that SpTaskItem3 made, which is why Init can
    /// find that component on its own Node.
    /// </summary>
    protected override Node Tree()
    {
        var row = Template.Make<SpTaskItem3>().Node;
        Button = row.Add<Button>();
        row.Add(Skin.Click());
        row.Add(this);
        return row;
    }

    /// <summary>
    /// Returns true only for the level right after the highest one won.
    /// </summary>
    public bool Init(SpTaskItemData data)
    {
        var stage = SpTaskFightData.Get(data.BattleID);
        bool next = Node.Get<SpTaskItem3>()!.Init(data);
        ButtonEvent(data, stage, SpTaskItem3.Cleared(stage));
        return next;
    }

    /// <summary>
    /// With level 4 as the highest won, level 6 is locked because 5 is less than 6, while level 5
    /// and those already won can be pressed. A main level that is too low still leaves the button
    /// live, but a tap then only tells the reason.
    /// </summary>
    public void ButtonEvent(SpTaskItemData data, SpTaskFightData stfdata, int curtasklv)
    {
        if (curtasklv + 1 < stfdata.TaskLv) Button.Interactable = false;
        else if (DataModule.MainLv < stfdata.MainLvLimit) Button.Clicked += () => ZovFrame.ShowTipsByLocal("TIPS", "limit_by_mainlv");
        else Button.Clicked += () => Fight(data);
    }

    /// <summary>
    /// The counts are read at the tap, not when the row is built, so tries used or gained since
    /// then are respected.
    /// </summary>
    void Fight(SpTaskItemData data)
    {
        var counters = TimeLeftCountModule.Instance;
        if (counters.GetCount(data.DayCountLimitIndex) > 0) Enter();
        else if (counters.GetCount(Mode.Extra.Plays) < 1) ZovFrame.ShowTips("TIPS", "no_challenge_times");
        else Mode.Offer(() =>
        {
            // Runs only after the try is granted: the change is announced first, then the player
            // is asked whether to enter at once.
            TriesPage.TriesChanged(Mode.Extra.Tries);
            ZovFrame.Ask("bus_success_text", Enter);
        });

        void Enter() => GameController.Instance.SpTask2PreBattleFrame(data);
    }
}

/// <summary>
/// The mode is all that sets this row apart: it picks the counter of extra plays and the offer that
/// Fight uses.
/// </summary>
[Template("Prefabs/ui/SpGoldItem")]
public sealed class SpGoldItem : LevelRow
{
    protected override ChallengeMode Mode => ChallengeMode.Boss;
}

[Template("Prefabs/ui/SpDiamondItem")]
public sealed class SpDiamondItem : LevelRow
{
    protected override ChallengeMode Mode => ChallengeMode.Ladder;
}

[Template("Prefabs/ui/SpEggItem")]
public sealed class SpEggItem : LevelRow
{
    protected override ChallengeMode Mode => ChallengeMode.Eggs;
}

/// <summary>
/// What a level's row shows: name, state, the main level that it wants, and its rewards with those of the first win last.
/// </summary>
public sealed class SpTaskItem3 : Component
{
    const float Cell = 120, CellGap = 10, Rim = 5;

    /// <summary>The advice comes in signal colors, which have to be darker on paper.</summary>
    static readonly Look Inked = Look.Flash(Lacquer.Ink.Fade(0.52f));

    public required Text Title, TasklvText, LvText;
    public required Image StateImage;
    public required Area FirstRewardBG;
    public required RewardShow RewardShow;
    public Sprite? UnFinishSprite, FinishSprite, LockSprite;

    protected override Node Tree()
    {
        UnFinishSprite = Art.Icon("fight");
        FinishSprite = Art.Icon("check");
        LockSprite = Art.Icon("lock");
        FirstRewardBG = At.Right(0, 30 - Rim, 36);
        var hero = Template.Make<SpTaskIconHero>();
        var item = Template.Make<SpTaskIconItem>();
        // A pattern for the reward cells, handed to RewardShow. It and its two parts are switched
        // off so that the pattern itself doesn't show among the rewards.
        var cell = new IconLoader { iconhero = hero.Node, iconitem = item.Node }.On(At.Centre(Cell, Cell), hero, item);
        hero.Node.Active = item.Node.Active = cell.Node.Active = false;
        return new("Level", this, At.Top(210, 0, 24), new Plate { Gloss = false },
            StateImage = Skin.Picture(null, At.Spot(Anchor.Left, 110, 110, x: 84, y: 4)),
            Title = Skin.Label("", 42, At.TopLeft(520, 60, 160, 18), align: 0),
            TasklvText = Skin.Label("", 32, At.TopLeft(420, 46, 160, 80), Hues.Quiet, align: 0),
            LvText = Skin.Label("", 30, At.TopLeft(420, 46, 160, 130), align: 0),
            new Node(nameof(FirstRewardBG), FirstRewardBG, new RoundFill { Color = Lacquer.Sun.Face, Radius = 30, Catches = false }),
            RewardShow = new RewardShow { iconloadertemp = cell.Node }.On(At.Right(400, 30),
                new Stack { Across = true, Align = 1, Gap = CellGap }, cell));
    }

    /// <summary>The highest level of the stage's mode that the player has won.</summary>
    public static int Cleared(SpTaskFightData stage) => DataModule.GetSpTaskLv((TaskType)stage.TaskType.Value);

    /// <summary>
    /// Returns true if this is the next level to win. The advice turns red under the same main
    /// level limit at which LevelRow refuses the tap.
    /// </summary>
    public bool Init(SpTaskItemData data)
    {
        var stage = SpTaskFightData.Get(data.BattleID);
        int next = Cleared(stage) + 1;
        Title.Value = data.Texts[0];
        TasklvText.Value = string.Format(LocalModule.Local("LEVEL {0}"), stage.TaskLv.Value);
        string advice = string.Format(LocalModule.Local("advise_level_{0}"), stage.MainLvLimit.Value);
        LvText.Value = DataModule.MainLv < stage.MainLvLimit ? $"<color=#FF1000>{advice}</color>" : $"<color=#4BFF00>{advice}</color>";
        LvText.Look = Inked;
        // With level 4 as the highest won, next is 5: level 6 shows the lock, level 5 the fight
        // icon and level 4 the check mark.
        StateImage.Sprite = next < stage.TaskLv ? LockSprite : next == stage.TaskLv ? UnFinishSprite : FinishSprite;
        // A FirstDrop of 0 means no rewards for a first win. Those that exist go last, because the
        // colored ground behind them is anchored to the right edge.
        var first = stage.FirstDrop != 0 ? ItemTools.GetDrops(stage.FirstDrop) : [];
        RewardShow.Init([.. ItemTools.GetDrops(stage.BreakDropID), .. first]);
        // Covers the cells of the first win, the gaps between them, half a gap on the left and the
        // rim on the right. Two cells 120 wide give 5 + 240 + 15 = 260. With none the width is 0,
        // as the formula would otherwise leave a sliver.
        FirstRewardBG.Width = first.Count == 0 ? 0 : Rim + RewardShow.GetItemSize().X * first.Count + (first.Count - 0.5f) * CellGap;
        return next == stage.TaskLv;
    }
}
