/*
 * Stores the player's name, picture and language. A new name or picture goes through Change, which
 * also notifies the screens and reports it, while the language is merely written.
 */
using static ZovFramework.AnalyticsKeys;
using static ZovGame.Saved;

namespace ZovGame;

// The player's name, face and language.
public sealed partial class DataModule
{
    const int DefaultFace = 6001;

    public static string Name
    {
        get => Read(Key_Name, "Player");
        set => Change(Key_Name, value, NoticeEnum.NAME_CHANGE, "ModifyIconUI/btnConfirm");
    }

    public static string IconPath
    {
        // An empty path, or one at which Peek finds no sprite, gives the big icon of creature
        // 6001; the stored entry stays as it is.
        get => Read(Key_IconPath, "") is { Length: > 0 } path && HasSprite(path) ? path : CreatureData.Get(DefaultFace).BigIconPath;
        set => Change(Key_IconPath, value, NoticeEnum.ICON_PATH_CHANGE, "ModifyIconUI/HideUI");
    }

    public static int CurLanguage { get => Read(Key_Language, LocalModule.OfDevice); set => Write(Key_Language, value); }

    static bool HasSprite(string path) => Stage.Current.Assets.Peek<Sprite>(path) is not null;

    static void Change(string key, string value, NoticeEnum notice, string trigger)
    {
        // This write also queues the notice, so listeners hear it at once from the broadcast below
        // and again when the queue is sent out.
        Write(key, value, notice);
        NoticeTool.Broadcast(notice);
        EventModule.Instance.SyncData(() => AnalyticsModule.Instance.ReportEvent(
            EventReport.EventEnum.E_ACCOUNT_PROFILE_UPDATED, trigger, P_USER_PROFILE_NAME, Name, P_USER_PROFILE_AVATAR, IconPath));
    }
}
