namespace ZovFramework;

/// <summary>The message box. With two texts it closes by itself; with buttons of the caller's, only their actions close it.</summary>
[Template("Prefabs/ui/TipsFrame")]
public sealed class TipsFrame : Popup
{
    public required Text text;
    public required Button tempbtn;

    protected override (string, string?)? Quip => ("linnet", null);

    protected override Node Tree() => Frame("",
        text = Skin.Paragraph(),
        Skin.Row(At.Top(124), 30, (tempbtn = Template.Make<TipsKey>().Key).Node));

    protected override void WhenEnabled() => LogicModule.Instance.Active(GuideStep.DialogShown);

    /// <summary>For a caller that keeps the box, to close it or to see whether it is still there.</summary>
    public static ZovFrame? Open(string title, string text, params ButtonData[] keys) =>
        ShowFrame_v2(FrameEnum.TipsFrame, null, [title, text, .. keys]);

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

    /// <summary>The onlooker makes way: she would beam beside a machine in tears.</summary>
    void PutAboveText(Node row)
    {
        Node.GetBelow<Onlooker>()!.Node.Active = false;
        row.Parent = text.Node.Parent;
        text.Node.MoveToEnd();
        tempbtn.Node.Parent!.MoveToEnd();
    }

    void AddKey(ButtonData data, Lacquer lacquer, int? cost) => tempbtn.Copy().Node.Get<TipsKey>()!.Show(data, lacquer, cost);
}

/// <summary>A key of the message box: its word alone, or with a price in diamonds.</summary>
public sealed class TipsKey : Component
{
    const float CostRoom = 60;

    public required Button Key;
    public required Node TextCost;
    public required Text Word, CostWord, Price;

    protected override Node Tree()
    {
        Key = Skin.Key(Lacquer.Sun, At.Centre(370, 124), this,
            new Node("Text", At.Inset(26, 0, 26, 10), Word = Skin.OnLacquer("OK", 48, Lacquer.Sun)),
            TextCost = new("TextCost", At.Inset(26, 0, 26, 10),
                new Node("Text", At.Inset(right: 172), CostWord = Skin.OnLacquer("", 42, Lacquer.Sun)),
                Skin.Icon("diamond", At.Right(60, 104)),
                new Node("Price", At.Right(94), Price = Skin.OnLacquer("", 42, Lacquer.Sun))));
        return Key.Node;
    }

    public void Show(ButtonData data, Lacquer lacquer, int? cost)
    {
        Node.Active = true;
        Key.Clicked += data.action;
        Skin.Paint(Key, lacquer);
        Word.Node.Active = cost == null;
        TextCost.Active = cost != null;
        Word.Value = CostWord.Value = data.text;
        Price.Value = $"{cost}";
        if (cost != null) Node.Area!.Width += CostRoom;
    }
}
