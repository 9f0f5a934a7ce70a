/*
 * Writes the offers and the current expedition as rows of numbers whose meaning lies in their
 * position. The offers, the state and the tutorial's progress have sheets of their own, and During
 * adds one for each state that needs details, with a value only while that state lasts. Rewards is
 * called by the commands instead, when there is something to announce.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Monsters travel by their negative numbers.</summary>
sealed class ExpeditionSheets : Sheets
{
    /// <summary>
    /// Length of the row of zeros that stands for no expedition. State writes 17 numbers, with
    /// three companions, plus Chronicle.LogLength, so a change there concerns this number too.
    /// </summary>
    const int StateLength = 21;

    protected override IEnumerable<Sheet> List =>
    [
        new("tutorial_game_entry", me => me.Expeditions.TutorialProgress > 0 ? Wire.Number(me.Expeditions.TutorialProgress) : ":max"),
        new("expeditions", me => me.Expeditions.Offers is [_, ..] offers ? Wire.Numbers([.. offers.SelectMany(offer => Offer(me, offer))]) : null),
        new("expeditionstate", me => Wire.Numbers(me.Expeditions.Current is { } current ? State(me, current) : new long[StateLength])),
        During(ExpeditionState.Crossroad, "expeditioncrossroad", current => [.. current.Ways.SelectMany(way => new long[] { way, Story.PointsOf(way) })]),
        During(ExpeditionState.Fight, "expeditionmonster", current => [-current.Monster, current.Item == null ? 0 : 1]),
        During(ExpeditionState.Halftime, "expeditionhalftime", current => [-current.Monster, .. Wire.Pairs(current.Gifts)]),
    ];

    /// <summary>The message with what a chest or the whole expedition has brought.</summary>
    public static (string Name, string Value) Rewards(IReadOnlyCollection<Reward> rewards) =>
        ("expeditionrewardresources", Wire.Numbers([2 * rewards.Count, .. Wire.Pairs(rewards)]));

    static Sheet During(ExpeditionState state, string name, Func<Expedition, long[]> write) =>
        new(name, me => me.Expeditions.Current is { } current && current.State == state ? Wire.Numbers(write(current)) : null);

    /// <summary>
    /// Each part adds its marks for the two places by bitwise or, so marks 1 and 4 travel as 5.
    /// </summary>
    static long[] Offer(Hero me, ExpeditionOffer offer) =>
        [.. Stories(offer), .. offer.Places, offer.Thirst(me), me.Parts.Aggregate(0, (marks, part) => marks | (int)part.MarkExpedition(offer.Places))];

    /// <summary>
    /// The mission comes first, and each story is named by the number of its last encounter.
    /// </summary>
    static long[] Stories(ExpeditionOffer offer) => [offer.Mission.End, .. offer.Companions.Select(story => story.End)];

    static long[] State(Hero me, Expedition current)
    {
        var chronicle = current.Chronicle;
        long[] mission = chronicle.IsCounted
            ? [0, 0, Chronicle.PointsPerCollected, (long)ExpeditionQuestType.Counter]
            : [Chronicle.MissionPoints, -Chronicle.MissionPoints, 0, (long)ExpeditionQuestType.CollectAmount];
        // The log is filled up with zeros and cut to LogLength, which keeps the numbers after it
        // in their positions.
        return
        [
            current.Crossroad, current.Place, (long)current.State, .. Stories(current.Offer), chronicle.Collected, chronicle.Wanted,
            .. chronicle.Log.Concat(new int[Chronicle.LogLength]).Take(Chronicle.LogLength),
            chronicle.Score, current.Stars, me.Character.ActionStart, me.Character.ActionEnd, .. mission,
        ];
    }
}
