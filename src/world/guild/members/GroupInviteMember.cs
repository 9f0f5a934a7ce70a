/*
 * Looks the id up among strangers and heroes alike, then adds an invited seat that expires after
 * three days and tells the guild.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Keeps a seat for somebody. Two of three strangers without a guild come within minutes; a hero gets a letter.</summary>
sealed class GroupInviteMember : GuildCommand
{
    const int Lasts = 3 * Balance.Day, ShortestThought = Balance.Minute, LongestThought = 8 * Balance.Minute;

    protected override GuildRankType LeastRank => GuildRankType.Officier;

    protected override void Run(Call call, Club guild, Seat own)
    {
        int id = call.Int(0);
        var stranger = guild.Clubs.Population.Find(id);
        var hero = call.Realm.Find(call.World, id);
        call.Refuse(stranger == null && hero == null, "player not found");
        call.Refuse(guild.SeatOf(id) != null, "already invited");
        call.Refuse(hero is { Settings.RefusesInvitations: true }, "takes no invitations");
        call.Refuse(guild.IsFull, Full);

        var seat = new Seat { ID = id, Rank = GuildRankType.Invited, Expires = call.Now + Lasts };
        // Next(3) gives 0, 1 or 2, and only 0 leaves TakenAt unset; otherwise it lies one to eight
        // minutes ahead.
        if (stranger != null && stranger.Dice(guild.Name).Next(3) > 0) seat.TakenAt = call.Now + call.Random.Next(ShortestThought, LongestThought);
        guild.Seats.Add(seat);
        // The letter expires with the seat, and its SenderID lets GroupInviteAccept check that a
        // player's invitation still has its seat.
        hero?.Mail.Post(new(call.Me.Character.Name, Letter.Invitation, guild.Name, MessageType.Guild) { SenderID = call.Me.ID, Expires = seat.Expires });
        Tell(call, guild, RankAction.Invited, seat);
    }
}
