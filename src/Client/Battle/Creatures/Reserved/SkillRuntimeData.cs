// What no fight asks of a skill.

namespace ZovGame;

public sealed partial class SkillRuntimeData
{
    public bool ReadyCD() => curCD <= float.MinValue;
}
