/*
 * Checks how texts are looked up, filled with values, turned into tags and loaded for a language.
 * Speak packs pairs of id and text into the binary form with FileOf, adds them as a localization
 * and switches to that language; Localize then gives the text to compare. Further tests cover the
 * asking for missing languages, damaged files and the written texts themselves.
 */
using System.Text;
using KestroGames.Content;
using KestroGames.Core.Loca;
using KestroGames.Tests;

namespace KestroGames.Engine.Tests;

public class LocaTests : Fresh
{
    /// <summary>
    /// Ids and texts alternate, each with its length in front, with no count at the beginning, so a
    /// reader goes on to the end of the bytes. BinaryWriter hands its bytes straight to the stream;
    /// ToArray therefore has them although the writer is disposed later.
    /// </summary>
    static byte[] FileOf(params (string, string)[] texts)
    {
        var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream, Encoding.UTF8);
        foreach (var (id, text) in texts)
        {
            writer.Write(id);
            writer.Write(text);
        }
        return stream.ToArray();
    }

    static void Speak(params (string, string)[] texts) => Speak("en", texts);

    static void Speak(string language, params (string, string)[] texts)
    {
        // Added before it is chosen, because SetLanguage on a language that is not there asks for
        // it instead of switching.
        LocaProvider.AddLocalization(Localization.FromBytes(language, FileOf(texts)));
        LocaProvider.SetLanguage(language);
    }

    /// <summary>
    /// The whole number after the percent sign counts, so %12 is the twelfth value and not the
    /// first with a 2 behind it. A placeholder without a value stays as written. Values are put in
    /// as they are: a "%2|x" that is filled in is neither filled again nor broken at its bar.
    /// Unknown or unclosed tags stay too.
    /// </summary>
    [Theory]
    [InlineData("%1 of %2", "3 of 5", "3", "5")]
    [InlineData("%1 of %2", "3 of %2", "3")]
    [InlineData("%2, %1, %2", "b, a, b", "a", "b")]
    [InlineData("%12 and %1", "l and a", "a", "b", "c", "d", "e", "f", "g", "h", "i", "j", "k", "l")]
    [InlineData("100 % and %1", "100 % and %1", new string[0])]
    [InlineData("%1 beats %2", "%2|x beats Ann", "%2|x", "Ann")]
    [InlineData("a|b", "a\nb")]
    [InlineData("<red>%1</red> <mushroom>", "<color=#CD1116FF>7</color> <sprite=\"symbol_mushroom\" index=0>", "7")]
    [InlineData("1 < 2 <tab:45><tab:7>x", "1 < 2 <pos=90><tab:7>x")]
    [InlineData("<link:player:%1>%1</link> link: <link:x", "<link=\"player:Bo\"><u>Bo</u></link> link: <link:x", "Bo")]
    public void Texts_are_filled_and_their_markup_is_turned_into_tags(string text, string shown, params string[] values)
    {
        Speak(("x", text));
        Assert.Equal(shown, LocaProvider.Localize("x", values));
    }

    /// <summary>
    /// The article follows the spoken number: 80 and 11.000 begin with a vowel and elide, 1.000
    /// does not, and 0 takes "allo". Tags between article and number are looked through, and a
    /// capital is kept. Dates such as 01/02/2027 keep their article, as do articles inside a value,
    /// like "il 8".
    /// </summary>
    [Theory]
    [InlineData("il %1%, del %2%", "il 70%, dell’80%", "70", "80")]
    [InlineData("Il <b>%1</b> o il %2", "L’<b>11.000</b> o il 1.000", "11.000", "1.000")]
    [InlineData("al %1%, sul %2", "allo <b>0</b>%, sull’1,5", "<b>0</b>", "1,5")]
    [InlineData("dal %1 al %2", "dal 01/02/2027 al 18/02/2027", "01/02/2027", "18/02/2027")]
    [InlineData("%1: %2", "Al 88: il 8", "Al 88", "il 8")]
    public void Italian_articles_fit_the_numbers_that_are_filled_in(string text, string shown, params string[] values)
    {
        Speak("it", ("x", text));
        Assert.Equal(shown, LocaProvider.Localize("x", values));
    }

    [Fact]
    public void A_lookup_chooses_parts()
    {
        // The bar separates the parts. Default settings give the first part, while NoBreaks joins
        // the parts without a gap and makes a blank of the break tag. An empty text is a valid
        // result, but an unknown id comes back in brackets.
        Speak(("x", "a|b<br>c"), ("empty", ""));
        Assert.Equal("a", LocaProvider.Localize("x", LocaSettings.FirstPart));
        Assert.Equal("a", LocaProvider.Localize("x", new LocaSettings()));
        Assert.Equal("b<br>c", LocaProvider.Localize("x", LocaSettings.SecondPart));
        Assert.Equal("ab c", LocaProvider.Localize("x", LocaSettings.NoBreaks));
        Assert.Equal("", LocaProvider.Localize("empty"));
        Assert.Equal("[missing]", LocaProvider.Localize("missing"));
        Assert.Equal("a, a", LocaProvider.Localize(["x", "x"], LocaSettings.FirstPart, ", ", null, null));
    }

    [Fact]
    public void A_missing_language_is_asked_for_once_until_it_came_or_failed()
    {
        var asked = new List<string>();
        int changes = 0;
        LocaProvider.RequestLanguageAction = asked.Add;
        LocaProvider.LanguageChanged += () => changes++;
        // The second call finds the request still open and does not ask again.
        LocaProvider.SetLanguage("de");
        LocaProvider.SetLanguage("de");
        Assert.Equal("[x]", LocaProvider.Localize("x"));
        Assert.Equal(["de"], asked);
        // Closes the open request, so the next SetLanguage may ask once more.
        LocaProvider.RequestFailed();
        LocaProvider.SetLanguage("de");
        Assert.Equal(["de", "de"], asked);

        // Adding the language does not switch to it, so no change is told yet. SetLanguage tells
        // it once, and choosing the same language again is silent.
        LocaProvider.AddLocalization(Localization.FromBytes("de", FileOf(("x", "eins"))));
        Assert.Equal(0, changes);
        LocaProvider.SetLanguage("de");
        LocaProvider.SetLanguage("de");
        Assert.Equal(1, changes);
        Assert.Equal("eins", LocaProvider.Localize("x"));
        // A correction may hold an id twice and the later text counts, whereas a base file with a
        // double id is refused.
        LocaProvider.UpdateLocalization("de", FileOf(("x", "zwei"), ("x", "<li>drei</li>")));
        Assert.Equal("•<indent=0.5em>drei</indent>\n", LocaProvider.Localize("x"));
        Assert.Equal("1.234,50", 1234.5.ToString("n", LocaProvider.CurrentCultureInfo));
    }

    [Fact]
    public void A_language_that_nobody_knows_has_English_numbers()
    {
        // No culture has this name, so the numbers must fall back instead of the call failing.
        LocaProvider.SetLanguage("?!");
        Assert.Equal("1,234.50", 1234.5.ToString("n", LocaProvider.CurrentCultureInfo));
    }

    [Fact]
    public void A_damaged_base_file_is_refused_and_a_damaged_correction_keeps_what_it_read()
    {
        Assert.Throws<InvalidDataException>(() => Localization.FromBytes("en", FileOf(("x", "1"), ("x", "2"))));
        // Cutting two bytes damages the last text alone, since x is complete before it. The
        // correction is taken over entry by entry: x has its 100 new characters when the reading
        // fails, and y keeps "old".
        byte[] whole = FileOf(("x", new string('ä', 100)), ("y", "new"));
        Assert.Throws<EndOfStreamException>(() => Localization.FromBytes("en", whole[..^2]));
        Speak(("x", "old"), ("y", "old"));
        Assert.Throws<EndOfStreamException>(() => LocaProvider.UpdateLocalization("en", whole[..^2]));
        Assert.Equal((100, "old"), (LocaProvider.Localize("x").Length, LocaProvider.Localize("y")));
    }

    [Fact]
    public void The_written_texts_can_be_packed()
    {
        foreach (string language in LocaProvider.SupportedLanguages)
        {
            var problems = new List<string>();
            // Read puts its complaints into the list. Loading the packed bytes afterwards also
            // catches what a base file must not have, such as a double id.
            TextFiles.Read(language, problems);
            Assert.Empty(problems);
            Localization.FromBytes(language, TextFiles.Pack(language));
        }
    }
}
