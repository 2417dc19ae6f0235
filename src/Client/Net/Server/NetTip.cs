/*
 * Builds a dialog whose button restarts the game. Show opens it through ShowFrame, Tree lays out
 * its parts with both texts hidden, and Init then shows the network text and connects the button.
 */
namespace ZovGame;

/// <summary>Says that game and server no longer agree. The only way on is to start again.</summary>
[Template("Prefabs/ui/NetTip")]
public sealed class NetTip : Popup
{
    public required Area selfrect;
    public required Node networkobj, otherobj;
    public required Button retrybtn;

    protected override Node Tree()
    {
        var tree = Frame("ui_net_title",
            Mascot.Sorry(),
            networkobj = Skin.Paragraph("ui_net_text").Named("network").Node,
            otherobj = Skin.Paragraph("error_code3").Named("other").Node,
            retrybtn = Skin.Key("ui_net_restart", Lacquer.Sun, At.Top(124, 0, 220)));
        // Both texts start hidden because Init switches on only the first; the other stays out of
        // sight.
        networkobj.Active = otherobj.Active = false;
        selfrect = tree.Area!;
        return tree;
    }

    public static void Show() => ShowFrame(FrameEnum.NetTip, [false]);

    public override void Init(object[] objects)
    {
        selfrect.Stretch();
        Closable = false;
        networkobj.Active = true;
        AnalyticsModule.Instance.ErrorLog("NET", "NETWORK_ERR", "");
        retrybtn.Clicked += RootModule.Restart;
    }
}
