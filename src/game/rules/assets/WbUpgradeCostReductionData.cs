/*
 * Pairs a limit in minutes with the cost factor that applies below it.
 */
namespace KestroGames.Varnquist.Models;

public sealed class WbUpgradeCostReductionData
{
    public int Minutes { get; set; }
    public float CostFactor { get; set; }
}
