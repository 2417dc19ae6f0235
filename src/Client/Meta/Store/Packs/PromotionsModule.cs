/*
 * Decides when the two packs may be offered and when their red dots show. Both questions end in
 * IsNews, which reads the "never" mark, the day of the last showing and the purchase count.
 * PackFrame writes the first two through NeverShowPromotions and ShownPromotions; the count comes
 * from StoreRules.
 */
namespace ZovGame;

public enum PromotionsEnum { Nova = 1, Gizmo = 2 }

/// <summary>The two packs that offer themselves once a day until they are taken.</summary>
public sealed class PromotionsModule : Module<PromotionsModule>
{
    /// <summary>Rows of the store; the old ones only hold a former price.</summary>
    public const int NovastoreID = 16, OldNovastoreID = 17, GizmostoreID = 50, OldGizmostoreID = 51;
    public const string NovaRedPath = "leftlist.nova", GizmoRedPath = "leftlist.gizmo";

    /// <summary>
    /// The level for popping up and the level for the red dot are separate settings for each pack.
    /// </summary>
    const int NovaPopsUpFrom = ConfigInGame.NorvaRedpointMainlv1, GizmoPopsUpFrom = ConfigInGame.GizmoRedpointMainlv1;
    const int NovaRedFrom = ConfigInGame.NovaRedpointMainlv, GizmoRedFrom = ConfigInGame.GizmoRedpointMainlv;

    public override void Init()
    {
        RedModule.Regist(NovaRedPath, () => DataModule.MainLv >= NovaRedFrom && IsNews(PromotionsEnum.Nova, NovastoreID) ? 1 : 0);
        RedModule.Regist(GizmoRedPath, () => DataModule.MainLv >= GizmoRedFrom && IsNews(PromotionsEnum.Gizmo, GizmostoreID) ? 1 : 0);
    }

    protected override void WhenDestroyed()
    {
        RedModule.UnRegist(NovaRedPath);
        RedModule.UnRegist(GizmoRedPath);
    }

    public static bool IsUnwanted(PromotionsEnum pEnum) => StorageModule.HasStruct(StorageKey.PromotionsNever, (int)pEnum);

    /// <summary>
    /// An ID other than the two packs has no level to reach, but must still pass IsNews.
    /// </summary>
    public bool CheckShowPromotions(PromotionsEnum pEnum, int ID) => StoreModule.Instance.Inited
        && DataModule.MainLv >= ID switch { NovastoreID => NovaPopsUpFrom, GizmostoreID => GizmoPopsUpFrom, _ => 0 }
        && IsNews(pEnum, ID);

    public void ShownPromotions(PromotionsEnum pEnum)
    {
        // Stored before the announcement, as the dot's registered check reads this day.
        StorageModule.SaveStruct(StorageKey.PromotionsLastshowDay, (int)pEnum, TimeModule.Instance.Days);
        RedModule.Announce(pEnum == PromotionsEnum.Nova ? NovaRedPath : GizmoRedPath);
    }

    /// <summary>
    /// IsUnwanted asks only whether an entry exists, so the 1 has no meaning of its own.
    /// </summary>
    public void NeverShowPromotions(PromotionsEnum pEnum) => StorageModule.SaveStruct(StorageKey.PromotionsNever, (int)pEnum, 1);

    public void BuyItem(int ID) => StoreModule.Instance.BuyItem(ID);

    public bool Bought(int ID) => StoreRules.TimesBought(StoreData.Get(ID)) >= StoreData.Get(ID).AccountMax;

    /// <summary>
    /// The default of -1 stands for a pack not shown yet, so it differs from today's number and the
    /// pack counts as news.
    /// </summary>
    bool IsNews(PromotionsEnum pEnum, int ID) => !IsUnwanted(pEnum)
        && StorageModule.LoadStructDef(StorageKey.PromotionsLastshowDay, (int)pEnum, -1) != TimeModule.Instance.Days
        && !Bought(ID);
}
