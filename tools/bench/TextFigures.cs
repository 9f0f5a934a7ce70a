/*
 * Times the measuring, refilling and fitting of one label, built on first use and shared. Each run
 * changes an input, be it width, markup or largest size, so that it does not just repeat the
 * request before it.
 */
using KestroGames.Content;
using KestroGames.Engine;

namespace KestroGames.Varnquist.Bench;

/// <summary>A page of 120 words with a tag in every eighth.</summary>
static class TextFigures
{
    /// <summary>
    /// The tag falls on i % 8 == 6, which makes 15 of the 120 words bold.
    /// </summary>
    static readonly string page = string.Join(' ', Enumerable.Range(0, 120).Select(i =>
        new[] { "the", "barkeeper", "lifts", "a", "mug", "that", "<b>has</b>", "seen" }[i % 8]));

    static readonly Lazy<RichText> label = new(() =>
    {
        ContentSource.Current = new GameContent();
        var made = new SceneObject("label", Main.Root.Rect).Add<RichText>();
        made.Rect.SizeDelta = new(900, 600);
        made.Markup = page;
        return made;
    });

    static float width = 600;

    /// <summary>
    /// The width climbs by one to 801, then starts again at 600.
    /// </summary>
    [Figure("text.measure", "ms", Repeat = 5000)]
    static void Measure() => label.Value.PreferredSize(new(width = width > 800 ? 600 : width + 1, 1e6f));

    [Figure("text.set", "ms", Repeat = 2000)]
    static void Set()
    {
        // The label may already hold the page; emptied first, it gets a real change.
        label.Value.Markup = "";
        label.Value.Markup = page;
        _ = label.Value.ChosenSize;
    }

    /// <summary>Tries half a dozen sizes.</summary>
    [Figure("text.autosize", "ms", Repeat = 1000)]
    static void AutoSize()
    {
        var text = label.Value;
        // Alternates between 90 and 91, so the limit differs from the last run's.
        text.MaxSize = text.MaxSize == 90 ? 91 : 90;
        _ = text.ChosenSize;
        text.AutoSize = false;
    }
}
