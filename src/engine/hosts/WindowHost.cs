using System.Diagnostics;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace KestroGames.Engine;

/// <summary>Runs the loop in a real window until the program quits. Everything is drawn by the processor, straight into the window's own surface.</summary>
public static unsafe class WindowHost
{
    const double SecondsBetweenSaves = 60;
    const float PhoneDotsPerInch = 400;
    /// <summary>The smallest window, as a share of the layout: below it no text can be read.</summary>
    const float LeastShare = 0.25f;

    static readonly Vector2 phone = new(1242, 2200), desktop = new(2560, 1440);

    /// <summary>The part of the monitor that the window may fill.</summary>
    static Vector2 room = new(1280, 720);
    /// <summary>A phone that was turned.</summary>
    static bool liesDown;

    /// <summary>When pictures take longer, the last frame stays in the window and the loop goes on.</summary>
    public static TimeSpan Patience { get; } = TimeSpan.FromMilliseconds(8);

    /// <summary>Of the layout.</summary>
    static Vector2 Shape => !Device.IsPhone ? desktop : liesDown ? new(phone.Y, phone.X) : phone;

    /// <summary>Returns the program's exit code; says in one line what the machine lacks.</summary>
    /// <param name="icon">A picture's name.</param>
    public static int Run(string title, Action start, string icon = "")
    {
        // Looking for a compositor that is not there makes its library complain.
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") == null) SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11");
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1");
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) return Lacking($"a display ({SDL_GetError()})");
        if (!HasFonts()) return Lacking("the library libfontconfig.so.1 (Debian package libfontconfig1)");
        // These take pixels directly, which spares a graphics card or a slow imitation of one. The others have no surface without it.
        if (SDL_GetCurrentVideoDriver() is "x11" or "windows") SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");

        ReadDisplay();
        var size = Device.WindowSize;
        // Hidden until it has a picture.
        var window = SDL_CreateWindow(title, (int)size.X, (int)size.Y,
            SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        if (window == null || SDL_GetWindowSurface(window) == null) return Lacking($"a window ({SDL_GetError()})");
        LimitSize(window);
        SdlEvents.ReadSize(window);
        Speakers.Open();
        try
        {
            var state = new WindowState(window);
            if (icon != "") state.ShowIcon(icon);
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

    /// <summary>Says why the program does not start, on the terminal and in a small window. Returns the exit code.</summary>
    public static int Refuse(string why)
    {
        Terminal.Errors.WriteLine(why);
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, "Varnquist", why, null);
        return 1;
    }

    static int Lacking(string what) => Refuse($"Varnquist cannot start: this machine lacks {what}.");

    static void Loop(SDL_Window* window, WindowState state)
    {
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Quit);
        using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Quit);
        using var hungUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Quit);
        var clock = Stopwatch.StartNew();
        double last = 0, saved = 0;
        Action draw = () =>
        {
            if (Device.IsPhone && Scenes.Current >= 0 && liesDown == Templates.Portrait) Turn(window);
            // Before the drawing, which may take a while when there is much new to paint: what is typed meanwhile must not get lost.
            state.Apply();
            Show(window);
        };
        // Whenever the wish to end comes, a whole frame follows in which things can be saved.
        for (bool goesOn = true; goesOn;)
        {
            goesOn = !Device.Quitting;
            SDL_Event e;
            while (SDL_PollEvent(&e)) SdlEvents.Handle(e, window);
            double now = clock.Elapsed.TotalSeconds;
            Main.Frame(now - last, Is(window, SDL_WindowFlags.SDL_WINDOW_MINIMIZED) ? null : draw);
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

    /// <summary>Asked to end, the program does so as if its window were closed; asked again, at once.</summary>
    static void Quit(PosixSignalContext signal)
    {
        signal.Cancel = !Device.Quitting;
        Device.Quit();
    }

    static bool Is(SDL_Window* window, SDL_WindowFlags flag) => (SDL_GetWindowFlags(window) & flag) != 0;

    static void Show(SDL_Window* window)
    {
        var target = SDL_GetWindowSurface(window);
        if (target == null || target->pixels == 0) return;
        bool redFirst = target->format is SDL_PixelFormat.SDL_PIXELFORMAT_XBGR8888 or SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888;
        var info = new SKImageInfo(target->w, target->h, redFirst ? SKColorType.Rgba8888 : SKColorType.Bgra8888, SKAlphaType.Opaque);
        using var surface = SKSurface.Create(info, target->pixels, target->pitch);
        if (!Renderer.Draw(surface, Patience)) return;
        if (Is(window, SDL_WindowFlags.SDL_WINDOW_HIDDEN)) SDL_ShowWindow(window);
        SDL_UpdateWindowSurface(window);
    }

    /// <summary>As one turns a phone whose picture lies on its side.</summary>
    static void Turn(SDL_Window* window)
    {
        liesDown = !liesDown;
        var size = FittingSize();
        LimitSize(window);
        SDL_SetWindowSize(window, (int)size.X, (int)size.Y);
        SDL_SetWindowPosition(window, (int)SDL_WINDOWPOS_CENTERED, (int)SDL_WINDOWPOS_CENTERED);
    }

    static void LimitSize(SDL_Window* window)
    {
        var least = Shape * LeastShare;
        SDL_SetWindowMinimumSize(window, (int)least.X, (int)least.Y);
    }

    /// <summary>As large as there is room, in the shape of the layout.</summary>
    static Vector2 FittingSize() => Floor(Shape * MathF.Max(LeastShare, MathF.Min(room.X / Shape.X, room.Y / Shape.Y)));

    static void ReadDisplay()
    {
        var display = SDL_GetPrimaryDisplay();
        var mode = SDL_GetDesktopDisplayMode(display);
        if (mode == null) return;
        Device.ScreenSize = new(mode->w, mode->h);
        Device.DotsPerInch = 96 * Math.Max(1, SDL_GetDisplayContentScale(display));
        room = Device.ScreenSize * (Device.IsPhone ? 0.9f : 0.75f);
        Device.WindowSize = FittingSize();
        // The window stands for a phone's screen; the monitor would pass for a tablet.
        if (Device.IsPhone)
        {
            Device.ScreenSize = phone;
            Device.DotsPerInch = PhoneDotsPerInch;
        }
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
}
