namespace ZovGame;

/// <summary>One block of the wheel, with its prize and its light.</summary>
public sealed class ItemDraw : Component
{
    public const float Side = 146;

    const int PerSide = 4;
    const float Pitch = 154;

    public required Image gemcut, IconHero;
    public required Node Bust, Highlight;
    public required Animator cardlight;
    public required Text Num;
    public required Button Key;

    /// <summary>The blocks run clockwise round a square, from its upper left corner.</summary>
    public static Vector2 PlaceOf(int index)
    {
        var place = new Vector2(index % PerSide - PerSide / 2, PerSide / 2);
        for (int side = 0; side < index / PerSide; side++) place = new(place.Y, -place.X);
        return place * Pitch;
    }

    public static ItemDraw Make(int index)
    {
        var block = Template.Make<ItemDraw>();
        block.Node.Area!.Anchored = PlaceOf(index);
        return block;
    }

    /// <summary>Tells what a prize is.</summary>
    public static void Explain(int item)
    {
        if (ItemTools.IsHeroID(item)) HeroBuyShowFrame.Show(IDTools.GetCreatureIdFromLongID(item, out int star), level: 1, star);
        else if (ItemTools.IsEquipID(item)) EquipDetailFrame.ShowPreview(item, level: 1);
        else ItemFrame.ShowWithKind(item);
    }

    protected override Node Tree() => new("Block", this, At.Centre(Side, Side), Key = new(), Skin.Click(),
        new Plate { Lacquer = Lacquer.Cream, Radius = 26, Lip = 8, Shadow = false, Gloss = false },
        Highlight = new("luckycard_highlight", At.Inset(9, 9, 9, 16), new RoundFill { Color = Color.Hex(0xFFD9D0), Radius = 19 }),
        cardlight = BlockAnim.MakeLight(),
        gemcut = Skin.Picture(null, At.Centre(128, 128, y: 8)).Named("IconItem"),
        Bust = new("Mask", At.Inset(9, 9, 9, 16), new Mask { Radius = 19 }, new RoundFill { Color = Lacquer.Plum.Face }.On(At.Fill()),
            Skin.Rays(At.Centre(300, 300), Lacquer.Plum.Light), IconHero = Skin.Picture(null, At.Fill(-4))),
        Num = Skin.Title("", 34, At.Bottom(42, 10, 12), align: 1));

    public void Init(int index)
    {
        const float IconScale = 0.82f;
        var wheel = LuckyDrawModule.Instance;
        bool hero = wheel.CheckIsHeroByIndex(index);
        Highlight.Active = index % PerSide == 0;
        Num.Value = UITools.ShowBigNumber(wheel.GetRewardNumByIndex(index));
        Num.Node.Active = wheel.GetRewardNumByIndex(index) != 1;
        Bust.Active = hero;
        gemcut.Node.Active = !hero;
        (hero ? IconHero : gemcut).Sprite = wheel.GetDrawItemIconByIndex(index);
        gemcut.Node.Scale = new(IconScale, IconScale, 1);
        Key.Clicked += () => Explain(wheel.GetRewardIdByIndex(index));
    }

    public void Light(string state)
    {
        cardlight.Node.Active = true;
        cardlight.Play(state);
    }
}

/// <summary>The light of a block: it flashes as the run passes, and pulses on the won block.</summary>
public sealed class BlockAnim : Component
{
    public const string Once = "once", Result = "result";
    public const float ResultSeconds = 1.4f;

    const string Empty = "empty";
    const float FlashSeconds = 0.5f, Pulses = 4;

    static readonly MotionSet Motions = new(Empty,
        new Clip(Once, FlashSeconds, static (light, share) => Pose(light, alpha: 1 - share * share, swell: 0.06f * (1 - share)))
        {
            Events = { new(FlashSeconds, nameof(OnAnimEnd)) },
        },
        new Clip(Result, ResultSeconds,
            static (light, share) => Pose(light, alpha: 1, swell: 0.16f * MathF.Abs(MathF.Cos(share * Pulses * MathF.PI)))),
        new Clip(Empty, 0.1f, static (light, _) => Pose(light, alpha: 0, swell: 0)));

    public static Animator MakeLight()
    {
        var light = new Animator { Motions = Motions }.On(At.Fill(), new BlockAnim(), new Group(),
            Skin.Glow(At.Fill(-60), Lacquer.Sun.Light),
            new RoundFill { Color = Lacquer.Sun.Face, Radius = 30, Line = 9, LineColor = Color.White, Catches = false }.On(At.Fill(-3)));
        light.Node.Active = false;
        return light.Named("card_light");
    }

    public void OnAnimEnd()
    {
        if (!Node.GetAbove<LuckyDrawFrame>()!.IsDrawing) return;
        Node.Get<Animator>()!.Play(Empty);
        Node.Active = false;
    }

    static void Pose(Node light, float alpha, float swell)
    {
        light.Get<Group>()!.Alpha = alpha;
        light.Scale = new(1 + swell, 1 + swell, 1);
    }
}
