/*
 * Decides whether a building in the fortress or the underworld may be raised now, and which level
 * of the main building, Fortress or HeartOfDarkness, that takes. The two halves mirror each other:
 * CanUpgradeBuilding checks the price, then a build in progress and the highest level, then the
 * main building, with extra rules for single buildings. The needed level comes from the two Needed
 * methods, and HasFortressLevel and HasHeartLevel compare it with the actual one. Nothing is
 * stored here; the answers are read from the objects passed in.
 */
namespace KestroGames.Varnquist.Models;

// Building and upgrading in the fortress and the underworld.
public static partial class Restrictions
{
    const int MaxFortressLevel = 20;
    const int MaxHeartLevel = 15;

    /// <summary>The fortress level that a building's next level needs.</summary>
    public static int NeededFortressLevel(BuildingType buildingType, int buildingLevel)
    {
        // A standing building needs a fortress as high as its own next level, up to the cap: at 7
        // it needs 8, at 20 or above it still needs 20. The table below is for a building at level
        // 0.
        if (buildingLevel > 0) return Math.Min(buildingLevel + 1, MaxFortressLevel);
        return buildingType switch
        {
            BuildingType.Fortress => 0,
            BuildingType.Treasury => 2,
            BuildingType.GemMine => 3,
            BuildingType.Barracks or BuildingType.Fortifications => 4,
            BuildingType.Archery => 5,
            BuildingType.Academy => 6,
            BuildingType.MagesTower => 7,
            _ => 1,
        };
    }

    /// <summary>The level of the heart of darkness that a building's next level needs.</summary>
    public static int NeededHeartLevel(UnderworldBuildingType buildingType, int buildingLevel)
    {
        // As in the fortress, but capped at 15: a building at 4 needs heart 5, one at 15 or above
        // needs 15.
        if (buildingLevel > 0) return Math.Min(buildingLevel + 1, MaxHeartLevel);
        return buildingType switch
        {
            UnderworldBuildingType.SoulExtractor or UnderworldBuildingType.GoblinPit => 1,
            UnderworldBuildingType.UnderworldGate or UnderworldBuildingType.TortureChamber => 2,
            UnderworldBuildingType.GladiatorTrainer or UnderworldBuildingType.TrollBlock => 3,
            UnderworldBuildingType.GoldPit => 4,
            UnderworldBuildingType.TimeMachine or UnderworldBuildingType.Keeper => 5,
            _ => 0,
        };
    }

    /// <summary>
    /// The needed level is set whether the answer is true or false, so a caller can name it. An
    /// Archery not yet built gives 5 and passes from fortress 5 on.
    /// </summary>
    public static bool HasFortressLevel(OwnFortress fortress, BuildingType buildingType, out int neededFortressLevel)
    {
        neededFortressLevel = NeededFortressLevel(buildingType, fortress.GetBuildingLevel(buildingType));
        return fortress.GetBuildingLevel(BuildingType.Fortress) >= neededFortressLevel;
    }

    public static bool HasFortressBuildingOnLevel(OwnFortress fortress, BuildingType buildingType, int neededLevel) =>
        fortress.GetBuildingLevel(buildingType) >= neededLevel;

    /// <summary>A building without a price has reached its highest level.</summary>
    public static bool IsMaxedOut(OwnFortress fortress, BuildingType buildingType) =>
        fortress.GetFortressPrices(buildingType) is { Stone: 0, Gold: 0, Wood: 0 };

    public static bool AllMaxedOut(OwnFortress fortress)
    {
        // Walks the enum by number, so the buildings must lie without gaps between these two
        // members; one numbered outside them is not checked.
        for (var building = BuildingType.Fortress; building <= BuildingType.Fortifications; building++)
        {
            // The gem mine counts as done from level 20 on, whatever its price says; the others
            // are done when their price is zero.
            bool isDone = building == BuildingType.GemMine ? HasFortressBuildingOnLevel(fortress, building, MaxFortressLevel) : IsMaxedOut(fortress, building);
            if (!isDone) return false;
        }
        return true;
    }

    public static bool HasEnoughResources(OwnFortress fortress, OwnPlayer player, BuildingType buildingType) => fortress.CanAffordUpgrade(buildingType);

    public static bool CanBuildBlacksmith(OwnFortress fortress) => fortress.HasBuilding(BuildingType.Barracks) && fortress.HasBuilding(BuildingType.Archery)
        && fortress.HasBuilding(BuildingType.MagesTower) && fortress.HasBuilding(BuildingType.Fortifications);

    public static bool CanUpgradeBuilding(OwnFortress fortress, OwnPlayer player, BuildingType buildingType)
    {
        if (!fortress.CanAffordUpgrade(buildingType) || player.Level < FortressUnlockLevel) return false;
        if (fortress.IsBuilding || IsMaxedOut(fortress, buildingType)) return false;
        // Must come before HasFortressLevel: a fortress at level 5 would be told that it needs
        // fortress 6, and could never be raised.
        if (buildingType == BuildingType.Fortress) return true;
        if (buildingType == BuildingType.Smithy && !CanBuildBlacksmith(fortress)) return false;
        if (!HasFortressLevel(fortress, buildingType, out _)) return false;
        // A building at work cannot be raised: the mine needs GemstoneIndex 0, the three training
        // buildings an empty queue.
        return buildingType switch
        {
            BuildingType.GemMine => fortress.GemstoneIndex == 0,
            BuildingType.Archery => fortress.ArchersInQueue < 1,
            BuildingType.Barracks => fortress.SoldiersInQueue < 1,
            BuildingType.MagesTower => fortress.MagesInQueue < 1,
            _ => true,
        };
    }

    public static bool HasHeartLevel(Underworld underworld, UnderworldBuildingType buildingType, out int neededHeartLevel)
    {
        neededHeartLevel = NeededHeartLevel(buildingType, underworld.GetBuildingLevel(buildingType));
        return underworld.GetBuildingLevel(UnderworldBuildingType.HeartOfDarkness) >= neededHeartLevel;
    }

    /// <summary>
    /// No price at all counts as the highest level too, just like a price of zero souls and zero
    /// gold.
    /// </summary>
    public static bool IsMaxedOut(Underworld underworld, UnderworldBuildingType buildingType) =>
        underworld.GetUnderworldBuildingPrice(buildingType) is null or { Souls: 0, Gold: 0 };

    public static bool AllMaxedOut(Underworld underworld)
    {
        for (var building = UnderworldBuildingType.HeartOfDarkness; building <= UnderworldBuildingType.Keeper; building++)
        {
            // The gold pit is judged by level and not by price, because CanUpgradeBuilding asks
            // this method before letting it past 15; a pit that still had a price would hold
            // itself back.
            bool isDone = building == UnderworldBuildingType.GoldPit ? underworld.GetBuildingLevel(building) >= MaxHeartLevel
                : IsMaxedOut(underworld, building);
            if (!isDone) return false;
        }
        return true;
    }

    public static bool HasEnoughResources(Underworld underworld, OwnPlayer player, UnderworldBuildingType buildingType)
    {
        var resources = player.Root.Ressources;
        return underworld.GetUnderworldBuildingPrice(buildingType) is { } price && resources.Souls >= price.Souls && resources.Coins >= price.Gold;
    }

    public static bool CanUpgradeBuilding(Underworld underworld, OwnPlayer player, UnderworldBuildingType buildingType)
    {
        if (!HasEnoughResources(underworld, player, buildingType)) return false;
        // A price of zero passes the check for resources, so the highest level has to be ruled out
        // here.
        if (underworld.IsBuilding || IsMaxedOut(underworld, buildingType)) return false;
        if (buildingType == UnderworldBuildingType.HeartOfDarkness) return true;

        // The gold pit goes on only when everything else is done.
        if (buildingType == UnderworldBuildingType.GoldPit && underworld.GetBuildingLevel(buildingType) >= MaxHeartLevel && !AllMaxedOut(underworld))
            return false;
        return HasHeartLevel(underworld, buildingType, out _);
    }
}
