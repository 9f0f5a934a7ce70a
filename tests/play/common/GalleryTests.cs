/*
 * Plays the page of controls in an off-screen host, once in landscape and once upright. The log
 * handler is attached before the page is prepared, so errors logged while it is built count as
 * well as those from playing it. Buttons go first, then sliders, toggles and scroll areas, and the
 * checks at the end rely on the state these inputs leave behind.
 */
using KestroGames.Tests;

namespace KestroGames.Varnquist.PlayTests;

public class GalleryTests : Fresh
{
    /// <summary>Every control is pressed, dragged and scrolled once, drawn with the real pictures. Whatever goes wrong inside is in the log.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void The_page_of_controls_can_be_played(bool portrait)
    {
        var faults = new List<string>();
        Log.Written += (level, text) => { if (level == LogLevel.Error) faults.Add(text); };
        BarePage.Prepare("gallery/controls", portrait);
        using var host = new OffscreenHost(portrait ? 400 : 640, portrait ? 2800 : 760) { IsWatched = false };
        var canvas = new SceneObject("canvas", Main.Root.Rect).Add<Canvas>();
        canvas.ReferenceSize = portrait ? new(1242, 8700) : new(2560, 3040);
        Templates.Open("gallery/controls", canvas.Rect);
        host.Run(0.5);
        ToolTip.CloseAll();

        // The list is copied because a click may add or remove objects. Running is asked again for
        // the same reason, and the hit test passes over buttons that something else covers.
        foreach (var button in Main.Root.GetAllBelow<Button>().Where(b => b.Running && b.Get<KestroListItem>() == null).ToArray())
            if (button.Running && Pointer.HitsAt(button.Rect.ToScreen(button.Rect.Rect.Center)).FirstOrDefault()?.GetAbove<Button>() == button)
                host.Click(button.Object);
        foreach (var slider in Main.Root.GetAllBelow<KestroSlider>().ToArray()) host.Drag(slider.Object, new(30, 0));
        foreach (var toggle in Main.Root.GetAllBelow<KestroToggle>().ToArray()) host.Click(toggle.Object);
        foreach (var list in Main.Root.GetAllBelow<ScrollRect>().ToArray()) host.Drag(list.Object, new(0, 40));
        Assert.True(FloatingTextManager.HasFloatingTexts);
        Assert.Equal([false, true, true], Main.Root.GetAllBelow<KestroToggle>().Select(t => t.IsOn));
        // Floating texts and particles have these five seconds to end by themselves.
        host.Run(5);
        Assert.False(FloatingTextManager.HasFloatingTexts);
        Assert.DoesNotContain(Main.Root.GetAllBelow<UIParticle>(), p => p.Running);
        Assert.Empty(faults);
    }
}
