namespace ZovGame;

/// <summary>
/// Writes the name of a skill on the text of its node: the first that is called out after the flag was made, which is its own.
/// </summary>
public sealed class SkillFlagNameListener : Component
{
    Text? text;
    bool inited;

    protected override void WhenEnabled()
    {
        text = Node.Get<Text>();
        if (text == null) Log.Debug(Node.Name + "找不到Text");
        if (!inited) NoticeTool.RegisterNotice(NoticeEnum.SKILLFLAG_NAME, TakeName);
    }

    protected override void WhenDisabled()
    {
        if (!inited) Leave();
    }

    /// <summary>Then it has heard enough. Leaving only with the flag would make garbage in a quiet frame.</summary>
    void TakeName(Enum notice, object[] objects)
    {
        text?.Value = (string)objects[0];
        inited = true;
        Leave();
    }

    void Leave() => NoticeTool.UnRegisterNotice(NoticeEnum.SKILLFLAG_NAME, TakeName);
}
