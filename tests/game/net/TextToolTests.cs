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
    [InlineData("a b@example.org", false)]
    [InlineData("a@.example.org", false)]
    [InlineData(null, false)]
    public void Mail_addresses_are_checked(string? mail, bool valid) => Assert.Equal(valid, MailValidator.IsValidMail(mail));

    [Fact]
    public void Texts_are_cut()
    {
        Assert.Equal("acd", "a<b>c>d".RemoveTags());
        Assert.Equal("x</color>", "<color=#fff>x</color>".RemoveColor());
        Assert.Equal(("b=c", "a=b=c", "", "a"), ("a=b=c".GetAfter("="), "a=b=c".GetAfter(":"), "a=b=c".GetAfterOrEmpty(":"), "a<br>b".CutOffAtSpecialChar()));
        Assert.Equal(["a", "", "b"], "a<br>\nb".SplitAtLineBreaks());
        Assert.Matches("^[A-Za-z]{4}\n[A-Za-z]{4}$", RandomStringGenerator.GetRandomString(7, 10, 4, 1));
        Assert.Matches("^[A-Za-z0-9]{10}$", PasswordTools.GeneratePassword(10));
        Assert.Equal((false, true), (PasswordTools.CheckPasswordRequirements("Abcdef1"), PasswordTools.CheckPasswordRequirements("Abcdefg1")));
    }
}
