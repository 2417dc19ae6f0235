namespace ZovGame;

/// <summary>
/// Says why the login stopped and offers to try again. It stands in the world, so that the server's own message can lie on top.
/// </summary>
[Template(ConfigInGame.LoginTipsPrefab)]
public sealed class LoginTips : Component
{
    public required Node networkobj, otherobj;
    public required Button retrybtn;
    public required Text reason;
    public required RoundFill shade;

    protected override Node Tree() => new("LoginTips", this, ViewFit.Canvas(order: 1,
        shade = new RoundFill { Color = Hues.Shade }.On(At.Fill(-2000)),
        Skin.Paper(At.Centre(920, 0), new Stack { Fits = true, Gap = 40, Padding = new(Bottom: 64) }, new Pop(),
            new Node("Head", At.Top(60), Skin.TitlePlate(Skin.Title("TIPS", 48, At.Centre(0, 70, 0, 5)))),
            Mascot.Sorry(),
            networkobj = Skin.Paragraph("ErrorNetwork").Named("network").Node,
            otherobj = (reason = Skin.Paragraph("ErrorLogin").Named("other")).Node,
            retrybtn = Skin.Key("retry", Lacquer.Sun, At.Top(124, 0, 220)))));

    protected override void WhenEnabled()
    {
        shade.CrossFade(0, 0);
        shade.CrossFade(1, 0.2f);
    }

    public void Init(bool isnetworkerror, Action action)
    {
        networkobj.Active = isnetworkerror;
        otherobj.Active = !isnetworkerror;
        retrybtn.Clicked += action;
    }
}
