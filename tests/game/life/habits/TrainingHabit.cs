/*
 * Spends coins on attributes, one purchase at a time, until the next one would cut into the
 * savings.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Buys the attribute that is cheapest for its use, and keeps some gold for buildings and wares.</summary>
sealed class TrainingHabit(DailyPlayer player) : Habit(player)
{
    const int SavedQuestMinutes = 40, FirstSavingLevel = 10;

    public override void Visit()
    {
        long[] bought = Me.Character.Bought;
        long[] uses = Foes.TypicalAttributes(Me.Character.Class, Level);
        double savings = Level < FirstSavingLevel ? 0 : SavedQuestMinutes * Balance.QuestMinuteCoins(Level);
        while (true)
        {
            // The price is divided by the cube of the use, so 80 coins at use 2 (80 / 8 = 10) beat
            // 20 coins at use 1 (20).
            int attribute = Enumerable.Range(0, bought.Length).MinBy(index => Price(index) / Math.Pow(uses[index], 3));
            if (Purse.Coins - Price(attribute) < savings) return;
            Send<PlayerAttributIncrease>(attribute + 1);
        }

        long Price(int attribute) => PriceCalculations.CalculateAttributeBoostPrice((int)bought[attribute]);
    }
}
