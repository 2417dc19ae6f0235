namespace Engine;

/// <summary>The controls that the keys can walk through: those that a click could reach now, in the order of their trees.</summary>
static class TabOrder
{
    /// <summary>After the last comes the first.</summary>
    public static Control? Next(Stage stage, bool backwards)
    {
        List<Control> controls = [.. stage.Painter.Canvases.SelectMany(canvas => InOrder(canvas.Node)).Where(CanReach)];
        if (backwards) controls.Reverse();
        return controls.Count == 0 ? null : controls[(controls.IndexOf(stage.Pointer.Selected!) + 1) % controls.Count];
    }

    public static bool CanReach(Control control) =>
        control is { Live: true, Interactable: true, Node.Area.Middle: var middle } and ({ ShowsState: true } or IKeys)
        && middle == Vector2.Clamp(middle, default, control.Stage.Size)
        && control.Stage.Pointer.Hit(middle)?.Node.GetAbove<Control>() == control;

    /// <summary>A list whose earlier cells lie on top holds them the other way round.</summary>
    static IEnumerable<Control> InOrder(Node node)
    {
        bool turned = node.Parent?.Get<RecyclingList>() is { EarlierOnTop: true } list && list.Content == node.Area;
        return node.Parts.OfType<Control>().Concat((turned ? node.Below.AsEnumerable().Reverse() : node.Below).SelectMany(InOrder));
    }
}
