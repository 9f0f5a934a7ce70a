/*
 * Groups the areas into storage, shops and worn equipment, and links the worn ones to whoever
 * wears them. IsOwnedByPlayer joins storage and equipment, so items of companions and the doll
 * count as the player's, too. A new area belongs to no group until it is added to the patterns
 * here.
 */
namespace KestroGames.Varnquist.Models;

public static class DragDropAreaExtensions
{
    public static bool IsOwnedByPlayer(this DragDropArea area) => area.IsStorage() || area.IsEquipment();
    public static bool IsStorage(this DragDropArea area) => area is DragDropArea.Backpack or DragDropArea.FortressChest;
    public static bool IsShop(this DragDropArea area) => area is DragDropArea.WeaponShop or DragDropArea.MagicShop;
    public static bool IsEquipment(this DragDropArea area) => area is DragDropArea.Inventory or DragDropArea.TowerCompanion1
        or DragDropArea.TowerCompanion2 or DragDropArea.TowerCompanion3 or DragDropArea.Doll;

    /// <summary>
    /// The out value is Player both for the player's own Inventory, with true, and for areas that
    /// nobody wears, with false. Only the result tells these two apart.
    /// </summary>
    public static bool TryGetCompanionType(this DragDropArea area, out CompanionType companionType)
    {
        companionType = area switch
        {
            DragDropArea.TowerCompanion1 => CompanionType.Bert,
            DragDropArea.TowerCompanion2 => CompanionType.Mark,
            DragDropArea.TowerCompanion3 => CompanionType.Kunigunde,
            DragDropArea.Doll => CompanionType.Doll,
            _ => CompanionType.Player,
        };
        return area.IsEquipment();
    }

    /// <summary>The paid variant of a blacksmith's service, where there is one.</summary>
    public static DragDropArea MakePaid(this DragDropArea area) => area switch
    {
        DragDropArea.BlacksmithAddSocket => DragDropArea.BlacksmithAddSocketPaid,
        DragDropArea.BlacksmithRemoveStone => DragDropArea.BlacksmithRemoveStonePaid,
        DragDropArea.BlacksmithUpgradeItem => DragDropArea.BlacksmithUpgradeItemPaid,
        _ => area,
    };
}
