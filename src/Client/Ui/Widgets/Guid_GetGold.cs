namespace ZovGame;

/// <summary>The gold button of the opening scene, which waits for its tap.</summary>
public sealed class Guid_GetGold : Component
{
    protected override void WhenCreated() => Node.Get<Button>()!.Clicked += () => NoticeTool.Broadcast(NoticeEnum.GUILD_GET_GOLD);
}
