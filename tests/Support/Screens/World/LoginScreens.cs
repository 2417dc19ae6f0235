/*
 * Stages the moments around launch and login. Each screen starts a game through Launch or Sit,
 * brings in the fault, notice or window it needs, and returns the game at the moment to be shown.
 * After does the timed waiting, so its seconds choose that moment.
 */
namespace Support;

static class LoginScreens
{
    [Screen("logo")]
    static Game Logo(Sitting sitting) => After(1.2f, Game.Launch(sitting));

    [Screen("login")]
    static Game Login(Sitting sitting) => After(3.3f, Game.Launch(sitting));

    [Screen("hand-over")]
    static Game HandOver(Sitting sitting)
    {
        var game = Game.Launch(sitting);
        // Waits for a state, not a time: a camera whose group has members and whose height is
        // below 0.8. Without a camera the pattern does not match, and the wait goes on.
        game.RunUntil(() => game.Stage.Camera is { Group.Members.Count: > 0, Node.Position.Y: < 0.8f });
        return game;
    }

    [Screen("login-failed")]
    static Game LoginFailed(Sitting sitting)
    {
        var game = Game.Launch(sitting);
        // One fault meets one request, so a second request to this path is answered normally.
        game.Server.Spoil("user/getall", Faults.Result(0));
        return After(3.5f, game);
    }

    [Screen("notice")]
    static Game Notice(Sitting sitting) => Announce(sitting, sentences: 1);

    [Screen("notice-long")]
    static Game LongNotice(Sitting sitting) => Announce(sitting, sentences: 16);

    static Game Announce(Sitting sitting, int sentences)
    {
        var game = After(2, Game.Launch(sitting));
        // The number counts copies of a text of two sentences, so 16 gives 32 sentences.
        VersionModule.Instance.UrgentNotice = string.Join(' ',
            Enumerable.Repeat("The road to the arena is being swept tonight. It opens again at six.", sentences));
        return After(2, game);
    }

    [Screen("update")]
    static Game Update(Sitting sitting)
    {
        var game = After(2.5f, Game.Launch(sitting));
        HotUpdateModule.Instance.CheckAndDownload("""{"minver":"0.0","newver":"99.0"}""");
        return After(0.6f, game);
    }

    [Screen("no-connection")]
    static Game NoConnection(Sitting sitting)
    {
        var game = Game.Sit(sitting);
        // Stopped only after the sitting has begun; from here the wire throws an IOException for a
        // request.
        game.Server.Stop();
        ServerModule.Instance.GetServerTime(null);
        return After(2, game);
    }

    [Screen("net-tip")]
    static Game StartAgain(Sitting sitting) => Game.Sit(sitting, () => ZovFrame.ShowFrame(FrameData.FrameEnum.NetTip));

    /// <summary>The play that is named as the player, such as player=shark, near its end.</summary>
    [Screen("theatre")]
    static Game Theatre(Sitting sitting) => After(12, Game.Sit(sitting, () =>
        ObjTools.CreateFromTemplate(Stage.Current.Scene, Curtain.Path)!.Get<Curtain>()!.Open(
            Repertoire.All.FirstOrDefault(play => play.Name == sitting.Player, Repertoire.All[0]), _ => { })));

    static Game After(float seconds, Game game)
    {
        game.Run(seconds);
        return game;
    }
}
