/*
 * Picks the encounters for a crossroad by weighted lot, from the expedition's offer and what its
 * chronicle has met. Expedition.ReachCrossroad stores the result in Ways; the way taken goes into
 * Chronicle.Met, which shifts the next draw's candidates. Nothing is changed here, but Crossroad
 * must be set before the call.
 */
using Rules = KestroGames.Varnquist.Models.Expeditions;

namespace KestroGames.PracticeWorld;

/// <summary>Decides what waits on the three ways of a crossroad.</summary>
static class Crossroads
{
    const int Likely = 3, Fair = 2, Rare = 1;

    public static int[] Draw(Expedition expedition, Random random)
    {
        if (expedition.IsGuided && FirstExpedition.WaysAt(expedition.Crossroad) is { } scripted) return scripted;
        var lots = Candidates(expedition, random).Where(lot => !expedition.IsGuided || FirstExpedition.Allows(lot.Encounter));
        return [.. lots.Drawn(random).Take(Rules.EncountersPerCrossroad).ToArray().Shuffled(random)];
    }

    /// <summary>Of each story only its next encounter. What pays off later does not come at the last crossroad.</summary>
    static IEnumerable<(int Encounter, int Weight)> Candidates(Expedition expedition, Random random)
    {
        var offer = expedition.Offer;
        var chronicle = expedition.Chronicle;
        Story[] told = [offer.Mission, .. offer.Companions];
        foreach (var story in told.Concat(Story.Cakes).Distinct())
        {
            int steps = chronicle.StepsOf(story);
            // A story begun but not finished is as likely as the mission: with length 3, one step
            // gives 1 % 3 > 0, so Likely; none or three give Rare.
            if (story.After(steps) is { } next) yield return (next, story == offer.Mission || steps % story.Length > 0 ? Likely : Rare);
        }

        var strawMan = Story.StrawMen[random.Next(Story.StrawMen.Length)];
        yield return (strawMan.End, Fair);

        int? keyOrChest = Story.KeyAndChest.After(chronicle.StepsOf(Story.KeyAndChest));
        if (keyOrChest == (int)EncounterID.Chest) yield return (keyOrChest.Value, Fair);
        if (expedition.IsAtLastCrossroad) yield break;
        if (keyOrChest == (int)EncounterID.Key) yield return (keyOrChest.Value, Rare);

        // A bounty is paid only while its notice is among the four newest encounters; a notice
        // once met is not offered again.
        var notices = told.Append(strawMan).Select(story => story.Bounty).OfType<int>().Except(chronicle.Met);
        foreach (int notice in notices.Shuffled(random).Take(1)) yield return (notice, Rare);
    }
}
