// The local service chooses no values, so nobody looks any up: each would be its default.

namespace ZovFramework;

public sealed partial class RemoteValueModule
{
    public const string RVKey = "novalv";

    const int UsualNovaLevel = 19;

    public Dictionary<string, object> Values { get; } = [];

    /// <summary>
    /// A missing key and a value of another type both give the default: a stored long 5 is not an
    /// int, so the cast yields null.
    /// </summary>
    public int GetInt(string key, int def) => Values.GetValueOrDefault(key) as int? ?? def;

    public bool GetBool(string key, bool def) => Values.GetValueOrDefault(key) as bool? ?? def;

    public string GetString(string key, string def) => Values.GetValueOrDefault(key) as string ?? def;

    /// <summary>
    /// After a failure the method returns before Load, so it does not call StateDone for the login
    /// step.
    /// </summary>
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
