/*
 * Names the refusals that ItemSlotHelper collects in a SlotState. The order of the checks, not the
 * numbers here, decides which one is reported first.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>Why an item cannot take part in what the player is doing.</summary>
public enum SlotErrorReason
{
    /// <summary>
    /// Reported by SlotState when its list of reasons is empty.
    /// </summary>
    None = 0,
    DoesNotAllowNonEquippable = 1,
    DoesNotAllowShield = 2,
    DoesNotAllowSecondaryWeapon = 3,
    /// <summary>
    /// Also given to items that cannot be equipped at all when the player wants to enchant them.
    /// </summary>
    HasToBeEquipped = 4,
    CannotUseEquippedItems = 5,
    WrongClass = 6,
    ToiletTankFull = 7,
    ToiletWasUsedToday = 8,
    ItemWashed = 9,
    WitchUnwantedItem = 10,
    WitchScrollLocked = 11,
    WitchAlreadyEnchanted = 12,
    WitchNotEnchantableCompanionItem = 13,
    WitchNotAFruit = 14,
    SmithInsufficientDismantlePoints = 15,
    SmithNoDismantleValue = 16,
    SmithItemHasNoGem = 17,
    SmithFullyUpgradedAlready = 18,
    SmithInsufficientResources = 19,
    SmithHasSocketAlready = 20,
    SmithItemHasNoRune = 21,
    SmithIncompatibleRuneType = 22,
    SmithSameRuneTypeAndValue = 23,
    SmithNotLegendaryOrEpic = 24,
    NotAPotion = 25,
    PotionLimitReached = 26,
    PotionOfHigherValueUsed = 27,
}
