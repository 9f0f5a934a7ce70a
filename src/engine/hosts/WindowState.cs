/*
 * Carries what Device, Cursor and Input ask for over to the SDL window. Apply compares their
 * values with those it last handed on and calls SDL only where they differ, so it has to be called
 * repeatedly to notice changes. The other direction runs through delegates that the constructor
 * gives to Device, for the clipboard and for opening addresses. An address that SDL fails to open
 * is reported back through Device.OnNotOpened.
 */
using SDL;
using static SDL.SDL3;

namespace KestroGames.Engine;

/// <summary>Brings what <see cref="Device"/> and <see cref="Cursor"/> say to the real window.</summary>
sealed unsafe class WindowState
{
    readonly SDL_Window* window;
    /// <summary>
    /// Made once for each pair of sprite and hot spot, then kept. A 0 is kept too, so a sprite that
    /// gave no cursor is not painted again.
    /// </summary>
    readonly Dictionary<(Sprite, SKPointI), nint> cursors = [];
    (Sprite? Sprite, SKPointI HotSpot) shownCursor;
    string title;
    /// <summary>
    /// These must match the window as it starts, or Apply misses the first difference. SDL keeps
    /// the screen saver off by default, so awake begins as true and a false KeepsAwake switches the
    /// saver on.
    /// </summary>
    bool fullScreen, awake = true, cursor = true, typing;

    public WindowState(SDL_Window* window)
    {
        this.window = window;
        title = Device.Title;
        Device.ReadClipboard = () => SDL_GetClipboardText() ?? "";
        Device.WriteClipboard = text => SDL_SetClipboardText(text);
        Device.OpenAddress = Open;
    }

    public void Apply()
    {
        if (title != Device.Title) SDL_SetWindowTitle(window, title = Device.Title);
        if (fullScreen != Device.FullScreen) SDL_SetWindowFullscreen(window, fullScreen = Device.FullScreen);
        if (cursor != Cursor.Visible)
        {
            cursor = Cursor.Visible;
            if (cursor) SDL_ShowCursor();
            else SDL_HideCursor();
        }
        if (shownCursor != (Cursor.Sprite, Cursor.HotSpot)) Main.Guard(null, ShowCursor);
        if (awake != Device.KeepsAwake)
        {
            awake = Device.KeepsAwake;
            if (awake) SDL_DisableScreenSaver();
            else SDL_EnableScreenSaver();
        }
        bool wantsText = Input.Selected.Alive()?.Get<InputField>() != null;
        if (typing == wantsText) return;
        typing = wantsText;
        if (typing) SDL_StartTextInput(window);
        else SDL_StopTextInput(window);
    }

    /// <summary>Painted aside, so that it holds up no start.</summary>
    public void ShowIcon(string name) => Task.Run(() =>
    {
        if (ContentSource.Current.Pictures(name, 1) is { } image) Main.Post(() => SetIcon(image));
    });

    void SetIcon(SKImage image)
    {
        using var picture = new SdlPicture(image);
        SDL_SetWindowIcon(window, picture.Surface);
    }

    void ShowCursor()
    {
        // Noted before painting: if MakeCursor throws, the next Apply sees no difference and does
        // not fail again each time.
        shownCursor = (Cursor.Sprite, Cursor.HotSpot);
        nint made = 0;
        if (Cursor.Sprite is { } sprite && !cursors.TryGetValue((sprite, Cursor.HotSpot), out made)) made = cursors[(sprite, Cursor.HotSpot)] = MakeCursor();
        SDL_SetCursor(made == 0 ? SDL_GetDefaultCursor() : (SDL_Cursor*)made);
    }

    static nint MakeCursor()
    {
        if (Cursor.Paint() is not { } image) return 0;
        using var picture = new SdlPicture(image);
        return (nint)SDL_CreateColorCursor(picture.Surface, Cursor.HotSpot.X, Cursor.HotSpot.Y);
    }

    static void Open(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme is not ("http" or "https" or "mailto"))
        {
            Log.Warning($"not opened: {address}");
            return;
        }
        if (Web.IsRouted(uri.Host)) OpenOwnPage(uri);
        else Browse(uri);
    }

    /// <summary>No browser finds the hosts inside the program, so it is shown a copy of what they answer.</summary>
    static void OpenOwnPage(Uri uri) => Web.Send(new WebRequest(uri.AbsoluteUri), answer =>
    {
        const string Copy = "page.html";
        // GetFullPath is needed because this Uri constructor refuses relative paths. The file
        // address goes straight to Browse, since Open would turn its scheme away.
        if (answer.Status != 200 || !Files.Write(Copy, answer.Bytes)) Log.Warning($"no such page: {uri}");
        else Browse(new Uri(Path.Combine(Path.GetFullPath(Files.Folder), Copy)));
    });

    static void Browse(Uri uri)
    {
        if (SDL_OpenURL(uri.AbsoluteUri)) return;
        Log.Warning($"no browser opened: {SDL_GetError()}");
        // Whoever asked may still be closing a dialog.
        Main.Post(() => Device.OnNotOpened(uri.AbsoluteUri));
    }
}
