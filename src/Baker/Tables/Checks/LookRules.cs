/*
 * Checks the rows that decide how things look and sound: ThemeData, ZZZ_MapData,
 * CreatureDisplayData, ColorData and SoundData. Check goes through them table by table, first
 * asking for the rows that must exist by key, then applying one rule to each row. The tables meet
 * in two places: a map may not share its id with a display, and each theme needs fight music under
 * a key made from its Index.
 */
using ZovGame;

namespace Baker.Tables.Checks;

/// <summary>Themes, maps, displays, colors and sounds.</summary>
sealed class LookRules(Content content) : Rules(content)
{
    const string Argb = "[0-9A-F]{8}";
    const int FirstTheme = 33031;

    protected override void Check()
    {
        // A theme's id is also its place in the lists of IndexData.
        Numbered<ThemeData>(first: FirstTheme);
        Each<ThemeData>(theme =>
        {
            // Theme 33031 has Index 1 and 33033 has Index 3.
            Is(theme.Index.Value, theme.ThemeID - FirstTheme + 1);
            Within(theme.EnimyElement, 1, 5);
            Text(theme.ThemeName, room: 18);
            Text(theme.StageName, room: 14);
        });
        Named<ZZZ_MapData>([34012]);
        Each<ZZZ_MapData>(map =>
        {
            Shaped(map.Prefab, "Prefabs/map/.+");
            Expect(Find<CreatureDisplayData>(map.mapID) == null, "shares its sound key with a display");
        });

        Named<CreatureDisplayData>([1, 11, 110, 111]);
        Each<CreatureDisplayData>(display =>
        {
            // The three exceptions are shown from birth on and have no end.
            Expect(display.Time > 0 || display.CreatureAction != "" || display.CreatureDisplayID is 20 or 21 or 22, "needs a time or an action");
            Expect(display.DigitalPrefab == "" || (display.BigAnim != "" && display.LeftAnim != ""), "a flying number needs BigAnim and LeftAnim");
            // The empty text is allowed here, unlike in ColorData below.
            Shaped(display.Color, $"({Argb})?");
        });

        Named<ColorData>([6, .. Span(8, 14)]);
        Each<ColorData>(color =>
        {
            Shaped(color.ColorSerialNumber, Argb);
            // Exactly one {0} and no other brace, as string.Format would trip over them: "+{0}"
            // passes, "{0}/{1}" does not.
            Shaped(color.ColorTextCode, @"[^{}]*\{0\}[^{}]*");
        });

        Named<SoundData>([
            "battery_in", "battery_out", "battery_loop", "collect_coin", "btn1",
            ConfigInGame.KEY_MUSIC_HEROCARD_N, ConfigInGame.KEY_MUSIC_HEROCARD_R, ConfigInGame.KEY_MUSIC_HEROCARD_SR, ConfigInGame.KEY_MUSIC_HEROCARD_SSR]);
        Named<SoundData>([ConfigInGame.Key_MUSIC_GoDown], music => Is(music.channel.Value, ConfigInGame.MusicChannel));
        // The fight keys come from the themes, so a new theme asks for its own looping music.
        Named<SoundData>([ConfigInGame.Key_MUSIC_HOME, .. Rows<ThemeData>().Select(theme => string.Format(ConfigInGame.Key_MUSIC_FIGHT, theme.Index))], music =>
        {
            Is(music.channel.Value, ConfigInGame.MusicChannel);
            Is(music.loop.Value, true);
        });
        Each<SoundData>(entry =>
        {
            // Empty or a name directly under Sounds; \w matches no further slash.
            Shaped(entry.sound, @"(Sounds/\w+)?");
            Within(entry.volume, 0, 1);
            AtLeast(entry.channel, 0);
        });
    }
}
