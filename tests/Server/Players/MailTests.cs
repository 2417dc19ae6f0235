/*
 * Checks the welcome letter and the mail operations USE and DELETE. Letters fetches a player's
 * list, and Use sends ids and returns the result code, 1 for a granted reward and 0 for a refusal.
 * Each test works on the letter that a new player already has, so none has to send mail first.
 */
using System.Text.Json.Nodes;

namespace Server.Tests;

public class MailTests
{
    [Theory]
    [InlineData("", "klingon", "Welcome to the band!")]
    [InlineData("", "15", "Willkommen in der Truppe!")]
    [InlineData("41", "15", "歡迎入夥！")]
    public void ANewPlayerFindsOneWelcomeLetterInTheChosenLanguageOrElseTheDevices(string chosen, string device, string title)
    {
        using var world = new World();
        world.Login().Save(new { ILanguage = chosen });
        // The same device gives the same player, so the saved ILanguage still applies. When it is
        // empty the language header decides, and an unknown header gives English; a chosen 41 wins
        // over header 15.
        var player = world.Login() with
        {
            Line = (path, headers, body) => world.Answer(path, new Dictionary<string, string>(headers) { ["language"] = device }, body),
        };
        var letter = Assert.Single(Letters(player));
        Assert.Equal((title, 2000, false), (letter.Text("Title"), letter.Int("DropID"), letter.Bool("USED")));
        Assert.Contains($"{letter.Int("DropNum")}", letter.Text("Desc"));
    }

    [Fact]
    public void ARewardIsGrantedOnceToItsOwnerAndAListWithAWrongLetterChangesNothing()
    {
        using var world = new World();
        var ann = world.Login("ann");
        var bob = world.Login("bob");
        int own = Letters(ann)[0].Int("MailID"), foreign = Letters(bob)[0].Int("MailID");

        // The calls run from left to right. A foreign letter, a mixed list and a doubled id each
        // give 0 and must leave the own letter unused, or the fourth call could not get 1. The
        // fifth finds it used.
        Assert.Equal([0, 0, 0, 1, 0], [Use(ann, foreign), Use(ann, own, foreign), Use(ann, own, own), Use(ann, own), Use(ann, own)]);
        Assert.Equal((true, false), (Letters(ann)[0].Bool("USED"), Letters(bob)[0].Bool("USED")));
    }

    [Fact]
    public void OnlyAnOpenedLetterCanBeThrownAway()
    {
        using var world = new World();
        var player = world.Login();
        int letter = Letters(player)[0].Int("MailID");
        // No letter has the id 999. DELETE still answers 1, and the first one leaves the unopened
        // letter in place, as the USE after it shows.
        var delete = new { operation = "DELETE", target = new[] { letter, 999 } };

        player.Get("user/mail_operate", delete);
        Assert.Equal(1, Use(player, letter));
        player.Get("user/mail_operate", delete);
        Assert.Empty(Letters(player));
    }

    static JsonNode[] Letters(Player player) => player.Get("user/mail_display").List("detail");

    static int Use(Player player, params int[] target) => player.Result("user/mail_operate", new { operation = "USE", target });
}
