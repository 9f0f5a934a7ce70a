namespace KestroGames.PracticeWorld;

/// <summary>Makes a member an officer, and an officer a member again.</summary>
sealed class GroupSetOfficer : GuildCommand
{
    protected override GuildRankType LeastRank => GuildRankType.Leader;

    protected override void Run(Call call, Club guild, Seat own)
    {
        var seat = NamedSeat(call, guild);
        call.Refuse(seat == own || !seat.IsMember);

        seat.Rank = seat.Commands ? GuildRankType.Member : GuildRankType.Officier;
        Tell(call, guild, seat.Commands ? RankAction.Promoted : RankAction.Demoted, seat);
    }
}
