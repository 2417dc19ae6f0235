namespace ZovGame;

/// <summary>What the arena's windows show alike: badges, a team's faces and a season's dates.</summary>
static class ArenaLook
{
    const float FaceSize = 64, FaceGap = 6;

    public const float TeamWidth = 4 * FaceSize + 3 * FaceGap;

    public static Sprite? Badge(int id) => SpriteResMgr.Instance.GetSprite(ConfigInGame.Arena_path + id);

    public static Sprite? BadgeFor(float credit) => Badge(ArenaModule.Instance.BadgeOf(credit));

    public static Node Team(Area at, out Image[] faces)
    {
        faces = [.. Enumerable.Range(0, GameController.Slots).Select(_ => Skin.Picture(null, Slot.CloseUp(FaceSize)))];
        return Skin.Row(at, FaceGap, [.. faces.Select(face => new Node("Face", At.Centre(FaceSize, FaceSize),
            new RoundFill { Color = Hues.Mist, Radius = 16, Catches = false }, new Mask { Radius = 16 }, face))]);
    }

    public static void ShowTeam(Image[] faces, List<UserPvpDefence>? lineup)
    {
        foreach (var (slot, face) in faces.Index())
        {
            int creature = lineup?.ElementAtOrDefault(slot)?.id ?? 0;
            face.Node.Active = creature != 0 && CreatureData.Has(creature);
            if (face.Node.Active) face.SetSmallIconWithConfigId(creature);
        }
    }

    /// <summary>A sign with its number to the right of it.</summary>
    public static Node Figure(string icon, Area at, out Text number) =>
        new("Figure", at, Skin.Icon(icon, At.Left(46)), number = Skin.Label("", 32, At.Inset(54), align: 0));

    /// <summary>What a duel did to the credit. Whoever has none to lose is not shown a loss.</summary>
    public static void ShowChange(Text text, bool won, float size)
    {
        int change = (int)MathF.Round(size);
        text.Value = change == 0 ? "0" : $"{(won ? '+' : '-')}{change}";
        text.Color = change == 0 ? Color.White : won ? Lacquer.Leaf.Face : Lacquer.Coral.Face;
    }

    /// <summary>First and last day as the player's language writes them; nothing for a season without a row.</summary>
    public static string Dates(int season)
    {
        if (!ArenaSeason.Has(season)) return "";
        var row = ArenaSeason.Get(season);
        return TimeTools.Period(row.StartTime, row.EndTime);
    }

    /// <summary>One cell a frame, so that a long list does not stall its window's entrance.</summary>
    public static IEnumerator<Wait> Fill<TCell, TEntry>(Node list, TCell template, List<TEntry> entries, Action<TCell, TEntry> show)
        where TCell : Component
    {
        foreach (var entry in entries)
        {
            var cell = template.Copy(list);
            cell.Node.Active = true;
            show(cell, entry);
            yield return Wait.Frame;
        }
    }

    /// <summary>A reply that outlives its window is dropped.</summary>
    public static Action<Json> WhileOpen<T>(this ZovFrame window, Action<T> show) => reply =>
    {
        if (window.Exists()) show(reply.To<T>());
    };
}
