/*
 * Holds the server's settings for the channel. SyncSet, called at the end of the login, asks
 * ServerModule for them and passes only a reply with result 1 to SetData, which fills the fields
 * and tells the listeners.
 */
namespace ZovFramework;

/// <summary>The switches and values that the server sets for all players.</summary>
public sealed class ConfigModule : Module<ConfigModule>
{
    public OneKeyStruct? OneKey;
    public string? MinVersion;
    public int TimeZoneOffset;
    public string? NowVersion;
    public bool StoreOpen, Inited;

    public void SyncSet() => ServerModule.Instance.GetConfige(ChannelConfigs.ChannelID, reply =>
    {
        if (reply.IsAccepted) SetData(reply);
    });

    public bool SetData(Json reply)
    {
        try
        {
            var data = Need(reply, "data");
            OneKey = new(Need(data, "uin").TextForm, Need(data, "ioskey").TextForm,
                Need(data, "androidkey").TextForm, data["showaddgroup"]?.Bool ?? false);
            // A missing offset leaves the present one standing, whereas a missing "storeopen"
            // further down closes the store.
            TimeZoneOffset = data["timezoneoffset"]?.Int ?? TimeZoneOffset;
            MinVersion = Need(data, "minversion").TextForm;
            NowVersion = data["nowversion"]?.TextForm ?? Stage.Device.Version;
            StoreOpen = data["storeopen"]?.Bool ?? false;
        }
        catch (Exception error) when (error is InvalidCastException or KeyNotFoundException)
        {
            Log.Error($"The server's configuration was not understood: {error.Message}");
            // The throw may come after OneKey was filled, as when "minversion" is missing, so it
            // is taken back.
            OneKey = null;
            return false;
        }
        NoticeTool.Broadcast(NoticeEnum.STORE_DATA_UPDATE);
        return Inited = true;
    }

    /// <summary>
    /// For names that must be there: the exception is one that SetData catches and turns into
    /// false.
    /// </summary>
    static Json Need(Json node, string name) => node[name] ?? throw new KeyNotFoundException($"It has no \"{name}\".");
}

/// <summary>How to join the players' community group, and whether to offer it.</summary>
public sealed record OneKeyStruct(string QQGroupUin, string QQGroupiOSKey, string QQGroupAndroidKey, bool Show);
