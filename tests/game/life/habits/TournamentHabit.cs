/*
 * Plays the guild tournament, which needs the lift in town and a guild. A visit either joins or
 * rides, then collects yesterday's luggage and the final prize, which do not depend on the lift
 * being open.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Signs up for the night's raid, rides the lift with all other tickets, and claims what there is.</summary>
sealed class TournamentHabit(DailyPlayer player) : Habit(player)
{
    public override void Visit()
    {
        var lift = Me.Lift;
        if (!lift.IsInTown || Me.Membership.Guild == null) return;
        if (lift.IsOpen && !lift.HasJoined) Send<GroupTournamentJoin>();
        else if (lift is { IsOpen: true, Party: { } party }) Ride(lift, party);
        if (!lift.LuggageYesterday.IsEmpty) Send<GroupTournamentClaimDailyYesterday>();
        if (lift is { FinalRank: > 0, HasClaimedPrize: false } && TournamentBrackets.For(Me).PrizesOf(lift.FinalRank).Count > 0)
            Send<GroupTournamentClaim>();
    }

    void Ride(Lift lift, Party party)
    {
        // The raid sign-up comes before the battles, because the loop below fights until no ticket
        // is left or the floor passes MaxLevels.
        int area = Shaft.HighestRaidFrom(lift.Floor);
        if (area > 0 && lift.Tickets >= GuildTournament.TicketsNeededForGuildFight && !party.Booking.SignUps.ContainsKey(Me.ID))
            Send<GroupTournamentRaidParticipant>(GuildTournamentCurrency.TournamentTicket, area);
        while (lift is { Tickets: > 0, Floor: <= GuildTournament.MaxLevels }) Send<GroupTournamentBattle>(GuildTournamentCurrency.TournamentTicket);
    }
}
