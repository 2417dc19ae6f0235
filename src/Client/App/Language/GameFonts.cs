namespace ZovFramework;

/// <summary>Which faces write which language. The same character looks different in Japanese and in the two Chinese scripts.</summary>
public static class GameFonts
{
    static readonly Face Display = Baked("display").Swelled(0.062f), Body = Baked("body"), Latin = Baked("latin"), Thai = Baked("thai"),
        Simplified = Baked("simplified"), Traditional = Baked("traditional"), Korean = Baked("korean");

    /// <param name="language">The device's code of the language.</param>
    public static Fonts For(int language) => language switch
    {
        Languages.Chinese or Languages.SimplifiedChinese => Chain("zh-Hans", Simplified, Traditional, Body),
        Languages.TraditionalChinese => Chain("zh-Hant", Traditional, Simplified, Body),
        Languages.Japanese => Chain("ja", Body, Simplified, Traditional),
        _ => Chain("en", Body, Simplified, Traditional),
    };

    static Fonts Chain(string tag, params Face[] eastern)
    {
        // The body face holds Japanese forms, so in Chinese it may write the alphabets only.
        Face[] first = [eastern[0] == Body ? Body : Body.Below('\u2E80')], rest = [Latin, Thai, .. eastern, Korean];
        return new([.. first, .. rest], [Display, .. rest.Select(face => face.Swelled(SwellOf(face)))], tag);
    }

    /// <summary>The strokes of an ideograph lie so close together that any swelling would join them.</summary>
    static float SwellOf(Face face) => face == Thai ? 0.04f : face == Latin || face == Korean ? 0.014f : 0;

    static Face Baked(string name) => new(() => Stage.Current.Assets.Find<byte[]>($"Fonts/{name}") ?? []);
}
