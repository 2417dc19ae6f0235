namespace ZovGame;

/// <summary>A mark on a node of a template; it does nothing.</summary>
public sealed class ObjReal : Component;
