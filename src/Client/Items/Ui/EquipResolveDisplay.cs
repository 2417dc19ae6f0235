namespace ZovGame;

/// <summary>Turns the icon of a double over: on its back is the material that it has become.</summary>
public sealed class EquipResolveDisplay : Component
{
    static readonly MotionSet Motions = new("rest", new Clip("rest", 0, static (_, _) => { }),
        new Clip("flip", 0.5f, static (node, share) => node.Get<EquipResolveDisplay>()!.Turn(share)));

    public required Image ResultIcon, ResultBg, Former;
    /// <summary>The front of the icon.</summary>
    public required Node frameObj;
    public required Animator anim;

    /// <summary>The back for this front, hidden until it is wanted.</summary>
    public static EquipResolveDisplay Make(Node front)
    {
        var display = new EquipResolveDisplay
        {
            frameObj = front,
            ResultBg = Slot.Ground(),
            ResultIcon = Slot.Picture(),
            Former = Slot.Part(At.Centre(40, 40)),
            anim = new() { Motions = Motions },
        };
        var badge = new Node("Badge", At.TopLeft(48, 48, -8, -8),
            new Plate { Lacquer = Lacquer.Cream, Radius = 24, Lip = 3, Catches = false }, display.Former);
        foreach (var part in (Node[])[display.ResultIcon.Node, badge, Skin.Icon("refresh", At.BottomRight(38, 38, 4, 4)).Node])
            part.Parent = display.ResultBg.Node;
        display.On(At.Fill(), display.anim, display.ResultBg).Node.Active = false;
        return display;
    }

    public void Init(EquipData piece)
    {
        var material = ItemTools.KindOf(DropData.Get(piece.RepeatDropID).IDArray[0])!;
        ResultIcon.SetPicture(material.IconArray[0]);
        ResultBg.SetHeroIcon(IconUI.GetItemBgByQuality(material.Quality));
        Former.SetHeroIcon(piece.Icon);
    }

    public void PlayAnim()
    {
        anim.Play("flip");
        AudioModule.Instance.Sound_Custom("card_flick");
    }

    public void ShowResult() => Turn(1);

    void Turn(float share)
    {
        float turned = Eases.InOut(share), lift = Eases.Hump(share);
        frameObj.Active = turned < 0.5f;
        ResultBg.Node.Active = turned >= 0.5f;
        frameObj.Scale = ResultBg.Node.Scale = new Vector3(Math.Abs(MathF.Cos(turned * MathF.PI)), 1, 1) * (1 + 0.22f * lift);
        frameObj.Area!.Anchored = ResultBg.Node.Area!.Anchored = new(0, 22 * lift);
    }
}
