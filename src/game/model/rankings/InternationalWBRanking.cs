namespace KestroGames.Varnquist.Models;

public sealed class InternationalWBRanking(GameModel root) : ARanking<EventRankItem, WorldBossRankingInternationalRequest>(root)
{
    /// <summary>The rank of the current world; 0 while it is not known.</summary>
    public long OwnWorldRank =>
        Known.OfType<WbServerRank>().FirstOrDefault(world => world.ServerId == Config.GetServerID(Root.Server.CurrentServerDomain))?.Rank ?? 0;

    public IReadOnlyList<EventRankItem> Ranks => [.. Known];
}
