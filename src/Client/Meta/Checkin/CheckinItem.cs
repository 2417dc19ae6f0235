/*
 * Draws one day's row and keeps it in step with the state of the claim. UpdateUI binds the row to
 * a day and refreshes it from CheckinData and CheckinModule; the notices heard in WhenEnabled call
 * it again for the same day. The button leads through OnBtnGetClick to CheckinActions.Claim, whose
 * CHECKIN_UPDATE notice brings the new state back here.
 */
namespace ZovGame;

/// <summary>One day of the check-in: its caption, its gifts, and a lock, a key or a tick.</summary>
public sealed class CheckinItem : Component
{
    public const float Height = 196;

    public required Text text;
    public required Node NotRealy, Ready, Got, itemcontent;
    public required Button getbtn;
    public required IconLoader iconloadertemp;
    public required RoundFill Ground;
    public required Image Cup;
    public int checkinID;

    CheckinStateEnum State => CheckinModule.Instance.GetState(checkinID);

    protected override Node Tree() => new(nameof(CheckinItem), this, At.Top(Height),
        Ground = new RoundFill { Radius = 28, LineColor = Lacquer.Sun.Lip }.On(At.Inset(8, 0, 22, 18),
            Cup = Skin.Picture(null, At.Left(120, 14)),
            text = Skin.Words("", 32, At.Inset(152, 10, 490, 10), align: 0),
            itemcontent = Skin.Row(At.Right(250, 230), 18, iconloadertemp = IconLoader.Nameless(At.Centre(108, 108))),
            NotRealy = new("NotRealy", At.Right(210, 16), Skin.Icon("lock", At.Centre(64, 64))),
            Ready = new("Ready", At.Right(210, 16), getbtn = Skin.Key("receive", Lacquer.Leaf, At.Centre(192, 104, x: 6), size: 36)),
            Got = new("Got", At.Right(210, 16), new Pop(), Skin.Icon("check", At.Centre(84, 84)))));

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.CHECKIN_UPDATE, () => UpdateUI(checkinID));
        this.Listen(NoticeEnum.UPDATE_DAYS, () => UpdateUI(checkinID));
    }

    public void UpdateUI(int id)
    {
        // The day is stored first, because State reads checkinID and the notices repeat the update
        // with it.
        var day = CheckinData.Get(checkinID = id);
        text.Value = day.Info;
        Cup.Sprite = TeaTable.CupOf(id);
        getbtn.Press = OnBtnGetClick;
        iconloadertemp.Node.Active = false;
        // The gifts of the last refresh are the active children; the template was just switched
        // off and so survives. ToArray takes a snapshot, so that destroying icons can't disturb
        // the walk over the children.
        foreach (var icon in itemcontent.Children.Where(child => child.Active).Reverse().ToArray()) icon.Destroy();
        iconloadertemp.ShowCopies(ItemTools.GetDrops(day.DropID));

        NotRealy.Active = State == CheckinStateEnum.NotReady;
        Ready.Active = getbtn.Enabled = State == CheckinStateEnum.Ready;
        Got.Active = State == CheckinStateEnum.Got;
        Ground.Color = Ready.Active ? Hues.PaleGold : Hues.Sand;
        Ground.Line = Ready.Active ? 5 : 0;
        text.Color = Got.Active ? Hues.Quiet : Hues.Words;
    }

    public void OnBtnGetClick()
    {
        // The state is asked for again at the click, since it may have changed after the row was
        // drawn.
        if (State == CheckinStateEnum.Ready) CheckinActions.Claim(checkinID, UITools.GetTriggerPath(getbtn.Node));
    }
}
