/*
 * Numbers the tournament's areas from 1 to 9, leaving 0 for none.
 */
namespace KestroGames.Varnquist.Models;

public enum GuildTournamentArea
{
    None = 0,
    AreaLust = 1,
    AreaAnger = 2,
    AreaTreason = 3,
    AreaFraud = 4,
    AreaGluttony = 5,
    AreaGreed = 6,
    AreaHeresy = 7,
    AreaLimbo = 8,
    AreaViolence = 9,
}
