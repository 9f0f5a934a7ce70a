/*
 * Fills a guild's row with leader and member count.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class GuildRankView : ARankView<GuildRank>
{
    protected override void SetData(GuildRank entry)
    {
        SetColumns(entry.GuildName, entry.LeaderName, entry.Member.ToString(CultureInfo.InvariantCulture), entry.Honor);
        // The own name is tested first. Only in the own world does a guild that was attacked, or
        // cannot be, get the attacked colour.
        SetColor(entry.GuildName == GameModel.Players.Own.GuildName ? NamesakeColor(entry.LeaderName)
            : !IsGlobal && (!entry.IsAttackable || GameModel.Ranking.Guild.HasAttacked(entry.GuildName)) ? HasAttackedColor
            : DefaultColor);
    }
}
