namespace KestroGames.PracticeWorld;

/// <summary>Shows a guild, by its id or its name.</summary>
sealed class GroupLookAt : Command
{
    public override void Run(Call call)
    {
        var guild = call.Me.Membership.Clubs.Find(call.Text(0));
        call.Refuse(guild == null, GuildCommand.NotFound);

        if (guild.ID == call.Me.Membership.GuildID) call.Send(GuildSheets.OwnGuild);
        else call.Reply(new ClubSave(guild, call.Me).AsOther);
    }
}
