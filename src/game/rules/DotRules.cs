namespace KestroGames.Varnquist.Models;

/// <summary>Prices and limits of the legendary dungeon that client and world must agree on.</summary>
public static class DotRules
{
    /// <summary>In mushrooms.</summary>
    public const int UltimateEnterPrice = 650;

    /// <summary>In per cent of the life: the least with which a run goes on, and what a partial refill adds.</summary>
    public const int MinEnterLife = 20, RefillPartialLife = 20;

    /// <summary>The value of the step of a coffin that takes a key.</summary>
    public const int LockedGrave = 2;

    /// <summary>0 for a door without a lock.</summary>
    public static int KeysNeeded(DungeonStep door, bool hasTwoLeftHands) => (hasTwoLeftHands ? 2 : 1) * door switch
    {
        DungeonStep.DoorLocked or DungeonStep.DoorLockedEpic => 1,
        DungeonStep.DoorLockedDouble => 2,
        _ => 0,
    };
}
