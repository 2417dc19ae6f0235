namespace ZovGame;

/// <summary>Says how a star-up changes the strength at the top of the screen, which falls when helpers leave.</summary>
public sealed class TotalStrength : Component
{
    public const float Height = 116;

    public required Text Now, Then;

    public static TotalStrength Make(Area at)
    {
        var row = new TotalStrength { Now = Amount(), Then = Amount() };
        return row.On(at, Skin.Well(At.Fill(), Skin.Words("Information_total_combat", 30, At.Top(44, 10, 28), Hues.Quiet),
            Skin.Row(At.Bottom(60, 4), 14,
                Skin.Icon("fight", At.Centre(50, 50)), row.Now, Skin.Icon("arrow_right", At.Centre(44, 44)), row.Then)));
    }

    /// <param name="after">All heroes as they will be.</param>
    public void Show(List<RealHeroData> after)
    {
        Now.Value = $"{DataModule.Power}";
        Then.Value = $"{HeroModule.Power(after)}";
    }

    static Text Amount()
    {
        var amount = Skin.Label("", 38, At.Centre(0, 60));
        amount.Node.Add<TextFit>();
        return amount;
    }
}
