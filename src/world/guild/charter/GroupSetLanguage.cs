/*
 * Lets the leader choose the guild's language; one that is not in GuildLocaHelper's list is
 * refused before anything changes.
 */
using KestroGames.Varnquist.Loca;

namespace KestroGames.PracticeWorld;

sealed class GroupSetLanguage : GuildCommand
{
    protected override GuildRankType LeastRank => GuildRankType.Leader;

    protected override void Run(Call call, Club guild, Seat own)
    {
        string language = call.Text(0);
        call.Refuse(!GuildLocaHelper.GuildLanguages.Contains(language));
        guild.Language = language;
    }
}
