/*
 * Lets the leader replace the guild's requirement text; 400 characters still pass, 401 are
 * refused, and an empty text clears it.
 */
namespace KestroGames.PracticeWorld;

sealed class GroupSetRequirement : GuildCommand
{
    const int Longest = 400;

    protected override GuildRankType LeastRank => GuildRankType.Leader;

    protected override void Run(Call call, Club guild, Seat own)
    {
        string text = call.Text(0);
        call.Refuse(text.Length > Longest, "description too long");
        guild.Requirement = text;
    }
}
