namespace KestroGames.Varnquist.Models;

public sealed class InternationalWBRanking(GameModel root) : ARanking<EventRankItem, IHallOfFameRequest>(root) // shell
{
    /// <summary>The rank of the current world; 0 while it is not known.</summary>
    public long OwnWorldRank => default; // shell

    public IReadOnlyList<EventRankItem> Ranks => []; // shell
}
