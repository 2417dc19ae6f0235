namespace ZovGame;

// The moments at which a scripted scene reaches into the game. Each acts when its clip starts, and again if the scene is resumed inside it.

public sealed class CameraShakeAsset : ClipAsset
{
    public override ClipBehaviour CreatePlayable() =>
        new CameraShakeBehaviour { MyInpulse = Stage.Current.Scene.Find("CM vcam1")?.GetBelow<CameraShake>() };
}

public sealed class CameraShakeBehaviour : ClipBehaviour
{
    public CameraShake? MyInpulse;

    public override void OnBehaviourPlay() => MyInpulse.OrNull()?.GenerateImpulse();
}

/// <summary>Builds the map of the current level and hands it to the journey.</summary>
public sealed class NewPlayableAsset : ClipAsset
{
    public override ClipBehaviour CreatePlayable() => new ChangeMapBehaviour();
}

public sealed class ChangeMapBehaviour : ClipBehaviour
{
    public override void OnBehaviourPlay()
    {
        var world = GameController.Instance;
        world.CreateMapObj();
        if (world.TimelineObj.OrNull()?.Get<CutOutPlayer>() is not { } journey) return;
        journey.SetBinding(CutOutPlayer.NewMapTrack, world.mapobj);
        journey.SetBinding(CutOutPlayer.NewMapMotionTrack, world.mapobj!.Add<Animator>());
    }
}

public sealed class MainLvFinishAsset : ClipAsset
{
    public override ClipBehaviour CreatePlayable() => new MainLvFinishBehaviour();
}

public sealed class MainLvFinishBehaviour : ClipBehaviour
{
    public override void OnBehaviourPlay() => GameController.Instance.MainLvFinished(FrameEnum.HomeUI);
}

/// <param name="noticeName">The name or the number of a notice that needs no payload.</param>
public sealed class NoticeAsset(string noticeName) : ClipAsset
{
    public override ClipBehaviour CreatePlayable() => new NoticeBehaviour(noticeName);
}

public sealed class NoticeBehaviour(string noticeName) : ClipBehaviour
{
    public override void OnBehaviourPlay()
    {
        bool known = Enum.IsDefined(typeof(NoticeEnum), noticeName) || noticeName.All(char.IsAsciiDigit);
        if (known && Enum.TryParse(noticeName, out NoticeEnum notice)) NoticeTool.Broadcast(notice);
    }
}

/// <summary>Ends the scene.</summary>
public sealed class DestroyAsset : ClipAsset
{
    public override ClipBehaviour CreatePlayable() => new DestroyBehaviour();
}

public sealed class DestroyBehaviour : ClipBehaviour
{
    public override void OnBehaviourPlay() => GameController.Instance.DestroyTimeline();
}

/// <summary>Shows or hides the tags and buttons of the band's figures.</summary>
public sealed class UIActiveAsset(bool Active) : ClipAsset
{
    public override ClipBehaviour CreatePlayable() => new UIActiveBehaviour(Active);
}

public sealed class UIActiveBehaviour(bool Active) : ClipBehaviour
{
    public override void OnBehaviourPlay()
    {
        foreach (var figure in GameController.Instance.FakeCreatueList)
            if (figure.Exists()) ObjTools.FindChild(figure, "uipoint")?.Active = Active;
    }
}

public sealed class WaitForTouchAsset : ClipAsset
{
    public override ClipBehaviour CreatePlayable() => new WaitForToucBehaviour();
}

public sealed class WaitForToucBehaviour : ClipBehaviour
{
    /// <summary>The touch resumes the scene inside this clip, which must not make it wait again.</summary>
    bool played;

    public override void OnBehaviourPlay()
    {
        if (played) return;
        played = true;
        GameController.Instance.WaitForTouch();
    }
}

public sealed class SmokeShowAsset : ClipAsset
{
    public override ClipBehaviour CreatePlayable() => new SmokeShowBehaviour();
}

public sealed class SmokeShowBehaviour : ClipBehaviour
{
    public override void OnBehaviourPlay() => GameController.Instance.TimelineObj.OrNull()?.Get<CutOutPlayer>()?.ActiveSmokes();
}
