/*
 * Checks a new name while it is typed and saves it on confirm. Each change of the field runs
 * Check, which sets isValid, the refusal and the warning; the end of an edit stores the text in
 * tempName. Enter and the button both run Confirm, which saves tempName and not the field's text,
 * so it counts on Ended having come first.
 */
namespace ZovGame;

/// <summary>Asks for the player's new name.</summary>
[Template("Prefabs/ui/ModifyNameUI")]
public sealed class ModifyNameUI : Popup
{
    const int Shortest = 2, Longest = 16;
    const string WrongLength = "Modify_name_length";

    public required InputFieldEx inputField;
    public required Button btnConfirm;
    public required Node warning;
    public required Text Reason;

    string? tempName;
    bool isValid;
    /// <summary>
    /// Goes with isValid, which starts false: confirming before any change is refused for the
    /// length.
    /// </summary>
    string refusal = WrongLength;

    public Button mask => maskbtn;

    protected override (string, string)? Quip => ("corky", "ui_name_quip");

    protected override Node Tree() => Frame("ui_name", 510,
        inputField = Skin.Field("ui_name", At.Top(110, 110, 72), limit: 2 * Longest),
        warning = new("warning", At.Top(56, 244, 60), new Pop(), Reason = Skin.Words(WrongLength, 32, At.Fill(), Lacquer.Coral.Lip)),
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

    /// <summary>
    /// Both limits are included: for 2 and 16, lengths of 2 and 16 pass and 17 does not. The length
    /// is what UITools.GetStringLen counts, and null is refused.
    /// </summary>
    public static bool CheckStringLength(string? str, int lenMin, int lenMax)
    {
        if (str == null) return false;
        int length = UITools.GetStringLen(str);
        return length >= lenMin && length <= lenMax;
    }

    void Check(string text)
    {
        bool fits = CheckStringLength(text, Shortest, Longest);
        // Readability is tested only when the length fits, so a fitting name can be refused only
        // as unreadable. That is why fits alone picks the text below; for a valid name the text is
        // set too but stays hidden.
        isValid = fits && IsReadable(text);
        Reason.Value = refusal = fits ? "ui_name_unreadable" : WrongLength;
        warning.Active = !isValid;
    }

    /// <summary>Other players see the name, with the game's own faces.</summary>
    bool IsReadable(string name) =>
        PlayerNames.Readable(name) == name && name.EnumerateRunes().All(letter => Stage.Fonts.Has(letter, Style.Body));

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
            SystemTip.Show(refusal);
            inputField.Focus();
        }
    }
}
