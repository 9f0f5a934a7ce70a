/*
 * Builds one help page out of the pages of all events that run in the tavern. A sale comes first,
 * then the other events, each turned into a page type by EventToInfoType. InfoHelper finally
 * collects the tabs of those pages. The tabs depend on the tavern, and only the title depends on
 * the event data.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>Puts the help page of the running events together.</summary>
public static class EventsInfoBuilder
{
    public static IInfoScreenDataProvider GetDataProvider(Tavern tavern, SpecialEventData eventData)
    {
        // The title's key ends in the number of the event type; invariant formatting keeps it the
        // same in every culture.
        var header = InfoHelper.GetHeader(InfoType.Events) with { TitleID = FormattableString.Invariant($"event_comb_{(int)eventData.Type}") };
        var types = new List<InfoType>();
        // At most one sale page is added, even if both sale flags are set. The mushroom page is
        // used when HasSalePage finds nothing more specific.
        if (tavern.IsAnySale)
            types.Add(HasSalePage(tavern) ? EventToInfoType(SpecialSubEvent.SeasonalSale, tavern.SpecialEvent) : InfoType.SaleMushroom);
        // Sales were dealt with above. Left in, the seasonal flag would add its page a second
        // time.
        var events = tavern.SpecialSub & ~(SpecialSubEvent.MushroomSale | SpecialSubEvent.SeasonalSale);
        // Enum.GetValues sorts by value, which sets the order of the tabs. None is excluded by
        // hand because HasFlag is true for zero.
        types.AddRange(Enum.GetValues<SpecialSubEvent>().Where(e => e != SpecialSubEvent.None && events.HasFlag(e))
            .Select(e => EventToInfoType(e, tavern.SpecialEvent)));
        return new InfoScreenDataProvider(header, InfoHelper.GetTabListBatch(types));
    }

    /// <summary>
    /// The second argument matters only for SeasonalSale, whose page depends on the special event.
    /// A value without a case becomes None, which GetTabListBatch leaves out.
    /// </summary>
    public static InfoType EventToInfoType(SpecialSubEvent value, SpecialEvent eventType) => value switch
    {
        SpecialSubEvent.XP => InfoType.EventXP,
        SpecialSubEvent.Gold => InfoType.EventGold,
        SpecialSubEvent.CleaningDay => InfoType.EventCleaningDay,
        SpecialSubEvent.PetDay => InfoType.EventPetDay,
        SpecialSubEvent.Fortress => InfoType.EventFortress,
        SpecialSubEvent.Underworld => InfoType.EventUnderworld,
        SpecialSubEvent.Witch => InfoType.EventWitch,
        SpecialSubEvent.Hourglass => InfoType.EventHourglass,
        SpecialSubEvent.Blacksmith => InfoType.EventBlacksmith,
        SpecialSubEvent.EpicShop => InfoType.EventEpicShop,
        SpecialSubEvent.EpicAdventure => InfoType.EventEpicAdventure,
        SpecialSubEvent.EpicGamble => InfoType.EventEpicGamble,
        SpecialSubEvent.FreeBeer => InfoType.EventFreeBeer,
        SpecialSubEvent.SkipAdventure => InfoType.EventSkipAdventure,
        SpecialSubEvent.LuckyDay => InfoType.EventLuckyDay,
        SpecialSubEvent.Valentine => InfoType.EventValentine,
        SpecialSubEvent.BlackGems => InfoType.EventBlackGems,
        SpecialSubEvent.ArenaGold => InfoType.EventArenaGold,
        SpecialSubEvent.SeasonalSale => SaleToInfoType(eventType),
        _ => InfoType.None,
    };

    /// <summary>
    /// The listed events bring their own page even when IsSeasonalSale is false. Each of them has a
    /// case in SaleToInfoType, which a new entry needs too or it gets the general seasonal page.
    /// </summary>
    static bool HasSalePage(Tavern tavern) => tavern.IsSeasonalSale || tavern.SpecialEvent is SpecialEvent.Blackfriday or SpecialEvent.StPatrick
        or SpecialEvent.FallGTStart or SpecialEvent.FallDDStart or SpecialEvent.XmasLDStart or SpecialEvent.SilverFrameSale or SpecialEvent.SummerWorldboss;

    /// <summary>
    /// AnniversaryLDStart, XmasLDEnd, NewYearsEve and Pentecost are missing from HasSalePage, so
    /// GetDataProvider reaches their pages only while IsSeasonalSale is true.
    /// </summary>
    static InfoType SaleToInfoType(SpecialEvent eventType) => eventType switch
    {
        SpecialEvent.AnniversaryLDStart or SpecialEvent.FallGTStart => InfoType.SaleBirthday,
        SpecialEvent.XmasLDStart => InfoType.SalePreChristmas,
        SpecialEvent.XmasLDEnd => InfoType.SaleChristmas,
        SpecialEvent.StPatrick => InfoType.SaleLucky,
        SpecialEvent.Blackfriday => InfoType.SaleBlackfriday,
        SpecialEvent.NewYearsEve => InfoType.SaleNewYear,
        SpecialEvent.Pentecost => InfoType.SaleBesouled,
        SpecialEvent.SummerWorldboss => InfoType.SaleWorldBoss,
        SpecialEvent.FallDDStart => InfoType.SaleFall,
        SpecialEvent.SilverFrameSale => InfoType.SaleSilverFrame,
        _ => InfoType.SaleSeasonal,
    };
}
