namespace KestroGames.Varnquist.Models;

/// <summary>A comic, and where its pictures stand in it.</summary>
public sealed class ComicConfig
{
    public ComicType Type { get; set; }
    public string AssetBundlePath { get; set; } = "";
    public string AssetName { get; set; } = "";
    public List<ComicImageData> ComicImageData { get; set; } = [];

    /// <summary>The same pictures on an upright page.</summary>
    public List<ComicImageData> PortraitImageData { get; set; } = [];
}
