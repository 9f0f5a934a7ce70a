namespace KestroGames.PracticeWorld;

/// <summary>Hands the guild over, or with the own id takes it from a leader who is gone.</summary>
sealed class GroupSetLeader : GuildCommand
{
    protected override void Run(Call call, Club guild, Seat own)
    {
        var heir = NamedSeat(call, guild);
        var leader = guild.Leader;
        call.Refuse(!heir.IsMember || heir == leader.Seat);
        var asSeen = new GuildMember(leader.ID) { Rank = GuildRankType.Leader, OnlineStatus = leader.LastSeen(call.Now) };
        call.Refuse(own != leader.Seat && !(heir == own && asSeen.CanBeRevoltedAgainst(own.Rank, call.Now)), NotYourRank);

        guild.HandOver(heir);
        if (heir == own) guild.Tell("rv", call.Me.Character.Name, leader.Name);
        else Tell(call, guild, RankAction.HandedOver, heir);
    }
}
