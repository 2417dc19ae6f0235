/*
 * Types into a field with a limit of 8 and checks its value, its label and what it reports. The
 * constructor runs before each case: it shows the field at the top and a save button at the
 * bottom, then taps the field so that the keys go to it. The tests speak through Keys, and Heard
 * collects ended edits and button events in one order.
 */
using static Engine.Key;

namespace Engine.Tests;

public class InputFieldTests : WidgetTest
{
    readonly InputField field = new() { Label = new Text { Align = 0 }.On(At.Fill()), Placeholder = new Text().On(At.Fill()), Limit = 8 };

    public InputFieldTests()
    {
        Show(field.On(At.Top(100), new Image(), field.Label, field.Placeholder), Key("save", At.Bottom(100)));
        field.Ended += value => Heard.Add($"ended {value}");
        Game.Tap(field);
    }

    Keyboard Keys => Game.Stage.Keyboard;

    /// <summary>
    /// The limit counts UTF-16 units: after seven letters an emoji of two is refused whole, while
    /// the third paste of abc is cut to the two letters that fit. One Backspace takes an emoji, or
    /// an e with its combining accent, at once.
    /// </summary>
    [Theory]
    [InlineData("ac", new[] { Left }, false, "b", "abc")]
    [InlineData("abc", new[] { Left, Left }, true, "x", "ax")]
    [InlineData("abc", new[] { Backspace, Home, Backspace, Delete, End, Delete }, false, "", "b")]
    [InlineData("a😀e\u0301", new[] { Backspace, Backspace }, false, "", "a")]
    [InlineData("abcdefg", new Key[0], false, "😀", "abcdefg")]
    [InlineData("abcdefgh", new[] { SelectAll }, false, "a\r\nb\tc", "a bc")]
    [InlineData("abc", new[] { SelectAll, Cut, Paste, Paste, Paste }, false, "", "abcabcab")]
    [InlineData("abc", new[] { Escape }, false, "x", "")]
    public void KeysEditWholeCharactersWithinTheLimit(string typed, Key[] keys, bool shift, string then, string value)
    {
        // Cut and Paste go through this local string, so the system's clipboard plays no part.
        string clipboard = "";
        Keys.ReadClipboard = () => clipboard;
        Keys.WriteClipboard = text => clipboard = text;
        Keys.Type(typed);
        foreach (var key in keys) Keys.Press(key, shift);
        Keys.Type(then);
        Assert.Equal((value, value), (field.Value, field.Label!.Value));
    }

    [Fact]
    public void ACompositionIsShownButNotWrittenUntilItIsTyped()
    {
        Keys.Compose("ni");
        // Enter must not end the edit during a composition, or the character typed below would be
        // lost.
        Keys.Press(Enter);
        Assert.Equal(("", "ni", false), (field.Value, field.Label!.Value, field.Placeholder!.Enabled));
        Keys.Type("你");
        Assert.Equal(("你", "你"), (field.Value, field.Label.Value));
    }

    [Fact]
    public void TheEditEndsBeforeThePressThatEndsIt()
    {
        Keys.Type("Bo");
        // y counts upwards, so 50 lies on the save button. The field reports first, so a handler
        // of the button finds the edit finished.
        TapAt(200, 50);
        Assert.Equal(["ended Bo", "save down", "save up", "save click"], News());
        Assert.False(Keys.Wanted);
    }

    [Fact]
    public void ADragSelectsAndAFieldThatIsDestroyedLetsTheKeysGo()
    {
        Keys.Type("abc");
        // The drag runs from behind the text to x = 0 and selects all of abc, so the x replaces
        // it.
        Game.Drag(new Vector2(390, 350), new(-390, 0));
        Keys.Type("x");
        field.Node.DestroyNow();
        Assert.Equal(["ended x"], News());
        Assert.False(Keys.Wanted);
    }
}
