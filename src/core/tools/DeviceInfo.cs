namespace KestroGames.Core.Tools;

/// <summary>Facts about the device that decide layouts and quality.</summary>
public static class DeviceInfo
{
    public const float MinTabletDiagonalInches = 6.6f;
    public const float MaxTabletScreenRatio = 1.78f;

    const float FourToThree = 0.749f;
    const int SdPixels = 1366;
    const int SmallPixels = 1024;
    const int SdMemory = 513;

    public static bool IsMobile => IsAndroid || IsIOS;
    public static bool IsAndroid => Device.IsPhone;
    /// <summary>Sold through the store of the system's maker.</summary>
    public static bool IsGoogleAndroid => IsAndroid;
    public static bool IsIOS => false;
    /// <summary>Inside a browser's page.</summary>
    public static bool IsWebGL => Device.PageAddress != "";
    public static bool IsStandalone => !IsMobile && !IsWebGL;
    public static bool HasSoftwareKeyboard => IsMobile;

    public static string GetPlatformName() =>
        IsAndroid ? "Android" : IsWebGL ? "WebGL" : OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "MacOS" : "Linux";

    public static float DPI => Device.DotsPerInch;
    public static float DisplyWidthInches => Device.ScreenSize.X / DPI;
    public static float DisplayHeightInches => Device.ScreenSize.Y / DPI;
    public static float DisplayDiagonalInches => Device.ScreenSize.Length() / DPI;

    /// <summary>Of the part that the game has: on a desktop, its window.</summary>
    public static float ScreenRatio => Device.WindowSize.X / Device.WindowSize.Y;

    /// <summary>The shorter side divided by the longer.</summary>
    public static float OrientationIndependentScreenRatio => Math.Min(ScreenRatio, 1 / ScreenRatio);

    public static bool Is4to3AspectRatio => OrientationIndependentScreenRatio >= FourToThree;
    public static bool IsTablet => DisplayDiagonalInches >= MinTabletDiagonalInches && 1 / OrientationIndependentScreenRatio <= MaxTabletScreenRatio;

    /// <summary>Whether small pictures are the better start. A large screen of unknown memory counts as weak here.</summary>
    public static bool IsSdDevice => FitsInto(SdPixels) || Device.GraphicsMemory < SdMemory;

    /// <summary>Whether large pictures may be chosen.</summary>
    public static bool AllowHD => !FitsInto(SmallPixels) && Device.GraphicsMemory is 0 or >= SdMemory;

    static bool FitsInto(int pixels) => Device.ScreenSize.X <= pixels && Device.ScreenSize.Y <= pixels;
}
