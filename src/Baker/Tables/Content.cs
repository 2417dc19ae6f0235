/*
 * Reads the content folder into rows and remembers for each row the file, line and key that it
 * came from. The constructor does all the work: ReadTable and ReadTexts fill the tables through
 * Lines, which sorts out malformed lines, and DeriveRows then makes the rows of the overrides.
 * Mistakes in the content don't throw but gather in Problems, so one run can show many of them.
 * Later checks add theirs through Complain.
 */
using System.Collections;
using System.Globalization;
using CsvHelper;
using CsvHelper.Configuration;
using ZovFramework;

namespace Baker.Tables;

/// <summary>The tables and texts as rows, with the place that each came from and whatever was found wrong with them.</summary>
public sealed class Content
{
    public const string TextsFile = "texts.csv";

    readonly Func<string, string> read;
    readonly Dictionary<Type, IDictionary> tables = [];
    /// <summary>
    /// Complain looks a row up here and throws if it is unknown, so whatever makes a row must also
    /// enter its place.
    /// </summary>
    readonly Dictionary<IRow, (string File, int Line, string Key)> places = [];

    /// <param name="read">Gives the text of a file by its path in the content folder.</param>
    public Content(Func<string, string> read)
    {
        this.read = read;
        foreach (var table in Schema.Tables) tables[table] = table == typeof(LanguageData) ? ReadTexts() : ReadTable(table);
        CodeTexts = [.. Lines("code-texts.csv", "key").Select(line => line.Cells[0])];
        // Overrides build on rows of other tables, so they wait until all of these were read
        // without a problem. After one, Derived stays empty.
        if (Problems.Count == 0) DeriveRows();
    }

    public List<Problem> Problems { get; } = [];

    /// <summary>The keys of the texts that code asks for by name.</summary>
    public HashSet<string> CodeTexts { get; }

    /// <summary>Texts that are baked in English for want of a translation.</summary>
    public List<(string Language, string Key)> Untranslated { get; } = [];

    /// <summary>The rows that overrides make, by their ids.</summary>
    public Dictionary<int, IRow> Derived { get; } = [];

    /// <summary>The dictionary from key to row that becomes a table's file.</summary>
    public IDictionary this[Type table] => tables[table];

    public static string FileOf(Type table) => table == typeof(LanguageData) ? TextsFile : $"tables/{table.Name}.csv";

    public void Complain(IRow row, string column, string message) => Problems.Add(new(places[row].File, places[row].Line, places[row].Key, column, message));

    IDictionary ReadTable(Type table)
    {
        var file = FileOf(table);
        var columns = Schema.Columns(table);
        var rows = (IDictionary)Activator.CreateInstance(Schema.RootOf(table))!;
        // Lines passes on just the lines with one cell for each column, so Zip pairs them all and
        // cuts nothing off.
        foreach (var (line, cells) in Lines(file, [.. columns.Select(column => column.Name)]))
        {
            var row = (IRow)Activator.CreateInstance(table)!;
            foreach (var (column, cell) in columns.Zip(cells))
                try
                {
                    column.SetValue(row, Cells.Parse(cell, column.FieldType));
                }
                catch (FormatException error)
                {
                    // The field keeps its default and the loop goes on, so all bad cells of a line
                    // are reported together. The row stays in the table, but a problem is now on
                    // record.
                    Problems.Add(new(file, line, cells[0], column.Name, error.Message));
                }
            // The first column is the key, in its parsed form.
            rows[columns[0].GetValue(row)!] = row;
            places[row] = (file, line, cells[0]);
        }
        return rows;
    }

    Dictionary<string, LanguageData> ReadTexts()
    {
        Dictionary<string, LanguageData> texts = [];
        // Makes the text, enters it under its key and notes its place, all in one assignment. The
        // languages below need the finished dictionary to look their keys up.
        foreach (var (line, cells) in Lines(TextsFile, "key", "english"))
            places[texts[cells[0]] = new() { key = cells[0], english = cells[1] }] = (TextsFile, line, cells[0]);
        foreach (var language in Schema.Columns(typeof(LanguageData)).Where(column => column.Name is not ("key" or "english")))
        {
            string file = $"languages/{language.Name}.csv";
            // Lines with a blank text are left out before the checks, so an untranslated line is
            // no problem, not even when its key is unknown.
            foreach (var (line, cells) in Lines(file, "key", "text").Where(line => !string.IsNullOrWhiteSpace(line.Cells[1])))
                if (!texts.TryGetValue(cells[0], out var text)) Problems.Add(new(file, line, cells[0], "key", $"is not in {TextsFile}"));
                else if (!Translations.KeepsMarks(text.english, cells[1])) Problems.Add(new(file, line, cells[0], "text", Translations.Rule));
                else language.SetValue(text, cells[1]);
            // What is still null had no line, a blank one or one that was refused above. It gets
            // the English text, so no language is left without a value, and goes on the list of
            // the untranslated.
            foreach (var text in texts.Values.Where(text => language.GetValue(text) == null))
            {
                language.SetValue(text, text.english);
                Untranslated.Add((language.Name, text.key));
            }
        }
        return texts;
    }

    void DeriveRows()
    {
        var overrides = (Dictionary<int, ModifyExcelData>)tables[typeof(ModifyExcelData)];
        foreach (var (id, change) in overrides)
            try
            {
                var module = new ModifyExcelModule(overrides.GetValueOrDefault, (table, key) => tables[table][key], error => Complain(change, "Name", error));
                var row = (IRow)module.Derive(change);
                // A derived row shares the number of its override, so that number must be free in
                // the table that the row belongs to.
                if (tables[row.GetType()].Contains(id)) Complain(change, "ID", $"{change.Data} has a row of this key itself");
                // The row goes into Derived and not into its table. It takes over the place of its
                // override, so a later complaint about it points to the line that can be edited.
                places[Derived[id] = row] = places[change];
            }
            catch (OverrideException error)
            {
                Complain(change, error.Column, error.Message);
            }
    }

    /// <summary>The lines below the head that have one cell for each column and a key of their own.</summary>
    List<(int Line, string[] Cells)> Lines(string file, params string[] columns)
    {
        // With one kind of line break, counting \n gives the line numbers here and below.
        string text = read(file).Replace("\r\n", "\n");
        int unreadable = text.IndexOf('\uFFFD');
        if (unreadable >= 0)
            Problems.Add(new(file, text.AsSpan(0, unreadable).Count('\n') + 1, "any", columns[^1], "the file must be saved in UTF-8"));

        bool badQuotes = false;
        using var csv = new CsvParser(new StringReader(text),
            new CsvConfiguration(CultureInfo.InvariantCulture) { BadDataFound = _ => badQuotes = true });
        string[] head = csv.Read() ? csv.Record! : [];
        if (!head.SequenceEqual(columns))
        {
            // Finds the first name that differs. For the columns a, b, c the head a, x, c blames
            // b, and the head a, b blames the missing c. The surplus names of the head are
            // appended so that a, b, c, d can blame d.
            string column = columns.Concat(head.Skip(columns.Length)).ElementAt(head.AsSpan().CommonPrefixLength(columns));
            Problems.Add(new(file, 1, "of names", column, $"the first line must be {string.Join(',', columns)}"));
            return [];
        }
        List<(int, string[])> lines = [];
        // The parser's callback sets badQuotes while a line is read, so it must be cleared after
        // each one, or the lines that follow would be blamed too.
        for (HashSet<string> keys = []; csv.Read(); badQuotes = false)
        {
            string[] cells = csv.Record!;
            int line = csv.RawRow - cells.Sum(cell => cell.Count('\n'));
            // The last column that the line still has a cell for: 3 cells of 5 columns give the
            // third, 7 cells the fifth.
            string last = columns[Math.Min(cells.Length, columns.Length) - 1];
            if (badQuotes) Problems.Add(new(file, line, cells[0], last, "a quotation mark in this line is out of place"));
            else if (cells.Length != columns.Length)
                Problems.Add(new(file, line, cells[0], last, $"the line has {cells.Length} cells instead of {columns.Length}"));
            // 007 and 7 are one key.
            else if (!keys.Add(columns[0] != "key" && int.TryParse(cells[0], out int number) ? $"{number}" : cells[0]))
                Problems.Add(new(file, line, cells[0], columns[0], "the key is there twice"));
            else lines.Add((line, cells));
        }
        return lines;
    }
}
