/*
 * Checks how numbers, coins, durations, dates and currencies are written in the current language.
 * Speak builds a language from ID and text pairs and makes it current in LocaProvider, which the
 * formatting helpers then read. The constructor sets up English before each test case, and a test
 * that needs German calls Speak again, after which every later check in it follows German rules.
 * LocaBuilderTests uses Speak as well, so a change to it affects both classes.
 */
using System.Text;

namespace KestroGames.Tests;

public class LocaFormatTests : Fresh
{
    /// <summary>A small language: each ID shows as itself with its first value, unless given here.</summary>
    internal static void Speak(string language, params (string Id, string Text)[] texts)
    {
        var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream, Encoding.UTF8);
        // The pairs are written one after another with no count in front, each string with its own
        // length. The bytes are taken before the writer is disposed at the end of the method.
        foreach (var (id, text) in texts)
        {
            writer.Write(id);
            writer.Write(text);
        }
        LocaProvider.AddLocalization(Localization.FromBytes(language, stream.ToArray()));
        LocaProvider.SetLanguage(language);
    }

    public LocaFormatTests() => Speak("en", ("ready", "ready"), ("day_abbreviation", "d"),
        ("time_format_witch", "d.m.yyyy"), ("time_format_potion", "d.m.yy hh:ii"),
        ("days_plural", "%1 days"), ("hour_singular", "%1 hour"), ("hour_plural", "%1 hours"), ("until_days", "%1 days"), ("until_hours", "%1 hours"),
        ("million", "%1 million"), ("billion", "%1 billion"), ("claimable_for", "for %1"), ("minutes_plural", "%1 minutes"), ("nav_mushroom_time_hint", "%1!"));

    [Fact]
    public void Numbers_follow_the_language()
    {
        Assert.Equal("1,234,567", 1234567.ToNumberString());
        // A whole number drops its decimals, and makeLong rounds 2.5 up to 3.
        Assert.Equal(("1,234.5", "2", "3", "0.125"),
            (1234.5.ToNumberString(), 2.0.ToNumberString(), 2.5f.ToNumberString(makeLong: true), 0.125.ToNumberString()));
        // The plus sign is shown unless false is passed. Two decimals are fixed in the plain form,
        // while the optional form drops the trailing zero.
        Assert.Equal(("+5%", "-5%", "5%", "+2.50%", "2.5%"),
            (5.ToPercentString(), (-5).ToPercentString(), 5.ToPercentString(false), 2.5f.ToPercentString(), 2.5f.ToPercentStringOptionalDecimals(false)));
        // The number -1 means no ID: the base key gives an empty text, and the template just
        // leaves its gap empty.
        Assert.Equal(("id_007", "", "id_x"), (LocaHelper.GetTextIDFromBaseKey("id_", 7, padWithZeroesToAmount: 3), LocaHelper.GetTextIDFromBaseKey("id_", -1),
            LocaHelper.GetTextIDFromTemplateKey("id_{0}x", -1)));
        // No texts are given, so the separators must come from the language code itself.
        Speak("de");
        Assert.Equal("1.234,5", 1234.5.ToNumberString());
        Assert.Equal("1.234.567", 1234567L.ToNumberString());
    }

    /// <summary>
    /// One gold is 100 silver, so 12345 is 123.45. At 100050, which is 1,000 gold and 50 silver,
    /// the silver is left out.
    /// </summary>
    [Theory]
    [InlineData(12345, "123.45")]
    [InlineData(123400, "1,234")]
    [InlineData(100050, "1,000")]
    [InlineData(0, "0")]
    public void Silver_shows_only_beside_little_gold(long silver, string shown) => Assert.Equal(shown, ResourceLocaHelper.LocalizeCoinsNoIcon(silver));

    [Fact]
    public void Large_numbers_get_names()
    {
        Assert.Equal("1.2 million", ResourceLocaHelper.LocalizeAndShorten(1_240_000));
        Assert.Equal("-3 billion", ResourceLocaHelper.LocalizeAndShorten(-3_000_000_000));
        Assert.Equal("999,999", ResourceLocaHelper.LocalizeAndShorten(999_999));
        // The names stand in one text, split by bars, for 10^6, 10^9 and 10^12. A number far
        // beyond the last name is written as a power of ten.
        Speak("de", ("huge_numbers", "Mio.|Mrd.|Bio."));
        Assert.Equal(("2,5 Bio.", "12,5", "7 Mrd.", "3 × 10^303"),
            (ResourceLocaHelper.LocalizeHugeNumber(2.5e12), ResourceLocaHelper.LocalizeHugeNumber(12.5),
            ResourceLocaHelper.LocalizeHugeNumber(7e9), ResourceLocaHelper.LocalizeHugeNumber(3e303)));
    }

    /// <summary>
    /// The percent sign stands for the mushroom icon in both texts. The 1 is dropped when words
    /// come before it, but a price of "1" alone keeps it, and 11 must not lose a digit.
    /// </summary>
    [Theory]
    [InlineData("Drink 1 %", "Drink %")]
    [InlineData("Drink 11 %", "Drink 11%")]
    [InlineData("1 %", "1%")]
    [InlineData("% 1", "% 1")]
    [InlineData("Free", "Free")]
    public void A_lone_1_before_a_mushroom_is_dropped(string text, string shown) =>
        Assert.Equal(shown.Replace("%", TextIcons.IconMushroom), ResourceLocaHelper.PostProcessMushroomValue(text.Replace("%", TextIcons.IconMushroom)));

    [Theory]
    [InlineData(0, "ready")]
    [InlineData(45, "45")]
    [InlineData(75, "01:15")]
    [InlineData(3725, "1:02:05")]
    [InlineData(86405, "1d 0:00:05")]
    public void Durations(double seconds, string shown) => Assert.Equal(shown, TimeLocaHelper.LocalizeDuration(seconds));

    [Fact]
    public void Durations_in_other_forms()
    {
        // 90000 seconds are 25 hours, hence 1d 01h. The compact form keeps the two largest units.
        Assert.Equal(("00:45", "1d 01h", "02h 05m", "01m 05s"),
            (TimeLocaHelper.LocalizeDuration(45, showMinuteZeros: true), TimeLocaHelper.LocalizeDurationCompact(90000),
            TimeLocaHelper.LocalizeDurationCompact(7500), TimeLocaHelper.LocalizeDurationCompact(65)));
        // Hours are used until two full days are reached and are rounded down, so one second less
        // than 48 hours shows 47. Whatever stands before the text is not checked.
        Assert.EndsWith(" 47 hours", TimeLocaHelper.LocalizeTimeLeft(172799));
        Assert.EndsWith(" 2 days", TimeLocaHelper.LocalizeTimeLeft(172800));
        Assert.Equal(("", "for 2 minutes"), (TimeLocaHelper.LocalizeAvailableFor(100), TimeLocaHelper.LocalizeAvailableFor(120)));
        // Days are capped at 999+, and 5400 seconds, an hour and a half, count as one hour.
        Assert.Equal(("999+ days", "1 hour", "2d 03h"),
            (TimeLocaHelper.GetMountOrPotionDurationText(1000 * 86400.0), TimeLocaHelper.GetMountOrPotionDurationText(5400),
            TimeLocaHelper.GetMountOrPotionDurationText(2 * 86400 + 3 * 3600)));
        Assert.Equal(("ready", "59!"), (DurationLocaHelper.GetLocalizedDuration(-5), DurationLocaHelper.GetLocalizedDuration(59)));
    }

    [Fact]
    public void Dates_follow_the_patterns_of_the_language()
    {
        var time = new DateTime(2026, 3, 5, 9, 7, 3);
        // In these patterns m is the month and ii the minutes, unlike in .NET format strings, so
        // they need translating first.
        Assert.Equal(("5.3.2026 09:07:03", "5.3.26"), (TimeLocaHelper.LocalizeTime(time, "d.m.yyyy hh:ii:ss"), TimeLocaHelper.LocalizeTime(time, "d.m.yy")));
        Assert.Equal(("5.3.2026", "5.3", "5.3.2026 09:07"),
            (TimeLocaHelper.LocalizeDate(time), TimeLocaHelper.LocalizeDateNoYear(time), TimeLocaHelper.LocalizePotionTime(time)));
        // The clock stands at the same moment, so the first time is today and shows its hour,
        // while the day before shows its date. Without stopping it the result would depend on the
        // day of the run.
        Clock.StopAt(time.ToUniversalTime());
        Assert.Equal(("09:07", "4.3.2026"), (TimeLocaHelper.LocalizeListTime(time), TimeLocaHelper.LocalizeListTime(time.AddDays(-1))));
        // A lone percent sign is an invalid .NET date format and would throw there, so it has to
        // come back as it is.
        Assert.Equal("%", TimeLocaHelper.LocalizeDateTime(time, "%"));
    }

    /// <summary>
    /// Codes are matched with their case: "usd" is not recognised, so it is returned as its own
    /// symbol and placed after the amount.
    /// </summary>
    [Theory]
    [InlineData("EUR", "€", false)]
    [InlineData("USD", "$", true)]
    [InlineData("usd", "usd", false)]
    public void Currencies(string code, string symbol, bool prefix) =>
        Assert.Equal((symbol, prefix), (CurrencyCodeMapper.GetCurrencySymbol(code), CurrencyCodeMapper.IsPrefix(code)));

    /// <summary>
    /// GetSymbol accepts the lower-case key, which GetCurrencySymbol would not turn into a symbol.
    /// </summary>
    [Fact]
    public void Regions_know_their_currency() => Assert.Equal("€", CurrencyCodeMapper.GetSymbol("eur"));
}
