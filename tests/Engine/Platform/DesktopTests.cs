/*
 * Drives a real Desktop with pushed SDL events and reads back its pixels and its recorded sound.
 * The constructor builds the stage and sets the SDL hints, which must stand before a Desktop is
 * made. Tests either hand a routine of steps to Play, which runs the window's own loop until they
 * end, or make a window and call Paint themselves, picture by picture. Where drawing by OpenGL and
 * by the processor differ, the expected result is worked out from UsesOpenGl, so the tests hold on
 * machines with or without it.
 */
using SDL;
using Shared;
using SkiaSharp;
using static SDL.SDL_EventType;
using static SDL.SDL3;

namespace Engine.Tests;

/// <summary>The real window and its loop, on a screen that nobody sees and with a loudspeaker that writes to a file.</summary>
public sealed class DesktopTests : StageTest
{
    const int Height = 320, Width = 180;

    /// <summary>
    /// The disk audio driver writes here and Sounded reads it back. The file exists from the start,
    /// empty, so it can be read before any sound was written.
    /// </summary>
    readonly string recording = Path.GetTempFileName();
    readonly Button button = new();
    readonly Image coin;
    Desktop desktop = null!;

    public DesktopTests()
    {
        var assets = Game.Stage.Assets;
        assets.Mount(Baked.Resources);
        var source = new Source { Sound = assets.Find<Sound>("Sounds/bgm_home") };
        var content = At.Top(9000);
        // Starts switched off and is switched on only by the button's click, so in the tests that
        // tap, a visible coin proves that the click arrived.
        coin = new Image { Sprite = assets.Find<Sprite>("Icons/gold"), Enabled = false }.On(At.Centre(600, 600));
        var scroll = new Scroll { Content = content }.On(At.Bottom(600), new Node("content", content));
        Hang(new Canvas(), source, new Node("key", At.Centre(700, 700), new RoundFill { Color = Color.Hex(0x0000FF) }, button, coin), scroll);
        button.ShowsState = false;
        button.Clicked += () => coin.Enabled = true;
        button.Clicked += source.Play;
        SDL_SetHint("SDL_VIDEO_DRIVER", "offscreen");
        SDL_SetHint("SDL_AUDIO_DRIVER", "disk");
        SDL_SetHint("SDL_AUDIO_DISK_OUTPUT_FILE", recording);
    }

    public override void Dispose()
    {
        base.Dispose();
        // Hints belong to the whole process, so those set here or in a test would otherwise reach
        // the tests that follow.
        SDL_ResetHints();
        File.Delete(recording);
    }

    [Theory, InlineData(true, true), InlineData(false, true), InlineData(true, false)]
    public void ATapInTheWindowIsSeenAndHeard(bool openGl, bool loudspeaker)
    {
        // No library of that name can be loaded, which makes the window do without OpenGL; the
        // first step checks that it did.
        if (!openGl) SDL_SetHint("SDL_EGL_LIBRARY", "none");
        if (!loudspeaker) SDL_SetHint("SDL_AUDIO_DRIVER", "none");

        Play(Steps());

        // Read after Play has closed the window. Without a loudspeaker nothing writes to the
        // recording, so it must still count as silent.
        Assert.Equal(loudspeaker, Sounded());

        IEnumerator<Wait> Steps()
        {
            if (!openGl) Assert.False(desktop.UsesOpenGl);
            Assert.Equal(SKColors.Blue, Middle());
            Mouse(SDL_EVENT_MOUSE_BUTTON_DOWN, Height / 2);
            Mouse(SDL_EVENT_MOUSE_BUTTON_UP, Height / 2);
            // The click switches the coin on at once, but its sheet may still be loading, so the
            // colour is looked at only when both are done.
            yield return Wait.Until(() => coin is { Enabled: true, Sprite.Sheet.Loaded: true });
            Assert.True(Middle() is { Red: > 200, Green: > 120, Blue: < 150 }, $"{Middle()} is not gold.");
            if (loudspeaker) yield return Wait.Until(Sounded);
        }
    }

    [Fact]
    public void LosingTheFocusEndsADragAndAPressWithoutAClick()
    {
        Play(Steps());

        IEnumerator<Wait> Steps()
        {
            // Ten from the lower edge lies on the scroll, not on the button in the middle. The two
            // moves take the pointer 10 and then 50 upwards, until the stage calls it a drag.
            Mouse(SDL_EVENT_MOUSE_BUTTON_DOWN, Height - 10);
            Mouse(SDL_EVENT_MOUSE_MOTION, Height - 20);
            Mouse(SDL_EVENT_MOUSE_MOTION, Height - 60);
            yield return Wait.Until(() => Game.Stage.Pointer.Dragging);
            Push(new() { type = (uint)SDL_EVENT_WINDOW_FOCUS_LOST });
            yield return Wait.Until(() => !Game.Stage.Pointer.Dragging);

            Mouse(SDL_EVENT_MOUSE_BUTTON_DOWN, Height / 2);
            yield return Wait.Until(() => button.Held);
            Push(new() { type = (uint)SDL_EVENT_WINDOW_FOCUS_LOST });
            // The release comes after the focus was lost, so it must not complete the click; a
            // click would have switched the coin on.
            Mouse(SDL_EVENT_MOUSE_BUTTON_UP, Height / 2);
            yield return Wait.Until(() => !button.Held);
            Assert.False(coin.Enabled);
        }
    }

    [Fact]
    public void ASheetThatLayOnTheCardIsDrawnByTheProcessorAfterwards()
    {
        coin.Enabled = true;
        // A single step that waits for the sheet. When Play returns the window is closed, so the
        // pixels below are drawn without it from a sheet that it had loaded.
        Play(Enumerable.Repeat(Wait.Until(() => coin.Sprite!.Sheet.Loaded), 1).GetEnumerator());

        using var pixels = Game.Pixels();

        Assert.True(pixels.GetPixel(Width / 2, Height / 2).Red > 200);
    }

    [Fact]
    public void ACardThatIsFullGivesUpTheSheetThatWasNotDrawnForLongest()
    {
        // At four bytes a pixel one sheet takes 2800 * 2800 * 4 = 31,360,000 bytes, and the three
        // together about 94 million.
        const int Side = 2800;
        Sheet[] sheets = [.. Enumerable.Range(0, 3).Select(_ => new Sheet(() => SKImage.Create(new SKImageInfo(Side, Side))))];
        coin.Enabled = true;
        using var window = new Desktop(Game.Stage, "Test", 16);

        foreach (var sheet in sheets)
        {
            coin.Sprite = new("large", sheet, 0, 0, 1, 1, 0, 0);
            window.Paint();
            // The first Paint asks for the sheet, the wait lets the reading on the side end, and
            // the second Paint can then take up the result.
            SpinWait.SpinUntil(() => !sheet.Underway);
            window.Paint();
        }
        Assert.All(sheets, sheet => Assert.True(sheet.Loaded));
        // Only the last sheet is on the coin during these pictures, so the first has gone undrawn
        // for longest and is the one to go. Without OpenGL all three stay loaded.
        for (int i = 0; i < 700; i++) window.Paint();

        Assert.Equal([!window.UsesOpenGl, true, true], sheets.Select(sheet => sheet.Loaded));
    }

    [Fact]
    public void OnACardAWidgetDoesNotWaitForItsPictureAndShowsItWhenItHasCome()
    {
        using var window = new Desktop(Game.Stage, "Test", 16);
        // Holds back the reading until Set is called. Where the processor draws, Paint itself
        // waits for the picture, so the gate is open from the start; closed, it would hold Paint
        // up until the time-out.
        using var read = new ManualResetEventSlim(initialState: !window.UsesOpenGl);
        var sheet = new Sheet(() => read.Wait(TimeSpan.FromSeconds(30)) ? SKImage.Create(new SKImageInfo(1, 1)) : throw new TimeoutException());
        coin.Enabled = true;
        coin.Sprite = new("slow", sheet, 0, 0, 1, 1, 0, 0);

        window.Paint();
        Assert.Equal(!window.UsesOpenGl, sheet.Loaded);
        read.Set();
        SpinWait.SpinUntil(() => !sheet.Underway);
        window.Paint();

        Assert.True(sheet.Loaded);
    }

    /// <summary>Such a one stands in for a picture that can't be read.</summary>
    [Fact]
    public void ASheetOfOnePixelIsDrawnLikeAnyOther()
    {
        using var red = new SKBitmap(1, 1);
        red.Erase(SKColors.Red);
        coin.Enabled = true;
        coin.Sprite = new("dot", new(() => SKImage.FromBitmap(red)), 0, 0, 1, 1, 0, 0);

        Play(Steps());

        IEnumerator<Wait> Steps()
        {
            yield return Wait.Until(() => coin.Sprite.Sheet.Loaded);
            Assert.Equal(SKColors.Red, Middle());
        }
    }

    [Fact]
    public void ATextThatFoundNoRoomWaitsOnlyWhileItCouldBeSeen()
    {
        Face[] faces = [new(() => Game.Stage.Assets.Find<byte[]>("Fonts/body")!)];
        Game.Stage.Fonts = new(faces, faces);
        var text = new Text { Value = "Far too many new letters for one picture", Lettering = Lettering.Edged }.On(At.Top(100));
        Hang(new Canvas(), text);
        using var window = new Desktop(Game.Stage, "Test", 16);

        window.Paint();
        // On a card the text is put off, since it has too many new letters for one picture; the
        // processor draws it at once.
        Assert.Equal(window.UsesOpenGl, text.Waits);
        // Moves the text far out of view, after which the next picture must stop waiting for it.
        text.Node.Area!.Anchored += new Vector2(0, 5000);
        window.Paint();

        Assert.False(text.Waits);
    }

    [Fact]
    public void ASheetThatNobodyWaitsForAnyMoreIsLetGo()
    {
        using ManualResetEventSlim read = new();
        var pixels = SKImage.Create(new SKImageInfo(8, 8));
        Sheet sheet = new(() => read.Wait(TimeSpan.FromSeconds(10)) ? pixels : throw new TimeoutException());
        var picture = new Image { Sprite = new("late", sheet, 0, 0, 8, 8, 0, 0) }.On(At.Fill());
        Hang(new Canvas(), picture);
        using var window = new Desktop(Game.Stage, "Test", 16);
        // Where the processor draws, nothing is read on the side.
        if (!window.UsesOpenGl) return;

        window.Paint();
        // Switched off while the reading is still held back, so that when the pixels arrive nobody
        // draws them.
        picture.Enabled = false;
        read.Set();
        SpinWait.SpinUntil(() => !sheet.Underway);
        for (int i = 0; i < 200; i++) window.Paint();

        // SkiaSharp sets the handle of a disposed object to zero, so this shows that the image was
        // freed and not merely forgotten.
        Assert.Equal(0, pixels.Handle);
    }

    static void Mouse(SDL_EventType kind, int y) => Push(kind == SDL_EVENT_MOUSE_MOTION
        ? new() { motion = new() { type = kind, x = Width / 2, y = y } }
        : new() { button = new() { type = kind, button = (byte)SDLButton.SDL_BUTTON_LEFT, x = Width / 2, y = y } });

    /// <summary>
    /// SDL copies the event into its queue, so the address of a parameter that ends with this call
    /// is enough.
    /// </summary>
    static unsafe void Push(SDL_Event happening) => SDL_PushEvent(&happening);

    /// <summary>Runs the window until the steps are over, then closes it as its close button would.</summary>
    void Play(IEnumerator<Wait> steps)
    {
        using (desktop = new(Game.Stage, "Test", Height))
        {
            var player = Hang(new Talker([]));
            var routine = player.Run(steps);
            player.Every(0, () =>
            {
                // Asks for closing once the steps are done, or after 900 frames so that steps that
                // never end fail the check below instead of hanging the run.
                if (routine.Done || Game.Stage.Clock.Frames > 900) Push(new() { type = (uint)SDL_EVENT_QUIT });
            });
            desktop.Run();
            Assert.True(routine.Done, "The steps never came to their end.");
        }
        // What the steps or the drawing threw comes out here.
        Game.Frame();
    }

    bool Sounded()
    {
        // Sharing for writing is needed because the audio driver may still have the file open
        // while the steps look into it.
        using var file = File.Open(recording, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        var levels = new byte[file.Length];
        file.ReadExactly(levels);
        // One byte other than zero counts as sound; an empty file or one of zeros only is silence.
        return levels.ContainsAnyExcept((byte)0);
    }

    SKColor Middle()
    {
        using var pixels = desktop.Pixels();
        return pixels.GetPixel(Width / 2, Height / 2);
    }
}
