/*
 * Supplies the names, descriptions and inserted values of timed events, sales and special
 * dungeons. Names run from a sub-event through infoOfSubEvent to an InfoType and from there
 * through the events table to a text ID; GetEventValues walks the second table backwards to find
 * the bonus. The methods for dates read start, end and remaining seconds from the current game
 * model and share Days, which turns them into day counts. Values are returned in the order in
 * which the localized text inserts them, so texts and arrays have to change together.
 */
namespace KestroGames.Varnquist.Loca;

/// <summary>Names timed events and fills in their dates, bonuses and contents.</summary>
public static class IngameEventLocaHelper
{
    /// <summary>
    /// Start, end and remaining times are in seconds; CountDays divides by this.
    /// </summary>
    const int DayInSec = 86400;

    // ---- names

    /// <summary>The middle of the text IDs. Sales have no description of their own.</summary>
    static readonly Dictionary<InfoType, (string Name, string Description)> events = new()
    {
        [InfoType.EventXP] = ("xp", "xp"),
        [InfoType.EventGold] = ("gold", "gold"),
        [InfoType.EventCleaningDay] = ("cleaning", "cleaning_new"),
        [InfoType.EventPetDay] = ("petday", "petday"),
        [InfoType.EventFortress] = ("fortress", "fortress"),
        [InfoType.EventUnderworld] = ("underworld", "underworld"),
        [InfoType.EventWitch] = ("witch", "witch"),
        [InfoType.EventHourglass] = ("hourglass", "hourglass"),
        [InfoType.EventBlacksmith] = ("blacksmith", "blacksmith_new"),
        [InfoType.EventEpicShop] = ("epic_shop", "epic_shop"),
        [InfoType.EventEpicAdventure] = ("epic_adventure", "epic_adventure"),
        [InfoType.EventEpicGamble] = ("epic_gamble", "epic_gamble"),
        [InfoType.EventFreeBeer] = ("free_beer", "free_beer"),
        [InfoType.EventSkipAdventure] = ("work", "work"),
        [InfoType.EventLuckyDay] = ("luckyday", "luckyday"),
        [InfoType.EventValentine] = ("valentine", "valentine"),
        [InfoType.SaleMushroom] = ("dealer", "dealer"),
        [InfoType.SaleSeasonal] = ("sale", ""),
        [InfoType.SaleBlackfriday] = ("blackfriday", ""),
        [InfoType.SaleChristmas] = ("salechristmas", ""),
        [InfoType.SaleNewYear] = ("salenewyear", ""),
        [InfoType.SaleBesouled] = ("salebesouled", ""),
        [InfoType.SaleBirthday] = ("birthdaysale", ""),
        [InfoType.SaleFall] = ("salefall", ""),
        [InfoType.EventBlackGems] = ("blackgems", "blackgems"),
        [InfoType.EventArenaGold] = ("arenagold", "arenagold"),
        [InfoType.SalePreChristmas] = ("saleprechristmas", ""),
        [InfoType.SaleLucky] = ("salelucky", ""),
        [InfoType.SaleSilverFrame] = ("salesilverframe", ""),
        [InfoType.SaleWorldBoss] = ("saleworldboss", ""),
    };

    /// <summary>
    /// Read in both directions, so each InfoType should appear once: the search by value in
    /// GetEventValues stops at the first match. SeasonalSale is left out because its name depends
    /// on the special event.
    /// </summary>
    static readonly Dictionary<SpecialSubEvent, InfoType> infoOfSubEvent = new()
    {
        [SpecialSubEvent.XP] = InfoType.EventXP,
        [SpecialSubEvent.Gold] = InfoType.EventGold,
        [SpecialSubEvent.CleaningDay] = InfoType.EventCleaningDay,
        [SpecialSubEvent.PetDay] = InfoType.EventPetDay,
        [SpecialSubEvent.Fortress] = InfoType.EventFortress,
        [SpecialSubEvent.Underworld] = InfoType.EventUnderworld,
        [SpecialSubEvent.Witch] = InfoType.EventWitch,
        [SpecialSubEvent.Hourglass] = InfoType.EventHourglass,
        [SpecialSubEvent.Blacksmith] = InfoType.EventBlacksmith,
        [SpecialSubEvent.EpicShop] = InfoType.EventEpicShop,
        [SpecialSubEvent.EpicAdventure] = InfoType.EventEpicAdventure,
        [SpecialSubEvent.EpicGamble] = InfoType.EventEpicGamble,
        [SpecialSubEvent.FreeBeer] = InfoType.EventFreeBeer,
        [SpecialSubEvent.SkipAdventure] = InfoType.EventSkipAdventure,
        [SpecialSubEvent.LuckyDay] = InfoType.EventLuckyDay,
        [SpecialSubEvent.MushroomSale] = InfoType.SaleMushroom,
        [SpecialSubEvent.Valentine] = InfoType.EventValentine,
        [SpecialSubEvent.BlackGems] = InfoType.EventBlackGems,
        [SpecialSubEvent.ArenaGold] = InfoType.EventArenaGold,
    };

    /// <summary>
    /// An unlisted type gives an empty key. That also catches a sub-event missing from
    /// infoOfSubEvent, which arrives here as the InfoType with the value 0, unless the table lists
    /// that one.
    /// </summary>
    public static string GetSubEventNameKey(InfoType type) => events.TryGetValue(type, out var known) ? "event_name_" + known.Name : "";

    /// <summary>
    /// The description part can differ from the name: the cleaning day is named by "cleaning" but
    /// described by "cleaning_new". An empty part means no description, yet SaleMushroom is a sale
    /// that has one.
    /// </summary>
    public static string GetSubEventDescriptionKey(InfoType type) =>
        events.TryGetValue(type, out var known) && known.Description != "" ? "event_description_" + known.Description : "";

    /// <summary>A seasonal sale is named after the event that it comes with.</summary>
    public static string GetSubEventNameKey(SpecialSubEvent type, SpecialEvent eventType) => GetSubEventNameKey(type != SpecialSubEvent.SeasonalSale
        ? infoOfSubEvent.GetValueOrDefault(type)
        : eventType switch
        {
            SpecialEvent.AnniversaryLDStart or SpecialEvent.FallGTStart => InfoType.SaleBirthday,
            SpecialEvent.XmasLDStart or SpecialEvent.XmasLDEnd => InfoType.SaleChristmas,
            SpecialEvent.Blackfriday => InfoType.SaleBlackfriday,
            SpecialEvent.NewYearsEve => InfoType.SaleNewYear,
            SpecialEvent.Pentecost => InfoType.SaleBesouled,
            SpecialEvent.SummerWorldboss => InfoType.SaleWorldBoss,
            SpecialEvent.FallDDStart => InfoType.SaleFall,
            _ => InfoType.SaleSeasonal,
        });

    // ---- bonuses

    /// <summary>The values of an event's description; none for most.</summary>
    public static string[]? GetEventValues(InfoType type)
    {
        // Finds the key for a value, such as XP for EventXP. A type that is not in the table gives
        // the sub-event with the value 0, and its multiplier is fetched even if no arm below uses
        // it.
        var subEvent = infoOfSubEvent.FirstOrDefault(known => known.Value == type).Key;
        // The invariant culture keeps a point as the decimal separator, whatever the device's
        // settings.
        string m = SpecialEventProvider.GetSubEventMultiplicator(subEvent).ToString(CultureInfo.InvariantCulture);
        // One entry for each place in the text, so the multiplier is repeated: EventXP inserts it
        // five times and ends with a monster's name. Null means that the description takes no
        // values.
        return type switch
        {
            InfoType.EventXP => [m, m, m, m, m, Monster(816)],
            InfoType.EventGold => [m, m, "50", m, m, Monster(856)],
            InfoType.EventCleaningDay => [Monster(875)],
            InfoType.EventPetDay => [m, "9", m],
            InfoType.EventFortress => [m, m],
            InfoType.EventUnderworld => [m, m, m, m],
            InfoType.EventHourglass => [m],
            InfoType.EventBlacksmith => ["15", "5", m, m, m],
            InfoType.EventEpicShop => [Monster(837)],
            InfoType.EventLuckyDay => ["40", "20", "20", "10"],
            InfoType.SaleMushroom => ["20"],
            _ => null,
        };
    }

    /// <summary>
    /// Uses the quest names of monsters, not the grouped ones of the expeditions.
    /// </summary>
    static string Monster(int id) => LocaProvider.Localize(QuestLocaHelper.MonsterTextID(id), LocaSettings.FirstPart);

    /// <summary>What a sale offers: special packs, cheaper mushrooms, and mushrooms from quests.</summary>
    public static string GetSaleEventDescription(SpecialEvent type)
    {
        // The number of packs and the discount in percent. Black Friday gives 4 and 33, hence a
        // line for four packs, one for 33 percent and one for quest mushrooms.
        var (packs, percentage) = type switch
        {
            SpecialEvent.AnniversaryLDStart => (3, 25),
            SpecialEvent.XmasLDStart or SpecialEvent.Pentecost or SpecialEvent.XmasLDEnd or SpecialEvent.FallGTStart or SpecialEvent.FallDDStart => (4, 20),
            SpecialEvent.StPatrick or SpecialEvent.SummerWorldboss => (3, 20),
            SpecialEvent.Blackfriday => (4, 33),
            SpecialEvent.WinterSale or SpecialEvent.SummerSale => (4, 25),
            SpecialEvent.NewYearsEve or SpecialEvent.SilverFrameSale => (1, 20),
            _ => (0, 0),
        };
        // Zero packs mark an event without a sale, so it gets no description at all.
        if (packs == 0) return "";
        // Both events with a single pack have their own wording without a number; for them the 1
        // only keeps the check above from ending the method.
        string packLine = type switch
        {
            SpecialEvent.NewYearsEve => LocaProvider.Localize("event_info_special_pack"),
            SpecialEvent.SilverFrameSale => LocaProvider.Localize("event_info_special_pack_silverframe"),
            _ => LocaProvider.Localize("event_info_special_packs", packs.ToString()),
        };
        return VQRichTextHelper.ToBulletPoint(packLine)
            + VQRichTextHelper.ToBulletPoint(LocaProvider.Localize("event_info_dealer_percentage", percentage.ToString()))
            + VQRichTextHelper.ToBulletPoint(LocaProvider.Localize("event_info_quest_mushrooms"));
    }

    // ---- dates: how many days an event takes, and how many are left

    static GameModel Model => GameModelManager.CurrentGameModel;

    public static string[] GetCircusEventValues(bool useBold) => Days(Model.Circus.StartTime, Model.Circus.EndTime, Model.Circus.SecondsLeft, useBold);
    public static string[] GetLegendaryDungeonEventValues(bool useBold) =>
        Days(Model.Dungeons.OpenTime, Model.Dungeons.CloseTime, Model.Dungeons.DotSecondsLeft, useBold);
    public static string[] GetTravelingDungeonEventValues(bool useBold) =>
        Days(Model.TravelingDungeon.StartTime, Model.TravelingDungeon.EndTime, Model.TravelingDungeon.SecondsLeft, useBold);
    /// <summary>
    /// Takes no choice of style, unlike its neighbours: world boss values are highlighted in every
    /// case.
    /// </summary>
    public static string[] GetWorldBossEventValues() => Days(Model.WorldBoss.StartTime, Model.WorldBoss.EndTime, Model.WorldBoss.SecondsLeft, useBold: true);

    public static string[] GetGuildTournamentEventValues(bool isShortVersion, bool useBold)
    {
        var tournament = Model.GuildTournament;
        string[] days = Days(tournament.StartTime, tournament.EndTime, tournament.SecondsLeft, useBold);
        // The long text has three more places, filled with fixed numbers after the two day counts;
        // the short one uses only the days.
        return isShortVersion ? days : [.. days, Highlight("500", useBold), Highlight("24", useBold), Highlight("20", useBold)];
    }

    /// <summary>
    /// Returns the whole length first and the days left second. An end of 0 or less counts as no
    /// dates and gives two plain zeros, without highlighting.
    /// </summary>
    static string[] Days(long start, long end, double secondsLeft, bool useBold) => end <= 0 ? ["0", "0"]
        : [Highlight(CountDays(end - start), useBold), Highlight(CountDays(secondsLeft), useBold)];

    /// <summary>
    /// Started days count in full: 90000 seconds are 1.04 days and become 2, and a single second
    /// left still shows 1. Time that has run out is raised to 0 first, so no negative count
    /// appears.
    /// </summary>
    static string CountDays(double seconds) => ((long)Math.Ceiling(Math.Max(0, seconds) / DayInSec)).ToNumberString();

    static string Highlight(string value, bool useBold) => useBold ? value.Bold().Colorize(VQRichTextHelper.InfoColor) : value;

    public static string GetCircusDescription(bool useBold) => LocaProvider.Localize("event_description_circus", GetCircusEventValues(useBold));
    public static string GetWorldBossDescription() => LocaProvider.Localize("wb_event_description", GetWorldBossEventValues());

    public static string GetLegendaryDungeonDescription(IADungeonType type, bool useBold)
    {
        string text = LocaProvider.Localize("event_description_dot", GetLegendaryDungeonEventValues(useBold));
        int pet = DotCast.Pet(type);
        // A pet number of 0 means that the dungeon has no pet to announce, so the bullet point is
        // left out.
        return pet == 0 ? text : text + VQRichTextHelper.ToBulletPoint(LocaProvider.Localize("event_info_pet", Monster(pet)));
    }

    /// <summary>Drops the second of the points that the description makes, where there is no portal to speak of.</summary>
    public static string RemovePortalSentence(string description)
    {
        const string End = "</indent>";
        int first = description.IndexOf(End, StringComparison.Ordinal);
        // The search goes on behind the first closing tag; starting at it would find the same one
        // again. With fewer than two tags the result is -1 and the description stays whole.
        int second = first < 0 ? -1 : description.IndexOf(End, first + End.Length, StringComparison.Ordinal);
        // Cuts from behind the first closing tag to the end of the second. With one letter before
        // each tag, the tags start at 1 and 11, so ten characters go from position 10: the second
        // letter and its nine-character tag.
        return second < 0 ? description : description.Remove(first + End.Length, second - first);
    }

    // ---- refusals at the entrance

    public static void ShowError(string text) => FloatingTextManager.Create(FloatingTextManager.Center, text.MakeRed());
    /// <summary>
    /// Like the refusal below, this goes through ShowError, so both appear as red floating text in
    /// the centre.
    /// </summary>
    public static void ShowLevelTooLowError(int requiredLevel) => ShowError(LocaProvider.Localize("dot_min_level", requiredLevel.ToNumberString()));
    public static void ShowCannotEnterErrorText() => ShowError(LocaProvider.Localize("dot_enter_locked"));
}
