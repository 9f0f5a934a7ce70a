/*
 * Goes through the carried items twice, first for the player himself and then for each companion,
 * so that he has first choice.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Wears what is better, hands down to the companions, drinks potions and sets gems.</summary>
sealed class WardrobeHabit(DailyPlayer player) : Habit(player)
{
    /// <summary>
    /// The order must match Me.Companions.Worn, because Zip pairs the two by position.
    /// </summary>
    static readonly (DragDropArea Area, Class Class)[] companions =
        [(DragDropArea.TowerCompanion1, Class.Warrior), (DragDropArea.TowerCompanion2, Class.Mage), (DragDropArea.TowerCompanion3, Class.Scout)];

    public override void Visit()
    {
        foreach (var (item, area, slot) in Carried)
        {
            if (Taste.IsWelcomePotion(item, Me) || Taste.Gain(item, Me.Bags.Worn, Me.Character.Class) > 0)
                Send<PlayerItemMove>(area, slot, DragDropArea.Inventory);
            else if (item.Type == ItemType.Gem && SocketFor(item) is >= 0 and var socket)
                Send<PlayerItemMove>(area, slot, DragDropArea.Inventory, socket + 1);
        }
        foreach (var (companion, worn) in companions.Zip(Me.Companions.Worn))
        {
            // Carried is read again for each companion, after the moves made for the one before.
            foreach (var (item, area, slot) in Carried)
                if (item.Type != ItemType.Shield && Taste.Gain(item, worn, companion.Class) > 0) Send<PlayerItemMove>(area, slot, companion.Area);
        }
    }

    /// <summary>
    /// Finds the first worn item with a weaker socket, or -1. Empty places do not match the
    /// pattern.
    /// </summary>
    int SocketFor(Item gem) => Array.FindIndex(Me.Bags.Worn, item => item is { HasSocket: true } && item.SocketPower < gem.SocketPower);
}
