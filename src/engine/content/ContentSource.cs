/*
 * Holds the one content source that callers reach through Current. Until another is assigned, a
 * private empty source answers null to every request, and IsEmpty tells whether such a source is
 * in place.
 */
namespace KestroGames.Engine;

/// <summary>The slot through which content arrives.</summary>
public static class ContentSource
{
    public static IContentSource Current { get; set; } = new Nothing();

    public static bool IsEmpty => Current is Nothing;

    sealed class Nothing : IContentSource
    {
        public PictureInfo? PictureInfo(string name) => null;
        public SKImage? Pictures(string name, float scale) => null;
        public SoundData? Sounds(string name) => null;
        public byte[]? Fonts(string name) => null;
        public byte[]? Package(string path) => null;
    }
}
