/*
 * Searches the canvases from the last drawn to the first and, if none is hit and a camera exists,
 * the world canvases for the frontmost hit. Find goes through each tree children first, so a
 * node's own graphic counts only when nothing below it caught the point. Filter answers are kept
 * between searches, and the caller must drop them with ForgetAnswers before they go stale.
 */
namespace Engine;

/// <summary>Finds the graphic under a screen pixel: what is drawn last is asked first.</summary>
sealed class Hits(Stage stage)
{
    readonly List<(IHitFilter Filter, Vector2 At, bool Catches)> answers = [];
    /// <summary>
    /// Find gets world coordinates on a world canvas, but filters want screen pixels, so Ask takes
    /// them from here.
    /// </summary>
    Vector2 pixel;

    public Graphic? At(Vector2 screen)
    {
        pixel = screen;
        var canvases = stage.Painter.Canvases;
        for (int i = canvases.Count - 1; i >= 0; i--)
            if (Find(canvases[i].Node, screen) is { } hit) return hit;
        return stage.Camera.Exists() ? InWorld(stage.Camera) : null;
    }

    public void ForgetAnswers() => answers.Clear();

    Graphic? InWorld(Camera camera)
    {
        var best = default(Graphic);
        var front = (Layer: int.MinValue, Order: 0, Low: 0f);
        foreach (var visual in stage.Painter.Visuals)
        {
            if (visual is not WorldCanvas board) continue;
            // Compared from left to right; with equal layer and order the lower board wins, as y 2
            // gives -2 and y 5 gives -5.
            var rank = (Array.IndexOf(stage.Painter.Layers, board.Layer), board.Order, -board.Node.World.M32);
            if (rank.CompareTo(front) >= 0 && Find(board.Node, camera.World(pixel, board.Node.Depth).AsVector2()) is { } hit)
            {
                best = hit;
                front = rank;
            }
        }
        return best;
    }

    Graphic? Find(Node node, Vector2 at)
    {
        if (!node.ActiveInTree) return null;
        Graphic? catcher = null;
        foreach (var part in node.Parts)
            switch (part)
            {
                case Group { Live: true, Clickable: false }:
                case Mask { Live: true } mask when !mask.Shows(at): return null;
                case Graphic { Live: true, Catches: true } graphic: catcher = graphic; break;
            }
        // A filter's own code runs during this loop and may remove children, so the index is
        // checked again.
        for (int i = node.Below.Count - 1; i >= 0; i--)
            if (i < node.Below.Count && Find(node.Below[i], at) is { } hit) return hit;
        return catcher != null && node.Area?.Contains(at) == true
            && (node.Get<IHitFilter>() is not Component { Live: true } filter || Ask(filter)) ? catcher : null;
    }

    bool Ask(Component part)
    {
        // A filter may act on a release, so from then on its first answer holds wherever the pointer goes.
        foreach (var answer in answers)
            if (answer.Filter == part && (answer.At == pixel || stage.Pointer.Released)) return answer.Catches;
        bool catches = true;
        // A filter that throws counts as catching, and that answer is kept too.
        try { catches = ((IHitFilter)part).Catches(pixel); }
        catch (Exception error) { stage.Report(error); }
        answers.Add(((IHitFilter)part, pixel, catches));
        return catches;
    }
}
