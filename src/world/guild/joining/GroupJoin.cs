/*
 * Seats a caller without a guild in the one he names, if it has a place for him.
 */
namespace KestroGames.PracticeWorld;

sealed class GroupJoin : Command
{
    public override void Run(Call call)
    {
        var membership = call.Me.Membership;
        call.Refuse(membership.Guild != null, GuildCommand.HasGuild);
        var guild = membership.Clubs.Find(call.Text(0));
        call.Refuse(guild == null, GuildCommand.NotFound);
        // A guild with free seats can still lack a place that suits him, hence two answers.
        call.Refuse(guild.PlaceFor(call.Me) == null, guild.IsFull ? GuildCommand.Full : "no place in the guild");

        membership.Join(guild);
    }
}
