/*
 * Writes the hero's totals from Dungeons into five text fields, once for each call of ShowStats;
 * later changes show only after another call.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What all runs of the hero add up to.</summary>
public sealed class DungeonStats : Component
{
    /// <summary>
    /// In gold, not in coins: 999,999,999,999 is still written out, and one more goes to
    /// LocalizeHugeNumber.
    /// </summary>
    const long HugeGold = 1_000_000_000_000;

    [Bound] KestroText statsLegendariesText = null!;
    [Bound] KestroText statsDeathWinText = null!;
    [Bound] KestroText statsMonsterText = null!;
    [Bound] KestroText statsEpicsText = null!;
    [Bound] KestroText statsGoldText = null!;

    public void ShowStats(Dungeons dungeons)
    {
        // Whole division, so coins short of a full gold piece are dropped.
        long gold = dungeons.TotalGoldFound / Resources.CoinsPerGold;
        statsLegendariesText.Text = dungeons.CompleteRuns.ToNumberString();
        statsDeathWinText.Text = dungeons.AttemptsBest.ToNumberString();
        statsMonsterText.Text = dungeons.TotalMonstersKilled.ToNumberString();
        statsEpicsText.Text = dungeons.TotalEpicsFound.ToNumberString();
        statsGoldText.Text = gold >= HugeGold ? ResourceLocaHelper.LocalizeHugeNumber(gold) : gold.ToNumberString();
    }
}
