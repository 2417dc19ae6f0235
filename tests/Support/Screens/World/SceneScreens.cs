/*
 * Brings the timeline scenes to a chosen moment. Player is looked up afresh at each use, so the
 * waits notice when a scene appears or pauses. Opening answers each pause through Pat, FirstTouch
 * stays at the first one, and Journey sets a scene off by raising the player's level.
 */
namespace Support;

static class SceneScreens
{
    static TimelinePlayer? Player => GameController.Instance.TimelineObj.OrNull()?.Get<TimelinePlayer>();

    /// <summary>Each touch is given as soon as it is asked for; after the scene's end the seconds run on into the fight.</summary>
    [Screen("opening")]
    static Game Opening(Sitting sitting)
    {
        var game = Game.FirstStart(sitting);
        game.RunUntil(() => Player != null);
        // A turn counts as one frame, even when Pat runs the game for longer. Once the scene is
        // gone Player is null, and plain frames follow.
        for (float time = 0; time < (sitting.Moment ?? 12); time += Clock.Frame)
            if (Player is { Playing: false }) Pat(game);
            else game.Frame();
        return game;
    }

    [Screen("opening-touch")]
    static Game FirstTouch(Sitting sitting)
    {
        var game = Game.FirstStart(sitting);
        game.RunUntil(() => Player is { Playing: false });
        game.Run(1.5f);
        return game;
    }

    /// <summary>Its subject is the number of the country that is reached.</summary>
    [Screen("journey")]
    static Game Journey(Sitting sitting)
    {
        int country = int.Parse(sitting.Subject ?? "2");
        int level = FloorFightData.All.First(row => ThemeData.Get(row.ThemeID).Index == country).Index;
        // Starts one level before the country's first row, but not below 1: level 21 sits as
        // level20, level 1 as level1.
        var game = Game.Sit(sitting with { Player = $"level{Math.Max(level - 1, 1)}" }, ZovFrame.HideAllFrame);
        game.RunUntil(() => game.Stage.Scene.GetBelow<LoginScreen>() is { Node.Active: false });
        // Written through Some.Change, which renews the document's checksum, and before the
        // broadcast, so that its listeners find the new level.
        Some.Change(() => DataModule.MainLv = level);
        CameraModule.Instance.SetVCamFollowOffsetForMainTask();
        NoticeTool.Broadcast(NoticeEnum.NewThemeReturn);
        game.RunUntil(() => Player != null);
        game.Run(sitting.Moment ?? 5.4f);
        return game;
    }

    static void Pat(Game game)
    {
        game.Run(0.1f);
        // A drag over no distance is a touch in the middle of the mask's opening, one frame long.
        game.Drag(game.Stage.Root.GetBelow<GuideHighlightMask>()!.touchRect.Middle, by: default, Clock.Frame);
    }
}
