namespace ZovGame;

/// <summary>One use of a skill on one target. All its fires and bullets share it, and nobody changes it once the shot has started.</summary>
public sealed class BulletStaticCarry
{
    public int OwnerIndex;
    public int TargetIndex;
    public int SkillConditionID;
    public Node? TargetTrans;
    /// <summary>The lift: how far above the caster's feet its launcher was. Bodies fly that much lower than their pictures.</summary>
    public float up;
    /// <summary>Who is credited with the hits.</summary>
    public int fromIndex;
    public int fromSkillID;

    public BulletStaticCarry() { }

    public BulletStaticCarry(int ownerIndex, int targetIndex, Node? targetTrans, float up, int fromIndex, int fromSkillID)
    {
        OwnerIndex = ownerIndex;
        TargetIndex = targetIndex;
        TargetTrans = targetTrans;
        this.up = up;
        this.fromIndex = fromIndex;
        this.fromSkillID = fromSkillID;
    }
}

/// <summary>One fire of a shot: from where and which way it is launched.</summary>
/// <param name="Shoottans">The caster's launcher, or the bullet whose end began this fire.</param>
/// <param name="Generation">How many bullets have ended between the caster and this fire.</param>
public readonly record struct BulletDynamicCarry(int Collisions, FireNode Firenode, Node Shoottans, float Angle, int Generation);

/// <summary>A fire of a skill, and the fires that each of its bullets launches where it ends.</summary>
public sealed class FireNode(int fireID)
{
    public readonly int fireID = fireID;
    public readonly List<FireNode> next = [];
}

public enum FireStrategyModel
{
    NONE = 0, SPEED = 1, CIRCLE = 3, CUT, CIRCLE_SPEED, PLACE_FIRE, STAB_ROW, YunShi, Shining, ROAD,
    HUTI, NET1, NET2, NET3, MAGICBALL, RAIN, TRAP, THROW, MULTI_SECTORS, SPUTTER_SECTORS,
}

/// <summary>Which way a hit pushes: not at all, the way the creature already moves, or away from the bullet.</summary>
public enum CollisionType { NONE_FORCE, SPEED_FORCE, CENTER_FORCE }
