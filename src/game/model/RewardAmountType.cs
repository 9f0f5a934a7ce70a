namespace KestroGames.Varnquist.Models;

/// <summary>Whether an amount is taken as it is or depends on the character's level.</summary>
public enum RewardAmountType
{
    Fixed = 0,
    Level = 1,
}
