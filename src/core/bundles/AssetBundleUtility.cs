namespace KestroGames.Core.AssetBundles;

public static class AssetBundleUtility
{
    /// <summary>The folder of this machine's bundles on the content server.</summary>
    public static string GetPlatformForAssetBundles() =>
        DeviceInfo.IsAndroid ? "Android"
        : DeviceInfo.IsIOS ? "iOS"
        : DeviceInfo.IsWebGL ? "WebGL"
        : OperatingSystem.IsWindows() ? "StandaloneWindows"
        : OperatingSystem.IsMacOS() ? "StandaloneOSXUniversal"
        : "StandaloneLinux64";
}
