/*
 * Builds the game's services around one shared Database and ties each request path to the method
 * that answers it. Connect creates the services in the order of their dependencies, then returns
 * the routes keyed by path. Some answers are wrapped: arena.Visit goes around the arena's, and
 * grants.Giving or grants.Listing around those that must report what the player is owed. Flags
 * such as Open, Vital and Once are only set here, not acted on.
 */
namespace Server;

/// <summary>Every request that the server knows, and who answers it.</summary>
static class Routes
{
    const string Version = "1.5.5";

    public static Dictionary<string, Route> Connect(Database database, Sessions sessions, ServerOptions options)
    {
        var documents = new Documents(database);
        var grants = new Grants(database, documents);
        var mailbox = new Mailbox(database, documents);
        var accounts = new Accounts(database, sessions, mailbox, options);
        // Draws, townsfolk, duels and arena take numbers from the same Random, so even a seeded
        // one repeats its results only when the requests come in the same order.
        var draws = new HeroDraws(database, documents, options.Chance);
        var fighters = new Fighters(database);
        var townsfolk = new Townsfolk(database, documents, fighters, options.Chance);
        var towers = new Towers(database, documents, townsfolk);
        var seasons = new Seasons(database, options.Zone);
        var duels = new Duels(database, documents, fighters, options.Chance);
        var arena = new Arena(database, documents, fighters, townsfolk, seasons, duels, options.Chance);
        // Where Giving and Visit meet, Giving stands outside: it stores the finished reply as the
        // grant, and stores nothing when that reply is empty. The save's LargestBody is the
        // constant that Documents.SetMany also sets as the limit of its text, so the two move
        // together.
        Route[] routes =
        [
            new("time", request => new { time = request.Now }) { Open = true },
            new("config", _ => Config(options.StoreOpen)) { Open = true },
            new("error", request => throw new Refusal(request.Body.Int("code"), "This is the error that you asked for.")) { Open = true },

            new("user/login", accounts.Login) { Open = true, Vital = true },
            new("user/bind_fb", accounts.Bind),
            new("admin/user_remove", accounts.Remove),

            new("user/getall", grants.Listing(request =>
            {
                // Comes before GetAll, so that the values sent are read after whatever this
                // changes.
                draws.ForgetDaysAhead(request);
                return documents.GetAll(request);
            })) { Vital = true },
            new("user/get", documents.Get),
            new("user/setmany", documents.SetMany) { LargestBody = GameServer.LargestBody },

            new("user/mail_display", mailbox.Display),
            new("user/mail_operate", grants.Giving("mail", mailbox.Operate)) { Once = true },
            new("user/card/draw", grants.Giving("draw", draws.Draw)) { Once = true },

            new("user/tower_score_set", towers.SetScore),
            new("user/tower_status", towers.Status),
            new("user/tower_rank_get", towers.Rank),
            new("tower_top", towers.Top),

            new("pvp/status", arena.Visit(arena.Status)),
            new("pvp/top", arena.Visit(arena.Top)),
            new("pvp/defend", arena.Visit(arena.Defend)) { Once = true },
            new("pvp/rankup", grants.Giving("rankup", arena.Visit(arena.RankUp))) { Once = true },
            new("pvp/battle/rival", arena.Visit(arena.Rivals)) { Once = true },
            new("pvp/battle/upload", arena.Visit(duels.Report)) { Once = true },
            new("pvp/battle/history", arena.Visit(duels.History)),
            new("pvp/award", arena.Visit(seasons.Awards)),
            new("pvp/claim", grants.Giving("season", arena.Visit(seasons.Claim))) { Once = true },
        ];
        // Throws if two routes share a path. The keys are case-sensitive.
        return routes.ToDictionary(route => route.Path);
    }

    /// <summary>
    /// The anonymous type takes a member name from the parameter, so renaming storeopen would also
    /// rename the field in the reply.
    /// </summary>
    static object Config(bool storeopen) => new
    {
        data = new
        {
            uin = "",
            ioskey = "",
            androidkey = "",
            minversion = "1.0.0",
            nowversion = Version,
            showaddgroup = false,
            timezoneoffset = 0,
            storeopen,
        },
    };
}
