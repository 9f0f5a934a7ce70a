namespace KestroGames.PracticeWorld;

/// <summary>What a guild has done on a day that is over.</summary>
/// <param name="Chests">The level that its points reached.</param>
/// <param name="Raiders">Those who had signed up.</param>
/// <param name="WonAreas">Where their raids were won.</param>
sealed record MorningReport(int Chests, Raider[] Raiders, int[] WonAreas)
{
    public GuildTournamentRaidResult ResultIn(int area) =>
        WonAreas.Contains(area) ? GuildTournamentRaidResult.Won
        : Raiders.Any(raider => raider.Area == area) ? GuildTournamentRaidResult.Lost
        : GuildTournamentRaidResult.NotProcessedNotSignedUps;

    /// <summary>The guild's wins, and then result, points and gold of one member's raid.</summary>
    public long[] RaidsFor(int member)
    {
        var own = Array.Find(Raiders, raider => raider.ID == member);
        if (own == null) return [WonAreas.Length, (long)GuildTournamentRaidCharacterResult.NotSignedUp, 0, 0];
        return WonAreas.Contains(own.Area)
            ? [WonAreas.Length, (long)GuildTournamentRaidCharacterResult.Won, HotelRaid.PointsOf(own.Area), HotelRaid.CoinsFor(own.Level)]
            : [WonAreas.Length, (long)GuildTournamentRaidCharacterResult.Lost, 0, 0];
    }
}

/// <param name="Area">From 1; 0 for somebody who has not signed up.</param>
sealed record Raider(int ID, string Name, int Level, int Area);
