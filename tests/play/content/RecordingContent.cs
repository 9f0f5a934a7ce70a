using SkiaSharp;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Remembers which pictures are asked about.</summary>
sealed class RecordingContent(IContentSource source, ConcurrentDictionary<string, bool> asked) : IContentSource
{
    public PictureInfo? PictureInfo(string name)
    {
        asked[name] = true;
        return source.PictureInfo(name);
    }

    public SKImage? Pictures(string name, float scale) => source.Pictures(name, scale);
    public SoundData? Sounds(string name) => source.Sounds(name);
    public byte[]? Fonts(string name) => source.Fonts(name);
    public byte[]? Package(string path) => source.Package(path);
}
