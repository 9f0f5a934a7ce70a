/*
 * Opens the town and the tavern's barkeeper under each holiday in turn, once in landscape with
 * English and once in portrait with German. Logged errors and faults found by the text review
 * gather in one list, which is judged only at the end, so a single run names them all.
 */
namespace KestroGames.Varnquist.PlayTests;

public class HolidayTests : WithClient
{
    /// <summary>Those that the calendar brings by itself.</summary>
    static readonly SpecialEvent[] holidays =
    [
        SpecialEvent.Generic, SpecialEvent.WinterSale, SpecialEvent.StPatrick, SpecialEvent.Easter, SpecialEvent.Pentecost,
        SpecialEvent.AnniversaryLDStart, SpecialEvent.SummerSale, SpecialEvent.SummerWorldboss, SpecialEvent.FallDDStart, SpecialEvent.Oktoberfest,
        SpecialEvent.Halloween, SpecialEvent.Blackfriday, SpecialEvent.XmasLDStart, SpecialEvent.XmasLDEnd, SpecialEvent.NewYearsEve,
    ];

    [Theory]
    [InlineData(false, "en")]
    [InlineData(true, "de")]
    public void Town_and_tavern_are_ready_for_every_holiday(bool portrait, string language)
    {
        // Set before the client is made, so that it starts in this language.
        Preferences.SetText("language", language);
        client = new PlayedClient(portrait).Enter(level: 30).CloseDialogs();
        var faults = new List<string>();
        Log.Written += (level, text) =>
        {
            if (level == LogLevel.Error) faults.Add(text);
        };
        // The flags are joined into one number, so all three run beside each holiday.
        client.Bless("sub", (long)(SpecialSubEvent.Gold | SpecialSubEvent.ArenaGold | SpecialSubEvent.FreeBeer));
        foreach (var holiday in holidays)
        {
            client.Bless("special", (long)holiday);
            Visit(NavigationSection.Town);
            new OpenBarkeeperCommand(new(forceStandardView: false), forceOpenTavern: true).Execute();
            Await(ScreenType.Barkeeper);
            // The holiday is put in front because the list outlives the loop.
            faults.AddRange(TextReview.Faults().Select(fault => $"{holiday}: {fault}"));
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults.Distinct()));
    }
}
