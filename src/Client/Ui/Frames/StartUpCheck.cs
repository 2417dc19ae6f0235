/*
 * Rehearses the game's content on a stage without a screen and gathers faults as text. Run
 * prepares that stage and logs what Faults returns, which joins three sources: the templates, the
 * clips named by the window table and the sounds of the sound table. A template is really built,
 * and then each component in its tree is checked by type. Faults are collected and not thrown, so
 * one run reports as many as it can.
 */
using System.Text.RegularExpressions;

namespace ZovFramework;

/// <summary>
/// Builds every template and names what a player would find missing. The layers of windows are checked when the tables are baked.
/// </summary>
public sealed class StartUpCheck(Assets assets)
{
    /// <summary>Keys are one word; what has spaces, or begins with a digit or a sign, is a ready text.</summary>
    static readonly Regex KeyLike = new(@"^[A-Za-z][\w{}]+$");

    /// <summary>
    /// English texts count as well as keys, so a label whose value is already an English text is
    /// not reported.
    /// </summary>
    readonly HashSet<string> texts = [.. LanguageData.All.SelectMany(row => new[] { row.key, row.english })];

    /// <summary>Logs every fault. It does so on a stage of its own, so call it before the game's is made.</summary>
    public static void Run()
    {
        using var rehearsal = new Headless(new(DateTime.UnixEpoch));
        Boot.Prepare(rehearsal.Stage);
        foreach (string fault in new StartUpCheck(rehearsal.Stage.Assets).Faults()) Log.Error(fault);
    }

    public List<string> Faults() =>
    [
        .. assets.Templates.ToArray().SelectMany(Of),
        .. FrameData.All.SelectMany(Of),
        .. from row in SoundData.All where row.sound != ""
            && assets.Peek<Sound>(row.sound) == null select $"SoundData: there is no Sound at \"{row.sound}\"",
    ];

    /// <summary>
    /// One broken template must not end the run, so an exception while building becomes a fault
    /// like the others.
    /// </summary>
    public IEnumerable<string> Of(Template template)
    {
        List<string> faults = [];
        // Listens before Make, because assets are looked up during the building.
        assets.Missed += Note;
        try
        {
            var tree = template.Make();
            // The list is spread out in full before it is added. Should a check raise Missed, Note
            // would otherwise change faults in the middle of AddRange.
            faults.AddRange([.. Assets.Faults(tree),
                .. from part in tree.AllBelow<Component>() from fault in Of(part) select $"{part.Node.Path}: {fault}"]);
            // Only a template that the window table names has to be a window; rows and keys may
            // have other roots.
            if (tree.Get<ZovFrame>() == null && FrameData.All.Any(row => row.PrefabPathFile == template.Path))
                faults.Add("its root is no window");
        }
        catch (Exception error)
        {
            faults.Add($"can't be built: {error.Message}");
        }
        // Must run for each template, or a later one's missing assets would also be noted in this
        // list.
        assets.Missed -= Note;
        // One missing asset may be asked for many times in a tree, and is named once.
        return faults.Distinct().Select(fault => $"{template.Path}: {fault}");

        void Note(Type type, string path) => faults.Add($"there is no {type.Name} at \"{path}\"");
    }

    /// <summary>
    /// An empty path means that the window has no such clip. For the others Peek gives null if
    /// nothing is there, and the first event is compared by its method's name.
    /// </summary>
    public IEnumerable<string> Of(FrameData row) =>
        from path in new[] { row.StartAnim, row.EndAnim }
        where path != ""
        let fault = assets.Peek<Clip>(path) switch
        {
            null => "is missing",
            { Events: [{ Operation: not nameof(ZovFrame.Callback) }, ..] } => $"must have \"{nameof(ZovFrame.Callback)}\" as its first event",
            _ => null,
        }
        where fault != null
        select $"{row.FrameType}: the clip \"{path}\" {fault}";

    /// <summary>
    /// The first arm that fits decides, so narrow cases stand before wide ones and a part gets
    /// faults from one arm only. "ui_last_wave" looks like a key and is searched for; "Watch now"
    /// has a space and passes as ready text. Clip events are matched by name against public methods
    /// of the components on the player's own node, so renaming or hiding such a method shows up
    /// here.
    /// </summary>
    IEnumerable<string> Of(Component part) => part switch
    {
        TextEx { Localization: true, storekey: var key } when KeyLike.IsMatch(key) && !texts.Contains(key) => [$"there is no text \"{key}\""],
        TextEx { UseStyle: true, Style: var style } when assets.Peek<Template>(TextEx.Styles + style) == null =>
            [$"there is no style \"{style}\""],
        ButtonSound press => Unknown(press.PressDownEventKey, press.PressUpEventKey),
        ToggleSound toggle => Unknown(toggle.On, toggle.Off),
        Animator { Motions: { } motions } when motions.Find(motions.First) == null => [$"there is no motion \"{motions.First}\""],
        ClipPlayer { Starts: true, Clips: [] } => ["there is no clip to start with"],
        ClipPlayer player => from clip in player.Clips
                             from call in clip.Events
                             where player.Node.Components.All(listener => listener.GetType().GetMethod(call.Operation) == null)
                             select $"nobody hears \"{call.Operation}\" of the clip \"{clip.Name}\"",
        _ => [],
    };

    /// <summary>
    /// An empty key means that no sound is wanted.
    /// </summary>
    static IEnumerable<string> Unknown(params string[] sounds) =>
        from key in sounds where key != "" && !SoundData.Has(key) select $"there is no sound \"{key}\"";
}
