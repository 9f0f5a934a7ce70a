/*
 * Tells apart the places where items are judged, with separate values for three jobs at the witch
 * and six at the blacksmith.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>What the player is doing with items now.</summary>
public enum ItemEvaluationContext
{
    None = 0,
    OwnInventory = 1,
    Potion = 2,
    Toilet = 3,
    Washing = 4,
    Shops = 5,
    WitchKettle = 6,
    WitchEnchant = 7,
    WitchJuicer = 8,
    BlacksmithDismantle = 9,
    BlacksmithAddSocket = 10,
    BlacksmithRemoveGem = 11,
    BlacksmithUpgradeItem = 12,
    BlacksmithChangeLook = 13,
    BlacksmithSwitchRunes = 14,
}
