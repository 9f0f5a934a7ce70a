using KestroGames.Content;
using KestroGames.Engine;

namespace KestroGames.Varnquist.Bench;

/// <summary>A page of 400 graphics at 1280 x 720: built, arranged, drawn at rest and while it scrolls.</summary>
static class DrawingFigures
{
    const string Page = "gallery/many";

    static readonly Lazy<(OffscreenHost Host, RectTransform Page)> shown = new(() =>
    {
        ContentSource.Current = new Stage.GalleryContent(new GameContent());
        var host = new OffscreenHost();
        var canvas = new SceneObject("canvas", Main.Root.Rect).Add<Canvas>();
        var page = Templates.Open(Page, canvas.Rect)!.Rect;
        host.Run(seconds: 1);
        return (host, page);
    });

    [Figure("draw.400", "ms", Repeat = 50, WarmUp = 2500)]
    static void Draw() => Frame();

    [Figure("draw.scroll", "ms", Repeat = 50)]
    static void Scroll()
    {
        var page = shown.Value.Page;
        page.AnchoredPosition = new(0, (page.AnchoredPosition.Y + 7.3f) % 300);
        Frame();
    }

    [Figure("layout.400", "ms", Repeat = 50)]
    static void Arrange() => Layout.Rebuild(shown.Value.Page);

    [Figure("build.400", "ms", Repeat = 10)]
    static void Build()
    {
        Templates.Open(Page, shown.Value.Page.Parent!, active: false)!.Destroy();
        // What was destroyed is let go when a frame ends.
        Main.Frame(0);
    }

    /// <summary>Who lies under the pointer is asked every frame.</summary>
    [Figure("hit.400", "ms", Repeat = 200)]
    static void Hit() => Pointer.HitsAt(shown.Value.Page.ToScreen(default));

    static void Frame()
    {
        var host = shown.Value.Host;
        Main.MarkDirty();
        host.Frame();
    }
}
