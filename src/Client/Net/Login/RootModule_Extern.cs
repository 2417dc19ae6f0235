/*
 * Fetches the modules one after another for the effect alone, as the results are dropped.
 * LoginProcessModule calls it in its last step, after it has set MachineModule.Inited.
 */
namespace ZovFramework;

/// <summary>Starts the modules that need a loaded player.</summary>
public static class RootModule_Extern
{
    const float SleepsAfter = 180;

    public static void InitModules(this RootModule root)
    {
        root.GetModule<TimeModule>();
        root.Stage.Device.SleepTimeout = SleepsAfter;
        root.GetModule<LocalModule>();
        AdModule.Instance.InitSDK();
        root.GetModule<IAPModule>();
        root.GetModule<ReplenishmentModule>();
        StoreModule.Instance.InitSDK();
        root.GetModule<HomeModel>();
        root.GetModule<AppControlModule>();
        root.GetModule<MachineModule>();
    }
}
