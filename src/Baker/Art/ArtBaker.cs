using Baker.Art.Packing;
using Baker.Art.Shelves;

namespace Baker.Art;

/// <summary>Paints every picture of the game. A new one is a drawing and a line on one of the shelves that files it under its path.</summary>
public static class ArtBaker
{
    public static readonly Job Job = new("resources/art", ["src/Baker/Art", "src/Shared/Pictures", .. SkillShelf.Tables, .. PosterShelf.Tables], Bake);

    static IEnumerable<(string, byte[])> Bake()
    {
        var catalogue = new Catalogue();
        IconShelf.Fill(catalogue);
        CardShelf.Fill(catalogue);
        BattleShelf.Fill(catalogue);
        SkillShelf.Fill(catalogue);
        PosterShelf.Fill(catalogue);
        ExploreShelf.Fill(catalogue);
        BenchShelf.Fill(catalogue);
        OrchardShelf.Fill(catalogue);
        FairShelf.Fill(catalogue);
        FrontShelf.Fill(catalogue);
        FightShelf.Fill(catalogue);
        JourneyShelf.Fill(catalogue);
        MarketShelf.Fill(catalogue);
        DrawShelf.Fill(catalogue);
        PackShelf.Fill(catalogue);
        ArenaShelf.Fill(catalogue);
        GrowthShelf.Fill(catalogue);
        WorldShelf.Props(catalogue);
        catalogue.Note(ArtIndex.Path, new ArtIndex(
            FigureShelf.Fill(catalogue), WorldShelf.Maps(catalogue), WorldShelf.Films(catalogue), WorldShelf.Shots(catalogue), WorldShelf.Machine(catalogue)));
        return catalogue.Bake();
    }
}
