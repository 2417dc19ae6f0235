using System.Globalization;

namespace ZovGame;

/// <summary>Asks for the player's new name.</summary>
[Template("Prefabs/ui/ModifyNameUI")]
public sealed class ModifyNameUI : Popup
{
    const int Shortest = 2, Longest = 16;

    public required InputFieldEx inputField;
    public required Button btnConfirm;
    public required Node warning;

    string? tempName;
    bool isValid;

    public Button mask => maskbtn;

    protected override (string, string)? Quip => ("corky", "ui_name_quip");

    protected override Node Tree() => Frame("ui_name", 510,
        inputField = Skin.Field("ui_name", At.Top(110, 110, 72), limit: 2 * Longest),
        warning = new("warning", At.Top(56, 244, 60), new Pop(), Skin.Words("Modify_name_length", 32, At.Fill(), Lacquer.Coral.Lip)),
        btnConfirm = Skin.Key("SAVE", Lacquer.Sun, At.Bottom(124, 60, 260)));

    public override void Init(object[] objects)
    {
        warning.Active = false;
        inputField.Changed += Check;
        inputField.Ended += text => tempName = text;
        inputField.Entered += Confirm;
        btnConfirm.Clicked += Confirm;
        inputField.Focus();
    }

    public static bool CheckStringLength(string? str, int lenMin, int lenMax)
    {
        if (str == null) return false;
        int length = UITools.GetStringLen(str);
        return length >= lenMin && length <= lenMax;
    }

    /// <summary>Other players see the name, so nothing in it may be unseen or turn the text around it.</summary>
    static bool IsPlain(string name) => !name.EnumerateRunes().Any(letter => CharUnicodeInfo.GetUnicodeCategory(letter.Value)
        is UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator);

    void Check(string text)
    {
        isValid = CheckStringLength(text, Shortest, Longest) && IsPlain(text);
        warning.Active = !isValid;
    }

    void Confirm()
    {
        if (isValid)
        {
            EventModule.Instance.InOneUpload(() => DataModule.Name = tempName!);
            SystemTip.Show("Modify_name_success");
            Hide();
        }
        else
        {
            warning.Active = true;
            SystemTip.Show("Modify_name_length");
            inputField.Focus();
        }
    }
}
