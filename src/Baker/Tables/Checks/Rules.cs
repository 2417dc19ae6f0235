/*
 * Provides the vocabulary for checks on table rows and runs all the rule sets. CheckAll calls
 * Check on each set; there, Each, Named, Last, Neighbours and Unique pass rows to Visit, which
 * notes the row in visited and runs the rule. Inside the rule, helpers such as Within, Link and
 * Text end in Expect, which reports a failure at the visited row. Faults that belong to no single
 * row go through ExpectOf or straight into Problems. Exceptions thrown by a rule are kept in
 * stumbles until every set has run.
 */
using System.Text.RegularExpressions;
using Source = System.Runtime.CompilerServices.CallerArgumentExpressionAttribute;

namespace Baker.Tables.Checks;

/// <summary>
/// The words in which rules about content are written. A broken rule is reported at the row that is being visited,
/// and at the first column that the rule's own source text names; the parameter <c>of</c> carries that text.
/// </summary>
abstract class Rules(Content content)
{
    readonly List<(IRow Row, Exception Error)> stumbles = [];
    /// <summary>
    /// Set by Visit and read by Expect, so Expect belongs inside a visit. Visit does not put back
    /// the row before it: after a nested visit, Expect would report at the inner row.
    /// </summary>
    IRow? visited;

    protected Content Content => content;

    protected IEnumerable<CreatureData> Heroes => Rows<CreatureData>().Where(creature => IsHero(creature.ID));

    public static void CheckAll(Content content)
    {
        Rules[] all =
        [
            new LookRules(content), new SkillRules(content), new CreatureRules(content), new GrowthRules(content), new StageRules(content),
            new ItemRules(content), new ConstantRules(content), new EquipmentRules(content), new DrawRules(content), new TaskRules(content),
            new StoreRules(content), new IdlingRules(content), new WindowRules(content), new GuideRules(content), new TextRules(content),
        ];
        // Only exceptions inside a visit are caught; one thrown directly in Check ends the whole
        // run.
        foreach (var rules in all) rules.Check();
        // A rule stumbles over a broken link or a short list that another rule has reported; it is news only when none has.
        if (content.Problems.Count > 0) return;
        foreach (var (row, error) in all.SelectMany(rules => rules.stumbles))
            content.Complain(row, KeyColumn(row.GetType()), $"can't be checked: {error.Message}");
    }

    protected abstract void Check();

    /// <summary>
    /// 6199 is still a hero, 6200 is not. There is no lower bound.
    /// </summary>
    protected static bool IsHero(int creature) => creature <= 6199;

    /// <summary>
    /// Gives plain ints, which constant patterns such as [2000] and comparisons with int sequences
    /// need.
    /// </summary>
    protected static int[] Plain(Xint[] list) => Xint.ConvertArray(list);

    /// <summary>
    /// Both ends are included: Span(8, 14) gives seven numbers. A last below first gives none
    /// instead of throwing.
    /// </summary>
    protected static IEnumerable<int> Span(int first, int last) => Enumerable.Range(first, Math.Max(0, last - first + 1));

    /// <summary>
    /// Equal neighbours fail; an empty or single-valued sequence passes.
    /// </summary>
    protected static bool Rises(IEnumerable<int> values) => values.Zip(values.Skip(1)).All(pair => pair.First < pair.Second);

    /// <summary>
    /// Leaves out the derived rows, and so does Count; Each and Find take them in.
    /// </summary>
    protected IEnumerable<T> Rows<T>() where T : IRow => content[typeof(T)].Values.Cast<T>();

    protected int Count<T>() where T : IRow => content[typeof(T)].Count;

    /// <summary>
    /// An Xint is unwrapped first, so that the lookup is made with a plain int. Derived rows of
    /// different types share one dictionary, so a row of another type under the same number counts
    /// as not found.
    /// </summary>
    protected T? Find<T>(object key) where T : class, IRow =>
        key is Xint id ? Find<T>(id.Value) : content[typeof(T)][key] as T ?? (key is int number ? content.Derived.GetValueOrDefault(number) as T : null);

    /// <summary>
    /// Inside a visit the exception becomes a stumble of that row, so rules may use this without
    /// testing for null.
    /// </summary>
    protected T Get<T>(object key) where T : class, IRow => Find<T>(key) ?? throw new KeyNotFoundException($"{typeof(T).Name} has no row {key}");

    protected string English(string key) => Get<LanguageData>(key).english;

    protected void Each<T>(Action<T> rule) where T : IRow
    {
        foreach (var row in Rows<T>().Concat(content.Derived.Values.OfType<T>())) Visit(row, rule);
    }

    /// <summary>Visits every row but the first, with the row above it.</summary>
    protected void Neighbours<T>(Action<T, T> rule) where T : IRow
    {
        // The lower row of each pair is the visited one, so a fault is reported there.
        foreach (var (above, row) in Rows<T>().Zip(Rows<T>().Skip(1))) Visit(row, _ => rule(above, row));
    }

    /// <summary>Rows that code names by their keys, and what it takes for granted of them.</summary>
    protected void Named<T>(IEnumerable<object> keys, Action<T>? rule = null) where T : class, IRow
    {
        // A missing row can't be visited, so the problem is added directly, and the remaining keys
        // are still checked.
        foreach (object key in keys)
            if (Find<T>(key) is not { } row)
                content.Problems.Add(new(Content.FileOf(typeof(T)), 1, $"{key}", KeyColumn(typeof(T)), "is missing, and the game needs it"));
            else if (rule != null) Visit(row, rule);
    }

    protected void Last<T>(Action<T> rule) where T : IRow
    {
        ExpectOf<T>(Count<T>() > 0, "must have rows");
        // Last would throw on an empty table outside any visit, which the line above has already
        // reported.
        if (Count<T>() > 0) Visit(Rows<T>().Last(), rule);
    }

    protected void ExpectOf<T>(bool holds, string rule) where T : IRow => ExpectOf(typeof(T), holds, rule);

    protected void ExpectOf(Type table, bool holds, string rule)
    {
        if (!holds) content.Problems.Add(new(Content.FileOf(table), 1, "any", KeyColumn(table), $"the table {rule}"));
    }

    /// <summary>The keys count up without a gap.</summary>
    protected void Numbered<T>(int first = 1, int atLeast = 1, int atMost = int.MaxValue) where T : IRow
    {
        ExpectOf<T>(Count<T>() >= atLeast && Count<T>() <= atMost, $"must have {(atLeast == atMost ? "exactly" : "at least")} {atLeast} rows");
        // After one gap all later keys are off as well, so only the first is reported. With first
        // = 33031 and the keys 33031 and 33033, row 33033 is told that it must be 33032. The keys
        // must be ints, or the cast throws.
        foreach (var (key, due) in content[typeof(T)].Keys.Cast<int>()
            .Select((key, place) => (key, due: first + place)).Where(row => row.key != row.due).Take(1))
            content.Complain((T)content[typeof(T)][key]!, KeyColumn(typeof(T)), $"must be {due}: the keys count up without a gap");
    }

    /// <summary>No two rows give the same value; null takes a row out.</summary>
    protected void Unique<T>(Func<T, object?> value, string rule = "another row has the same", [Source(nameof(value))] string of = "") where T : IRow
    {
        HashSet<object> seen = [];
        // The first row with a value keeps it, and each later one with the same value is reported.
        foreach (var row in Rows<T>()) Visit(row, _ => Expect(value(row) is not { } given || seen.Add(given), rule, of));
    }

    protected void Expect(bool holds, string rule, [Source(nameof(holds))] string of = "")
    {
        if (holds) return;
        var table = visited!.GetType();
        // Takes the first name after a dot that is a public field of the row's type. From
        // "drop.IDArray.Length" that is IDArray; names such as Value or Any are passed over unless
        // the row has such a field. If none fits, the key column is used.
        string? column = Regex.Matches(of, @"\.(\w+)").Select(member => member.Groups[1].Value).FirstOrDefault(name => table.GetField(name) != null);
        content.Complain(visited, column ?? KeyColumn(table), rule);
    }

    /// <summary>
    /// Both ends are allowed. The caller's text is handed on in of; otherwise Expect would capture
    /// this method's own condition, which names no column.
    /// </summary>
    protected void Within(float value, float least, float most, [Source(nameof(value))] string of = "") =>
        Expect(value >= least && value <= most, $"{value} must be from {least} to {most}", of);

    protected void AtLeast(float value, float least, [Source(nameof(value))] string of = "") => Expect(value >= least, $"{value} must be at least {least}", of);

    /// <summary>
    /// Zero fails.
    /// </summary>
    protected void Positive(float value, [Source(nameof(value))] string of = "") => Expect(value > 0, $"{value} must be above 0", of);

    protected void Positive(Xfloat[] list, [Source(nameof(list))] string of = "") => Array.ForEach(list, value => Positive(value, of));

    /// <summary>
    /// Each bad entry is reported by itself. An empty list passes, so pair this with Filled or
    /// Length where entries are required.
    /// </summary>
    protected void Positive(Xint[] list, [Source(nameof(list))] string of = "") => Array.ForEach(list, value => Positive(value, of));

    protected void Is<T>(T value, T due, [Source(nameof(value))] string of = "") => Expect(Equals(value, due), $"must be \"{due}\"", of);

    protected void OneOf<T>(T value, T[] allowed, [Source(nameof(value))] string of = "") =>
        Expect(allowed.Contains(value), $"{value} must be one of {string.Join(", ", allowed)}", of);

    protected void Length(Array list, int due, [Source(nameof(list))] string of = "") =>
        Expect(list.Length == due, $"has {list.Length} entries instead of {due}", of);

    protected void Filled(Array list, [Source(nameof(list))] string of = "") => Expect(list.Length > 0, "must not be empty", of);

    protected void Filled(string text, [Source(nameof(text))] string of = "") => Expect(!string.IsNullOrWhiteSpace(text), "must not be empty", of);

    /// <summary>
    /// The group holds alternatives together: without it, "a|b" would anchor only the start of a
    /// and the end of b. Unlike $, \z also refuses a line break at the end.
    /// </summary>
    protected void Shaped(string text, string pattern, [Source(nameof(text))] string of = "") =>
        Expect(Regex.IsMatch(text, $@"^(?:{pattern})\z"), $"\"{text}\" must have the form {pattern}", of);

    protected void Link<T>(object key, [Source(nameof(key))] string of = "") where T : class, IRow
    {
        // A list is checked entry by entry, and an empty one passes.
        foreach (object one in key as Xint[] ?? new[] { key }) Expect(Find<T>(one) != null, $"{typeof(T).Name} has no row {one}", of);
    }

    /// <summary>A link for which 0 or an empty cell means none.</summary>
    protected void MayLink<T>(object key, [Source(nameof(key))] string of = "") where T : class, IRow
    {
        foreach (object one in key as Xint[] ?? new[] { key })
            if (one.ToString() is not ("0" or "")) Link<T>(one, of);
    }

    /// <summary>Reports a fault that was found elsewhere, if there is one.</summary>
    protected void NoFault(string? fault, [Source(nameof(fault))] string of = "") => Expect(fault == null, fault ?? "", of);

    /// <param name="room">How many letters of the English text fit its place.</param>
    protected void Text(string key, int room = int.MaxValue, [Source(nameof(key))] string of = "")
    {
        // The room is measured on the English text only, and a text of exactly that length still
        // fits.
        if (Find<LanguageData>(key) is not { } text) Expect(false, $"{Content.TextsFile} has no key \"{key}\"", of);
        else Expect(text.english.Length <= room, $"\"{text.english}\" is longer than the {room} letters that fit", of);
    }

    /// <summary>
    /// The first column of the schema is taken as the key, and is where faults without a column of
    /// their own are shown.
    /// </summary>
    static string KeyColumn(Type table) => Schema.Columns(table)[0].Name;

    void Visit<T>(T row, Action<T> rule) where T : IRow
    {
        try
        {
            visited = row;
            rule(row);
        }
        catch (Exception error)
        {
            // An exception skips the rest of the rule for this row only; the next rows are still
            // visited.
            stumbles.Add((row, error));
        }
    }
}
