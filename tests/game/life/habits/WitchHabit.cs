/*
 * Hands the witch the items she wants, then goes through as many scrolls as she has learnt, while
 * the coins cover her price.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Gives her what she wishes, and has everything enchanted that he wears.</summary>
sealed class WitchHabit(DailyPlayer player) : Habit(player)
{
    public override void Visit()
    {
        var witch = Me.Witch;
        if (!witch.IsOpen) return;
        foreach (var (_, area, slot) in Carried.Where(carried => witch.Wants(carried.Item))) Send<PlayerWitchSpendItem>(area, slot);
        for (int scroll = 0; scroll < witch.Learnt.Count && witch.Price <= Purse.Coins; scroll++)
        {
            // The scroll's type finds the worn item. With none worn, or one already enchanted,
            // nothing is sent. The command counts scrolls from 1.
            if (Array.Find(Me.Bags.Worn, item => item?.Type == Witch.Scrolls[scroll]) is { IsEnchanted: false })
                Send<PlayerWitchEnchantItem>(scroll + 1, DragDropArea.Inventory);
        }
    }
}
