/*
 * Scrolls a long list in an offscreen host. The lazy set-up installs content and preview texts
 * before it opens the template, and falls into the first, untimed call. Later calls go on from
 * where the last one left the list.
 */
using KestroGames.Content;
using KestroGames.Core.UI;
using KestroGames.Engine;
using KestroGames.Varnquist.Stage;

namespace KestroGames.Varnquist.Bench;

/// <summary>A list of 10,000 rows that scrolls half a row a frame, drawn.</summary>
static class ListFigures
{
    static readonly Lazy<(OffscreenHost Host, KestroScrollList List)> shown = new(() =>
    {
        ContentSource.Current = new GalleryContent(new GameContent());
        PreviewTexts.Use();
        Main.Forget();
        var host = new OffscreenHost();
        Templates.Open("gallery/list", new SceneObject("canvas", Main.Root.Rect).Add<Canvas>().Rect);
        host.Run(seconds: 1);
        return (host, Main.Root.GetBelow<KestroScrollList>()!);
    });

    [Figure("list.scroll", "ms", Repeat = 200)]
    static void Scroll()
    {
        var (host, list) = shown.Value;
        // The 200 calls of one measurement pass 100 rows.
        list.Content.AnchoredPosition += new System.Numerics.Vector2(0, list.ItemHeight / 2);
        host.Frame();
    }
}
