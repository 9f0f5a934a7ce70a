/*
 * Renders a marked-up text and a simpler equivalent through one label in an offscreen host and
 * compares the bytes of the saved pictures. One test pairs markup with markup, the other pairs a
 * tag with the label property of the same effect. Since the label is shared, its properties must
 * be the same whenever two pictures are compared, unless the difference is the point.
 */
using KestroGames.Content;
using KestroGames.Tests;

namespace KestroGames.Engine.Tests;

/// <summary>Markup is judged by what is seen: it must give the same picture as its plain twin.</summary>
public sealed class MarkupTests : Fresh
{
    readonly OffscreenHost host;
    readonly RichText label;

    public MarkupTests()
    {
        // Comes before the host and the label are made. Initialisers on those fields would run
        // ahead of this line.
        ContentSource.Current = new GameContent();
        host = new(400, 80);
        label = Scene.Box<RichText>("label", null, 0, 0, 400, 80);
        label.Align = TextAlign.Left;
        label.FontSize = 20;
    }

    public override void Dispose()
    {
        host.Dispose();
        base.Dispose();
    }

    /// <summary>
    /// Lt writes a literal angle bracket in the twins. The label's size is 20, so 200% is 40 and
    /// 2.5em is 50. A percentage refers to the label and not to the enclosing tag: 50% inside 200%
    /// is 10, and closing it returns to 40.
    /// </summary>
    [Theory]
    [InlineData("<#FF0000>a</color> <color=\"#FF0000FF\">b</color>", "<color=#FF0000>a b</color>")]
    [InlineData("a<br>b<br/>c", "a\nb\r\nc")]
    [InlineData("<uppercase>größe</uppercase>", "GRÖßE")]
    [InlineData("<size=200%>a<size=50%>b</size>c</size>d", "<size=40>a</size><size=10>b</size><size=2em>c</size>d")]
    [InlineData("ab<pos=50>c<space=-1em>d", "ab<pos=2.5em>c<space=-20>d")]
    [InlineData("a<line-height=50%>\nb</line-height>\nc", "a<line-height=12>\nb</line-height>\nc")]
    [InlineData("<sprite=\"symbol_wood\" index=1><sprite=\"symbol_wood\" index=0 color=#FF0000>",
        "<sprite=\"symbol_wood\" index=\"1\"/><sprite=\"symbol_wood\" color=\"#FF0000\"/>")]
    // crossed, stray, doubled and unclosed tags
    [InlineData("<b>a <color=#FF0000>b</b> c</color> d", "<b>a </b><b><color=#FF0000>b</color></b><color=#FF0000> c</color> d")]
    [InlineData("a</b></size=105%></link></sprite></indent>b", "ab")]
    [InlineData("<b>a<b>b</b>c", "<b>abc</b>")]
    [InlineData("a <i>to the end", "a <i>to the end</i>")]
    // what is no tag stays
    [InlineData("<bold>a</bold> 3<4 a < b <b c> <> <", "<lt>bold>a<lt>/bold> 3<lt>4 a <lt> b <lt>b c> <lt>> <lt>")]
    [InlineData("<b/>a <size+50>b <sprite\"symbol_wood\">c", "<lt>b/>a <lt>size+50>b <lt>sprite\"symbol_wood\">c")]
    [InlineData("<b<i>a <color=\"#FF0000>b", "<lt>b<i>a <color=#FF0000>b")]
    // values that make no sense change nothing
    [InlineData("<color=banana>a</color> <size=big>b</size> <pos=>c <align=up>d <size=NaN>e <size=-5>f", "a b c d e f")]
    public void Markup_looks_like_its_plain_twin(string markup, string twin) => Assert.Equal(Seen(twin), Seen(markup));

    [Fact]
    public void Tags_do_what_the_label_could()
    {
        Same("<b>a</b>", "a", l => l.Font = Font.Bold);
        Same("<i>a</i>", "a", l => l.Font = Font.Italic);
        Same("<b><i>a</i></b>", "a", l => l.Font = Font.BoldItalic);
        Same("<font=\"bold\" material=\"Any Readable\">a</font>", "a", l => (l.Font, l.Look) = (Font.Bold, TextLook.Readable));
        Same("<color=#FF8000>a</color>", "a", l => l.Color = Color.Parse("#FF8000"));
        Same("<size=30>a</size>", "a", l => l.FontSize = 30);
        Same("<align=right>a</align>", "a", l => l.Align = TextAlign.Right);
        // RichTags is not among the values that Same puts back, so this call has to stay the last
        // one.
        Same(RichText.Escape("<b>a</b> <lt>"), "<b>a</b> <lt>", l => l.RichTags = false);

        // First makes sure that the tag changes the picture, since a tag without effect could
        // otherwise pass. Then the label gets the property and plain must look like the markup
        // did. The old values are put back for the next call.
        void Same(string markup, string plain, Action<RichText> change)
        {
            var before = (label.Font, label.Look, label.Color, label.FontSize, label.Align);
            byte[] seen = Seen(markup);
            Assert.NotEqual(Seen(plain), seen);
            change(label);
            Assert.Equal(Seen(plain), seen);
            (label.Font, label.Look, label.Color, label.FontSize, label.Align) = before;
        }
    }

    /// <summary>
    /// The file is overwritten on each call, so the bytes are read back before the next picture.
    /// Comparing them relies on equal pictures being saved as equal bytes.
    /// </summary>
    byte[] Seen(string markup)
    {
        label.Markup = markup;
        string file = Path.Combine(Files.Folder, "seen.png");
        host.Save(file);
        return File.ReadAllBytes(file);
    }
}
