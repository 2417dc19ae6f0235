namespace ZovFramework;

/// <summary>The message box. With two texts it closes by itself; with buttons of the caller's, only their actions close it.</summary>
[Template("Prefabs/ui/TipsFrame")]
public sealed class TipsFrame : Popup
{
    const float CostRoom = 60;

    public required Text text;
    public required Button tempbtn;

    protected override (string, string?)? Quip => ("linnet", null);

    protected override Node Tree() => Frame("",
        text = Skin.Paragraph(),
        Skin.Row(At.Top(124), 30,
            tempbtn = Skin.Key(Lacquer.Sun, At.Centre(370, 124),
                new Node("Text", At.Inset(26, 0, 26, 10), Skin.OnLacquer("OK", 48, Lacquer.Sun)),
                new Node("TextCost", At.Inset(26, 0, 26, 10), new Node("Cost", At.Fill(),
                    new Node("Text", At.Inset(right: 166), Skin.OnLacquer("", 42, Lacquer.Sun)),
                    Skin.Icon("diamond", At.Right(60, 96)),
                    new Node("Price", At.Right(94), Skin.OnLacquer("", 42, Lacquer.Sun)))))));

    protected override void WhenEnabled() => LogicModule.Instance.Active(GuideStep.DialogShown);

    public override void Init(object[] objects)
    {
        title.Value = (string)objects[1];
        text.Value = (string)objects[2];
        tempbtn.Node.Active = false;
        Closable = objects.Length == 3;
        if (Mascot.For((string)objects[2]) is { } mascot) PutAboveText(mascot);
        var (first, second) = objects.Length == 3
            ? (new("OK", Hide), null)
            : (objects[3] as ButtonData, objects.ElementAtOrDefault(4) as ButtonData);
        if (first != null) AddKey(first, second == null ? Lacquer.Sun : Lacquer.Sky, null);
        if (second != null) AddKey(second, Lacquer.Sun, (int?)second.otherData?[0]);
    }

    void PutAboveText(Node row)
    {
        row.Parent = text.Node.Parent;
        text.Node.MoveToEnd();
        tempbtn.Node.Parent!.MoveToEnd();
    }

    void AddKey(ButtonData data, Lacquer lacquer, int? cost)
    {
        var key = tempbtn.Copy();
        key.Node.Active = true;
        if (cost != null) key.Node.Area!.Width += CostRoom;
        key.Clicked += data.action;
        Skin.Paint(key, lacquer);
        key.Node.Find("Text")!.Active = cost == null;
        key.Node.Find("TextCost")!.Active = cost != null;
        key.Node.Find(cost == null ? "Text" : "TextCost/Cost/Text")!.Get<Text>()!.Value = data.text;
        key.Node.Find("TextCost/Cost/Price")!.Get<Text>()!.Value = $"{cost}";
    }
}
