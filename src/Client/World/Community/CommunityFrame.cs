/*
 * Builds a popup with three guests, a paragraph and keys that open the community pages named in
 * the settings. Tree makes the keys, and Init pairs them with the addresses from Pages through
 * Link. HasPages reads the same addresses, so it tells whether the popup would show at least one
 * key.
 */
namespace ZovGame;

/// <summary>The places where players meet. A key whose address is not set is hidden.</summary>
[Template("Prefabs/ui/CommunityFrame")]
public sealed class CommunityFrame : Popup
{
    public required Button btnDiscord, btnFB, btnReddit, btnService, btnPolicy, btnInst, btnTwitter;

    public static bool HasPages => Pages(Settings.Current).Any(address => address != "");

    public Button btnBack => Cross;

    protected override Node Tree() => Frame("ui_community_title",
        Vitrine.Of(340, -10, Skin.Row(At.Bottom(280, 24), -30, Guest("pepper"), Guest("linnet"), Guest("corky"))),
        Skin.Paragraph("ui_community_text", 38),
        btnDiscord = Key("ui_community_chat", "team", Lacquer.Sky),
        btnFB = Key("ui_community_news", "mail", Lacquer.Sky),
        btnReddit = Key("ui_community_forum", "edit", Lacquer.Sky),
        btnService = Unused(),
        btnPolicy = Unused(),
        btnInst = Unused(),
        btnTwitter = Unused());

    public override void Init(object[] objects)
    {
        // Zip pairs by position, so the keys must stand here in the order that Pages returns:
        // chat, news, forum.
        foreach (var (key, address) in new[] { btnDiscord, btnFB, btnReddit }.Zip(Pages(Settings.Current))) Link(key, address);
    }

    static string[] Pages(Settings links) => [links.CommunityChat, links.CommunityNews, links.CommunityForum];

    static Showcase Guest(string name) => Skin.Figure(name, At.Centre(260, 280));

    static Button Key(string key, string icon, Lacquer lacquer) => Skin.Key(key, lacquer, At.Top(116, 0, 150), icon, 44);

    /// <summary>
    /// Fills a required field with a real but inactive key, so nothing shows and the field is not
    /// null.
    /// </summary>
    static Button Unused()
    {
        var key = Skin.Catcher(At.Top(0));
        key.Node.Active = false;
        return key;
    }

    void Link(Button key, string address)
    {
        key.Clicked += () => Stage.Device.OpenLink(address);
        key.Node.Active = address != "";
    }
}
