/*
 * Goes through both shops shelf by shelf, and tidies after each purchase, so that the next ware is
 * judged by what he wears and owns by then.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Buys what is clearly better than what he wears, and a potion when the last one runs out.</summary>
sealed class ShopHabit(DailyPlayer player) : Habit(player)
{
    /// <summary>
    /// Multiplied by the level: at level 100 a ware must gain more than 20 points.
    /// </summary>
    const double LeastGainALevel = 0.2;

    public override void Visit()
    {
        Browse(DragDropArea.WeaponShop, Me.Shops.Weapons);
        Browse(DragDropArea.MagicShop, Me.Shops.Magic);
    }

    void Browse(DragDropArea shop, Item?[] wares)
    {
        for (int shelf = 0; shelf < wares.Length; shelf++)
        {
            if (wares[shelf] is not { } ware || ware.Coins > Purse.Coins || !Wants(ware)) continue;
            Send<PlayerItemMove>(shop, shelf + 1, DragDropArea.Backpack);
            Player.Tidy();
        }
    }

    /// <summary>
    /// A welcome potion is refused while one of its kind lasts for more than another day.
    /// </summary>
    bool Wants(Item ware) => Taste.IsWelcomePotion(ware, Me)
        ? !Me.Character.Potions.Exists(potion => potion.Kind == ware.Index && potion.Until > Now + Balance.Day)
        : Taste.Gain(ware, Me.Bags.Worn, Me.Character.Class) > LeastGainALevel * Level;
}
