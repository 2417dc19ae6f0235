/*
 * Shows a hero from the collection with sample gear and lets the player claim the reward for a
 * first meeting. Init sets the keys from two lists of DataModule, one of creatures met and one of
 * rewards taken. A claim goes out through HeroActions, and the key changes only when the notice
 * FIRSTGET_REWARD_GOT comes back to OnGot.
 */
namespace ZovGame;

/// <summary>A hero of the collection at his very best, and the reward for having met him.</summary>
[Template("Prefabs/ui/HeroCollectFrame")]
public sealed class HeroCollectFrame : ZovFrame
{
    const int GearLevel = 30;

    public required HeroDetailUI HeroDetail;
    public required Button GetRewardBtn, BackBtn;
    public required Node NotGetTxtGo, GotTxtGo, BtnNotGetTxtGo, BtnGotTxtGo;
    public required Redpoint RedPoint;

    /// <summary>
    /// The creature's id, not that of a hero in the roster: both lists, the red point and the claim
    /// go by it.
    /// </summary>
    int cid;

    protected override Node Tree() => new(nameof(HeroCollectFrame), this, At.Fill(), new Image(), FrameClips.Panel(
        HeroDetail = HeroDetailUI.Make(keys:
        [
            BackBtn = Skin.IconKey("chevron_left", At.Spot(Anchor.Left, 124, 124, x: 66), Lacquer.Plum, 24),
            NotGetTxtGo = Skin.Well(At.Inset(160, 18, 4, 18), Skin.Label("ui_collection_missing", 44, At.Fill(16), Hues.Quiet)),
            GotTxtGo = Skin.Words("ui_collection_first", 36, At.Inset(164, 10, 484, 10)).Node,
            GetRewardBtn = Skin.Key(Lacquer.Leaf, At.Right(450, 4, 14),
                BtnNotGetTxtGo = Word("ui_pack_take", Lacquer.Leaf),
                BtnGotTxtGo = Word("ui_taken", Lacquer.Off),
                RedPoint = Skin.Dot("")),
        ]), HeroDetailUI.Remark("ui_collection_best")));

    protected override void WhenEnabled() => this.Listen(NoticeEnum.FIRSTGET_REWARD_GOT, OnGot);

    public static void Show(RealHeroData hero) => ShowFrame(FrameEnum.HeroCollectFrame, [hero]);

    public override void Init(object[] objects)
    {
        var hero = (RealHeroData)objects[1];
        cid = hero.c;
        HeroDetail.Init(hero, isCollect: true);
        // The gear is not real but made for GearLevel, as a hero of the collection need not be
        // owned.
        HeroDetail.EquipInit(real: false, canclick: true, GearLevel);
        HeroDetail.ShowCE();
        RedPoint.UpdatePath(RedModule.RedPointTools.HeroPath(cid));

        // Being met and being paid are separate: an unmet hero shows only the notice, a met one
        // shows the key, which is live or spent depending on the second list.
        bool met = DataModule.FirstGetHeroList.Contains(cid);
        NotGetTxtGo.Active = !met;
        GotTxtGo.Active = GetRewardBtn.Node.Active = met;
        ShowClaimed(DataModule.FirstGetRewardList.Contains(cid));
        GetRewardBtn.Clicked += Claim;
        BackBtn.Clicked += Hide;
    }

    public void OnGot(object[] payload)
    {
        // The notice may concern another creature, so its id is compared first.
        if ((int)payload[0] == cid) ShowClaimed(true);
    }

    static Node Word(string key, Lacquer lacquer) => Skin.OnLacquer(key, 48, lacquer).On(At.Inset(24, 0, 24, 10)).Named(key).Node;

    void Claim()
    {
        // The source of the coming items is noted before the request, so that it is in place when
        // they arrive.
        ItemModule.NoteSource(UITools.GetTriggerPath(GetRewardBtn.Node), ItemGetReason.HERO_FIRST_GOT_REWARD);
        HeroActions.ClaimFirstMeeting(cid);
    }

    void ShowClaimed(bool claimed)
    {
        // The key can be pressed exactly while its first label shows; the two labels are never on
        // together.
        GetRewardBtn.Interactable = BtnNotGetTxtGo.Active = !claimed;
        BtnGotTxtGo.Active = claimed;
    }
}
