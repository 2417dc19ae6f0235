/*
 * Builds the widgets of the sandbox panel and the scene around it. SandboxScene.Tree makes the map
 * of the first floor fight, the panel and a camera aimed at a fixed middle point; the panel's own
 * Tree fills the fields that its other half wires up in WhenCreated. Node names and the order of
 * children matter here, because the panel finds its birth places and the parts of a list entry by
 * them.
 */
namespace ZovGame;

// The widgets of the sandbox. Its words are not translated.
public sealed partial class ArtScene_GMFrame
{
    public required Button btn1, btn2, btnHandle, btnDelAll, btnRun, btnStop, btnListUI;
    public required Tabs dpSkill, dpParty;
    public required Node ListUIPart, Content, Item;
    public required InputFieldEx InputSkillLength;
    public required Slider SliderSpeed;
    public required Text txtSliderSpeedShow;

    protected override Node Tree()
    {
        // The pattern for each list entry, itself kept inactive. Child 0 must stay the selection
        // mark and child 1 the label, since AddRole and OnChildBtnChanged reach them by number.
        Item = new("Item", At.Centre(232, 80), new RoundFill { Color = Color.White, Radius = 20 }, new Button(), Skin.Click(),
            new Node("Mark", At.Fill(), new RoundFill { Color = Hues.PaleGold, Radius = 20, Line = 4 }) { Active = false },
            Skin.Label("", 30, At.Fill(8)))
        { Active = false };
        Content = new("Content", At.Top(0), new Grid { Cell = new(232, 80), Gap = new(12), Columns = 4, Fits = true });
        var tree = new Node("Sandbox", this, At.Fill(), Item,
            ListUIPart = Skin.Paper(At.Top(720, 30, 20),
                dpParty = Skin.Tabs(At.Top(90, 30, 36), "My side", "Their side"),
                Skin.Scroll(At.Inset(36, 140, 36, 160), 0, Content),
                Skin.Row(At.Bottom(104, 36), 24,
                    btn1 = Key("List all", Lacquer.Sky),
                    btnHandle = Key("Add this", Lacquer.Leaf),
                    InputSkillLength = Skin.Field("Skill seconds", At.Centre(300, 96)))),
            dpSkill = Skin.Tabs(At.Top(90, 40, 40), "Any skill", "Skill 1", "Skill 2", "Skill 3"),
            SliderSpeed = Skin.Slider(At.Bottom(64, 190, 220)),
            Skin.Row(At.Bottom(104, 44), 24,
                btnListUI = Skin.IconKey("arrow_up", At.Centre(104, 104)),
                btnRun = Key("Let fight", Lacquer.Sun),
                btnStop = Key("Stop it", Lacquer.Coral),
                btnDelAll = Key("Clear all", Lacquer.Coral),
                btn2 = Skin.Catcher(At.Centre(0, 0))));
        txtSliderSpeedShow = Skin.Title("1.000", 40, At.Right(170, -190));
        // Under the slider's node the text is hidden and shown together with the slider.
        txtSliderSpeedShow.Node.Parent = SliderSpeed.Node;
        // The slider holds a share of the fastest speed: 1 / 10 = 0.1 stands for speed 1, matching
        // the text 1.000.
        SliderSpeed.Value = 1 / FastestSpeed;
        btnStop.Node.Active = btn2.Node.Active = false;
        return tree;
    }

    static Button Key(string words, Lacquer lacquer) => Skin.Key(words, lacquer, At.Centre(280, 104), size: 40);
}

/// <summary>The scene in which creatures are looked at. The game never opens it.</summary>
[Template(Name)]
public sealed class SandboxScene : Component
{
    public const string Name = "sandbox";

    public required Camera View;

    protected override Node Tree()
    {
        var map = Stage.Current.Assets.Find<Template>(Maps.Of(FloorFightData.Get(1)))!.Make();
        // The panel looks up the birth places under the path map/, so the name must be exactly
        // this one.
        map.Name = "map";
        var panel = Template.Make<ArtScene_GMFrame>();
        // WhenCreated returns without wiring anything unless the first flag is set by then; ShowUI
        // makes the panel start with its list open.
        panel._acitveArtsceneGmframe = panel.ShowUI = true;
        var widgets = InterfaceRoot.Tree();
        panel.Node.Parent = widgets;
        var middle = new Node("Middle") { Position = new(0.6f, -1.9f, 0) };
        var group = new TargetGroup();
        group.Add(middle);
        var camera = new Node("Camera", View = new() { Group = group }, new CameraShake());
        return new(Name, this, map, middle, new Node("TargetGroup1", group), camera, widgets);
    }

    protected override void WhenCreated() => Stage.Camera = View;
}
