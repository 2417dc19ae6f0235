namespace ZovGame;

/// <summary>Says that game and server no longer agree. The only way on is to start again.</summary>
[Template("Prefabs/ui/NetTip")]
public sealed class NetTip : ZovFrame
{
    public required Area selfrect;
    public required Node networkobj, otherobj;
    public required Button retrybtn;

    protected override Node Tree()
    {
        var tree = Plain.Dialog(this, Plain.Title("ui_net_title"),
            networkobj = new("network", At.Fill(), Plain.Body("ErrorNetwork")) { Active = false },
            otherobj = new("other", At.Fill(), Plain.Body("error_code3")) { Active = false },
            retrybtn = Plain.Key("ui_net_restart", Plain.Foot()));
        selfrect = tree.Area!;
        return tree;
    }

    public override void Init(object[] objects)
    {
        selfrect.Stretch();
        networkobj.Active = true;
        AnalyticsModule.Instance.ErrorLog("NET", "NETWORK_ERR", "");
        retrybtn.Clicked += RootModule.Restart;
    }
}
