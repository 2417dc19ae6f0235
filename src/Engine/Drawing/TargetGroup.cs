namespace Engine;

/// <summary>The nodes that a camera keeps in its middle. Members that are destroyed drop out.</summary>
public sealed class TargetGroup : Component
{
    readonly List<Target> members = [];

    public List<Target> Members
    {
        get
        {
            members.RemoveAll(static member => !member.Node.Exists());
            return members;
        }
    }

    /// <summary>The average of their places by weight; null while nobody has any.</summary>
    public Vector3? Centre
    {
        get
        {
            var sum = Vector3.Zero;
            float weight = 0;
            foreach (var member in Members)
            {
                sum += member.Node.WorldPosition * member.Weight;
                weight += member.Weight;
            }
            return weight > 0 ? sum / weight : null;
        }
    }

    public Target Add(Node node, float weight = 1, float radius = 0)
    {
        members.Add(new(node) { Weight = weight, Radius = radius });
        return members[^1];
    }

    public Target? Find(Node node) => Members.Find(member => member.Node == node);

    public void Remove(Node node) => members.RemoveAll(member => member.Node == node);
}

/// <summary>A member of a <see cref="TargetGroup"/>.</summary>
public sealed class Target(Node node)
{
    public Node Node => node;
    public float Weight { get; set; }
    /// <summary>How large it is. The middle does not depend on it.</summary>
    public float Radius { get; set; }
}
