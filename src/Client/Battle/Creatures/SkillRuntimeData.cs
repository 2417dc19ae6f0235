namespace ZovGame;

/// <summary>One skill of one creature in a fight.</summary>
public sealed partial class SkillRuntimeData(SkillData row, bool isSpecial = false, bool ofHero = false)
{
    public readonly SkillData data = row;
    /// <summary>It is the creature's special skill.</summary>
    public readonly bool sp = isSpecial;
    public readonly bool partner = ofHero;
    public float curEnergy;
    /// <summary>Seconds left. It goes on falling below 0.</summary>
    public float curCD;
    /// <summary>The player has asked for it.</summary>
    public bool use;

    public float NeedEnergy => data.NeedEnergy;

    /// <summary>A hero's special also waits for the player, and for the special before it.</summary>
    public bool Ready()
    {
        if (curEnergy < NeedEnergy) return false;
        return !(partner && sp) || (use || ConfigInGame.AutoSpSkill) && !BattlefieldModule.Instance.IsInSPCommonState();
    }
}
