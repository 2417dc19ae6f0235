namespace ZovFramework;

/// <summary>
/// The values that the second analytics service may choose for a player. The local one chooses none, so every look-up gives its default.
/// </summary>
public sealed class RemoteValueModule : Module<RemoteValueModule>
{
    public const string RVKey = "novalv";

    const int UsualNovaLevel = 19;

    public Dictionary<string, object> Values { get; } = [];

    public void Load() => LoginProcessModule.Instance.StateDone();

    public int GetInt(string key, int def) => Values.GetValueOrDefault(key) as int? ?? def;

    public bool GetBool(string key, bool def) => Values.GetValueOrDefault(key) as bool? ?? def;

    public string GetString(string key, string def) => Values.GetValueOrDefault(key) as string ?? def;

    public void OnConfigFethedCallback(bool isSuccess, string errorMessage)
    {
        Log.Debug(isSuccess ? "Done" : "error");
        if (!isSuccess)
        {
            LoginProcessModule.Instance.LoginError(StringConfig.ErrorRemotevalue, "init");
            return;
        }
        ThinkingModule.Instance.UserData(UserDataOp.UserSet, new() { [RVKey] = GetInt(RVKey, UsualNovaLevel) });
        Load();
    }
}
