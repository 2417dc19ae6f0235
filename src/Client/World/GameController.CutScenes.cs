namespace ZovGame;

// Starts and ends the two scripted scenes: the opening, which waits for touches, and the journey into a new country.
public sealed partial class GameController
{
    /// <summary>The wait that follows this many touches starts the first fight.</summary>
    const int OpeningTouches = 3;

    bool wait;

    /// <summary>How many touches have resumed the opening.</summary>
    public int start { get; private set; }

    static bool TutorialDue => Guide.IsPrepared(GuideStep.Start);

    StartTutorialHandler? Tutorial => TimelineObj.OrNull()?.Get<StartTutorialHandler>();

    public void CreatureTutorialTimeline()
    {
        StorageModule.SaveStruct(StorageKey.Tutorial, true);
        TimelineObj = ObjTools.CreateFromTemplate(null, StartTutorialHandler.Path);
        Tutorial?.Init();
    }

    public void WaitForTouch()
    {
        wait = true;
        if (start == OpeningTouches) StartFirstFight();
        else Tutorial?.Pause();
    }

    public void CreateTimeline()
    {
        AudioModule.Instance.Sound_Custom(ConfigInGame.Key_MUSIC_GoDown);
        TimelineObj = ObjTools.CreateFromTemplate(null, CutOutPlayer.Path);
        TimelineObj?.Get<CutOutPlayer>()?.Init();
    }

    public void DestroyTimeline() => TimelineObj.OrNull()?.Destroy();

    void StartFirstFight()
    {
        var fs = FightBuild.DownFloor(DataModule.MainLv);
        fs.herobuildlist = FightBuild.SetHeroBuildList(HeroModule.Instance.AutoHeroTeam());
        LoadFight(fs);
        DestroyTimeline();
    }

    void TouchHandler()
    {
        if (!wait) return;
        wait = false;
        if (Tutorial is not { } tutorial) return;
        tutorial.Resume();
        start++;
    }

    void SetOut()
    {
        ClearTargetGroup();
        Gather();
        After(1, CreateTimeline, real: true);
    }
}
