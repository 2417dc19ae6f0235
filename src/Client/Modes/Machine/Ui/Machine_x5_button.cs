namespace ZovGame;

/// <summary>Pops up beside the machine when taps can heat it no further, and offers a play that can.</summary>
public sealed class Machine_x5_button : Component
{
    /// <summary>Any larger, and in a narrow window it would lie under the side buttons.</summary>
    const float Size = 0.82f;

    public required Button multiadbtn;
    public required Text multiadtext;

    double shownAt;

    protected override Node Tree() => new("x5btn", this, At.Centre(170, 104, 166, 384), new Group(),
        multiadbtn = Skin.Key(Lacquer.Coral, At.Fill(), Skin.Icon("watch_ad", At.Spot(Anchor.Left, 72, 72, x: 46, y: 7)),
            Skin.OnLacquer("x", 38, Lacquer.Coral).On(At.Spot(Anchor.Left, 34, 50, x: 100, y: 1)),
            multiadtext = Skin.OnLacquer("", 58, Lacquer.Coral).On(At.Spot(Anchor.Left, 52, 70, x: 133, y: 6))))
    { Active = false };

    protected override void WhenCreated()
    {
        multiadbtn.Clicked += () => ZovFrame.ShowFrame(FrameEnum.MachineAdTips);
        multiadtext.Value = $"{(int)(float)MachineData.Get(MachineModule.AdActiveID).Multiple}";
    }

    protected override void WhenEnabled() => shownAt = Clock.Real;

    protected override void LateInFrame()
    {
        float age = (float)(Clock.Real - shownAt), scale = Size * Eases.OutBack(age.Between(-0.02f, 0.25f));
        Node.Scale = new(scale, scale, 1);
        Node.Angle = 4 * MathF.Sin(age * 5);
    }
}
