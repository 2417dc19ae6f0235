namespace ZovGame;

/// <summary>A reward for a number of spins, with that number below it.</summary>
public sealed class ItemDrawAccumulation : Component
{
    const float Side = 112;

    public required Image RewardIcon;
    public required Node Mask, GetFlag;
    public required Text Num, Amount;
    public required Button btn;

    protected override Node Tree() => new("Reward", this, At.Centre(Side, Side), btn = new(), Skin.Click(),
        new Plate { Lacquer = Lacquer.Sand, Radius = 22, Lip = 7, Shadow = false, Gloss = false },
        GetFlag = new("GetFlag", At.Fill(), Skin.Rays(At.Centre(220, 220), Lacquer.Sun.Light),
            new Plate { Lacquer = Lacquer.Leaf, Radius = 22, Lip = 7, Shadow = false }.On(At.Fill()).Swaying(degrees: 5, period: 1.2f)),
        RewardIcon = Skin.Picture(null, At.Centre(90, 90, y: 6)),
        Amount = Skin.Title("", 26, At.Bottom(32, 8, 8), align: 1),
        Mask = new("Mask", At.Fill(), new RoundFill { Color = Hues.Night.Fade(0.5f), Radius = 22 }, Skin.Icon("check", At.Centre(76, 76))),
        Num = Skin.Label("", 32, At.Spot(Anchor.Bottom, Side, 40, y: -22), Hues.PaleGold));

    public void Init(int index)
    {
        var rewards = LuckyDrawModule.Instance.Accumulation;
        int item = rewards.RewardID[index], count = rewards.RewardNum[index];
        SetNum(rewards.Frequency[index]);
        SetState((int)LuckyDrawModule.StateOf(index));
        Amount.Value = count == 1 ? "" : UITools.ShowBigNumber(count);
        if (ItemTools.IsHeroID(item)) SetIcon(CreatureData.Get(IDTools.GetCreatureIdFromLongID(item, out _)).BigIconPath);
        else if (ItemTools.IsEquipID(item)) SetIcon(EquipData.Get(item).Icon);
        else RewardIcon.Sprite = LuckyDrawModule.IconOf(item);
        btn.Clicked += () => Tapped(index, item);
    }

    public void SetNum(int spins) => Num.Value = $"{spins}";

    public void SetIcon(string path) => RewardIcon.SetSmallIconWithPathId(path);

    public void SetGetFlagActive(bool active) => GetFlag.Active = active;

    public void SetMaskActive(bool active) => Mask.Active = active;

    public void SetState(int state)
    {
        var known = (LuckyDrawAccumulationState)state;
        if (!Enum.IsDefined(known)) return;
        SetMaskActive(known == LuckyDrawAccumulationState.GOT);
        SetGetFlagActive(known == LuckyDrawAccumulationState.AVAILIBLE);
        RewardIcon.Color = Mask.Active ? ColorTools.ToColor("ff6A6A6A") : Color.White;
    }

    void Tapped(int index, int item)
    {
        var state = LuckyDrawModule.StateOf(index);
        if (state == LuckyDrawAccumulationState.LOCK) ItemDraw.Explain(item);
        if (state != LuckyDrawAccumulationState.AVAILIBLE) return;
        ItemModule.NoteSource(UITools.GetTriggerPath(Node), ItemGetReason.LUCKYDRAW_ACCUMULATION);
        LuckyDrawModule.Instance.GetAccumulationRewardByIndex(index);
    }
}
