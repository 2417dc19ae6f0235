namespace ZovGame;

/// <summary>One launch of a fire: what every pattern reads, and how each of them puts a bullet on the field.</summary>
sealed class Volley
{
    readonly Node layer;
    readonly BulletStaticCarry shot;
    readonly BulletDynamicCarry carry;
    readonly Bullet? source;
    readonly int sourceFlight;
    Vector2 origin;

    public Volley(Node layer, FireData fire, BulletStaticCarry shot, BulletDynamicCarry carry)
    {
        this.layer = layer;
        this.shot = shot;
        this.carry = carry;
        Fire = fire;
        source = carry.Shoottans.Get<Bullet>();
        sourceFlight = source?.FlightsEnded ?? 0;
        origin = InLayer(carry.Shoottans);
    }

    public FireData Fire { get; }
    public Node Shooter => carry.Shoottans;
    public float Aim => carry.Angle;
    public int Generation => carry.Generation;

    /// <summary>
    /// Where the shooter is now; or where it was last seen, once it is gone or, being a bullet, may be flying for somebody else.
    /// </summary>
    public Vector2 Origin
    {
        get
        {
            if (Shooter.Exists() && (source?.FlightsEnded ?? 0) == sourceFlight) origin = InLayer(Shooter);
            return origin;
        }
    }

    /// <summary>The figures of its fight were cleared away, and those who stand there now are strangers to it.</summary>
    bool Outlived =>
        !layer.Exists() || (shot.TargetTrans is { Gone: true } && BattlefieldModule.Instance.BattleState != BattleState.normal);

    /// <summary>A parameter of the pattern.</summary>
    public float this[int index] => Fire.StrategyArray[index];

    public IEnumerator<Wait> WithinItsFight(IEnumerator<Wait> pattern)
    {
        while (!Outlived && pattern.MoveNext()) yield return pattern.Current;
    }

    /// <summary>
    /// Starts a bullet whose picture is at a place of the layer, and whose body is one lift below. Null when its template is missing.
    /// </summary>
    public Bullet? Issue(Vector2 place) => Issue(place, layer, Fire.BulletID);

    public Bullet? Issue(Vector2 place, int bulletID) => Issue(place, layer, bulletID);

    /// <summary>Starts a bullet that the shooter carries, at a place counted from the shooter.</summary>
    public Bullet? Attach(Vector2 place)
    {
        var bullet = Shooter.Exists() ? Issue(place, Shooter, Fire.BulletID) : null;
        bullet?.rigid.Kind = BodyKind.Kinematic;
        return bullet;
    }

    /// <summary>Starts a bullet that points along a heading and flies that way.</summary>
    public Bullet? Shoot(Vector2 place, float heading, float speed)
    {
        var bullet = Issue(place);
        bullet?.SetQuaternion(heading, isRotate: false);
        bullet?.rigid.Velocity = speed * AngleTools.Direction(heading);
        return bullet;
    }

    Bullet? Issue(Vector2 place, Node parent, int bulletID)
    {
        if (BulletPool.Instance.Spawn(parent, bulletID) is not { } node) return null;
        node.Position = new(place.X, place.Y - shot.up, 0);
        var bullet = node.Get<Bullet>()!;
        bullet.InitBullet(bulletID, shot, carry);
        bullet.SetShowUp(shot.up);
        return bullet;
    }

    Vector2 InLayer(Node node) => layer.ToLocal(node.World.Translation);
}
