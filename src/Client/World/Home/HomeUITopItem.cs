/*
 * Shows one level of the chapter's road with a bead, a number and a reward icon. Tree builds the
 * parts for the different looks at once; UpdateUI then fills them and switches them: state0 for a
 * level not yet passed, state1 for a passed one, tagobj for the tagged one. UpdateUI takes the
 * reward from the level's drops, lets Sign choose icon and rewardState, and hooks Preview to the
 * button. Preview reads indexlv at the tap, so it reports the level set last.
 */
namespace ZovGame;

public enum HomeUITopItemRewardState { HERO, DIAMOND, CHEST, OTHER }

/// <summary>One level on the chapter's road: ticked off, under the band's feet, or ahead with its reward.</summary>
public sealed class HomeUITopItem : Component
{
    public const float Width = 96, RoadY = 8;
    const string Icons = "Images/homeUI_cut/";

    /// <summary>
    /// At share 0.5 OutQuad gives 0.75, so the ring stands at scale 1.3375 with alpha 0.4. It ends
    /// at alpha 0, which hides the jump back to scale 1 when the loop starts again.
    /// </summary>
    static readonly Clip Ripple = new("ripple", 1.6f, static (ring, share) =>
    {
        ring.Scale = new(new Vector2(1 + 0.45f * Eases.OutQuad(share)), 1);
        ring.Get<RoundFill>()!.Color = Lacquer.Leaf.Light.WithAlpha(0.8f * (1 - share));
    }, loop: true);

    public required Text text, tagtext;
    public required Node tagobj, flag;
    public required Image icon, curRewardIcon;
    public required Button button;
    public Node[] state0 = [], state1 = [];

    public int indexlv { get; private set; }
    public HomeUITopItemRewardState rewardState { get; private set; }

    protected override Node Tree()
    {
        // Made ahead of the node list, because state0 needs its node while the list places it
        // later, after the flag.
        icon = Small(0.38f, At.Centre(0, 0, 0, RoadY));
        state0 = [Bead(30, Lacquer.Plum), icon.Node];
        // Centred 48 to the right, half of 96, the strip runs from this level's centre to the next
        // one's when the items stand edge to edge.
        state1 = [new("Road", At.Centre(Width, 6, Width / 2, RoadY), new RoundFill { Color = Lacquer.Sun.Face, Catches = false }),
            Bead(34, Lacquer.Sun, Skin.Icon("check", At.Centre(28, 28, 0, 2)))];
        return new("Level", [this, At.Left(Width), button = new Button { ShowsState = false }, Skin.Tick(), new Image(), .. state1, state0[0],
            flag = Bead(58, Lacquer.Coral, Skin.Icon("crown", At.Spot(Anchor.TopRight, 34, 34, x: -2, y: -6))),
            icon,
            text = Skin.Label("", 26, At.Centre(Width, 28, 0, RoadY - 43), Hues.Mist),
            tagobj = new Node("Here", At.Fill(),
                new Node("Ripple", At.Centre(62, 62, 0, RoadY),
                    new RoundFill { Radius = 31 }, new ClipPlayer { Clips = [Ripple], Starts = true }),
                Bead(62, Lacquer.Leaf, tagtext = Skin.Title("", 32, At.Inset(5, 0, 5, 6))),
                curRewardIcon = Small(0.27f, At.Centre(0, 0, 28, RoadY - 28)))])
        { Active = false };
    }

    public void UpdateUI(int lv, bool passed, bool tag)
    {
        var level = FloorFightData.Get(lv);
        // Only the last drop counts. The reward is null when BreakDropID is 0 or less or the drops
        // are empty, and then there is no icon and no preview.
        var reward = level.BreakDropID > 0 ? ItemTools.GetDrops(level.BreakDropID).LastOrDefault() : null;
        indexlv = lv;
        text.Value = $"{lv}";
        tagtext.Value = $"{lv}";
        (string? path, rewardState) = reward == null ? (null, HomeUITopItemRewardState.OTHER) : Sign(reward);
        icon.Sprite = curRewardIcon.Sprite = path == null ? null : CacheModule.Instance.LoadResources<Sprite>(path);
        icon.TakeNativeSize();
        curRewardIcon.TakeNativeSize();
        // The handler added below holds this call's reward, so earlier ones have to go first, or
        // one tap would preview old rewards too.
        button.Forget();
        if (reward != null && !passed) button.Clicked += () => Preview(reward);

        foreach (var part in state0) part.Active = !passed;
        foreach (var part in state1) part.Active = passed;
        text.Node.Active = !tag;
        tagobj.Active = tag;
        // OTHER stands for no reward and also for gold, so gold keeps its icon on the road but
        // gets none beside the tag.
        curRewardIcon.Node.Active = rewardState != HomeUITopItemRewardState.OTHER;
        if (level.PreviewLevel < 1 || tag || passed) flag.Active = false;
    }

    static Node Bead(float size, Lacquer lacquer, params ReadOnlySpan<Thing?> content) =>
        new("Bead", [At.Centre(size, size, 0, RoadY),
            new Plate { Lacquer = lacquer, Radius = size / 2, Lip = 4, Shadow = false, Gloss = false }, .. content]);

    static Image Small(float scale, Area at)
    {
        var image = Skin.Picture(null, at);
        image.Node.Scale = new(scale, scale, 1);
        return image;
    }

    /// <summary>
    /// Creatures are known by type, diamonds and gold by MinID. A null kind fails the non-null
    /// patterns and ends as a chest.
    /// </summary>
    static (string? Path, HomeUITopItemRewardState State) Sign(ItemObj reward) => ItemTools.KindOf(reward.ID) switch
    {
        { ItemType: ItemData.ItemEnum.Creature } => (Icons + "icon_badge", HomeUITopItemRewardState.HERO),
        { } kind when kind.MinID == ItemTools.ID_Diamond => (Icons + "icon_diamond_top", HomeUITopItemRewardState.DIAMOND),
        { } kind when kind.MinID == ItemTools.ID_Gold => (kind.IconArray[0], HomeUITopItemRewardState.OTHER),
        _ => (Icons + "icon_treasure_chest", HomeUITopItemRewardState.CHEST),
    };

    void Preview(ItemObj reward)
    {
        AnalyticsModule.Instance.ReportEvent(EventReport.EventEnum.E_UI_HOME_TOPBAR_CLICK,
            UITools.GetTriggerPath(Node), AnalyticsModule.P_TopbarClickIndex, indexlv);
        switch (reward.ItemType)
        {
            case ItemData.ItemEnum.Creature: ItemDetailFrame.Show(reward); break;
            case ItemData.ItemEnum.Equip: EquipDetailFrame.Show(reward.ID, own: true, DataModule.GetEquip(reward.ID)); break;
            default: ItemFrame.Show(reward.ID); break;
        }
    }
}
