/*
 * Builds and fills the strip that names the two players of an arena fight. Make lays out both
 * halves, the player's on the left and the rival's as its mirror image on the right, and Show
 * writes names and pictures into them later. The rival is taken from ArenaModule; when it has
 * none, the strip stays as Make left it.
 */
namespace ZovGame;

/// <summary>The two players of an arena fight, face to face.</summary>
public sealed class Duellists : Component
{
    /// <summary>
    /// Stands in for a rival's picture whose path is empty or leads to no sprite.
    /// </summary>
    const string Faceless = "Images/l_icon/creature_icon/icon_essac";
    const float FaceSide = 112;

    public required Text ArenaSelfName, ArenaOtherName;
    public required Image Myicon, Othericon;

    /// <summary>For a place about 130 high.</summary>
    public static Duellists Make(Area at)
    {
        var pair = new Duellists { ArenaSelfName = Name(0), ArenaOtherName = Name(1), Myicon = Face(), Othericon = Face() };
        return pair.On(at,
            Side(0, Lacquer.Sky, pair.Myicon, pair.ArenaSelfName),
            Side(1, Lacquer.Coral, pair.Othericon, pair.ArenaOtherName),
            Skin.Icon("fight", At.Centre(120, 120)));

        static Image Face()
        {
            // Anchor and pivot share the middle of the lower edge, so the picture keeps its foot
            // in place when ShowFace scales or mirrors it.
            var foot = Anchor.Bottom.Share;
            return Slot.Part(new Area { AnchorMin = foot, AnchorMax = foot, Pivot = foot });
        }
    }

    /// <summary>A revenge goes before the rival who was picked from the list.</summary>
    public void Show()
    {
        var arena = ArenaModule.Instance;
        if (arena.CurChallengeHistory is { } revenge) Show(revenge.RplayerName, revenge.RiconPath);
        else if (arena.OtherInfo is { } rival) Show(rival.SplayerName, rival.SiconPath);
    }

    // Players' names are neither keys nor markup.
    static Text Name(int side) => new Text { Size = 38, Lettering = Lettering.Edged, Rich = false, Align = side }
        .On(side == 0 ? At.Inset(140, 0, 56, 6) : At.Inset(56, 0, 140, 6));

    static Node Side(int side, Lacquer lacquer, Image face, Text name)
    {
        // 1 on the left and -1 on the right, so that the same 66 moves either face towards the
        // middle.
        int inwards = 1 - 2 * side;
        return new(side == 0 ? "Self" : "Other",
            new Area { AnchorMin = new(side / 2f, 0.5f), AnchorMax = new((side + 1) / 2f, 0.5f), SizeDelta = new(-16, 84) },
            new Plate { Lacquer = lacquer, Lip = 8, Catches = false },
            name,
            new RoundFill { Color = lacquer.Light, Radius = 24, Line = 5, Catches = false }
                .On(At.Spot(new(side, 0.5f), FaceSide, FaceSide, x: 66 * inwards, y: 6), new Mask { Radius = 24 }, face));
    }

    void Show(string? rival, string? rivalIcon)
    {
        ArenaSelfName.Value = DataModule.Name;
        ArenaOtherName.Value = rival ?? "";
        ShowFace(Myicon, DataModule.IconPath, facing: 1);
        // The path comes from another player, and may name anything or nothing.
        bool known = !string.IsNullOrEmpty(rivalIcon) && Stage.Assets.Peek<Sprite>(rivalIcon) != null;
        ShowFace(Othericon, known ? rivalIcon! : Faceless, facing: -1);

        static void ShowFace(Image face, string path, int facing)
        {
            face.SetPicture(path);
            // Fits by width alone: a picture 224 wide is scaled to 0.5, and the rival's to -0.5
            // across, which turns him to face the player. The lower limit of 1 avoids a division
            // by zero.
            float fit = FaceSide / Math.Max(face.Node.Area!.Width, 1);
            face.Node.Scale = new(fit * facing, fit, 1);
        }
    }
}
