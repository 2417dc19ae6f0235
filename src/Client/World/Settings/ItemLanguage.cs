namespace ZovGame;

/// <summary>One language to choose. It is lit while the game speaks it, and a tap on any other only asks.</summary>
public sealed class ItemLanguage : Component
{
    public required Text title;
    public required ToggleEx toggle;

    int _language;
    bool hasClick;

    protected override Node Tree() =>
        new(nameof(ItemLanguage), this, At.Centre(0, 0), new Plate { Lacquer = Lacquer.Sand, Lip = 8 }, Skin.Click(),
            toggle = new() { Mark = Skin.Icon("check", At.Spot(Anchor.TopRight, 76, 76, x: -22, y: -14)).Node },
            title = new Text { Size = 46, Color = Hues.Words, Lettering = Lettering.Display }.On(At.Inset(24, 0, 24, 8)),
            toggle.Mark)
        { Active = false };

    public void Init(int language, string name)
    {
        _language = language;
        title.Value = name;
        Node.Active = true;
        toggle.Group = Node.Parent!.Get<ToggleGroup>();
        toggle.IsOn = language == LocalModule.Instance.Spoken;
        if (toggle.IsOn) Node.Get<Plate>()!.Lacquer = Lacquer.Sun;
        toggle.SetCanClick(false);
        toggle.SetCallBack(Offer);
    }

    public void ChangeLanguage()
    {
        if (hasClick) return;
        hasClick = true;
        LocalModule.Choose(_language);
        LoadingFrame.Show(5);
    }

    void Offer()
    {
        // After a failed upload the document names another language, and choosing the spoken one takes that back.
        if (toggle.IsOn && _language == DataModule.CurLanguage) return;
        string name = LocalModule.Instance.GetLanguageName(_language);
        ZovFrame.Ask(string.Format(LocalModule.Local("Language_Change_Tip{0}"), name), ChangeLanguage);
    }
}
