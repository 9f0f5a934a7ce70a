/*
 * Pinches the scroller of the adventure screen on an upright client and checks its zoom and
 * position. The view is brought to the middle and left to rest before the point under its centre
 * is noted, since later movement would spoil the comparison.
 */
using KestroGames.Tests;

namespace KestroGames.Varnquist.PlayTests;

public class LocationScrollerTests : Fresh
{
    /// <summary>The tavern is twice as wide as an upright screen.</summary>
    [Fact]
    public void Two_fingers_look_closer_and_what_lies_between_them_stays()
    {
        using var client = new PlayedClient(portrait: true);
        var host = client.Host;
        client.Enter().Visit(NavigationSection.Adventure).CloseDialogs();
        var scroller = ScreenManager.Instance!.CurrentScreen!.Object.GetBelow<VQScreenScroller>()!;
        var centre = scroller.Viewport.ToScreen(scroller.Viewport.Rect.Center);
        scroller.AutoScrollPercent(0.5f);
        host.Until(() => MathF.Abs(scroller.HorizontalNormalizedPosition - 0.5f) < 0.01f, what: "the middle");
        host.Run(3);
        // Remembers which point of the content lies under the centre; after zooming it must be
        // less than one unit from there.
        scroller.Content.ToLocal(centre, out var between);

        Fingers(60, 85);
        Assert.Equal(1.5f, scroller.Zoom, 0.001f);
        Assert.True(Vector2.Distance(centre, scroller.Content.ToScreen(between)) < 1);
        Fingers(60, 160);
        Assert.Equal(VQScreenScroller.MaxZoom, scroller.Zoom);

        // Back at its size the place covers the screen again, whatever was looked at.
        scroller.HorizontalNormalizedPosition = 1;
        // The distance shrinks to a quarter, and the zoom must stop at MinZoom with the right end
        // still in place.
        Fingers(160, 40);
        host.Run(1);
        Assert.Equal((VQScreenScroller.MinZoom, 1f), (scroller.Zoom, scroller.HorizontalNormalizedPosition));

        void Fingers(float from, float to)
        {
            // Both fingers keep the same distance from the centre, so their midpoint stays put.
            // Press, move and release get a frame each to be seen as separate steps.
            Pointer.Press(centre - new Vector2(from / 2, 0), 0);
            Pointer.Press(centre + new Vector2(from / 2, 0), 1);
            host.Frame();
            Pointer.Move(centre - new Vector2(to / 2, 0), 0);
            Pointer.Move(centre + new Vector2(to / 2, 0), 1);
            host.Frame();
            Pointer.Release(centre - new Vector2(to / 2, 0), 0);
            Pointer.Release(centre + new Vector2(to / 2, 0), 1);
            host.Frame();
        }
    }
}
