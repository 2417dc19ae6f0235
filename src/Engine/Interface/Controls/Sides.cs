namespace Engine;

/// <summary>
/// The keys right below it lie over each other and take turns, as a switch's on and off do. A quick second tap on such a place is meant for
/// the other side; anywhere else it would reach a key that the player has not seen yet.
/// </summary>
public sealed class Sides : Component;
