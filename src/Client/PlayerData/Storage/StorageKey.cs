namespace ZovFramework;

/// <summary>What the device remembers apart from the player's document. A member's name is the name of its preference.</summary>
public enum StorageKey
{
    GM_DeviceID,
    Audio,
    Music,
    LogicDict,
    Tutorial,
    FirstClickSpBtn,
    ShowFPS,
    Vibrator,
    TopUpstar,
    PageStream,
    Elemap,
    HukeBtnUnclick,
    VersionCode,
    PromotionsNever,
    PromotionsLastshowDay,
    CpOrderIDs,
    FBUID,
    AccountID,
    Server_AppleUserIdKey_Login,
}
