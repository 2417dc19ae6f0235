/*
 * Builds and fills the rows of the arena's lists: the board, the rivals on offer and the past
 * duels. Each Tree calls Line, which lays out the shared badge, name, team and power and appends
 * the subclass's own nodes. Each Init hands its server record to Show for the shared parts and
 * then sets the rest, so Tree must have created the widgets before Init runs.
 */
namespace ZovGame;

/// <summary>Another player in a list of the arena: badge, name, defenders and their strength.</summary>
public abstract class FighterItem : Component
{
    public required Text Name, Power;
    public required Image Icon;
    public required Image[] IconList;

    /// <param name="left">The room that the cell keeps for itself before the badge; <paramref name="right"/> is that after
    /// the name.</param>
    protected Node Line(float left, float right, params ReadOnlySpan<Thing?> own) => new(GetType().Name,
    [
        this, At.Top(150, 0, 24), new RoundFill { Color = Hues.Cream, Radius = 28, Line = 4, LineColor = Lacquer.Sand.Lip },
        Icon = Skin.Picture(null, At.Left(116, left)),
        Name = RankItem.PlayerName(36, At.Inset(left + 128, 10, right, 88), Hues.Words, align: 0),
        ArenaLook.Team(At.BottomLeft(ArenaLook.TeamWidth, 64, left + 128, 18), out IconList),
        ArenaLook.Figure("fight", At.BottomLeft(250, 64, left + 414, 18), out Power),
        .. own,
    ]);

    protected void Show(string name, string power, Sprite? badge, List<UserPvpDefence>? lineup)
    {
        Name.Value = name;
        Power.Value = power;
        Icon.Sprite = badge;
        ArenaLook.ShowTeam(IconList, lineup);
    }
}

/// <summary>A line of the arena's board.</summary>
public sealed class ArenaRankItem : FighterItem
{
    public required Text Rank, Score;

    /// <summary>
    /// The place is 104 wide and starts at 12, so it ends at 116, where the badge begins.
    /// </summary>
    protected override Node Tree() => Line(left: 116, right: 220,
        Rank = Skin.Title("", 50, At.Left(104, 12)),
        Skin.Amount("ranks", Score = Skin.Label("", 44, At.Centre(0, 60)), At.Spot(Anchor.Right, 220, 60, x: -126)));

    public void Init(PvpTopUserInfo info)
    {
        Show(info.SplayerName, info.Spowerdefence, ArenaLook.BadgeFor(info.Credit), info.Lineup);
        Rank.Value = $"{info.rank}";
        Score.Value = $"{info.Credit}";
    }
}

/// <summary>A rival on offer.</summary>
public sealed class ArenaChallengeItem : FighterItem
{
    public required Text Score;
    public required Button challengeBtn;

    public PvpRivalInfo? Rival { get; private set; }

    /// <summary>
    /// Measured from the right edge, the key covers 18 to 234 and the score 250 to 406, so the name
    /// has to stop at 410.
    /// </summary>
    protected override Node Tree() => Line(left: 14, right: 410,
        ArenaLook.Figure("ranks", At.TopRight(156, 52, 250, 12), out Score),
        challengeBtn = Skin.Key("ui_arena_duel", Lacquer.Coral, At.Spot(Anchor.Right, 216, 108, x: -126), size: 40));

    /// <summary>
    /// Subscribed once at creation and reading Rival only at the click, so a later Init changes the
    /// opponent without adding a second handler. Init must have run before the first click.
    /// </summary>
    protected override void WhenCreated() => challengeBtn.Clicked += () => ArenaModule.Instance.Challenge(Rival!);

    public void Init(PvpRivalInfo info)
    {
        Rival = info;
        Show(info.SplayerName, info.Spowerdefence, ArenaLook.BadgeFor(info.Credit), info.def_lineup);
        Score.Value = $"{info.Credit}";
        // A null or empty line-up hides the key, as there is nobody to fight.
        challengeBtn.Node.Active = info.def_lineup is [_, ..];
    }
}

/// <summary>A duel of the last day, with the key for revenge where the defence was beaten.</summary>
public sealed class ArenahistoryItem : FighterItem
{
    static readonly Color Won = Color.Hex(0xE6F4D0), Lost = Color.Hex(0xFFE2D6);

    public required Text Count, TimeAgo, isWin;
    public required Button challengeBtn;

    protected override Node Tree() => Line(left: 14, right: 490,
        ArenaLook.Figure("clock", At.TopRight(200, 52, 286, 12), out TimeAgo),
        Count = Skin.Title("", 42, At.TopRight(240, 52, 18, 6)),
        isWin = Skin.Label("ui_arena_won", 36, At.BottomRight(240, 76, 18, 12), Hues.Quiet),
        challengeBtn = Skin.Key("ARENAREVENGE", Lacquer.Coral, At.BottomRight(240, 70, 18, 14), size: 32));

    public void Init(PvpHistoryInfo info)
    {
        bool won = info.battle_result;
        Show(info.RplayerName, info.Rpowerdefence, ArenaLook.Badge(info.Rrank), info.Rdeflineup);
        ArenaLook.ShowChange(Count, won, info.credit_diff);
        // A battle time ahead of the server's clock gives a negative age, such as 1000 - 1005 =
        // -5, which is shown as 0.
        TimeAgo.Value = TimeTools.Sec_to_dhm(Math.Max(0, TimeModule.Instance.CurSeverTimeStamp() - info.battle_time));
        Node.Get<RoundFill>()!.Color = won ? Won : Lost;
        if (!won) isWin.Value = "FAILURE";
        // The key and the result text share the bottom right corner, so just one of them is shown:
        // the key after a lost duel that is open to revenge and has defenders to fight, the text
        // otherwise.
        challengeBtn.Node.Active = !won && info is { revengeable: true, Rdeflineup: [_, ..] };
        isWin.Node.Active = !challengeBtn.Node.Active;
        challengeBtn.Clicked += () => ArenaModule.Instance.Avenge(info);
    }
}
