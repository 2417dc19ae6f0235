// The published version comes with the login.

namespace KastFramework;

public sealed partial class IncrementHotUpdateMgr
{
    public void HasNewVersionRes(Action<ResVersion> onResult) => FakeResServer.Instance.IncrementGetRemoteResVersion(onResult);
}
