/*
 * Lets a test compare the order of a component's life with a list that it hands in. Several
 * Talkers may share one list and are told apart by their names.
 */
namespace Engine.Tests;

/// <summary>Writes down every handler that is called on it.</summary>
sealed class Talker(List<string> log, string name = "") : Component
{
    /// <summary>
    /// Called after the line is logged, so whatever it sets off appears later in the log.
    /// </summary>
    public Action? OnDisabled { get; init; }

    public void Say(int number) => log.Add($"says {number}");
    public void Fail() => throw new InvalidOperationException("as asked");

    protected override void WhenCreated() => log.Add($"{name} created");
    protected override void WhenEnabled() => log.Add($"{name} enabled");
    protected override void WhenStarted() => log.Add($"{name} started");
    protected override void EachFrame() => log.Add($"{name} frame");
    protected override void LateInFrame() => log.Add($"{name} late");
    protected override void WhenDestroyed() => log.Add($"{name} destroyed");

    protected override void WhenDisabled()
    {
        log.Add($"{name} disabled");
        OnDisabled?.Invoke();
    }
}
