namespace KestroGames.Varnquist.Models;

/// <summary>A picture, or where to load it from.</summary>
public class ImageDefinition(string assetBundlePath = "", string assetName = "", string subAssetName = "")
{
    public ImageDefinition() : this("") { }

    public Sprite? Sprite { get; set; }
    public string AssetBundlePath { get; set; } = assetBundlePath;
    public string AssetName { get; set; } = assetName;
    public string SubAssetName { get; set; } = subAssetName;

    /// <summary>There is only one size of it.</summary>
    public bool NoSdVariant { get; set; }
}
