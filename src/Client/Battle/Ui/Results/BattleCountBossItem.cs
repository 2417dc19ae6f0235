/*
 * Builds a switched-off result row in Make and fills it in Init, borrowing the face from
 * BattleCountItem. Rows that get no Init stay hidden.
 */
namespace ZovGame;

/// <summary>The damage that one hero dealt in a challenge, beside the best of the band.</summary>
public sealed class BattleCountBossItem : Component
{
    const float FillSeconds = 2;

    public required Image Icon;
    public required RollingNumber CauseDamText;
    public required Slider CauseDamSlider;

    /// <summary>Switched off until it is filled.</summary>
    public static BattleCountBossItem Make()
    {
        var face = BattleCountItem.Face(out var icon);
        var row = new BattleCountBossItem
        {
            Icon = icon,
            CauseDamSlider = Skin.Gauge(Lacquer.Coral, At.Inset(190, 30, 190, 30)),
            CauseDamText = Skin.Label("", 38, At.Right(156, 20), align: 1).Node.Add<RollingNumber>(),
        };
        row.On(At.Top(92), new Image { Sprite = Art.Kit("well") }, face, Skin.Icon("attack", At.Left(56, 118)),
            row.CauseDamSlider, row.CauseDamText);
        row.Node.Active = false;
        return row;
    }

    /// <summary>
    /// The bar grows to damage / MaxDamage, so 300 beside a best of 1200 ends at a quarter. When
    /// nobody dealt damage the tween is skipped, which avoids dividing by zero, and the bar keeps
    /// its value.
    /// </summary>
    public void Init(HeroCountData data, float damage, float MaxDamage)
    {
        Node.Active = true;
        BattleCountItem.ShowFace(Icon, data.cid);
        if (MaxDamage > 0) this.Tween(FillSeconds, share => CauseDamSlider.Value = share * damage / MaxDamage);
        CauseDamText.RollTo(new(data.WholeBossCause()));
    }
}
