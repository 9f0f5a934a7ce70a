/*
 * Checks that wrong words on the command line and faulty settings files are answered with a clear
 * message. StartOptions gets one writer for both its outputs, so a test sees all that was said.
 * BuildSettings is loaded from a file in the test's folder and must throw with the fault in its
 * message.
 */
using KestroGames.Varnquist.App;

namespace KestroGames.Tests;

public class StartOptionTests : Fresh
{
    [Theory]
    [InlineData("--phone --cid=7 --NoPoll", null, "")]
    [InlineData("--nonsense --help", 0, "--settings=FILE")]
    [InlineData("--phone --dta=here", 2, "no option --dta")]
    [InlineData("--data", 2, "--data=FOLDER")]
    [InlineData("--settings=nowhere.json", 2, "nowhere.json cannot be used")]
    public void Help_and_wrong_words_are_answered_instead_of_a_start(string words, int? exitCode, string answer)
    {
        var said = new StringWriter();
        // A null means that the start goes on, and then nothing may be said. Help ends with 0,
        // even beside an unknown word, and a mistake with 2.
        Assert.Equal(exitCode, StartOptions.Read(words.Split(' '), said, said));
        Assert.Contains(answer, said.ToString());
        Assert.Equal(answer == "", said.ToString() == "");
    }

    [Theory]
    [InlineData("""{ "contentHost": "a.test" """, "LineNumber")]
    [InlineData("[]", "no object")]
    [InlineData("""{ "contentHost": "a.test", "acountHost": "b.test" }""", "\"acountHost\" is no setting")]
    [InlineData("""{ "contentHost": null }""", "\"contentHost\" must be a text")]
    [InlineData("""{ "contentHost": "https://a.test" }""", "\"contentHost\" must be a host's name")]
    [InlineData("""{ "contentHost": "a.test", "requestKey": "short" }""", "\"requestKey\" must be 16")]
    [InlineData("""{ "contentHost": "\ud800" }""", "cannot be used")]
    public void Wrong_settings_are_explained_and_change_nothing(string text, string fault)
    {
        // Some rows have a good contentHost before the faulty entry. It must not be taken over
        // either, so the file counts as a whole or not at all.
        string before = BuildSettings.ContentHost;
        Files.Write("settings.json", text);
        Assert.Contains(fault, Assert.Throws<InvalidDataException>(() => BuildSettings.Load(Path.Combine(Files.Folder, "settings.json"))).Message);
        Assert.Equal(before, BuildSettings.ContentHost);
    }
}
