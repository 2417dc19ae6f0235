using static ZovFramework.LocalModule;

namespace ZovGame;

/// <summary>The fires of a skill, its text, and how long a motion lasts.</summary>
public static class SkillTools
{
    /// <summary>The fires that the creature launches itself, each with those that follow when its bullets end.</summary>
    public static List<FireNode> GetFireNode(int skillID)
    {
        var skill = SkillData.Get(skillID);
        var nodes = new FireNode[skill.FireArray.Length];
        List<FireNode> roots = [];
        for (int i = 0; i < nodes.Length && skill.FireArray[i] >= 1; i++)
        {
            int parent = skill.PosArray[i];
            nodes[i] = new(skill.FireArray[i]);
            (parent >= 1 ? nodes[parent - 1].next : roots).Add(nodes[i]);
        }
        return roots;
    }

    /// <summary>What the skill does at a level, and below that, in grey, what its next step will do.</summary>
    public static string GetSkillDesc(int skillGroupID, int level)
    {
        var group = SkillGroupData.Get(skillGroupID);
        int next = 0;
        while (next < group.LvArray.Length && group.LvArray[next] != 0 && level >= group.LvArray[next]) next++;
        List<string> lines = next > 0 ? [Describe(next - 1)] : [];
        if (next < group.LvArray.Length && group.LvArray[next] != 0)
        {
            lines.Add(string.Format(Local("skill_up_need_level{0}"), group.LvArray[next].Value));
            lines.Add(Local("next_skill_info"));
            lines.Add($"<color=#B4B4B4>{Describe(next)}</color>");
        }
        return string.Join('\n', lines);

        string Describe(int step) => Local(SkillData.Get(group.IDArray[step]).Description);
    }

    /// <summary>0 when there is no such clip.</summary>
    public static float GetAnimatonTime(Animator? animator, string name) => animator?.Motions?.Find(name)?.Length ?? 0;

    /// <summary>The same for the first clip whose name ends so.</summary>
    public static float MatchAnimatonTime(Animator? animator, string name)
    {
        foreach (var clip in animator?.Motions?.States ?? [])
            if (clip.Name.EndsWith(name, StringComparison.Ordinal)) return clip.Length;
        return 0;
    }
}
