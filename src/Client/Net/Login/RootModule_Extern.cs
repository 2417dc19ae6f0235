namespace ZovFramework;

/// <summary>Starts the modules that need a loaded player.</summary>
public static class RootModule_Extern
{
    public static void InitModules(this RootModule root)
    {
        root.GetModule<TimeModule>();
        root.Stage.Device.SleepTimeout = 180;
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
