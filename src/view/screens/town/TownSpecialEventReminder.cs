namespace KestroGames.Varnquist.View.Components;

/// <summary>What the town may point out to the player.</summary>
public enum TownSpecialEventReminder
{
    None = 0,
    DotOpened = 1,
    DotClaimLeft = 2,
    DotFinishRun = 3,
    GuildTournamentOpened = 4,
    GuildTournamentClaimLeft = 5,
    Tutorial = 6,
    TravelingDungeonOpened = 7,
    CircusOpened = 8,
    CircusClaimLeft = 9,
    WorldBossOpened = 10,
}
