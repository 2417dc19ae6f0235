namespace ZovGame;

/// <summary>Shows the one of its sprites that a clip chooses.</summary>
public sealed class SpriteSet : Component
{
    public int a;
    public required Image image;
    public required Sprite[] sprites;

    protected override void EachFrame() => image.Sprite = sprites[a];
}

/// <summary>While its state plays, the animator's own picture stands in for that of its parent.</summary>
public sealed class WeaponAnimBehavior : IStateBehaviour
{
    public void OnStateEnter(Animator animator) => Swap(animator.Node, "enter", own: true);

    public void OnStateExit(Animator animator) => Swap(animator.Node, "exit", own: false);

    static void Swap(Node node, string note, bool own)
    {
        Log.Error(note);
        node.Get<SpriteView>()?.Enabled = own;
        node.Parent?.Get<SpriteView>()?.Enabled = !own;
    }
}
