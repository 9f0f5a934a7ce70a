/*
 * Chooses whether AssetBundleManager logs its notes and warnings besides its errors.
 */
namespace KestroGames.Core.AssetBundles;

public enum AssetBundleLogMode { All, JustErrors }
