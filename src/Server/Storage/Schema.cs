namespace Server;

/// <summary>Everything that the server keeps. All that is a player's hangs on the player's row and goes with it.</summary>
static class Schema
{
    // With a write-ahead log a commit outlives a killed process at once; a power cut may cost the last few, never the file.
    public const string Script = """
        PRAGMA journal_mode = WAL;
        PRAGMA synchronous = NORMAL;
        BEGIN IMMEDIATE;

        CREATE TABLE IF NOT EXISTS world (name TEXT PRIMARY KEY, value INTEGER NOT NULL) WITHOUT ROWID;
        INSERT OR IGNORE INTO world VALUES ('id', random());

        -- Ids are never used again. Real players count from 10001; those below are the townsfolk.
        CREATE TABLE IF NOT EXISTS players (id INTEGER PRIMARY KEY AUTOINCREMENT);
        INSERT INTO sqlite_sequence SELECT 'players', 10000 WHERE NOT EXISTS (SELECT 1 FROM sqlite_sequence WHERE name = 'players');

        CREATE TABLE IF NOT EXISTS accounts (
            digest BLOB PRIMARY KEY, player INTEGER NOT NULL REFERENCES players ON DELETE CASCADE) WITHOUT ROWID;

        CREATE TABLE IF NOT EXISTS sessions (
            id INTEGER PRIMARY KEY AUTOINCREMENT, player INTEGER NOT NULL REFERENCES players ON DELETE CASCADE,
            digest BLOB NOT NULL UNIQUE, used INTEGER NOT NULL DEFAULT 0);
        CREATE INDEX IF NOT EXISTS sessions_of_player ON sessions (player);

        CREATE TABLE IF NOT EXISTS receipts (
            session INTEGER NOT NULL REFERENCES sessions ON DELETE CASCADE, number INTEGER NOT NULL, path TEXT NOT NULL, reply TEXT NOT NULL,
            PRIMARY KEY (session, number));

        -- A key keeps the place of its first writing; session and number are those of the request that wrote it last.
        CREATE TABLE IF NOT EXISTS documents (
            place INTEGER PRIMARY KEY, player INTEGER NOT NULL REFERENCES players ON DELETE CASCADE, key TEXT NOT NULL,
            session INTEGER NOT NULL, number INTEGER NOT NULL, value TEXT NOT NULL, UNIQUE (player, key));

        -- Title and body are keys of the text table.
        CREATE TABLE IF NOT EXISTS mails (
            id INTEGER PRIMARY KEY AUTOINCREMENT, player INTEGER NOT NULL REFERENCES players ON DELETE CASCADE,
            title TEXT NOT NULL, body TEXT NOT NULL, item INTEGER NOT NULL, amount INTEGER NOT NULL, used INTEGER NOT NULL DEFAULT 0);
        CREATE INDEX IF NOT EXISTS mails_of_player ON mails (player);

        -- The goods are the members of the reply that gave them.
        CREATE TABLE IF NOT EXISTS grants (
            player INTEGER NOT NULL REFERENCES players ON DELETE CASCADE, number INTEGER NOT NULL, kind TEXT NOT NULL, time INTEGER NOT NULL,
            goods TEXT NOT NULL, PRIMARY KEY (player, number)) WITHOUT ROWID;

        CREATE TABLE IF NOT EXISTS draws (
            player INTEGER PRIMARY KEY REFERENCES players ON DELETE CASCADE,
            since_hero INTEGER NOT NULL DEFAULT 0, since_epic INTEGER NOT NULL DEFAULT 0, since_legend INTEGER NOT NULL DEFAULT 0,
            free_day INTEGER NOT NULL DEFAULT 0, free_taken INTEGER NOT NULL DEFAULT 0);

        CREATE TABLE IF NOT EXISTS towers (
            player INTEGER NOT NULL REFERENCES players ON DELETE CASCADE, tower TEXT NOT NULL,
            score INTEGER NOT NULL, reached INTEGER NOT NULL, heroes TEXT NOT NULL, levels TEXT NOT NULL,
            PRIMARY KEY (player, tower)) WITHOUT ROWID;

        -- The line-up is null until a defence was stored; fit says that others can fight it.
        CREATE TABLE IF NOT EXISTS fighters (
            player INTEGER PRIMARY KEY REFERENCES players ON DELETE CASCADE,
            credit INTEGER NOT NULL, power INTEGER NOT NULL DEFAULT 0, lineup TEXT,
            fit INTEGER NOT NULL DEFAULT 0, fought INTEGER NOT NULL DEFAULT 0, best_badge INTEGER NOT NULL DEFAULT 0,
            paid_badge INTEGER NOT NULL DEFAULT 0, next_attack INTEGER);
        CREATE INDEX IF NOT EXISTS arena_board ON fighters (credit DESC, player);

        CREATE TABLE IF NOT EXISTS offers (
            player INTEGER NOT NULL REFERENCES players ON DELETE CASCADE, rival INTEGER NOT NULL REFERENCES players ON DELETE CASCADE,
            PRIMARY KEY (player, rival)) WITHOUT ROWID;

        -- Each side has its own row; power and line-up are those with which the rival fought.
        CREATE TABLE IF NOT EXISTS duels (
            player INTEGER NOT NULL REFERENCES players ON DELETE CASCADE, time INTEGER NOT NULL,
            rival INTEGER NOT NULL REFERENCES players ON DELETE CASCADE,
            won INTEGER NOT NULL, change INTEGER NOT NULL, power INTEGER NOT NULL, lineup TEXT NOT NULL, revengeable INTEGER NOT NULL,
            PRIMARY KEY (player, time));

        CREATE TABLE IF NOT EXISTS awards (
            player INTEGER NOT NULL REFERENCES players ON DELETE CASCADE, season INTEGER NOT NULL,
            credit INTEGER NOT NULL, claimed INTEGER NOT NULL DEFAULT 0,
            PRIMARY KEY (player, season)) WITHOUT ROWID;

        COMMIT;
        """;
}
