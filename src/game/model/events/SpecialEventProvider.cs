/*
 * Looks up the data of special events and sub-events for the client. Events come from a fixed
 * table in code, while sub-events come from the scene's instance: OnWake calls Init, which copies
 * them into a static dictionary. The static lookups read these two tables, so sub-events are found
 * only after Init has run with an instance. Forget empties the sub-event table, which lets a later
 * Init fill it again.
 */
using System.Collections.Frozen;

namespace KestroGames.Varnquist.SpecialEventModel;

/// <summary>What the client needs to know of the events that the server names.</summary>
public sealed class SpecialEventProvider : SingletonBehaviour<SpecialEventProvider>
{
    /// <summary>What the mushroom dealer adds during its event.</summary>
    public const string DealerEventMushroomPercentage = "20";

    /// <summary>
    /// Each mount type from 2 to 4 adds one such step: 2 saves 30 seconds, 3 saves 60 and 4 saves
    /// 90.
    /// </summary>
    const int SecondsPerMount = 30;

    /// <summary>
    /// Names the tavern bundle for each event, then wraps name and key in a SpecialEventData.
    /// Events may share a bundle, as WalpurgisNight, DSTChange and Fair do with "generic". An event
    /// without an entry has no data, so GetEvent returns null for it. A key written twice would
    /// silently keep the later name, since the indexer overwrites.
    /// </summary>
    static readonly FrozenDictionary<SpecialEvent, SpecialEventData> events = new Dictionary<SpecialEvent, string>
    {
        [SpecialEvent.AnniversaryLDStart] = "anniversary_start",
        [SpecialEvent.AnniversaryLDEnd] = "anniversary_end",
        [SpecialEvent.XmasLDStart] = "xmas_start",
        [SpecialEvent.XmasLDEnd] = "xmas_end",
        [SpecialEvent.EasterLDStart] = "easter_start",
        [SpecialEvent.EasterLDEnd] = "easter_end",
        [SpecialEvent.Halloween] = "halloween",
        [SpecialEvent.Oktoberfest] = "oktoberfest",
        [SpecialEvent.Serverstart] = "serverstart",
        [SpecialEvent.StPatrick] = "stpatrick",
        [SpecialEvent.LaborDay] = "laborday",
        [SpecialEvent.Generic] = "generic",
        [SpecialEvent.Blackfriday] = "blackfriday",
        [SpecialEvent.ValentinsDay] = "valentinesday",
        [SpecialEvent.WalpurgisNight] = "generic",
        [SpecialEvent.Casino] = "casino",
        [SpecialEvent.DSTChange] = "generic",
        [SpecialEvent.WinterSale] = "wintersale",
        [SpecialEvent.SummerSale] = "summersale",
        [SpecialEvent.Fair] = "generic",
        [SpecialEvent.NewYearsEve] = "newyear",
        [SpecialEvent.Pentecost] = "pentecost",
        [SpecialEvent.OctoberLDStart] = "octoberld_start",
        [SpecialEvent.OctoberLDEnd] = "octoberld_end",
        [SpecialEvent.FallGTEnd] = "gtfall_end",
        [SpecialEvent.SummerGTEnd] = "summergt_end",
        [SpecialEvent.FallGTStart] = "fallgt_start",
        [SpecialEvent.ValentinsBlessing] = "valentinesblessing",
        [SpecialEvent.SpringGTStart] = "springgt_start",
        [SpecialEvent.WinterGTStart] = "wintergt_start",
        [SpecialEvent.SummerRewardTrack] = "summerrewardtrack",
        [SpecialEvent.Concord] = "concord",
        [SpecialEvent.SummerGTStart] = "summergt_start",
        [SpecialEvent.FallTCStart] = "falltc_start",
        [SpecialEvent.FallTCEnd] = "falltc_end",
        [SpecialEvent.ServerStartBM] = "serverstartbm",
        [SpecialEvent.Event100] = "event100",
        [SpecialEvent.Event101] = "event101",
        [SpecialEvent.Event102] = "event102",
        [SpecialEvent.Event103] = "event103",
        [SpecialEvent.Event104] = "event104",
        [SpecialEvent.Event105] = "event105",
        [SpecialEvent.Fusion] = "fusion",
        [SpecialEvent.SummerDDStart] = "summerdd_start",
        [SpecialEvent.FallDDStart] = "falldd_start",
        [SpecialEvent.Easter] = "easter",
        [SpecialEvent.Compensation1] = "compensation1",
        [SpecialEvent.Compensation2] = "compensation2",
        [SpecialEvent.SilverFrameSale] = "event103",
        [SpecialEvent.SummerWorldboss] = "summerwb",
    }.ToFrozenDictionary(e => e.Key, e => new SpecialEventData(e.Key, e.Value));

    /// <summary>
    /// Static, so the data does not depend on the instance that supplied it; filled by Init and
    /// emptied by Forget.
    /// </summary>
    static readonly Dictionary<SpecialSubEvent, SpecialSubEventData> subEvents = [];

    /// <summary>Given by the scene.</summary>
    public List<SpecialSubEventData> SpecialSubEvents { get; set; } = [];

    /// <summary>Takes the scene's data over, once.</summary>
    public static void Init()
    {
        // A filled table is left alone, so repeated calls cost nothing and change nothing. Without
        // an instance there is nothing to copy, and a later call can still do it.
        if (subEvents.Count > 0 || Instance == null) return;
        foreach (var data in Instance.SpecialSubEvents) subEvents[data.Type] = data;
    }

    public static SpecialEventData? GetEvent(SpecialEvent type) => events.GetValueOrDefault(type);

    /// <summary>
    /// Reads the event from the current game model's tavern at each call, so the result follows the
    /// model.
    /// </summary>
    public static SpecialEventData? GetCurrentEvent() => GetEvent(GameModelManager.CurrentGameModel.Tavern.SpecialEvent);

    /// <summary>
    /// Looks for exactly one sub-event; a mask of several must go through GetActiveEventsData,
    /// which splits it first.
    /// </summary>
    public static SpecialSubEventData? GetSubEvent(SpecialSubEvent type) => subEvents.GetValueOrDefault(type);

    /// <summary>
    /// Returns -1 for a sub-event without data, so callers must check for it before multiplying.
    /// </summary>
    public static int GetSubEventMultiplicator(SpecialSubEvent type) => GetSubEvent(type)?.Multiplicator ?? -1;

    public static Color GetSubEventColor(SpecialSubEvent type) => GetSubEvent(type)?.Color ?? default;

    /// <summary>The data of every event of a mask, in the order of their values; null where there are none.</summary>
    public static IEnumerable<SpecialSubEventData?> GetActiveEventsData(SpecialSubEvent events) =>
        Enum.GetValues<SpecialSubEvent>().Where(e => e != SpecialSubEvent.None && events.HasFlag(e)).Select(GetSubEvent);

    /// <summary>Seconds that a mount saves on quests on the pet day.</summary>
    public static int GetMountQuestTimeReduction(int type) => type is >= 2 and <= 4 ? (type - 1) * SecondsPerMount : 0;

    /// <summary>
    /// Needed before Init can take over another scene's data, because Init stops at a filled table.
    /// </summary>
    public static void Forget() => subEvents.Clear();

    protected override void OnWake()
    {
        // The base goes first, because Init does nothing while Instance is null.
        base.OnWake();
        Init();
    }
}
