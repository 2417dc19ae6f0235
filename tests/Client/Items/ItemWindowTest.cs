/*
 * This base class starts a game for tests of item windows and disposes of it afterwards. The
 * constructor swaps two equipment windows for empty ones and records requests for windows in
 * asked. Derived tests place a widget with Hang or a window with Open, tap it and read that list.
 */
namespace Client.Tests;

/// <summary>A logged-in game in which the equipment windows are stand-ins, and every request for a window is written down.</summary>
public abstract class ItemWindowTest : IDisposable
{
    protected const int Gold = 3000, Diamond = 2000, Screw = 44001, Rhea = 6001, Sword = 41011;

    protected readonly Game game = Game.Start();
    protected readonly List<string> asked = [];

    protected ItemWindowTest()
    {
        foreach (var row in new[] { FrameEnum.EquipNewShowFrame, FrameEnum.EquipDetailFrame }.Select(FrameData.Get))
        {
            game.Stage.Assets.Remove(row.PrefabPathFile);
            game.Stage.Assets.Add(row.PrefabPathFile, () => new("StandIn", new StandIn(), At.Fill()));
        }
        // Empty parts are left out and a stack is written as ID/Value, so three screws read
        // "44001/3".
        NoticeTool.RegisterNotice(NoticeEnum.FRAME_ADD, (_, payload) =>
            asked.Add(string.Join(' ', payload.Where(part => part != null).Select(part => part is ItemObj stack ? $"{stack.ID}/{stack.Value}" : part))));
    }

    public void Dispose()
    {
        game.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static Area Middle => At.Centre(150, 150);

    protected static string Key(Text text) => ((TextEx)text).storekey;

    /// <summary>Puts a widget over the home screen.</summary>
    protected static T Hang<T>(T widget) where T : Component
    {
        widget.Node.Parent = ZovFrameManager.Instance!.GetTransform(3);
        return widget;
    }

    protected T Open<T>(FrameEnum kind, params object[] arguments) where T : ZovFrame
    {
        ZovFrame.ShowFrame(kind, arguments);
        // The window's own request is wiped, so that the list holds what follows from it.
        asked.Clear();
        return game.Window<T>();
    }

    protected void Tap(Component widget)
    {
        game.Run(0.5f);
        game.Tap(widget);
    }

    sealed class StandIn : ZovFrame;
}
