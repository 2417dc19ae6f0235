namespace ZovGame;

/// <summary>A hero in a window, who stands about for a while and then shows what he can do.</summary>
public sealed class UIHeroAnimHandler : Component
{
    const float FramesPerSecond = 10;

    public required ImageAnimation imgAnim;
    public int creatureId, idleLoopTimes = 4;
    /// <summary>The first and the last frame of each motion.</summary>
    public int[] motionStartFrames = [], motionEndFrames = [];

    public List<Sprite> spList { get; } = [];

    public int CreatureId
    {
        get => creatureId;
        set
        {
            Log.Debug("+===> invoke stack : ");
            creatureId = value;
        }
    }

    protected override void WhenStarted() => Init();

    public void Init()
    {
        Log.Debug("creatureId : " + creatureId);
        var creature = CreatureData.Get(creatureId);
        var frames = SpriteResMgr.Instance.GetHeroFrames(creature);
        spList.Clear();
        for (int loop = 0; loop < idleLoopTimes; loop++) spList.AddRange(SpriteResMgr.Instance.GetHeroIdleSprites(creature));
        foreach (var (first, last) in motionStartFrames.Zip(motionEndFrames)) spList.AddRange(frames.Take(first..(last + 1)));
        imgAnim.SetFPS(FramesPerSecond);
        imgAnim.InitSpriteSource(spList);
    }
}
