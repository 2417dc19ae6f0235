namespace ZovGame;

/// <summary>
/// Launches fires, each in the pattern that its row names. Every creature carries one, and every bullet one for its follow-ups.
/// </summary>
public sealed partial class BulletLauncher : Component
{
    /// <summary>The node under which its bullets fly.</summary>
    public Node? bulletparent;
    /// <summary>The pattern that it started last.</summary>
    public Routine? routine;

    /// <summary>How far the launcher is above its owner's feet, whatever the aim.</summary>
    public static float GetPysicsDown(Node shoot, Node owner, float angle) => shoot.WorldPosition.Y - owner.WorldPosition.Y;

    public void Launch(int fireID, BulletStaticCarry staticcarry, BulletDynamicCarry dynamiccarry)
    {
        AudioModule.Instance.Sound_Fire(fireID);
        if (FireData.GetData(fireID) is not { } fire) return;
        var model = (FireStrategyModel)(int)fire.StrategyType;
        if (model == FireStrategyModel.NONE) Log.Debug("Fire: None");
        var volley = new Volley(bulletparent ?? Stage.Scene, fire, staticcarry, dynamiccarry);
        // On the root, so that a volley outlives its shooter.
        if (Pattern(model, volley) is { } pattern) routine = RootModule.Instance.Run(volley.WithinItsFight(pattern));
    }

    IEnumerator<Wait>? Pattern(FireStrategyModel model, Volley volley) => model switch
    {
        FireStrategyModel.SPEED => Speed(volley),
        FireStrategyModel.CIRCLE => Circle(volley),
        FireStrategyModel.CUT => Cut(volley),
        FireStrategyModel.CIRCLE_SPEED => CircleSpeed(volley),
        FireStrategyModel.PLACE_FIRE => PlaceFire(volley),
        FireStrategyModel.STAB_ROW => STAB_ROW(volley),
        FireStrategyModel.YunShi or FireStrategyModel.RAIN => YunShi(volley),
        FireStrategyModel.Shining => Shining(volley),
        FireStrategyModel.ROAD => Road(volley),
        FireStrategyModel.HUTI => CA_Huti(volley),
        FireStrategyModel.NET1 => HU_NET1(volley),
        FireStrategyModel.NET2 => HU_NET2(volley),
        FireStrategyModel.NET3 => HU_NET3(volley),
        FireStrategyModel.MAGICBALL => MAGICBALL(volley),
        FireStrategyModel.TRAP => Trap(volley),
        FireStrategyModel.THROW => Throw(volley),
        FireStrategyModel.MULTI_SECTORS => Multi_Sectors(volley),
        FireStrategyModel.SPUTTER_SECTORS => Sputter_Sectors(volley),
        _ => null,
    };
}
