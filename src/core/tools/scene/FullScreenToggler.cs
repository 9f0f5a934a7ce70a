namespace KestroGames.Core.Tools;

/// <summary>Full screen and back. The window remembers its size by itself.</summary>
public static class FullScreenToggler
{
    public static void Toggle() => Device.FullScreen = !Device.FullScreen;
    public static void SetFullScreen() => Device.FullScreen = true;
    public static void SetWindow() => Device.FullScreen = false;
}
