/*
 * Drains SDL's event queue and passes what it finds to the stage's pointer, keyboard and device.
 * Listen first brings the system's text input in line with the caret, then hands each waiting
 * event to Hear, which picks the call by the event's type. Mouse places go through Pixel into
 * stage coordinates, and key presses through Meaning, which drops those without a use here. The
 * constructor also connects the keyboard to the system's clipboard.
 */
using SDL;
using static SDL.SDL_EventType;
using static SDL.SDL3;

namespace Engine;

/// <summary>Tells the stage what the player does with mouse, keys and window.</summary>
sealed unsafe class InputEvents
{
    readonly Stage stage;
    readonly Window window;
    /// <summary>
    /// Where the system was last told the caret is, in window units; null while text input is off.
    /// </summary>
    Vector2? caret;

    public InputEvents(Stage stage, Window window)
    {
        this.stage = stage;
        this.window = window;
        stage.Keyboard.ReadClipboard = () => SDL_GetClipboardText() ?? "";
        stage.Keyboard.WriteClipboard = text => SDL_SetClipboardText(text);
    }

    public void Listen()
    {
        FollowCaret();
        SDL_Event e;
        while (SDL_PollEvent(&e)) Hear(e);
    }

    void Hear(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EVENT_QUIT: stage.Device.Quit(); break;
            case SDL_EVENT_WINDOW_FOCUS_GAINED: stage.Tell(AppChange.Focused); break;
            case SDL_EVENT_WINDOW_FOCUS_LOST: stage.Pointer.Cancel(); break;
            case SDL_EVENT_WINDOW_MOUSE_LEAVE: stage.Pointer.Exit(); break;
            case SDL_EVENT_MOUSE_MOTION: Move(Pixel(e.motion.x, e.motion.y)); break;
            case SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                Press(Pixel(e.button.x, e.button.y));
                break;
            // Unlike a press, a release counts on a bar too, or a press begun on the stage would
            // get no release there.
            case SDL_EVENT_MOUSE_BUTTON_UP when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                stage.Pointer.Release(Pixel(e.button.x, e.button.y));
                break;
            case SDL_EVENT_MOUSE_WHEEL: stage.Pointer.Wheel(new(e.wheel.x, e.wheel.y)); break;
            case SDL_EVENT_TEXT_INPUT: stage.Keyboard.Type(e.text.GetText() ?? ""); break;
            case SDL_EVENT_TEXT_EDITING: stage.Keyboard.Compose(e.edit.GetText() ?? ""); break;
            // A key for which Meaning gives null matches no case and is dropped; typed letters
            // arrive as text input instead.
            case SDL_EVENT_KEY_DOWN when Meaning(e.key) is { } key:
                stage.Keyboard.Press(key, (e.key.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0);
                break;
        }
    }

    /// <summary>
    /// SDL counts in window units, so the density comes first. In a window of 1000 by 800 pixels
    /// with density 2, each bar is 275 wide, and (200, 100) becomes (400, 200), then (125, 600).
    /// </summary>
    Vector2 Pixel(float x, float y) => window.Box.ToStage(new Vector2(x, y) * window.Density);

    void Move(Vector2 to)
    {
        stage.Pointer.Move(to);
        if (OnBar(to)) stage.Pointer.Exit();
    }

    void Press(Vector2 at)
    {
        if (!OnBar(at)) stage.Pointer.Press(at);
    }

    // Widgets may reach beyond the stage's edge, where nobody sees them.
    bool OnBar(Vector2 pixel) => pixel.X < 0 || pixel.X >= stage.Size.X;

    static Key? Meaning(in SDL_KeyboardEvent e)
    {
        // Some layouts type letters with the right Alt key, which arrives as Ctrl and Alt.
        bool command = (e.mod & (OperatingSystem.IsMacOS() ? SDL_Keymod.SDL_KMOD_GUI : SDL_Keymod.SDL_KMOD_CTRL)) != 0
            && (e.mod & SDL_Keymod.SDL_KMOD_ALT) == 0;
        return (uint)e.key switch
        {
            SDLK_LEFT => Key.Left,
            SDLK_RIGHT => Key.Right,
            SDLK_HOME => Key.Home,
            SDLK_END => Key.End,
            SDLK_BACKSPACE => Key.Backspace,
            SDLK_DELETE => Key.Delete,
            // Held down, these would buy again and again.
            SDLK_RETURN or SDLK_KP_ENTER when !e.repeat => Key.Enter,
            SDLK_SPACE when !e.repeat => Key.Space,
            SDLK_TAB when (e.mod & SDL_Keymod.SDL_KMOD_ALT) == 0 => Key.Tab,
            SDLK_ESCAPE => Key.Escape,
            SDLK_A when command => Key.SelectAll,
            SDLK_C when command => Key.Copy,
            SDLK_X when command => Key.Cut,
            SDLK_V when command => Key.Paste,
            _ => null,
        };
    }

    /// <summary>The system composes text only while a widget waits for some, and shows its candidates at the caret.</summary>
    void FollowCaret()
    {
        // The way of Pixel backwards: from stage to window pixels, then divided by the density
        // into SDL's units.
        Vector2? now = stage.Keyboard.Wanted ? window.Box.ToWindow(stage.Keyboard.Caret) / window.Density : null;
        // While nothing changes, SDL is not called. A caret that only moves gets a new area below,
        // without a second start.
        if (now == caret) return;
        if (now is { } at)
        {
            var foot = new SDL_Rect { x = (int)at.X, y = (int)at.Y, w = 1, h = 1 };
            SDL_SetTextInputArea(window.Handle, &foot, 0);
            if (caret == null) SDL_StartTextInput(window.Handle);
        }
        else SDL_StopTextInput(window.Handle);
        caret = now;
    }
}
