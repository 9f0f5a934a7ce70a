/*
 * Selects what a slot shows, apart from the reasons: Upgradable can stand beside a refusal.
 */
namespace KestroGames.Varnquist.Models;

public enum SlotInfoState
{
    None = 0,
    FeatureLocked = 1,
    Upgradable = 2,
    Enchantable = 3,
    Dismantling = 4,
    Sellable = 5,
    SellableWitch = 6,
    ToiletManaGainable = 7,
}
