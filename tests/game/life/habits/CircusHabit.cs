/*
 * Empties both ticket supplies in one visit while the circus is open, golden tickets first, and
 * tidies the backpack after every fight.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Spends every ticket, and takes the hard way a few times a day.</summary>
sealed class CircusHabit(DailyPlayer player) : Habit(player)
{
    const int Hard = 1, Easy = -1;

    public override void Visit()
    {
        var tent = Me.Tent;
        if (!IsOn(CurrentEventType.Circus, Restrictions.CircusUnlockLevel)) return;
        if (!tent.HasJoined) Send<CircusJoin>();
        while (tent.Tickets + tent.GoldenTickets > 0)
        {
            bool isDirector = tent.GoldenTickets > 0;
            var track = isDirector ? tent.Director : tent.Artists;
            // A mode is sent only while the track's rank is Undecided: Hard until its loot reaches
            // Track.MostLoot, Easy from then on.
            if (track.Rank == Track.Undecided) Send<CircusSetMonsterMultiplierMode>(track.Loot < Track.MostLoot ? Hard : Easy, isDirector);
            Send<CircusStartBattle>(false, (isDirector ? Me.Troupe.Director : Me.Troupe.Artist).Monster, isDirector);
            Player.Tidy();
        }
    }
}
