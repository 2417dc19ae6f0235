/*
 * Keeps the key beside the shown words, so that a change of language can translate it again. Keys
 * come in through Value or text, or from the words already present at creation. A style is
 * separate: it names a template whose look is copied onto this text.
 */
namespace ZovFramework;

/// <summary>A text that takes keys and shows their translations. What is no key, such as a number or a name, shows as it is.</summary>
public class TextEx : Text
{
    public const string Styles = "Prefabs/font/";

    public string storekey = "";
    public bool m_Localization, m_UseStyle;
    public string m_Style = "";

    public bool Localization { get => m_Localization; set => m_Localization = value; }
    public bool UseStyle { get => m_UseStyle; set => m_UseStyle = value; }

    public string Style
    {
        get => m_Style;
        set
        {
            // Without UseStyle the name is only stored, and WhenCreated applies it if the flag is
            // set by then.
            if (UseStyle) ChangeStyle(value);
            m_Style = value;
        }
    }

    public override string Value { get => base.Value; set => text = value; }

    [System.Diagnostics.CodeAnalysis.AllowNull]
    public string text
    {
        get => base.Value;
        set
        {
            value ??= "";
            if (!Localization) base.Value = value;
            else if (value == "" || value != storekey)
            {
                storekey = value;
                base.Value = Translate(value, value);
            }
        }
    }

    protected override void WhenCreated()
    {
        if (Localization && storekey == "") text = base.Value;
        if (UseStyle) ChangeStyle(Style);
        NoticeTool.RegisterNotice(NoticeEnum.CHANGE_LANGUAGE_UI, ChangeLanguage);
    }

    protected override void WhenDestroyed()
    {
        // Pairs with the registration in WhenCreated, so the notice no longer reaches a destroyed
        // text.
        NoticeTool.UnRegisterNotice(NoticeEnum.CHANGE_LANGUAGE_UI, ChangeLanguage);
        base.WhenDestroyed();
    }

    public static string Translate(string key, string? def) => LocalModule.Instance.GetValue(key, def);

    /// <summary>Takes lettering, size and color from the text of a style template. Words, key and place stay.</summary>
    public void ChangeStyle(string style)
    {
        string path = Styles + style;
        if (CacheModule.Instance.LoadResources<Template>(path)?.Make().GetBelow<Text>() is { } model)
        {
            Lettering = model.Lettering;
            Size = model.Size;
            Color = model.Color;
        }
        else Log.Error(path);
        m_Style = style;
    }

    void ChangeLanguage(Enum noticeId, object[] objects)
    {
        // Writes to base.Value because the text setter would skip a key that has not changed.
        if (storekey != "") base.Value = Translate(storekey, null);
    }
}
