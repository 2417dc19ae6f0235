/*
 * Builds the two ways a player appears on the tower boards: RankItem as a row and PodiumPlace as a
 * step for the leaders. Both come from a static Make, which creates the widgets and hangs them
 * into a node, and get their contents from Show, which can run again for another player.
 * PodiumPlace borrows PlayerName and FloorText from RankItem, so names and floors are treated
 * alike in both.
 */
namespace ZovGame;

/// <summary>A line of a tower's board: place, portrait, name and floor.</summary>
public sealed class RankItem : Component
{
    const int FirstHero = 6001;

    public required Text Name, Rank, Level;
    public required Image Icon;

    public static RankItem Make(Area at, Lacquer ground)
    {
        var item = new RankItem
        {
            Rank = Skin.Label("", 38, At.Left(176, 18)),
            Icon = Skin.Picture(null, At.Fill(-4)),
            Name = PlayerName(38, At.Inset(324, 0, 250), Hues.Words, align: 0),
            Level = Skin.Label("", 34, At.Right(220, 26), Hues.Quiet, align: 1),
        };
        // The place can also hold words, when RankWindow writes its unranked text there, so it may
        // break within its 176 units.
        item.Rank.Wrap = true;
        return item.On(at, new RoundFill { Color = ground.Face, Radius = 26, Line = 4, LineColor = ground.Lip }, item.Rank,
            new Node("Portrait", At.Spot(Anchor.Left, 92, 92, x: 258), new RoundFill { Color = Hues.Mist, Radius = 22 },
                new Node("Face", At.Fill(), new Mask { Radius = 22 }, item.Icon)),
            item.Name, item.Level);
    }

    /// <summary>Other people's text: neither markup nor a key to translate.</summary>
    public static Text PlayerName(float size, Area at, Color color, float align = 0.5f) =>
        new Text { Rich = false, Size = size, Color = color, Lettering = Lettering.Display, Align = align }.On(at);

    public static string FloorText(int level) => string.Format(LocalModule.Local("Tower026{0}"), level);

    public void Init(Ranked_info player)
    {
        Rank.Value = $"{player.rank}";
        Show(player.SplayerName, player.SiconPath, player.score);
    }

    /// <summary>
    /// Leaves Rank alone, because the window fills the player's own line through this method while
    /// the place comes with a separate reply.
    /// </summary>
    public void Show(string? name, string? portrait, int level)
    {
        var sprites = SpriteResMgr.Instance;
        Name.Value = name ?? "";
        // Without a portrait, or with one that yields no sprite, the row falls back to the picture
        // of hero 6001.
        Icon.Sprite = sprites.GetSprite(portrait ?? "") ?? sprites.GetSprite(CreatureData.Get(FirstHero).BigIconPath);
        Level.Value = FloorText(level);
    }
}

/// <summary>A step of the podium: the leader of the team on top, and on its front the player's name, floor and team.</summary>
public sealed class PodiumPlace : Component
{
    const float Width = 304;

    public required Text Name, Level;
    public required Image[] IconList;
    public required Node Top;

    public static PodiumPlace Make(int place, float x, float height, Lacquer metal)
    {
        var step = new PodiumPlace
        {
            Name = RankItem.PlayerName(32, At.Bottom(46, 136, 10), Hues.Words),
            Level = Skin.Label("", 30, At.Bottom(42, 96, 10)),
            IconList = [.. Enumerable.Range(0, GameController.Slots).Select(_ => Skin.Picture(null, Slot.CloseUp(66)))],
            Top = new(nameof(Top), At.Top(0)),
        };
        var faces = step.IconList.Select(icon =>
            new Node("Face", At.Centre(66, 66), new RoundFill { Color = Hues.Dusk, Radius = 16 }, new Mask { Radius = 16 }, icon));
        // The centre lies at half the height plus 10, so a step of any height stands 10 above the
        // edge: 284 gives 152. The delays are 0, 0.1 and 0.2 for places 3, 2 and 1, so the winner
        // pops up last.
        return step.On(At.Spot(Anchor.Bottom, Width, height, x: x, y: height / 2 + 10),
            new Plate { Lacquer = metal, Radius = 22, Gloss = false }, new Pop { Delay = 0.1f * (3 - place) },
            step.Top, Skin.Title($"{place}", 62, At.Spot(Anchor.TopLeft, 70, 76, x: 40, y: 22)),
            step.Name, step.Level, Skin.Row(At.Bottom(66, 24), 5, [.. faces]));
    }

    public void Show(Ranked_info? player)
    {
        Node.Active = false;
        if (player == null) return;
        Name.Value = player.SplayerName ?? "";
        Level.Value = RankItem.FloorText(player.score);
        // Empty and unknown ids become null instead of being dropped, so the faces keep their
        // slots: [0, 6001] hides the first face, and 6001, as the first hero found, is the leader.
        var team = (player.hero_id ?? []).Select(id => id > 0 && CreatureData.Has(id) ? CreatureData.Get(id) : null).ToList();
        foreach (var (slot, icon) in IconList.Index())
        {
            var hero = team.ElementAtOrDefault(slot);
            icon.Node.Parent!.Active = hero != null;
            if (hero != null) icon.SetHeroIcon(hero.BigIconPath);
        }
        // The step is reused from board to board, so the previous leader's figure has to go first.
        ObjTools.ClearChild(Top);
        if (team.Find(hero => hero != null) is { } leader)
            Skin.Figure(leader, At.Spot(Anchor.Bottom, 200, 250, x: 10, y: 126)).Node.Parent = Top;
        Node.Active = true;
    }
}
