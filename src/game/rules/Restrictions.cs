/*
 * Holds the thresholds for features and answers yes or no from the current state of the GameModel
 * passed in, without storing anything. Level questions go through HasLevel, and questions about
 * what the server has listed go through HasUnlock. The methods ending in OrUnlock join the two
 * views: the feature is already there, or its unlock has been listed. Rulesets builds its level
 * conditions from the same constants, so a changed number takes effect in both places.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>Whether a feature is there for the own character, and whether something may be done now.</summary>
public static partial class Restrictions
{
    public const int GameEntryLevel = 1;
    public const int DungeonsUnlockLevel = 2;
    public const int ScrapBookLibraryUnlockLevel = 10;
    public const int CanSendMailLevel = 10;
    public const int GuildTournamentUnlockLevel = 10;
    public const int CircusUnlockLevel = 10;
    public const int WorldBossUnlockLevel = 10;
    public const int TravelingDungeonMinLevel = 10;
    public const int GuildTutorialLevel = 15;
    public const int VQHomeButtonLevel = 20;
    public const int FortressUnlockLevel = 25;
    public const int GuildRaidMinLevel = 50;
    public const int EpicsUnlockLevel = 50;
    public const int DotMinLevel = 50;
    public const int WitchUnlockLevel = 66;
    public const int PetsMinLevel = 75;
    public const int HolyGrailMinLevel = 85;
    /// <summary>
    /// A character level. The Smithy in the fortress does not depend on it but on the four
    /// buildings in CanBuildBlacksmith.
    /// </summary>
    public const int BlacksmithUnlockLevel = 90;
    public const int ToiletTutorialLevel = 100;
    public const int IdleGameUnlockLevel = 105;
    /// <summary>
    /// The level of a building, not of the character; UnderworldUnlock in Rulesets uses it.
    /// </summary>
    public const int GemMineLevelForUnderworld = 10;
    public const int HolyGrailCollectionAmount = 1000;
    public const int DollRunes = 1000;

    const int FreeQuestSkipLevel = 11;
    /// <summary>
    /// The tower is listed as a dungeon, so its unlock is told apart from others of
    /// UnlockType.Dungeon by this id alone.
    /// </summary>
    const int TowerUnlockID = 15;

    /// <summary>
    /// The required level itself is enough: at 25 the fortress can be built, at 24 it cannot.
    /// </summary>
    public static bool HasLevel(GameModel gameModel, int requiredLevel) => gameModel.Players.Own.Level >= requiredLevel;
    public static bool CanSendMail(GameModel gameModel) => HasLevel(gameModel, CanSendMailLevel);
    public static bool FreeQuestSkip(GameModel gameModel) => HasLevel(gameModel, FreeQuestSkipLevel);
    public static bool CanBuildFortress(GameModel gameModel) => HasLevel(gameModel, FortressUnlockLevel);
    public static bool HasWitch(GameModel gameModel) => HasLevel(gameModel, WitchUnlockLevel);
    public static bool CanHaveBlacksmith(GameModel gameModel) => HasLevel(gameModel, BlacksmithUnlockLevel);
    public static bool HasIdleGame(GameModel gameModel) => HasLevel(gameModel, IdleGameUnlockLevel);

    /// <summary>At the first level, before the first quest.</summary>
    public static bool ShowGameEntryTutorial(GameModel gameModel) =>
        gameModel.Players.Own.Level == GameEntryLevel && MathF.Abs(gameModel.Tavern.AdventureTimePercent - 100) < 0.01f;

    /// <summary>
    /// The bound is level 2, so this is true only at the first level.
    /// </summary>
    public static bool SwitchToOldQuestsForbiddenDueToLevel(GameModel gameModel) => !HasLevel(gameModel, GameEntryLevel + 1);
    /// <summary>
    /// One beer bought, or any adventure time used up, is enough to forbid the switch; the time
    /// must still stand at its maximum.
    /// </summary>
    public static bool SwitchToOldQuestsForbiddenAluSpent(GameModel gameModel) =>
        gameModel.Tavern.BeerBought >= 1 || gameModel.Tavern.AdventureTime < Tavern.MaximumAdventureTime;
    public static bool CanSwitchToOldQuests(GameModel gameModel) =>
        !SwitchToOldQuestsForbiddenDueToLevel(gameModel) && !SwitchToOldQuestsForbiddenAluSpent(gameModel);

    /// <summary>
    /// The level alone is not enough: the own pets must exist and their Dungeon must have entries.
    /// Missing pets give false, not an error.
    /// </summary>
    public static bool HasPets(GameModel gameModel) => HasLevel(gameModel, PetsMinLevel) && gameModel.Pets.Own is { Dungeon.Length: > 0 };
    public static bool HasPetNest(GameModel gameModel) => HasUnlock(gameModel, UnlockType.PetNest, 1);
    public static bool HasPetsOrUnlock(GameModel gameModel) => HasPets(gameModel) || HasPetNest(gameModel);
    public static bool HasToilet(GameModel gameModel) => gameModel.Tavern.Aura > 0;
    public static bool HasToiletOrUnlock(GameModel gameModel) => HasToilet(gameModel) || HasUnlock(gameModel, UnlockType.Toilet, 1);
    public static bool HasDoll(GameModel gameModel) => gameModel.Players.Own.Doll != null;
    public static bool HasDollOrUnlock(GameModel gameModel) => HasDoll(gameModel) || HasUnlock(gameModel, UnlockType.Doll, 1);
    /// <summary>
    /// Open and Done both count, so the tower does not vanish from the features once it is
    /// finished.
    /// </summary>
    public static bool HasTower(GameModel gameModel) => gameModel.Towers.Own.State is DungeonState.Open or DungeonState.Done;
    public static bool HasTowerOrUnlock(GameModel gameModel) => HasTower(gameModel) || HasUnlock(gameModel, UnlockType.Dungeon, TowerUnlockID);
    public static bool HasCompanions(GameModel gameModel) => gameModel.Towers.Own.Companions.Length > 0;
    /// <summary>
    /// The heart of darkness stands for the whole underworld: without that building there is none.
    /// </summary>
    public static bool HasUnderworld(GameModel gameModel) => gameModel.Underworld.HasBuilding(UnderworldBuildingType.HeartOfDarkness);
    public static bool HasUnderworldOrUnlock(GameModel gameModel) => HasUnderworld(gameModel) || HasUnlock(gameModel, UnlockType.Underworld, 1);
    public static bool HasWheel2(GameModel gameModel) => gameModel.Players.Own.WheelType is WheelType.New or WheelType.NewWithFruit;
    public static bool HasWheel2OrUnlock(GameModel gameModel) => HasWheel2(gameModel) || HasUnlock(gameModel, UnlockType.WheelOfFortune, 1);
    /// <summary>
    /// Asks for companions in the tower, not only for an open tower, and for pets as HasPets
    /// defines them, level 75 included.
    /// </summary>
    public static bool HasDiceGame(GameModel gameModel) => HasPets(gameModel) && HasCompanions(gameModel);
    public static bool HasJuicer(GameModel gameModel) => gameModel.MagicShop.HasAllScrolls && HasPets(gameModel);
    public static bool HasHolyGrail(GameModel gameModel) => gameModel.Scrapbooks.HasCollectionHelper;

    /// <summary>
    /// Three things must come together: a gem mine of any level, character level 85 and 1000 finds
    /// in the scrapbook. HasHolyGrail, by contrast, asks whether the helper is already there.
    /// </summary>
    public static bool CanFindHolyGrail(GameModel gameModel) => gameModel.Fortresses.Own.HasBuilding(BuildingType.GemMine)
        && HasLevel(gameModel, HolyGrailMinLevel) && HasScrapbookCollectionAmount(gameModel, HolyGrailCollectionAmount);

    public static bool HasScrapbookCollectionAmount(GameModel gameModel, int amount) => gameModel.Scrapbooks.CollectionFound >= amount;
    public static bool HasRunes(GameModel gameModel, int amount) => gameModel.ArenaManager.RunesTotal >= amount;

    /// <summary>Whether the server listed an unlock. One that still waits for its popup counts as well.</summary>
    public static bool HasUnlock(GameModel gameModel, UnlockType type, int id)
    {
        var own = gameModel.Players.Own;
        // The lists are searched with a freshly made Unlock, so Unlock has to compare by its type
        // and id; compared by reference, nothing would ever be found.
        var unlock = new Unlock(type, id);
        return own.FeatureUnlocks.Contains(unlock) || own.PendingElementUnlocks.Contains(unlock);
    }

    public static bool CheckDungeonLevel(GameModel gameModel, DungeonType type, bool isShadow, int level) =>
        DungeonHelper.GetDungeonLevel(gameModel, type, isShadow) >= level;

    public static bool CheckIfDungeonIsDone(GameModel gameModel, DungeonType dungeonType, bool isShadow) =>
        DungeonHelper.GetDungeonState(gameModel, dungeonType, isShadow) == DungeonState.Done;

    public static bool IsLightWorldOneToNineCompleted(GameModel gameModel)
    {
        // Goes by the numbers of the enum, so the light dungeons meant here must stand in one
        // unbroken run between these two members. The first one not done ends the search.
        for (var dungeon = DungeonType.DesecratedCatacombs; dungeon <= DungeonType.PyramidsOfMadness; dungeon++)
        {
            if (!CheckIfDungeonIsDone(gameModel, dungeon, isShadow: false)) return false;
        }
        return true;
    }
}
