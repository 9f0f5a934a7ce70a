namespace KestroGames.PracticeWorld;

/// <summary>Follows an invitation that lies in the inbox, whatever level the guild's open places ask for.</summary>
sealed class GroupInviteAccept : Command
{
    public override void Run(Call call)
    {
        var me = call.Me;
        string name = call.Text(0);
        long letterID = call.Long(1);
        var letter = me.Mail.Letters.Find(letter => letter.ID == letterID);
        call.Refuse(letter is not { Type: MessageType.Guild, Subject: Letter.Invitation } || letter.Text != name, "invitation is over");
        call.Refuse(me.Membership.Guild != null, GuildCommand.HasGuild);
        var guild = me.Membership.Clubs.Find(name);
        call.Refuse(guild == null, GuildCommand.NotFound);
        // A player's invitation holds as long as he keeps the seat.
        call.Refuse(letter.SenderID > Population.Strangers && guild.SeatOf(me.ID) == null, "invitation is over");
        call.Refuse(guild.IsFull && guild.PlaceFor(me) == null, GuildCommand.Full);

        me.Mail.Letters.Remove(letter);
        me.Membership.Join(guild);
    }
}
