namespace KestroGames.Varnquist.Network.Requests;

/// <summary>The fighters' ranks count from the other end on the server.</summary>
public sealed class WorldBossRankingFighterRequest() : AHallOfFameRequest("WorldBossRankingFighter")
{
    protected override IReadOnlyList<Parameter> Parameters => [GameModel.WorldBoss.FightRanking.MaxRank - Rank + 1, HigherRanks, LowerRanks];
}
