/*
 * Lists the season awards and lets the player collect each one. The window requests the awards
 * when it opens and fills one ArenaRewardItem for each entry of the reply. A cell then works on
 * its own: Claim asks GrantModule for the season's goods, and success turns the key to its
 * collected look. After a failure the cell reads the list again, because the server may have paid
 * although the answer was lost.
 */
namespace ZovGame;

/// <summary>The awards of the seasons that the player has fought in.</summary>
[Template("Prefabs/ui/ArenaRecordFrame")]
public sealed class ArenaRecordFrame : ArenaSheet<ArenaRewardItem>
{
    public PvpAwardRes? PvpRewardnfo { get; private set; }

    protected override (string Who, string Says)? Quip => ("aurel", "ui_arena_awards_quip");

    protected override Node Tree() => Sheet("ui_arena_rewards", "gift", StringConfig.ArenaRewardTip);

    public override void Init(object[] objects) => GetpvpRewardInfo();

    void GetpvpRewardInfo() => ServerModule.Instance.GetPvpReward(this.WhileOpen<PvpAwardRes>(CreatItem), ArenaModule.LogRefusal);

    void CreatItem(PvpAwardRes reply)
    {
        PvpRewardnfo = reply;
        Fill(reply.award_list, (cell, award) => cell.Init(award));
    }
}

/// <summary>One season's award and the key that collects it.</summary>
public sealed class ArenaRewardItem : Component
{
    public required Text SeasonText, Score, RankTitle, Time;
    public required Image Icon;
    public required Button claimBtn;
    public required Node Parent;

    /// <summary>
    /// Set from the press until a failure. Success leaves it set, so a cell cannot claim its season
    /// twice.
    /// </summary>
    bool asking;

    public int Season { get; private set; }
    public bool claimed { get; private set; }

    /// <summary>
    /// Looked up below the key, which must therefore keep a Text in its node.
    /// </summary>
    public Text ClaimText => claimBtn.Node.GetBelow<Text>()!;

    protected override Node Tree() => new(nameof(ArenaRewardItem), this, At.Top(400, 0, 24),
        new RoundFill { Color = Hues.Sand, Radius = 32, Line = 4, LineColor = Lacquer.Sand.Lip },
        Skin.Glow(At.TopLeft(260, 240), Color.White),
        Icon = Skin.Picture(null, At.TopLeft(180, 180, 40, 28)).Swaying(),
        SeasonText = Skin.Label("", 44, At.TopLeft(650, 60, 256, 24), align: 0),
        Time = Skin.Label("", 30, At.TopLeft(480, 48, 256, 84), Hues.Quiet, align: 0),
        RankTitle = Skin.Label("", 34, At.TopLeft(650, 52, 256, 134), align: 0),
        ArenaLook.Figure("ranks", At.TopRight(160, 48, 20, 84), out Score),
        Parent = new(nameof(Parent), At.BottomLeft(540, 132, 40, 30), new Stack { Across = true, Gap = 26 }),
        claimBtn = Skin.Key("领取", Lacquer.Sun, At.BottomRight(320, 116, 28, 36), size: 42));

    public void Init(AwardInfo info)
    {
        Season = info.season;
        SeasonText.Value = string.Format(LocalModule.Local("Season {0} Rewards"), Season);
        Time.Value = ArenaLook.Dates(Season);
        RankTitle.Value = string.Format(LocalModule.Local("ARENARANK:{0}"), TextEx.Translate(info.title, info.title));
        Score.Value = $"{info.credit}";
        Icon.Sprite = ArenaLook.BadgeFor(info.credit);
        // Ids and amounts belong together by position. An id without an amount gets no icon: two
        // ids and one amount give one icon.
        foreach (var (id, amount) in info.SeasonRewards.Zip(info.SeasonRewardsNum))
            IconUI.Of(new(id, amount), At.Centre(132, 132)).Node.Parent = Parent;
        SetClaimBtninfo(info.claimed);
        // The handler and the icons are added to what is there, so Init may run only once for each
        // cell.
        claimBtn.Clicked += Claim;
    }

    /// <summary>
    /// The one place that changes the claimed state, so that flag, key, colour and caption agree.
    /// Init, Claim and LookAgain all go through it.
    /// </summary>
    public void SetClaimBtninfo(bool isClaimed)
    {
        claimed = isClaimed;
        claimBtn.Enabled = !claimed;
        ColorTools.SetGray(claimBtn.Node, claimed);
        Skin.Paint(claimBtn, claimed ? Lacquer.Off : Lacquer.Sun);
        ClaimText.Value = claimed ? "已领取" : "领取";
    }

    void Claim()
    {
        if (asking) return;
        asking = true;
        GrantModule.Instance.ClaimSeason(Season, (_, haul) =>
        {
            // The window may have closed while the server was answering. Only the cell's look
            // depends on it; the goods are shown either way.
            if (this.Exists()) SetClaimBtninfo(true);
            GetItemsFrame.ShowAny(haul.Stacks);
        }, failed: LookAgain);
    }

    /// <summary>When the answer is lost, only the server knows whether it has paid.</summary>
    void LookAgain()
    {
        // Released before the list is asked for, so the player can try again even if that request
        // fails too.
        asking = false;
        ServerModule.Instance.GetPvpReward(reply =>
        {
            // If the season is missing from the reply, or there is no list, the key stays as it
            // was. If the award turns out to be paid, the key is switched off without showing the
            // goods.
            var award = reply.To<PvpAwardRes>().award_list?.Find(award => award.season == Season);
            if (this.Exists() && award != null) SetClaimBtninfo(award.claimed);
        }, ArenaModule.LogRefusal);
    }
}
