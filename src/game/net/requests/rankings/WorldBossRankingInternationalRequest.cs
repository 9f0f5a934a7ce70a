/*
 * Asks for the international world boss ranking with a preset range.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class WorldBossRankingInternationalRequest : AHallOfFameRequest
{
    /// <summary>
    /// With 15 ranks on either side, rank 100 asks for 85 to 115.
    /// </summary>
    const int Reach = 15;

    public WorldBossRankingInternationalRequest() : base("WorldBossRankingInternational") => HigherRanks = LowerRanks = Reach;
}
