/*
 * Builds a popup with a hot machine, its multiplier and two keys, and turns acceptance into the
 * notice HARVESTGROUND_X5. Tree makes the parts with an empty multiplier; Init then fills in text
 * and colours from the stage MachineModule.AdActiveID and connects the keys. Neither key changes
 * the machine here.
 */
namespace ZovGame;

/// <summary>Offers a play that heats the machine beyond what taps can do.</summary>
[Template("Prefabs/ui/MachineAdTips")]
public sealed class MachineAdTips : Popup
{
    public required Text multiple;
    public required MachinePortrait portrait;
    public required Button okbtn, closebtn;
    public required AdShowCount adshowcount;

    protected override Node Tree()
    {
        var tree = Frame("ui_machine_hot_title",
            portrait = MachinePortrait.Scene(At.Top(460, 0, 48), hot: true,
                multiple = Skin.Title("", 150, At.Spot(Anchor.Right, 260, 180, x: -150, y: 30))),
            Skin.Paragraph("ui_machine_hot_text", 40),
            Skin.Row(At.Top(124), 32,
                closebtn = Skin.Key("cancel", Lacquer.Sky, At.Centre(300, 124)),
                okbtn = Skin.Key("ui_machine_hot_ok", Lacquer.Sun, At.Centre(460, 124), "watch_ad")));
        adshowcount = okbtn.Node.Add(new AdShowCount { reason = AdReason.Machine });
        return tree;
    }

    public override void Init(object[] objects)
    {
        var color = Machine_temperature.ColorOf(MachineModule.AdActiveID);
        multiple.Value = MachineData.Get(MachineModule.AdActiveID).MultiText;
        multiple.Color = color;
        portrait.Body.MercuryColor = color;
        title.Color = color.Mix(Color.White, 0.7f);
        closebtn.Clicked += Hide;
        okbtn.Clicked += () =>
        {
            // The notice is sent from the callback given to Accept, so a press alone does not send
            // it; Hide is outside that callback and follows the call directly.
            adshowcount.Accept(() => NoticeTool.Broadcast(NoticeEnum.HARVESTGROUND_X5));
            Hide();
        };
    }
}
