namespace ZovGame;

/// <summary>
/// Who stood on the field when it was cleared, as a mere picture: without it the road would lie empty until the result has covered it,
/// which after a duel is only when the server has answered.
/// </summary>
sealed class LastLook : Component
{
    /// <summary>Real seconds after which a result that opens hides the road behind it.</summary>
    public const float CoveredAfter = 0.2f;

    protected override void WhenStarted() => Run(Stay());

    /// <param name="units">The layer of the figures, which are about to be destroyed.</param>
    public static void Keep(Node units)
    {
        var look = new Node(nameof(LastLook), new LastLook()) { Parent = units.Parent };
        foreach (var figure in units.Children.Where(unit => unit.Active).ToArray()) figure.Find(FigureBodies.Picture)?.MoveTo(look);
    }

    IEnumerator<Wait> Stay()
    {
        yield return Wait.Until(() => ZovFrameManager.Instance?.FFrame != null);
        yield return Wait.RealSeconds(CoveredAfter);
        Node.Destroy();
    }
}
