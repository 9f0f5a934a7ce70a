using System.Diagnostics;
using SDL;
using static SDL.SDL3;

namespace KestroGames.Engine;

/// <summary>Runs the loop in a real window until the program quits. Everything is drawn by the processor, straight into the window's own surface.</summary>
public static unsafe class WindowHost
{
    const double SecondsBetweenSaves = 60;
    const float PhoneDotsPerInch = 400;

    /// <summary>When pictures take longer, the last frame stays in the window and the loop goes on.</summary>
    static readonly TimeSpan patience = TimeSpan.FromMilliseconds(15);
    static readonly Vector2 phone = new(1242, 2200);

    /// <summary>Returns the program's exit code; says in one line what the machine lacks.</summary>
    public static int Run(string title, Action start)
    {
        // Without it the surface would be copied through a graphics card, or a slow imitation of one.
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) return Lacking($"a display ({SDL_GetError()})");
        if (!HasFonts()) return Lacking("the library libfontconfig.so.1 (Debian package libfontconfig1)");

        ReadDisplay();
        var size = Device.WindowSize;
        var window = SDL_CreateWindow(title, (int)size.X, (int)size.Y, SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        if (window == null) return Lacking($"a window ({SDL_GetError()})");
        SdlEvents.ReadSize(window);
        Speakers.Open();
        try
        {
            var state = new WindowState(window);
            start();
            Loop(window, state);
        }
        finally
        {
            Speakers.Close();
            Preferences.Save();
            SDL_DestroyWindow(window);
            SDL_Quit();
        }
        return 0;
    }

    static void Loop(SDL_Window* window, WindowState state)
    {
        var clock = Stopwatch.StartNew();
        double last = 0, saved = 0;
        Action draw = () =>
        {
            // Before the drawing, which may take a while when there is much new to paint: what is typed meanwhile must not get lost.
            state.Apply();
            Show(window);
        };
        while (!Device.Quitting)
        {
            SDL_Event e;
            while (SDL_PollEvent(&e)) SdlEvents.Handle(e, window);
            double now = clock.Elapsed.TotalSeconds;
            Main.Frame(now - last, IsSeen(window) ? draw : null);
            last = now;
            state.Apply();
            if (now - saved > SecondsBetweenSaves)
            {
                saved = now;
                Preferences.Save();
            }
            double rest = 1.0 / Main.FrameRate - (clock.Elapsed.TotalSeconds - now);
            if (rest > 0) Thread.Sleep(TimeSpan.FromSeconds(rest));
        }
    }

    static bool IsSeen(SDL_Window* window) => (SDL_GetWindowFlags(window) & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_HIDDEN)) == 0;

    static void Show(SDL_Window* window)
    {
        var target = SDL_GetWindowSurface(window);
        if (target == null || target->pixels == 0) return;
        var info = new SKImageInfo(target->w, target->h, SKColorType.Bgra8888, SKAlphaType.Opaque);
        using var surface = SKSurface.Create(info, target->pixels, target->pitch);
        if (Renderer.Draw(surface, patience)) SDL_UpdateWindowSurface(window);
    }

    static void ReadDisplay()
    {
        var display = SDL_GetPrimaryDisplay();
        var mode = SDL_GetDesktopDisplayMode(display);
        if (mode == null) return;
        Device.ScreenSize = new(mode->w, mode->h);
        Device.DotsPerInch = 96 * Math.Max(1, SDL_GetDisplayContentScale(display));
        // Three quarters of the screen, in the shape of the layout.
        var shape = Device.IsPhone ? phone : new Vector2(2560, 1440);
        var room = Device.ScreenSize * (Device.IsPhone ? 0.9f : 0.75f);
        Device.WindowSize = Vector2.Max(new(320), Floor(shape * MathF.Min(room.X / shape.X, room.Y / shape.Y)));
        // The window stands for a phone's screen; the monitor would pass for a tablet.
        if (Device.IsPhone) (Device.ScreenSize, Device.DotsPerInch) = (phone, PhoneDotsPerInch);
    }

    static Vector2 Floor(Vector2 v) => new(MathF.Floor(v.X), MathF.Floor(v.Y));

    static bool HasFonts()
    {
        try
        {
            return SKFontManager.Default != null;
        }
        catch (Exception e) when (e is DllNotFoundException or TypeInitializationException)
        {
            return false;
        }
    }

    static int Lacking(string what)
    {
        Console.Error.WriteLine($"Varnquist cannot start: this machine lacks {what}.");
        return 1;
    }
}
