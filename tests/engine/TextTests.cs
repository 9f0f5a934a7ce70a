/*
 * Checks how RichText breaks, measures, shrinks, tints and hit-tests marked-up text. The
 * constructor installs the game's content first, then Label gives a test a RichText with known
 * settings. Lines turns a laid-out label back into words by grouping its characters by height, so
 * that line breaks can be compared as plain strings. The remaining tests ask the label itself,
 * through CharacterPlace, PreferredSize, ChosenSize, Links and LinkAt.
 */
using System.Numerics;
using KestroGames.Content;
using KestroGames.Tests;

namespace KestroGames.Engine.Tests;

public class TextTests : Fresh
{
    /// <summary>
    /// xUnit builds the class anew for each test case, so the static content source is set again
    /// before each one.
    /// </summary>
    public TextTests() => ContentSource.Current = new GameContent();

    /// <summary>
    /// The widths and numbers expected below rest on the font size of 20: 1em is 20 and a line is
    /// 24 high.
    /// </summary>
    static RichText Label(string markup, float width, float height = 400, TextAlign align = TextAlign.Left)
    {
        var label = Scene.Box<RichText>("label", null, 0, 0, width, height);
        label.Align = align;
        label.VAlign = VerticalAlign.Top;
        label.FontSize = 20;
        label.Markup = markup;
        return label;
    }

    /// <summary>The lines as they are seen, found by the height of their characters.</summary>
    static string Lines(RichText label) => string.Join('|', label.PlainText
        .Select((c, i) => (c, label.CharacterPlace(i).Center.Y))
        .Where(c => c.c != '\n')
        .GroupBy(c => MathF.Round(c.Y), c => c.c)
        .Select(line => new string([.. line]).TrimEnd()));

    /// <summary>
    /// A tag inside a word gives no chance to break, nobr moves its words down together, and "5 %"
    /// is not parted. A word wider than the box is cut between characters, and a "&lt;" that opens
    /// no tag stays text. In the first Chinese case the line ends after two characters, because a
    /// third would leave the comma to begin the next line; in the second the opening bracket moves
    /// down so as not to end a line.
    /// </summary>
    [Theory]
    [InlineData("one two three", 85, "one two|three")]
    [InlineData("one t<b>w</b>o-three", 95, "one two-|three")]
    [InlineData("o<b>n</b>e <i>t</i>wothree", 95, "one|twothree")]
    [InlineData("one <nobr>a b c</nobr>", 75, "one|a b c")]
    [InlineData("one a 5 %", 75, "one a|5 %")]
    [InlineData("wwwwwwwwwwww", 75, "wwww|wwww|wwww")]
    [InlineData("5 < 6 -7", 1000, "5 < 6 -7")]
    [InlineData("字字字，字字", 65, "字字|字，字|字")]
    [InlineData("字字「字」字", 65, "字字|「字」|字")]
    public void Lines_end_where_words_do(string markup, float width, string lines) => Assert.Equal(lines, Lines(Label(markup, width)));

    [Fact]
    public void Wrapped_lines_hang_under_their_indent()
    {
        var label = Label("•<indent=1em>one two three</indent>\nfour", 100);
        Assert.Equal("•one two|three|four", Lines(label));
        // Places count the plain text without tags: 1 is the "o" of "one", 9 the "t" of "three" on
        // the wrapped line, 15 the "f" of "four". The indent of 1em is 20 wide and ends with its
        // tag, so "four" is back at 0.
        Assert.Equal([20, 20, 0], new[] { 1, 9, 15 }.Select(i => (int)MathF.Round(label.CharacterPlace(i).X)));
    }

    [Fact]
    public void A_text_knows_its_size_as_soon_as_it_is_set()
    {
        var label = Label("one", 1000);
        var one = label.PreferredSize();
        Assert.Equal(24, one.Y, 0.01);
        label.Markup = "one\none";
        Assert.Equal(new Vector2(one.X, 48), label.PreferredSize());
        label.Margins = new(1, 2, 3, 4);
        // The margins add 1 + 3 to the width and 2 + 4 to the two lines' height of 48.
        Assert.Equal(new Vector2(one.X + 4, 54), label.PreferredSize());
        // The width it asked for is always enough.
        foreach (string text in new[] { "Sir Ed of Edwinstone", "<b>Ab</b>er <i>nein</i>!", "11:47:08" })
            for (float size = 14; size < 40; size += 0.7f)
            {
                label.Markup = text;
                label.FontSize = size;
                // The first answer becomes the width limit of the second call. If rounding made
                // that width a trace too small, the last word would wrap and the height would grow
                // by a line.
                Assert.Equal(label.PreferredSize(), label.PreferredSize(new(label.PreferredSize().X, 1000)));
            }
        // Without text no line height is counted, only the margins of 4 and 6 are left.
        label.Markup = "";
        Assert.Equal(new Vector2(4, 6), label.PreferredSize());
    }

    /// <summary>
    /// Room is a share of the width wanted at size 40. At 0.8 the size falls to 32. At 0.6 it would
    /// need 24, so it stops at MinSize 30 and is condensed to 0.6 / 0.75 = 0.8. At 0.44 even
    /// Narrowest is not enough at 30, so it shrinks on to 0.44 / 0.7 * 40, about 25. At 0.3 that
    /// would be 17, below TinySize, so 20 stays and does not fit.
    /// </summary>
    [Theory, InlineData(2, 40, true), InlineData(0.8f, 32, true), InlineData(0.6f, 30, true), InlineData(0.44f, 25, true), InlineData(0.3f, 20, false)]
    public void A_line_shrinks_from_its_font_size_to_the_least_and_is_then_condensed(float room, float size, bool fits)
    {
        var label = Label("A few words", 1000);
        label.FontSize = 40;
        label.MinSize = 30;
        label.Narrowest = 0.7f;
        label.AutoSize = true;
        label.Wrap = false;
        label.TinySize = 20;
        label.Rect.SetSize(0, room * label.PreferredSize().X);
        Assert.Equal((size, fits), (label.ChosenSize, label.Fits));
    }

    [Fact]
    public void The_largest_fitting_size_is_chosen()
    {
        var label = Label("A few words", 300, 60);
        label.MinSize = 10;
        // The limits are enough to have a size chosen: AutoSize is not set here, yet 40 is
        // expected and not the font size of 20.
        label.MaxSize = 40;
        Assert.Equal(40, label.ChosenSize);
        label.Markup = "A few more words than that, to fill the box";
        float chosen = label.ChosenSize;
        Assert.InRange(chosen, 15, 30);
        Assert.True(label.Fits);

        label.AutoSize = false;
        // Half a point more must already overflow, which shows that the chosen size was the
        // largest, not just one that fits.
        label.FontSize = chosen + 0.5f;
        Assert.False(label.Fits);

        // Words are not broken as long as a smaller size helps.
        label.MaxSize = 40;
        label.Markup = "Haftpflichtversicherungsgesellschaft";
        Assert.Equal("Haftpflichtversicherungsgesellschaft", Lines(label));
        // The word is too wide at 30, and the size may not go lower, so the least size is kept and
        // Fits reports the overflow.
        label.MinSize = 30;
        Assert.Equal(30, label.ChosenSize);
        Assert.False(label.Fits);
    }

    [Fact]
    public void Links_are_found_on_the_screen_in_every_line_they_touch()
    {
        using var host = new OffscreenHost(640, 360);
        var canvas = new SceneObject("canvas", Main.Root.Rect).Add<Canvas>();
        var label = Label("See <link=\"a\"><u>one two three</u></link> and <link=\"b\">four</link>.", 100);
        label.Rect.SetParent(canvas.Rect);
        // A pivot off the centre makes the test fail if the way to the screen and back leaves the
        // pivot out.
        label.Rect.Pivot = new(0.3f, 0.8f);
        Assert.Equal("See one|two three|and four.", Lines(label));
        // First and Count are places in the plain text: "See " fills 0 to 3, so the first link
        // starts at 4. It wraps once and therefore has two Places.
        Assert.Equal([("a", "one two three", 4, 13, 2), ("b", "four", 22, 4, 1)], label.Links.Select(l => (l.Id, l.Text, l.First, l.Count, l.Places.Count)));

        Assert.Equal("a", At("one"));
        Assert.Equal("a", At("three"));
        Assert.Equal("b", At("four"));
        Assert.Null(At("See"));
        Assert.Null(At("and"));

        // Aims at the middle of the word's second character, carried from the label's space to the
        // screen. IndexOf takes the first match, so a word must occur only once in the text.
        string? At(string word) =>
            label.LinkAt(label.Rect.ToScreen(label.CharacterPlace(label.PlainText.IndexOf(word, StringComparison.Ordinal) + 1).Center))?.Id;
    }

    /// <summary>
    /// In the second case the closing tag stands behind the line break, yet "two" must still begin
    /// at the left. Its first letter is character 4 both times.
    /// </summary>
    [Theory]
    [InlineData("<align=center>one</align>\ntwo")]
    [InlineData("<align=center>one\n</align>two")]
    public void An_alignment_ends_with_its_line(string markup)
    {
        var label = Label(markup, 300);
        Assert.True(label.CharacterPlace(0).X > 100);
        Assert.Equal(0, label.CharacterPlace(4).X, 1f);
    }

    [Theory]
    [InlineData(TextAlign.Left)]
    [InlineData(TextAlign.Center)]
    [InlineData(TextAlign.Right)]
    public void A_caret_finds_its_way_back(TextAlign align)
    {
        var label = Label("one two three\n\nfour ", 75, align: align);
        label.RichTags = false;
        for (int i = 0; i < label.CharacterCount; i++)
        {
            // A tenth of the width in from the left, the point is nearest to the caret place
            // before the character. The loop takes in the line breaks and the empty line too.
            var place = label.CharacterPlace(i);
            // A gap at the end of a wrapped line and the next line's beginning are one place for a caret.
            Assert.Equal(i, label.CharacterAt(new(place.X + place.Width * 0.1f, place.Center.Y)));
        }
        Assert.Equal(0, label.CharacterPlace(label.CharacterCount).Width);
        // A point far to the right and below the text gives the place behind the last character.
        Assert.Equal(label.CharacterCount, label.CharacterAt(new(1000, -1000)));
    }

    [Fact]
    public void Tints_multiply_and_leave_no_trace()
    {
        using var host = new OffscreenHost(100, 40);
        var label = Label("ab", 100, 40);
        string file = Path.Combine(Files.Folder, "a.png");
        byte[] plain = Seen();
        for (int i = 0; i < 3; i++)
        {
            label.TintCharacters(1, 1, new(0.75f, 0.75f, 0.75f, 0.75f));
            Assert.NotEqual(plain, Seen());
            // 0.75 * 1.34 is 1.005, so the pair ends slightly above 1. The picture must still
            // equal the plain one byte for byte, also after three turns.
            label.TintCharacters(1, 1, new(1.34f, 1.34f, 1.34f, 1.34f));
            Assert.Equal(plain, Seen());
        }

        byte[] Seen()
        {
            host.Save(file);
            return File.ReadAllBytes(file);
        }
    }

    [Fact]
    public void Fallback_fonts_serve_texts_that_were_there_before()
    {
        const char Heart = '♥';
        var helper = Font.FromSystem("DejaVu Sans");
        // Without this font or its heart the test ends here and passes with nothing checked.
        if (helper == null || !helper.HasGlyph(Heart)) return;
        Assert.False(Font.Regular.HasGlyph(Heart));
        var label = Label("♥", 100);
        // The label was made before the fallback, so the change has to reach a text that exists
        // already. Italic finds the heart through it as well, Bold does not.
        Font.Regular.Fallbacks.Add(helper);
        Assert.True(label.HasGlyph(Heart));
        Assert.True(Font.Italic.HasGlyph(Heart));
        Assert.False(Font.Bold.HasGlyph(Heart));
        label.Font = helper;
        var wanted = label.PreferredSize();
        label.Font = Font.Regular;
        // The fallback glyph must take the same width and height as in a label set in the helper
        // font itself.
        Assert.Equal(wanted, label.PreferredSize());
    }
}
