namespace ZovGame;

/// <summary>Keeps the place of the mode behind the hub's last card, which is not built.</summary>
public sealed class RogueModule : Module<RogueModule>;
