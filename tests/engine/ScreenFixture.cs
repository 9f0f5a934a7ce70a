/*
 * Runs a template held in a string on a 1280 by 720 offscreen host. Show puts a content source in
 * place that serves the string as screens/test.xml, opens it on a new canvas and draws two frames.
 * Tests then reach its parts by name through Find, which searches from Main.Root.
 */
using KestroGames.Content;
using KestroGames.Core.Loca;
using KestroGames.Tests;
using SkiaSharp;

namespace KestroGames.Engine.Tests;

/// <summary>Shows a template written in the test itself, with the game's own parts, styles and pictures.</summary>
public abstract class ScreenFixture : Fresh
{
    protected readonly OffscreenHost host = new(1280, 720);

    sealed class WrittenHere(string screen) : IContentSource
    {
        readonly GameContent game = new();
        public PictureInfo? PictureInfo(string name) => game.PictureInfo(name);
        /// <summary>
        /// The game still gives a picture's info, but no pixels are loaded.
        /// </summary>
        public SKImage? Pictures(string name, float scale) => null;
        public SoundData? Sounds(string name) => null;
        public byte[]? Fonts(string name) => game.Fonts(name);
        /// <summary>
        /// Any other path goes to the game, so parts and styles the template refers to are still
        /// found.
        /// </summary>
        public byte[]? Package(string path) => path == "screens/test.xml" ? System.Text.Encoding.UTF8.GetBytes(screen) : game.Package(path);
    }

    /// <summary>Text IDs are shown as they are, their values behind them.</summary>
    sealed class Echo : ILocalization
    {
        public string Language => "en";
        public string GetTranslation(string textID) => textID;
        public bool HasTranslation(string textID) => true;
        public void UpdateLoca(byte[] bytes) { }
    }

    protected SceneObject Show(string template)
    {
        // Source and language must be in place before Templates.Open reads the template.
        ContentSource.Current = new WrittenHere(template);
        LocaProvider.AddLocalization(new Echo());
        LocaProvider.SetLanguage("en");
        var canvas = new SceneObject("canvas", Main.Root.Rect).Add<Canvas>();
        var shown = Templates.Open("test", canvas.Rect);
        // Names serve the test here, not a screen's class.
        Assert.Equal<IEnumerable<string>>([], Templates.Errors.Where(e => !e.Contains("no class around this")));
        host.Frame();
        host.Frame();
        return shown!;
    }

    /// <summary>
    /// A wrong name or type gives null here and fails at the caller's first use.
    /// </summary>
    protected static T Find<T>(string name) where T : class => Main.Root.Find(name)!.Get<T>()!;

    public override void Dispose()
    {
        host.Dispose();
        base.Dispose();
        GC.SuppressFinalize(this);
    }
}
