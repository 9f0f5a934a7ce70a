/*
 * Checks the helpers that clean, link, cut and build text. TagStripper and LinkCreator deal with
 * markup in texts, and LinkCreator also keeps a numbered list of long addresses, which its test
 * fills and reads in a fixed order. The other checks cover mail addresses, string extensions,
 * passwords, and StringFast, a builder that is changed in place and remembers its last text.
 */
namespace KestroGames.Tests;

public class TextToolTests : Fresh
{
    /// <summary>
    /// Known tags go in either case, while &lt;br&gt;, &lt;bold&gt; and a lone &lt; stay. Taking
    /// out a tag can join the pieces around it into a new one: "&lt;l&lt;i&gt;&lt;b&gt;ink=x&gt;y"
    /// turns into "&lt;link=x&gt;y", so stripping has to go on until only "y" is left.
    /// </summary>
    [Theory]
    [InlineData("<B>x</b> <br> <bold>", "x <br> <bold>")]
    [InlineData("<#ff0000>a</color><size=50%>b", "ab")]
    [InlineData("a < b <b", "a < b <b")]
    [InlineData("<<b>link=\"url:https://x\">y", "y")]
    [InlineData("<l<i><b>ink=x>y", "y")]
    public void Tags_of_players_are_stripped(string text, string stripped) => Assert.Equal(stripped, TagStripper.StripBadTags(text));

    /// <summary>
    /// Without trust, tags written in the text give no link: &lt;linkworld&gt; is shown as text
    /// with &lt;lt&gt; for its bracket, and a ready &lt;link&gt; is removed. With trust the three
    /// tags lead to the targets server, url: and urlc:, but an unclosed one stays as it is.
    /// Punctuation at the end of an address is shown but kept out of its target.
    /// </summary>
    [Theory]
    [InlineData(false, "see www.example.org!", "see <link=\"urlc:https://www.example.org\"><u>www.example.org!</u></link>")]
    [InlineData(false, "write a@example.org, a@b.c", "write <link=\"urlc:mailto:a@example.org\"><u>a@example.org,</u></link> a@b.c")]
    [InlineData(false, "to a@example.org?bcc=b@example.org a@example.org?bcc=b", "to a@example.org?bcc=b@example.org a@example.org?bcc=b")]
    [InlineData(false, "http:// ftp://x.example w@x.y", "http:// ftp://x.example w@x.y")]
    [InlineData(false, "<linkworld>https://w1.example</linkworld>", "<lt>linkworld>https://w1.example<lt>/linkworld>")]
    [InlineData(false, "<link=\"url:https://x.example\">y</link>", "y")]
    [InlineData(true, "<linkworld>https://w1.example</linkworld>.", "<link=\"server\"><u>https://w1.example</u></link>.")]
    [InlineData(true, "<linkkestro>www.example.org</linkkestro>", "<link=\"url:https://www.example.org\"><u>https://www.example.org</u></link>")]
    [InlineData(true, "<linkextern>https://x.example</linkextern>", "<link=\"urlc:https://x.example\"><u>https://x.example</u></link>")]
    [InlineData(true, "<linkextern>https://x.example", "<linkextern>https://x.example")]
    [InlineData(false, "a\r\nb<br>c", "a\nb\nc")]
    public void Addresses_become_links(bool trusted, string text, string linked)
    {
        Assert.Equal(linked, LinkCreator.MakeLinksClickable(text, trusted));
        // Trusted text may pass through twice, so a second pass must leave finished links alone.
        if (trusted) Assert.Equal(linked, LinkCreator.MakeLinksClickable(linked, trusted));
    }

    [Fact]
    public void Long_addresses_are_named_by_number()
    {
        // At 58 characters the address is too long to stand in the tag, so a number from the list
        // does. Numbers start at 0, and the second address gets 1.
        string first = $"https://x.example/{new string('a', 40)}";
        string second = first + "b";
        Assert.StartsWith("<link=\"idc:0\">", LinkCreator.MakeLinksClickable(first, trustSource: false));
        Assert.StartsWith("<link=\"id:1\">", LinkCreator.MakeLinksClickable($"<linkkestro>{second}</linkkestro>", trustSource: true));
        // Adding the first address again returns its old number instead of a new entry. An unused
        // number and a text that is no number both give an empty string.
        Assert.Equal((0, second, "", ""),
            (LinkCreator.AddIndexedLink(first), LinkCreator.GetIndexedLink("1"), LinkCreator.GetIndexedLink("2"), LinkCreator.GetIndexedLink("x")));
    }

    /// <summary>
    /// Two dots in a row are allowed inside quotes. A single letter after the last dot is too
    /// short, and null is simply invalid, not an error.
    /// </summary>
    [Theory]
    [InlineData("a.b@example.org", true)]
    [InlineData("\"a..b\"@example.org", true)]
    [InlineData("a@example.o", false)]
    [InlineData("a.@example.org", false)]
    [InlineData("a@b@example.org", false)]
    [InlineData("a@www.example.o", false)]
    [InlineData("a b@example.org", false)]
    [InlineData("a@.example.org", false)]
    [InlineData(null, false)]
    public void Mail_addresses_are_checked(string? mail, bool valid) => Assert.Equal(valid, MailValidator.IsValidMail(mail));

    [Fact]
    public void Texts_are_cut()
    {
        // Once a tag has been found, the stray > behind it goes too; the next line shows that a >
        // without any tag stays.
        Assert.Equal("acd", "a<b>c>d".RemoveTags());
        Assert.Equal("a > b", "a > b".RemoveTags());
        // The nearest end mark counts, so the second <b> is not included. A line break between the
        // marks gives null.
        Assert.Equal(("c", null), ("<a\n><a>c<b><b>".GetStringBetween("<a>", "<b>"), "<a>\n<b>".GetStringBetween("<a>", "<b>")));
        // Matches do not overlap, so five letters hold two pairs; the extra 1 stops the count at
        // one.
        Assert.Equal((2, 1), ("aaaaa".CountOccurrences("aa"), "aaaaa".CountOccurrences("aa", 1)));
        Assert.Equal("x</color>", "<color=#fff>x</color>".RemoveColor());
        // The cut is at the first match. If there is none, GetAfter returns the whole text and
        // GetAfterOrEmpty an empty one.
        Assert.Equal(("b=c", "a=b=c", "", "a"), ("a=b=c".GetAfter("="), "a=b=c".GetAfter(":"), "a=b=c".GetAfterOrEmpty(":"), "a<br>b".CutOffAtSpecialChar()));
        Assert.Equal(["a", "", "b"], "a<br>\nb".SplitAtLineBreaks());
        Assert.Matches("^[A-Za-z]{4}\n[A-Za-z]{4}$", RandomStringGenerator.GetRandomString(7, 10, 4, 1));
        Assert.Matches("^[A-Za-z0-9]{10}$", PasswordTools.GeneratePassword(10));
        // The first has only seven characters. The last has eight, but its only small letter is ß,
        // which does not count.
        Assert.Equal([false, true, false], new[] { "Abcdef1", "Abcdefg1", "GRÖßE123" }.Select(PasswordTools.CheckPasswordRequirements));
    }

    /// <summary>
    /// A float carries about seven digits, so 1234567.5 is rounded to 1234568 and 0.1 shows no
    /// tail. Tiny numbers are written out without an exponent.
    /// </summary>
    [Theory]
    [InlineData(0f, "0")]
    [InlineData(-2.25f, "-2.25")]
    [InlineData(0.05f, "0.05")]
    [InlineData(0.1f, "0.1")]
    [InlineData(100f, "100")]
    [InlineData(1234567.5f, "1234568")]
    [InlineData(-1e-33f, "-0.000000000000000000000000000000001")]
    public void Numbers_are_built_without_digits_that_say_nothing(float number, string text) => Assert.Equal(text, new StringFast(0).Append(number).ToString());

    [Fact]
    public void A_builder_keeps_its_buffer_and_gives_the_same_text_until_it_changes()
    {
        // Replacing runs from the left and does not look at its own result: the first two letters
        // become b, and one a is left over.
        var text = new StringFast(4).Append("aaa").Replace("aa", "b");
        Assert.Equal("ba", text.ToString());
        // Without a change in between, the very same string object is returned, which avoids a new
        // allocation.
        Assert.Same(text.ToString(), text.ToString());
        // The smallest int has no positive counterpart, so its digits cannot come from simply
        // negating it. Removing them leaves just the minus sign.
        text.Append(int.MinValue).Append(' ').Append(long.MaxValue).Replace("2147483648", "");
        Assert.Equal("ba- 9223372036854775807", text.ToString());
        text.Set("abc");
        Assert.Equal("ab", text.Replace("c", null).ToString());
        text.Set(1, 'x', "y", 2.5f);
        Assert.Equal("1xy2.5", text.ToString());
        // IsModified compares with the value of its previous call and keeps the new one, so the
        // same value is reported once. Numbers and texts are both accepted.
        Assert.Equal((true, false, true, false), (text.IsModified(5), text.IsModified(5), text.IsModified("a"), text.IsModified("a")));
    }
}
