/*
 * Shows a popup grid of languages: Show opens it, and Init makes one copy of the item template for
 * each entry of LocalModule's langDic and keeps it in items, in the dictionary's order.
 */
namespace ZovGame;

/// <summary>The twelve languages, each under its own name.</summary>
[Template("Prefabs/ui/LanguageFrame")]
public sealed class LanguageFrame : Popup
{
    public required ItemLanguage itemTemplate;
    public required Node content;

    public Button closeBtn => Cross;
    public List<ItemLanguage> items { get; } = [];

    protected override (string, string)? Quip => ("ribbert", "ui_language_quip");

    protected override Node Tree() => Frame("ui_settings_language",
        content = new("content", At.Top(0), new ToggleGroup(),
            new Grid { Cell = new(394, 128), Gap = new(28), Columns = 2, Align = 0.5f, Fits = true },
            itemTemplate = Template.Make<ItemLanguage>()));

    public static void Show() => ShowFrame(FrameEnum.LanguageFrame, [FrameEnum.LanguageFrame]);

    public override void Init(object[] objects)
    {
        foreach (var (language, name) in LocalModule.Instance.langDic)
        {
            // The copy joins the list first, so that items[^1] on the next line is the entry just
            // made.
            items.Add(itemTemplate.Copy());
            items[^1].Init(language, name);
        }
    }
}
