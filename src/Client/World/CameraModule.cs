using static ZovGame.ConfigInGame;

namespace ZovGame;

/// <summary>Steps the camera back for a fight, and forward again at home.</summary>
public sealed class CameraModule : Module<CameraModule>
{
    public const float MOVE_DURATION = 0.1f;

    public static readonly Vector3 FOLLOWOFFSET_NORMAL = new(0, 0, -10), FOLLOWOFFSET_FAR = new(0, 0, -11);
    public static readonly Ease EASE_TYPE = Eases.Line;

    Camera? _vcamera;
    TaskType lastFight;

    public bool isNormalFollowOffset { get; private set; } = true;

    public override void Init() => _vcamera ??= Stage.Scene.Find("CM vcam1")?.Get<Camera>();

    /// <param name="fight">Only after a main level does the camera glide back; after any other fight it jumps.</param>
    public void SetVCamFollowOffsetForMainTask(TaskType fight = TaskType.Task_Main)
    {
        StopAll();
        _vcamera?.Offset = FOLLOWOFFSET_FAR;
        isNormalFollowOffset = false;
        lastFight = fight;
    }

    public void SetVCamFollowOffsetNormal()
    {
        if (isNormalFollowOffset) return;
        isNormalFollowOffset = true;
        if (_vcamera is not { Offset: var from } camera) return;
        if (lastFight != TaskType.Task_Main) camera.Offset = FOLLOWOFFSET_NORMAL;
        else this.Tween(MOVE_DURATION, share => camera.Offset = Vector3.Lerp(from, FOLLOWOFFSET_NORMAL, share), EASE_TYPE);
    }
}
