/*
 * Names the claim states of a day in the login calendar.
 */
namespace KestroGames.Varnquist.Models;

public enum DailyLoginEntryState
{
    None = 0,
    Claimed = 1,
    LastClaimed = 2,
    Claimable = 3,
    NotClaimed = 4,
}
