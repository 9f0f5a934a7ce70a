namespace KestroGames.Varnquist.Models;

/// <summary>What the hungry doors of the legendary dungeon eat. Client and world must agree on it.</summary>
public static class HungryDoors
{
    /// <summary>For characters without a fortress or an underworld.</summary>
    const long DefaultWoodCount = 54, DefaultStoneCount = 18, DefaultSoulCount = 990;

    const long MinHourGlassCount = 50;
    const int HoursOfSouls = 6, MetalPerLevel = 5, ArcanePerLevel = 4;

    /// <summary>Doubled only after it was taken, and in single precision: both decide how it rounds.</summary>
    const float HalfShareOfStore = 0.03f;

    public static bool IsHungry(DungeonStep door) => door is >= DungeonStep.HungryDoorWood and <= DungeonStep.HungryDoorHourglass;

    /// <summary>How much of its resource a door asks for; 0 if it is not hungry.</summary>
    public static long Price(DungeonStep door, int level, long woodMax, long stoneMax, long soulsPerHour) => door switch
    {
        DungeonStep.HungryDoorWood => woodMax == 0 ? DefaultWoodCount : ShareOf(woodMax),
        DungeonStep.HungryDoorStone => stoneMax == 0 ? DefaultStoneCount : ShareOf(stoneMax),
        DungeonStep.HungryDoorSouls => soulsPerHour == 0 ? DefaultSoulCount : HoursOfSouls * soulsPerHour,
        DungeonStep.HungryDoorMetal => MetalPerLevel * level,
        DungeonStep.HungryDoorArcane => ArcanePerLevel * level,
        DungeonStep.HungryDoorHourglass => MinHourGlassCount,
        _ => 0,
    };

    static long ShareOf(long store) => (long)(store * HalfShareOfStore * 2);
}
