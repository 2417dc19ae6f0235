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
        this.Listen(NoticeEnum.SKILLFLAG_NAME, objects =>
        {
            if (inited) return;
            text?.Value = (string)objects[0];
            inited = true;
        });
    }
}
