/// <summary>Fades every graphic that shows on its node and below it, in real time.</summary>
public class ZovFade : Component
{
    public void Fade(float dur, float to_alpha) => Fade(Node, dur, to_alpha);

    static void Fade(Node node, float dur, float to_alpha)
    {
        foreach (var graphic in node.Components.OfType<Graphic>()) graphic.CrossFade(to_alpha, dur);
        foreach (var child in node.Children.Where(child => child.Active)) Fade(child, dur, to_alpha);
    }
}
