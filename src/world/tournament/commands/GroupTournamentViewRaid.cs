/*
 * Replies with yesterday's raid in one area. It refuses when no booking is kept from yesterday, or
 * when the area has no result or only the one for missing sign-ups.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Shows yesterday's raid in an area.</summary>
sealed class GroupTournamentViewRaid : LiftCommand
{
    protected override bool OutlastsTheEnd => true;

    protected override void Run(Call call, Lift lift, Party party)
    {
        int area = call.Int(0, 1, HotelCast.Areas);
        call.Refuse(party.Booking.Yesterday?.ResultIn(area) is null or GuildTournamentRaidResult.NotProcessedNotSignedUps);
        call.Reply(new HotelRaid(call.Me.Membership.Guild!, area).Replies);
    }
}
