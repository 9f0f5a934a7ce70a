namespace KestroGames.Varnquist.Models;

/// <summary>The feature that a reward comes from.</summary>
public enum RewardSource
{
    Unknown = 0,
    Coupon = 1,
    RewardTrack = 2,
    LegendaryDungeon = 3,
    VacationMode = 4,
    Circus = 5,
}
