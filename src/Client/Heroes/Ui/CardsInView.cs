namespace ZovGame;

/// <summary>On the content of a scroll that holds a card for every hero: puts the bodies of those out of sight to sleep.</summary>
public sealed class CardsInView : Component
{
    protected override void LateInFrame()
    {
        var view = Node.Parent!.Area!;
        float middle = view.Corner.Y + view.Height / 2 - Node.Position.Y, reach = view.Height / 2 + Card.Height;
        for (int i = 0; i < Node.Children.Count; i++)
            Node.Children[i].Children[0].Active = Math.Abs(Node.Children[i].Position.Y - middle) < reach;
    }
}
