/*
 * States of a switch; FeatureFlags reads a missing number as Unavailable, 0.
 */
namespace KestroGames.Varnquist.Models;

public enum FeatureStatus
{
    Unavailable = 0,
    Locked = 1,
    Active = 2,
}
