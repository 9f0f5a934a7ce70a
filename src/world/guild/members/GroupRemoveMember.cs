namespace KestroGames.PracticeWorld;

/// <summary>Shows somebody of lower rank the door, withdraws an invitation, or with the own id leaves. A lone leader's guild ends with him.</summary>
sealed class GroupRemoveMember : GuildCommand
{
    protected override void Run(Call call, Club guild, Seat own)
    {
        var seat = NamedSeat(call, guild);
        if (seat == own)
        {
            call.Refuse(own.Rank == GuildRankType.Leader && guild.Members.Count > 1, "hand over first");
            call.Me.Membership.Leave();
            return;
        }
        call.Refuse(!own.Commands || seat.Rank <= own.Rank, NotYourRank);

        if (seat.IsMember)
        {
            Tell(call, guild, RankAction.Kicked, seat);
            guild.MateOn(seat).Hero?.Mail.Post(new(call.Me.Character.Name, Letter.ThrownOut, guild.Name, MessageType.Guild));
            guild.MateOn(seat).Hero?.Lift.LoseGuild(wasKicked: true);
        }
        guild.Remove(seat);
    }
}
