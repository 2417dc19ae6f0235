namespace ZovGame;

/// <summary>The awards of the seasons that the player has fought in.</summary>
[Template("Prefabs/ui/ArenaRecordFrame")]
public sealed class ArenaRecordFrame : PaperSheet
{
    public required ArenaRewardItem Item;
    public required Scroll List;
    public required Node NoItemTip;

    public PvpAwardRes? PvpRewardnfo { get; private set; }

    public Node ItemParent => List.Content!.Node;

    protected override (string Who, string Says)? Quip => ("aurel", "ui_arena_awards_quip");

    protected override Node Tree() => Frame("ui_arena_rewards",
        List = Skin.Scroll(At.Inset(10, 84, 10, 44), 18),
        Item = Template.Make<ArenaRewardItem>(),
        NoItemTip = new(nameof(NoItemTip), At.Centre(760, 520),
            Skin.Icon("gift", At.Top(300)).Swaying(), Skin.Words(StringConfig.ArenaRewardTip, 42, At.Bottom(190))));

    public override void Init(object[] objects)
    {
        Item.Node.Active = NoItemTip.Active = false;
        GetpvpRewardInfo();
    }

    void GetpvpRewardInfo() => ServerModule.Instance.GetPvpReward(this.WhileOpen<PvpAwardRes>(CreatItem), ArenaModule.LogRefusal);

    void CreatItem(PvpAwardRes reply)
    {
        PvpRewardnfo = reply;
        NoItemTip.Active = reply.award_list is null or [];
        Run(ArenaLook.Fill(ItemParent, Item, reply.award_list ?? [], (cell, award) => cell.Init(award)));
    }
}

/// <summary>One season's award and the key that collects it.</summary>
public sealed class ArenaRewardItem : Component
{
    public required Text SeasonText, Score, RankTitle, Time;
    public required Image Icon;
    public required Button claimBtn;
    public required Node Parent;

    bool asking;

    public int Season { get; private set; }
    public bool claimed { get; private set; }

    public Text ClaimText => claimBtn.Node.GetBelow<Text>()!;

    protected override Node Tree() => new(nameof(ArenaRewardItem), this, At.Top(400, 0, 24),
        new RoundFill { Color = Hues.Sand, Radius = 32, Line = 4, LineColor = Lacquer.Sand.Lip },
        Skin.Glow(At.TopLeft(260, 240), Color.White),
        Icon = Skin.Picture(null, At.TopLeft(180, 180, 40, 28)).Swaying(),
        SeasonText = Skin.Label("", 44, At.Inset(256, 20, 24, 320), align: 0),
        Time = Skin.Label("", 30, At.Inset(256, 80, 24, 278), Hues.Quiet, align: 0),
        RankTitle = Skin.Label("", 32, At.Inset(256, 124, 24, 228), align: 0),
        ArenaLook.Figure("ranks", At.TopLeft(240, 48, 256, 174), out Score),
        Parent = new(nameof(Parent), At.BottomLeft(540, 140, 40, 22), new Stack { Across = true, Gap = 20 }),
        claimBtn = Skin.Key("领取", Lacquer.Sun, At.BottomRight(320, 116, 28, 32), size: 42));

    public void Init(AwardInfo info)
    {
        Season = info.season;
        SeasonText.Value = string.Format(LocalModule.Local("Season {0} Rewards"), Season);
        Time.Value = ArenaLook.Dates(Season);
        RankTitle.Value = string.Format(LocalModule.Local("ARENARANK:{0}"), TextEx.Translate(info.title, info.title));
        Score.Value = $"{info.credit}";
        Icon.Sprite = ArenaLook.BadgeFor(info.credit);
        foreach (var (id, amount) in info.SeasonRewards.Zip(info.SeasonRewardsNum))
            IconUI.Of(new(id, amount), At.Centre(140, 140)).Node.Parent = Parent;
        SetClaimBtninfo(info.claimed);
        claimBtn.Clicked += Claim;
    }

    public void SetClaimBtninfo(bool isClaimed)
    {
        claimed = isClaimed;
        claimBtn.Enabled = !claimed;
        ColorTools.SetGray(claimBtn.Node, claimed);
        ClaimText.Value = claimed ? "已领取" : "领取";
    }

    void Claim()
    {
        if (asking) return;
        asking = true;
        GrantModule.Instance.ClaimSeason(Season, (_, haul) =>
        {
            if (this.Exists()) SetClaimBtninfo(true);
            GetItemsFrame.ShowAny(haul.Stacks);
        }, failed: () => asking = false);
    }
}
