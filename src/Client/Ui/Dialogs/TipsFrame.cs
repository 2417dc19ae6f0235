namespace ZovFramework;

/// <summary>The message box. With two texts it closes by itself; with buttons of the caller's, only their actions close it.</summary>
[Template("Prefabs/ui/TipsFrame")]
public sealed class TipsFrame : ZovFrame
{
    const float KeySpacing = 400;

    public required Text title, text;
    public required Button maskbtn, tempbtn;

    protected override Node Tree()
    {
        tempbtn = Plain.Key("OK", Plain.Foot());
        tempbtn.Node.Active = false;
        var cost = new Node("Cost", At.Fill(18), Part("Text", 0.28f), Part("Price", 0.78f));
        new Node("TextCost", At.Fill(), cost) { Active = false }.Parent = tempbtn.Node;
        return new(nameof(TipsFrame), this, At.Fill(),
            maskbtn = new Button().On(At.Fill(), Plain.Shade()),
            Plain.Card(title = Plain.Title(""), text = Plain.Body(""), tempbtn));

        static Node Part(string name, float x) => new(name, At.Spot(x, 0.5f, 170, 90), new TextEx { Localization = true, Size = 42, Color = Plain.Night });
    }

    public override void Init(object[] objects)
    {
        (title.Value, text.Value) = ((string)objects[1], (string)objects[2]);
        if (objects.Length == 3)
        {
            maskbtn.Clicked += Hide;
            AddKey(new("OK", Hide), 0, priced: false);
            return;
        }
        var (first, second) = (objects[3] as ButtonData, objects.ElementAtOrDefault(4) as ButtonData);
        float apart = first != null && second != null ? KeySpacing / 2 : 0;
        if (first != null) AddKey(first, -apart, priced: false);
        if (second != null) AddKey(second, apart, priced: second.otherData != null);
    }

    void AddKey(ButtonData data, float x, bool priced)
    {
        var key = tempbtn.Copy();
        key.Node.Active = true;
        key.Node.Area!.Anchored += new Vector2(x, 0);
        key.Clicked += data.action;
        (key.Node.Find("Text")!.Active, key.Node.Find("TextCost")!.Active) = (!priced, priced);
        key.Node.Find(priced ? "TextCost/Cost/Text" : "Text")!.Get<Text>()!.Value = data.text;
        if (priced) key.Node.Find("TextCost/Cost/Price")!.Get<Text>()!.Value = $"{(int)data.otherData![0]}";
    }
}
