namespace KestroGames.Varnquist.Models;

/// <summary>The places an item can lie in or be dropped on. Slots count from 1 in each.</summary>
public enum DragDropArea
{
    DisplayOnly = -201,
    Dump = -102,
    None = -1,
    NavigationCategory = 0,
    Inventory = 1,
    Backpack = 2,
    WeaponShop = 3,
    MagicShop = 4,
    FortressChest = 5,
    Witch = 11,
    Toilet = 12,
    Pets = 13,
    TowerCompanion1 = 101,
    TowerCompanion2 = 102,
    TowerCompanion3 = 103,
    BlacksmithDismantle = 201,
    BlacksmithAddSocket = 202,
    BlacksmithRemoveStone = 203,
    BlacksmithUpgradeItem = 204,
    BlacksmithLook = 205,
    BlacksmithRunes = 206,
    BlacksmithAddSocketPaid = 212,
    BlacksmithRemoveStonePaid = 213,
    BlacksmithUpgradeItemPaid = 214,
    Doll = 301,
    DOTMultiRewardScreen = 401,
}
