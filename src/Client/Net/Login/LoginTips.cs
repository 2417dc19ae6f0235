namespace ZovGame;

/// <summary>Says why the login stopped and offers to try again. It stands in the world, so that the server's own message can lie on top.</summary>
[Template("Prefabs/ui/LoginTips")]
public sealed class LoginTips : Component
{
    public required Node networkobj, otherobj;
    public required Button retrybtn;
    public required Text reason;

    protected override Node Tree() => new("LoginTips", this, Plain.InWorld(order: 1, Plain.Card(Plain.Title("TIPS"),
        networkobj = new("network", At.Fill(), Plain.Body("ErrorNetwork")),
        otherobj = new("other", At.Fill(), reason = Plain.Body("ErrorLogin")),
        retrybtn = Plain.Key("retry", Plain.Foot()))));

    public void Init(bool isnetworkerror, Action action)
    {
        (networkobj.Active, otherobj.Active) = (isnetworkerror, !isnetworkerror);
        retrybtn.Clicked += action;
    }
}
