/*
 * Sorts unlocks by type, and where the type alone is not enough by ID, to tell whether one is a
 * fight reward, which dungeon card it opens, where its popup leads and under which name it is
 * tracked. The methods are independent of each other and keep no state. A new UnlockType has to be
 * considered in each of their switches, because what they do not know falls to a default that
 * means no.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>What the client does with an unlock.</summary>
public static class UnlockHelper
{
    const int FirstDungeon = 1;
    /// <summary>
    /// One ID with two meanings: Tower under UnlockType.Dungeon, Twister under
    /// UnlockType.ShadowDungeon. It must be read together with the type.
    /// </summary>
    internal const int TowerOrTwister = 15;
    const int Academy = 16;
    internal const int YTDungeon = 18;

    /// <summary>Whether the unlock comes as the reward of a fight or an expedition.</summary>
    public static bool IsFightOrExpeditionRewardUnlock(Unlock unlock)
    {
        switch (unlock.Type)
        {
            case UnlockType.WheelOfFortune or UnlockType.Toilet or UnlockType.Underworld or UnlockType.PetNest or UnlockType.Pet:
                return true;
            case UnlockType.Dungeon or UnlockType.ShadowDungeon:
                // The three exceptions hold for both types: ID 2 is a reward, while 1, 15 and 16
                // are not.
                return unlock.ID is not (FirstDungeon or TowerOrTwister or Academy);
            case UnlockType.ScrapbookLibrary or UnlockType.HolyGrail or UnlockType.Doll or UnlockType.SinglePortal or UnlockType.TrainingCampDungeon
                or UnlockType.SandstormDungeon or UnlockType.DailyTasks or UnlockType.Fortress or UnlockType.Witch or UnlockType.Blacksmith
                    or UnlockType.IdleGame:
                return false;
            default:
                // Types without a case, such as Frame or Companions, are logged and count as no
                // reward.
                Log.Warning($"Unknown unlocktype {unlock.Type}. Please add a case to handle it properly.");
                return false;
        }
    }

    /// <summary>The card of the dungeon overview that an unlock opens.</summary>
    /// <param name="hasElementUnlock">Whether the card's first dungeon opens as well.</param>
    public static bool TryGetDungeonCardTypeToUnlock(Unlock unlock, out DungeonCardType card, out bool hasElementUnlock)
    {
        // Type and ID are matched as a pair: Dungeon with 15 gives Tower, ShadowDungeon with 15
        // gives Twister, and Dungeon with 5 gives None and so false. The last three types open
        // their card with any ID.
        card = (unlock.Type, unlock.ID) switch
        {
            (UnlockType.Dungeon, TowerOrTwister) => DungeonCardType.Tower,
            (UnlockType.Dungeon, FirstDungeon) => DungeonCardType.Light,
            (UnlockType.ShadowDungeon, YTDungeon) => DungeonCardType.YTDungeon,
            (UnlockType.ShadowDungeon, TowerOrTwister) => DungeonCardType.Twister,
            (UnlockType.ShadowDungeon, FirstDungeon) => DungeonCardType.Shadow,
            (UnlockType.SinglePortal, _) => DungeonCardType.SinglePortal,
            (UnlockType.TrainingCampDungeon, _) => DungeonCardType.TrainingCamp,
            (UnlockType.SandstormDungeon, _) => DungeonCardType.Sandstorm,
            _ => DungeonCardType.None,
        };
        // These are the two cards that FirstDungeon leads to, so the card and its first entry open
        // together.
        hasElementUnlock = card is DungeonCardType.Light or DungeonCardType.Shadow;
        return card != DungeonCardType.None;
    }

    /// <summary>Where the unlock popup leads, for features whose unlock takes more than one step.</summary>
    public static bool GetNavigationSectionForComplexUnlockFlow(Unlock unlock, out NavigationSection section)
    {
        section = unlock.Type switch
        {
            UnlockType.Toilet => NavigationSection.Toilet,
            UnlockType.Underworld => NavigationSection.Underworld,
            UnlockType.ScrapbookLibrary => NavigationSection.ScrapbookLibrary,
            UnlockType.PetNest => NavigationSection.Pets,
            UnlockType.TrainingCampDungeon => NavigationSection.Dungeons,
            UnlockType.DailyTasks => NavigationSection.DailyTasks,
            UnlockType.Fortress => NavigationSection.Fortress,
            UnlockType.Witch => NavigationSection.Witch,
            UnlockType.Blacksmith => NavigationSection.Blacksmith,
            UnlockType.IdleGame => NavigationSection.IdleGame,
            _ => NavigationSection.None,
        };
        // The toilet counts only with ID 1. With another ID the result is false although section
        // already says Toilet, so callers must go by the result and not by section.
        return section != NavigationSection.None && (unlock.Type != UnlockType.Toilet || unlock.ID == 1);
    }

    /// <summary>Counts the opening of a dungeon, with the level at which it came.</summary>
    public static void TrackDungeonCardUnlock(UnlockType type, int index, int characterLevel)
    {
        // Types without a name here, TrainingCampDungeon among them, send no event.
        string? name = type switch
        {
            UnlockType.Dungeon or UnlockType.SinglePortal or UnlockType.SandstormDungeon => AnalyticsConstants.dungeon_unlock,
            UnlockType.ShadowDungeon => AnalyticsConstants.shadowdungeon_unlock,
            _ => null,
        };
        // The index is joined directly to the name, in invariant format so that the event is
        // spelled the same under every device language.
        if (name != null) VQAnalytics.NewDesignEvent(FormattableString.Invariant($"{name}{index}"), characterLevel, TrackingFrequencyType.Always);
    }
}
