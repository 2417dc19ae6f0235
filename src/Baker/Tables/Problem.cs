namespace Baker.Tables;

/// <summary>Something wrong with the content, and where a designer finds it.</summary>
public sealed record Problem(string File, int Line, string Row, string Column, string Message)
{
    /// <summary>In the form that builds and editors take for an error.</summary>
    public override string ToString() => $"content/{File}({Line}): error: row {Row}, column {Column}: {Message}".ReplaceLineEndings("\\n");
}

/// <summary>Stops a bake.</summary>
public sealed class ContentException(IReadOnlyList<Problem> problems) : Exception(string.Join(Environment.NewLine, problems))
{
    public IReadOnlyList<Problem> Problems => problems;
}
