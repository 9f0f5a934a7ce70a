namespace KestroGames.Varnquist.View.Components;

/// <summary>The badge with a guild's place in the tournament.</summary>
public sealed class GuildTournamentRankView : Component
{
    public void SetGuildTournamentRank(Guild guild, RankingType rankingType)
    {
        _ = (guild, rankingType); // shell
        Object.Active = false;
    }
}
