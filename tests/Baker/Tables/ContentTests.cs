/*
 * Feeds the baker content with one thing wrong and checks that the bake stops with a problem that
 * names the right place. The tests wrap TableBaker.ReadFile in a function that changes the text of
 * a file on its way in, so the files on disk stay as they are. Problems runs the bake and returns
 * what it complained of, and WithCell changes a single cell. The last two tests cover input that
 * must pass: other line ends and missing translations.
 */
using System.Globalization;
using Baker.Tables;
using CsvHelper;

namespace Baker.Tests;

/// <summary>Slips of designers and translators, each made in a copy of the real content.</summary>
public class ContentTests
{
    /// <summary>
    /// The cases give sheet, row, column, the slip and words from the message. Some slips cannot be
    /// read at all, such as "1,5" for a number; others are well formed and clash with a rule or
    /// another row, such as 1029, which no row has. A new rule in the baker deserves a case here.
    /// </summary>
    [Theory]
    [InlineData("tables/CreatureData", "6002", "HPScale", "1,5", "no plain number")]
    [InlineData("tables/CreatureData", "6002", "Career", "2.0", "no whole number")]
    [InlineData("tables/CreatureData", "6002", "Repel", "yes", "no flag")]
    [InlineData("tables/ItemData", "1001", "ItemType", "Diamonds", "no member")]
    [InlineData("tables/DropData", "30002", "NumArray", "1|", "no whole number")]
    [InlineData("tables/CreatureData", "6002", "Career", "8", "from 1 to 7")]
    [InlineData("tables/CreatureData", "6002", "SkillGroupArray", "1021|1029|0|0", "no row 1029")]
    [InlineData("tables/CreatureData", "6002", "SkillGroupArray", "1022|1021|0|0", "energy")]
    [InlineData("tables/CreatureData", "6002", "Name", "creatur_6002", "no key")]
    [InlineData("tables/SkillData", "101101", "PosArray", "0|0|0|0", "entries instead")]
    [InlineData("tables/CreatureDisplayData", "1", "Color", "red", "form")]
    [InlineData("tables/FloorFightData", "7", "EnimyDGroupTag", "9999", "no enemy group")]
    [InlineData("tables/FloorFightData", "7", "EnimyStarAdd", "11", "no stats")]
    [InlineData("tables/FloorFightData", "7", "EnimyLevelAdd", "700000", "levels must be")]
    [InlineData("tables/FloorFightData", "7", "GoldSecond", "x*100", "plain whole number")]
    [InlineData("tables/DisPatchData", "37", "RequiredOccupation", "7", "no party")]
    [InlineData("tables/DustFightData2", "40", "MapID", "3401", "no row 3401")]
    [InlineData("tables/AdventurePlayData", "1", "date6", "6009", "no row 6009")]
    [InlineData("tables/DropData", "30219", "IDArray", "30219", "leads back")]
    [InlineData("tables/DropData", "30219", "IDArray", "6001", "needs a star")]
    [InlineData("tables/BoxData", "2101", "dropID", "30101", "outside the hero draw")]
    [InlineData("tables/IndexData", "36001", "IDArray", "6999", "maps, creatures or items")]
    [InlineData("tables/ItemData", "1140", "MaxID", "419999", "six digits")]
    [InlineData("tables/ThemeData", "33042", "Index", "13", "must be")]
    [InlineData("tables/AdventurePlayData", "1", "date2", "7001", "page of the bosses")]
    [InlineData("tables/Parameter", "27", "Data", "2000", "20000")]
    [InlineData("tables/CreatureData", "6002", "SkillGroupArray", "1022|1022|0|0", "cut-in")]
    [InlineData("tables/SoundData", "bgm_fight_3", "loop", "false", "must be")]
    [InlineData("tables/ItemData", "1007", "MinID", "2000", "overlaps")]
    [InlineData("tables/CreatureLevelData", "20", "CostID", "100 * x", "may only hold")]
    [InlineData("tables/CreatureLevelData", "20", "CostID", "100x", "lacks an operator")]
    [InlineData("tables/CreatureLevelData", "20", "CostID", "900*LN(1/x)", "no number at level 20")]
    [InlineData("tables/MathFormulaData", "2", "Formula", "100*x+1/(137-x)", "no number at level 137")]
    [InlineData("tables/PhysiqueStarData2", "203", "HpParameterArray", "20000000|1.03|0|0", "ten million")]
    [InlineData("tables/ConfigData", "TenPayCostID", "Int", "27", "diamonds")]
    [InlineData("tables/ArenaSeason", "3", "StartTime", "2026-03-02 00:00:00", "day after")]
    [InlineData("tables/LuckyDrawSeason", "2", "end", "20260231", "must be a day")]
    [InlineData("tables/AchievementTask", "2", "GemsNum", "10,20", "entries instead")]
    [InlineData("tables/AchievementTask", "3", "TaskProgress", "5,10,15,20,30,45,60,80", "heroes than there are")]
    [InlineData("tables/DailyTask", "17", "TaskProgress", "5", "fewer tries")]
    [InlineData("tables/StoreData", "11", "CostType", "advert", "one of")]
    [InlineData("tables/TreeData", "50002", "NextID", "50001", "leads back")]
    [InlineData("tables/FrameData", "HeroListUI", "LayerIndex", "2", "must be")]
    [InlineData("tables/LogicData", "101", "ConditionValueArray", "7", "must be due")]
    [InlineData("texts", "Floor {0}", "english", "Floor", "placeholders")]
    public void ASlipStopsTheBakeAndIsNamedByFileRowAndColumn(string sheet, string row, string column, string slip, string words)
    {
        string file = sheet + ".csv";
        // Without translations, or each of them would complain of a changed English text first.
        var problems = Problems(path =>
            path == file ? WithCell(path, row, column, slip) : path.StartsWith("languages") ? "key,text" : TableBaker.ReadFile(path));
        // Other problems may turn up beside the expected one, since a slip can break several rules
        // at once.
        Assert.Contains(problems, problem => (problem.File, problem.Row, problem.Column) == (file, row, column) && problem.Message.Contains(words));
    }

    [Theory]
    [InlineData("tables/BoxData.csv", "boxID,DropID,desc", "(1): error: row of names, column dropID: the first line")]
    [InlineData("tables/BoxData.csv", "boxID,dropID,desc\n1,2,\"a\nb\"\n01,2,", "(4): error: row 01, column boxID: the key is there twice")]
    [InlineData("tables/BoxData.csv", "boxID,dropID,desc\n1,2", "(2): error: row 1, column dropID: the line has 2 cells")]
    [InlineData("tables/BoxData.csv", "boxID,dropID,desc\n1,2,a \"box\"", "(2): error: row 1, column desc: a quotation mark")]
    [InlineData("tables/UnlockData.csv", "UnlockID,Title,Image,Level,ShowLevel", "(1): error: row 60001, column UnlockID: is missing")]
    [InlineData("languages/German.csv", "key,text\nFloor {0},Etage {1}", "(2): error: row Floor {0}, column text: must have the placeholders")]
    [InlineData("languages/German.csv", "key,text\nFlor {0},Etage {0}", "(2): error: row Flor {0}, column key: is not in texts.csv")]
    [InlineData("languages/German.csv", "key,text\nOK,F\uFFFDr\ncancel,F\uFFFDr", "(2): error: row any, column text: the file must be saved in UTF-8")]
    public void ABrokenFileIsOneErrorWithItsLine(string file, string text, string error) =>
        Assert.StartsWith($"content/{file}{error}", Assert.Single(Problems(path => path == file ? text : TableBaker.ReadFile(path))).ToString());

    /// <summary>
    /// The blame depends on what is wrong: an unknown column name falls on Name, a value that
    /// cannot be read on Value, and one that is read but out of range, like 9 for a Career from 1
    /// to 7, on the column itself.
    /// </summary>
    [Theory]
    [InlineData("Carrer", "3", "Name")]
    [InlineData("Career", "three", "Value")]
    [InlineData("Career", "9", "Career")]
    public void ADerivedRowIsHeldToTheRulesOfItsTable(string changed, string value, string blamed)
    {
        const string file = "tables/ModifyExcelData.csv";
        // The row is appended to the text as it stands, so the table has to end with a line break.
        // It derives 6500 from creature 6002 with one column changed.
        var problem = Assert.Single(Problems(path =>
            TableBaker.ReadFile(path) + (path == file ? $"6500,CreatureData,6002,,0,,,0,,,0,,,0,,{changed},0,{value}" : "")));
        // The problem is placed in the file where the derived row was written, not in
        // CreatureData.
        Assert.Equal((file, "6500", blamed), (problem.File, problem.Row, problem.Column));
    }

    [Theory]
    [InlineData("38650")]
    [InlineData("38654")]
    public void AGroupThatCodeFallsBackOnIsMissedEvenWhenNoTableNamesIt(string group) =>
        Assert.Contains(group, Assert.Single(Problems(path => TableBaker.ReadFile(path).Replace(group, "38000"))).Message);

    [Fact]
    public void LineEndsOfWindowsChangeNothing()
    {
        static byte[] Texts(Func<string, string> read) => TableBaker.Bake(new(read)).Single(entry => entry.Name == "LanguageData.bytes").Bytes;
        // Compares the baked bytes, so a carriage return left in any text would show. The
        // replacement relies on ReadFile giving bare line feeds.
        Assert.Equal(Texts(TableBaker.ReadFile), Texts(path => TableBaker.ReadFile(path).Replace("\n", "\r\n")));
    }

    [Fact]
    public void ATextWithoutTranslationIsBakedInEnglishAndReported()
    {
        // German has one translation, one empty text and no rows for the rest, and none of that
        // may stop the bake.
        var content = new Content(path => path == "languages/German.csv" ? "key,text\nOK,Gut\nFloor {0}," : TableBaker.ReadFile(path));
        var texts = Codec.Read<Dictionary<string, LanguageData>>(TableBaker.Bake(content).Single(entry => entry.Name == "LanguageData.bytes").Bytes);
        Assert.Equal(("Gut", texts["Floor {0}"].english), (texts["OK"].German, texts["Floor {0}"].German));
        // Japanese still comes from its own file, so the English text stands in for the language
        // that lacks one and not for the others.
        Assert.NotEqual(texts["Floor {0}"].english, texts["Floor {0}"].Japanese);
        Assert.Contains("German,Floor {0},", Translations.Report(content));
        Assert.DoesNotContain("German,OK,", Translations.Report(content));
    }

    /// <summary>
    /// A bake that goes through fails the test here, as does an exception of another type.
    /// </summary>
    static IReadOnlyList<Problem> Problems(Func<string, string> read) => Assert.Throws<ContentException>(() => TableBaker.Bake(new(read))).Problems;

    /// <summary>
    /// Parses and writes the table anew instead of replacing text, so the change hits exactly one
    /// cell even where the same value occurs elsewhere.
    /// </summary>
    static string WithCell(string file, string row, string column, string cell)
    {
        using var csv = new CsvParser(new StringReader(TableBaker.ReadFile(file)), CultureInfo.InvariantCulture);
        List<string[]> lines = [];
        while (csv.Read()) lines.Add(csv.Record!);
        // A case with an unknown row, a doubled row or an unknown column throws here, so it cannot
        // pass by changing nothing.
        lines.Single(line => line[0] == row)[Array.IndexOf(lines[0], column)] = cell;
        // Quotes all cells and doubles the quotation marks inside them, so a slip like "1,5" or
        // "10,20" stays one cell instead of shifting the columns after it.
        return string.Join('\n', lines.Select(line => string.Join(',', line.Select(text => $"\"{text.Replace("\"", "\"\"")}\""))));
    }
}
