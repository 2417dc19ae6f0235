namespace ZovFramework;

/// <summary>Hears a notice. A notice without payload brings an empty array.</summary>
public delegate void NoticeCall(Enum noticeId, object[] objects);

/// <summary>The bus between modules, windows and the scene. It outlives a restart.</summary>
public static class NoticeTool
{
    static readonly Dictionary<Enum, List<NoticeCall>> g_calldict = [];

    static NoticeTool() => Boot.Resetting += g_calldict.Clear;

    public static void RegisterNotice(Enum noticeId, NoticeCall onEvent)
    {
        if (!g_calldict.TryGetValue(noticeId, out var calls)) g_calldict[noticeId] = calls = [];
        if (!calls.Contains(onEvent)) calls.Add(onEvent);
    }

    public static void UnRegisterNotice(Enum noticeId, NoticeCall onEvent)
    {
        if (g_calldict.TryGetValue(noticeId, out var calls) && calls.Remove(onEvent) && calls.Count == 0) g_calldict.Remove(noticeId);
    }

    /// <summary>Calls every handler before it returns, the newest first. One that fails does not stop the others.</summary>
    public static void Broadcast(Enum noticeId, params object[] objects)
    {
        if (!g_calldict.TryGetValue(noticeId, out var calls)) return;
        // Handlers may shorten the list under the walk.
        for (int i = calls.Count - 1; i >= 0; i = Math.Min(i, calls.Count) - 1)
            try
            {
                calls[i](noticeId, objects);
            }
            catch (Exception error)
            {
                Stage.Current.Report(error, error.Message + error.StackTrace);
            }
    }

    /// <summary>Listens until the component is disabled or destroyed: call it in <c>WhenEnabled</c>.</summary>
    public static void Listen(this Component listener, NoticeEnum notice, Action<object[]> handler)
    {
        NoticeCall call = (_, objects) => handler(objects);
        RegisterNotice(notice, call);
        listener.OnceDisabled(() => UnRegisterNotice(notice, call));
    }

    public static void Listen(this Component listener, NoticeEnum notice, Action handler) => listener.Listen(notice, _ => handler());
}
