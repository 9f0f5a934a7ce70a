/*
 * Turns SDL events into calls on Device, Main, Pointer and Input. WindowHost drains the event
 * queue through Handle before each frame, so a frame sees the input that arrived before it.
 * Pointer positions are converted to pixels counted from the bottom left, using Device.WindowSize;
 * ReadSize therefore has to run before the first of them, and again whenever the size changes.
 */
using SDL;
using static SDL.SDL3;

namespace KestroGames.Engine;

/// <summary>Translates the window's events.</summary>
static unsafe class SdlEvents
{
    static readonly Fingers fingers = new();
    /// <summary>
    /// What components were last told, so that OnPause reaches them only on a change.
    /// </summary>
    static bool paused;

    public static void Handle(in SDL_Event e, SDL_Window* window)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                Device.Quit();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED or SDL_EventType.SDL_EVENT_WINDOW_RESIZED:
                ReadSize(window);
                Main.MarkDirty();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                Main.MarkDirty();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                Pause(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
                Pause(false);
                Main.MarkDirty();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                Main.Tell(c => c.OnFocus(true));
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                Main.Tell(c => c.OnFocus(false));
                break;
            case SDL_EventType.SDL_EVENT_LOW_MEMORY:
                Main.Tell(c => c.OnLowMemory());
                break;
            // Motion that SDL derives from a touch matches no case and is dropped; the finger
            // events below carry it instead.
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION when !IsFinger(e.motion.which):
                Pointer.Move(At(e.motion.x, e.motion.y, window));
                break;
            // ButtonOf gives null for buttons other than left and right, which makes the pattern
            // fail and the event go unheeded.
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when !IsFinger(e.button.which) && ButtonOf(e.button) is { } button:
                Pointer.Press(At(e.button.x, e.button.y, window), button);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when !IsFinger(e.button.which) && ButtonOf(e.button) is { } button:
                Pointer.Release(At(e.button.x, e.button.y, window), button);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Pointer.Turn(new(e.wheel.x, e.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                Pointer.Press(Finger(e.tfinger), fingers.NumberOf((ulong)e.tfinger.fingerID));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                Pointer.Move(Finger(e.tfinger), fingers.NumberOf((ulong)e.tfinger.fingerID));
                break;
            // A cancelled touch ends like a lifted one, since no finger-up follows that could
            // release the pointer.
            case SDL_EventType.SDL_EVENT_FINGER_UP or SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                Pointer.Release(Finger(e.tfinger), fingers.Lift((ulong)e.tfinger.fingerID));
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when SdlKeys.Of(e.key.scancode, e.key.key) is var key and not Key.None:
                // SDL sends further key-downs while a key is held; they go to Repeat and don't
                // count as new presses.
                if (e.key.repeat) Input.Repeat(key);
                else Input.Press(key);
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP when SdlKeys.Of(e.key.scancode, e.key.key) is var key and not Key.None:
                Input.Release(key);
                break;
            // Text comes apart from the keys, already composed by layout and input method, so one
            // keystroke can cause both a Press and a Type.
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Input.Type(e.text.GetText() ?? "");
                break;
        }
    }

    /// <summary>A window is also restored from its full size, where nothing had paused.</summary>
    static void Pause(bool now)
    {
        if (paused == now) return;
        paused = now;
        Main.Tell(c => c.OnPause(now));
    }

    /// <summary>In pixels, of which a dense display has more than the window has points.</summary>
    public static void ReadSize(SDL_Window* window)
    {
        int width, height;
        // If SDL can't tell the size, the previous one stays in force.
        if (SDL_GetWindowSizeInPixels(window, &width, &height)) Device.WindowSize = new(width, height);
    }

    /// <summary>Fingers also arrive as a mouse, which would press twice.</summary>
    static bool IsFinger(SDL_MouseID mouse) => mouse == SDL_TOUCH_MOUSEID;

    static int? ButtonOf(SDL_MouseButtonEvent e) => e.Button switch
    {
        SDLButton.SDL_BUTTON_LEFT => PointerEvent.Left,
        SDLButton.SDL_BUTTON_RIGHT => PointerEvent.Right,
        _ => null,
    };

    /// <summary>
    /// SDL counts mouse positions in points from the top left. At density 2 in a window 1440 pixels
    /// high, the point (50, 100) becomes (100, 1240).
    /// </summary>
    static Vector2 At(float x, float y, SDL_Window* window)
    {
        // SDL reports a density of 0 on failure, which would put each position at the left end of
        // the top edge.
        float density = Math.Max(0.1f, SDL_GetWindowPixelDensity(window));
        return new(x * density, Device.WindowSize.Y - y * density);
    }

    /// <summary>
    /// Touch positions are shares of the window from 0 to 1, so they need no density: y 0.25 in a
    /// height of 1000 gives 750.
    /// </summary>
    static Vector2 Finger(SDL_TouchFingerEvent e) => new(e.x * Device.WindowSize.X, (1 - e.y) * Device.WindowSize.Y);
}
