namespace ZovGame;

/// <summary>A team that the player can edit: the main one, that of an element's tower, or the arena's defence.</summary>
/// <param name="Tower">The plain one for the main team.</param>
public sealed record EditedTeam(Tower Tower, bool IsDefence)
{
    static GameController World => GameController.Instance;

    /// <summary>That of the page in front.</summary>
    public static EditedTeam Now => new(Tower.Of(World.TA), World is { TA: GameController.TowerAttribute.none, isArenaDefence: true });

    public List<int> Heroes => IsDefence ? ArenaModule.Instance.GetDefenceTeam() : Tower.Team;

    public void Store(List<int> team)
    {
        if (IsDefence)
        {
            // Whoever has left the line-up meanwhile has saved his team or taken it back, and a change that had to wait comes too late.
            if (this == Now) ArenaModule.Instance.SetDefenceTeam(team);
            return;
        }
        Saved.Write(Tower.TeamKey, team);
        if (Tower == Tower.Dust) DataModule.RefreshKeyTeamList();
    }
}
