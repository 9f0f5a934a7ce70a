using System.Globalization;
using System.Text;

namespace KestroGames.Engine;

/// <summary>The machine and the window. Hosts and tests write what they know.</summary>
public static class Device
{
    const string IdFile = "device.id";

    static Vector2 windowSize = new(1280, 720);
    static string ownClipboard = "", id = "";

    // A host with a real clipboard replaces these.
    internal static Func<string> ReadClipboard { get; set; } = () => ownClipboard;
    internal static Action<string> WriteClipboard { get; set; } = text => ownClipboard = text;

    /// <summary>Pixels.</summary>
    public static Vector2 WindowSize
    {
        get => windowSize;
        set
        {
            if (windowSize == value || value.X < 1 || value.Y < 1) return;
            windowSize = value;
            Main.Root.Rect.SizeDelta = value;
            foreach (var canvas in Main.Root.GetAllBelow<Canvas>(inactiveToo: true)) canvas.Fit();
            Main.MarkDirty();
        }
    }

    public static Vector2 ScreenSize { get; set; } = new(1920, 1080);
    public static float DotsPerInch { get; set; } = 96;
    /// <summary>Megabytes for pictures; 0 is unknown. Pictures lie in ordinary memory here.</summary>
    public static int GraphicsMemory { get; set; } = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);
    /// <summary>Two letters, the preferred language first.</summary>
    public static IReadOnlyList<string> Languages { get; set; } = [CultureInfo.InstalledUICulture.TwoLetterISOLanguageName];

    /// <summary>Tells this device from others and nothing else: drawn by lot at the first question, then kept.</summary>
    public static string Id
    {
        get
        {
            if (id != "") return id;
            bool canBeRead = Files.TryRead(IdFile, out byte[]? kept);
            if (kept is { Length: > 0 }) return id = Encoding.UTF8.GetString(kept);
            id = Guid.NewGuid().ToString("N");
            if (canBeRead) Files.Write(IdFile, id);
            return id;
        }
        set => id = value;
    }

    public static string Description => Environment.OSVersion.ToString();
    public static string Clipboard { get => ReadClipboard(); set => WriteClipboard(value); }
    public static string Title { get; set; } = "";
    public static bool FullScreen { get; set; }
    public static bool KeepsAwake { get; set; }

    /// <summary>Forces the branches for phones; the only way to the portrait layout on a desktop.</summary>
    public static bool IsPhone { get; set; }
    public static bool IsTablet { get; set; }

    /// <summary>Words given at the start, without the program's name.</summary>
    public static IReadOnlyList<string> Arguments { get; set; } = [];

    /// <summary>The address of the page that holds the game; empty outside a browser.</summary>
    public static string PageAddress { get; set; } = "";

    /// <summary>Opens an address in the system's browser. Only web and mail addresses are opened.</summary>
    public static Action<string> OpenAddress { get; set; } = _ => { };

    /// <summary>Hears of an address for which the system has no browser.</summary>
    public static Action<string> OnNotOpened { get; set; } = _ => { };

    public static bool Quitting { get; private set; }
    public static void Quit() => Quitting = true;

    public static void Forget()
    {
        windowSize = new(1280, 720);
        ScreenSize = new(1920, 1080);
        DotsPerInch = 96;
        GraphicsMemory = 4096;
        Languages = ["en"];
        id = Title = ownClipboard = PageAddress = "";
        ReadClipboard = () => ownClipboard;
        WriteClipboard = text => ownClipboard = text;
        FullScreen = KeepsAwake = IsPhone = IsTablet = Quitting = false;
        Arguments = [];
        OpenAddress = OnNotOpened = _ => { };
    }
}
