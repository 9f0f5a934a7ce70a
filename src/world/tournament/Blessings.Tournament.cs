namespace KestroGames.PracticeWorld;

// These act on a tournament that the character has joined.
partial class Blessings
{
    const int MostLiftTickets = 999, EpicSnackMark = 100;

    [Word]
    void GtFloor(Hero me, long floor) => InLift(me, (lift, _) =>
        lift.BestFloor = lift.Floor = (int)Math.Clamp(floor, 1, GuildTournament.MaxLevels + 1));

    [Word] void GtTickets(Hero me, long number) => InLift(me, (lift, _) => lift.Tickets = (int)Math.Clamp(number, 0, MostLiftTickets));

    /// <summary>Puts a kind of snack on the first tray; with 100 added, an epic one.</summary>
    [Word]
    void GtSnack(Hero me, long kind) => InLift(me, (lift, _) =>
        lift.Offers[0] = Snack.Of((GuildTournamentSnackType)Math.Clamp(kind % EpicSnackMark, 1, Snack.Kinds), kind > EpicSnackMark, realm.Random));

    /// <summary>The guild's points of today.</summary>
    [Word]
    void GtPoints(Hero me, long points) => InLift(me, (_, party) => party.Booking.PlayersToday += Math.Clamp(points, 0, int.MaxValue / 2) - party.PointsToday);

    /// <summary>The sign-up for tonight's raids stays open for so many seconds.</summary>
    [Word] void GtSignUp(Hero me, long seconds) => InLift(me, (lift, _) => lift.Hotel.SignUpEnd = realm.Now - 1 + Math.Clamp(seconds, 0, Balance.Day));

    /// <summary>Gives or takes points of the guild's own, until it stands halfway between its neighbours on that rank.</summary>
    [Word]
    void GtPlace(Hero me, long rank) => InLift(me, (lift, party) =>
    {
        const int Lead = 1000;
        long[] others = [.. lift.Hotel.Ranking.Where(line => line.Guild.ID != me.Membership.GuildID).Select(line => line.Points)];
        long[] rungs = [others[0] + 2 * Lead, .. others, 0];
        long above = Math.Clamp(rank, 1, others.Length + 1) - 1;
        party.Booking.RaidPoints += (rungs[above] + rungs[above + 1]) / 2 - party.Points;
    });

    static void InLift(Hero me, Action<Lift, Party> change)
    {
        if (me.Lift is { IsOpen: true, Party: { } party }) change(me.Lift, party);
    }
}
