/*
 * Tells whether one of the two baskets may offer itself now, from the player's level, the stored
 * marks and the number of purchases.
 */
namespace ZovGame;

public enum PromotionsEnum { Nova = 1, Gizmo = 2 }

/// <summary>The two baskets that offer themselves once a day until they are taken.</summary>
public sealed class PromotionsModule : Module<PromotionsModule>
{
    public const int NovaID = 16, GizmoID = 50;

    public bool Bought(int ID) => CoreDataModule.Instance.Get(DataModule.CombineKey(DataModule.Key_StoreBuyCountN, ID), 0) >= StoreData.Get(ID).AccountMax;

    /// <summary>
    /// Nova needs level 6 and Gizmo level 7. A basket without a stored day reads as -1, so it
    /// counts as not shown today.
    /// </summary>
    public bool CheckShowPromotions(PromotionsEnum pEnum, int ID) => StoreModule.Instance.Inited
        && ID switch { NovaID => DataModule.MainLv > 5, GizmoID => DataModule.MainLv > 6, _ => true }
        && !StorageModule.HasStruct(StorageKey.PromotionsNever, (int)pEnum)
        && StorageModule.LoadStructDef(StorageKey.PromotionsLastshowDay, (int)pEnum, -1) != TimeModule.Instance.Days
        && !Bought(ID);
}
