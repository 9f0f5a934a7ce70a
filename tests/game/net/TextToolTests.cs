namespace KestroGames.Tests;

public class TextToolTests
{
    [Theory]
    [InlineData("<B>x</b> <br> <bold>", "x <br> <bold>")]
    [InlineData("<#ff0000>a</color><size=50%>b", "ab")]
    [InlineData("a < b <b", "a < b <b")]
    [InlineData("<<b>link=\"url:https://x\">y", "y")]
    [InlineData("<l<i><b>ink=x>y", "y")]
    public void Tags_of_players_are_stripped(string text, string stripped) => Assert.Equal(stripped, TagStripper.StripBadTags(text));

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
        Assert.Equal("acd", "a<b>c>d".RemoveTags());
        Assert.Equal("a > b", "a > b".RemoveTags());
        Assert.Equal(("c", null), ("<a\n><a>c<b><b>".GetStringBetween("<a>", "<b>"), "<a>\n<b>".GetStringBetween("<a>", "<b>")));
        Assert.Equal((2, 1), ("aaaaa".CountOccurrences("aa"), "aaaaa".CountOccurrences("aa", 1)));
        Assert.Equal("x</color>", "<color=#fff>x</color>".RemoveColor());
        Assert.Equal(("b=c", "a=b=c", "", "a"), ("a=b=c".GetAfter("="), "a=b=c".GetAfter(":"), "a=b=c".GetAfterOrEmpty(":"), "a<br>b".CutOffAtSpecialChar()));
        Assert.Equal(["a", "", "b"], "a<br>\nb".SplitAtLineBreaks());
        Assert.Matches("^[A-Za-z]{4}\n[A-Za-z]{4}$", RandomStringGenerator.GetRandomString(7, 10, 4, 1));
        Assert.Matches("^[A-Za-z0-9]{10}$", PasswordTools.GeneratePassword(10));
        Assert.Equal((false, true), (PasswordTools.CheckPasswordRequirements("Abcdef1"), PasswordTools.CheckPasswordRequirements("Abcdefg1")));
    }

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
        var text = new StringFast(4).Append("aaa").Replace("aa", "b");
        Assert.Equal("ba", text.ToString());
        Assert.Same(text.ToString(), text.ToString());
        text.Append(int.MinValue).Append(' ').Append(long.MaxValue).Replace("2147483648", "");
        Assert.Equal("ba- 9223372036854775807", text.ToString());
        text.Set("abc");
        Assert.Equal("ab", text.Replace("c", null).ToString());
        text.Set(1, 'x', "y", 2.5f);
        Assert.Equal("1xy2.5", text.ToString());
        Assert.Equal((true, false, true, false), (text.IsModified(5), text.IsModified(5), text.IsModified("a"), text.IsModified("a")));
    }
}
