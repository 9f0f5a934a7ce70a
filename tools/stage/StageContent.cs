using KestroGames.Content;

namespace KestroGames.Varnquist.Stage;

/// <summary>Chooses how much trouble is taken over pictures and sounds: all of it for previews and measurements, little for tests.</summary>
public static class StageContent
{
    /// <summary>
    /// Nobody looks or listens. Every painter and all drawing code still run, so their faults show; but pictures are painted small, frames are
    /// not turned into pixels, and a sound is made once for all clients of the process.
    /// </summary>
    public static bool IsSketched { get; set; }

    public static IContentSource Create() => IsSketched ? new Sketches(new GameContent()) : new GameContent();

    public static OffscreenHost CreateHost((int Width, int Height) size) => new(size.Width, size.Height) { DrawsEveryFrame = false, IsWatched = !IsSketched };

    /// <summary>Half the size for which the screens are laid out.</summary>
    public static (int Width, int Height) UsualSize(bool portrait) => portrait ? (621, 1100) : (1280, 720);

    sealed class Sketches(IContentSource game) : IContentSource
    {
        /// <summary>The size at which the engine finds out where a picture takes hits.</summary>
        const float Scale = 0.125f;

        static readonly ConcurrentDictionary<string, Lazy<SoundData?>> sounds = [];

        public PictureInfo? PictureInfo(string name) => game.PictureInfo(name);
        public SKImage? Pictures(string name, float scale) => game.Pictures(name, Scale);
        public SoundData? Sounds(string name) => sounds.GetOrAdd(name, _ => new(() => game.Sounds(name))).Value;
        public byte[]? Fonts(string name) => game.Fonts(name);
        public byte[]? Package(string path) => game.Package(path);
    }
}
