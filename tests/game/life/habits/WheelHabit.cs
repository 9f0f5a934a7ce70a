using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Takes the free turn, and as many as his lucky coins pay.</summary>
sealed class WheelHabit(DailyPlayer player) : Habit(player)
{
    public override void Visit()
    {
        var wheel = Me.LuckyWheel;
        if (wheel.TurnsToday == 0) Send<WheelOfFortune>(WheelTurnType.FreeTurn);
        while (wheel.TurnsToday < wheel.MaxTurns && Purse.LuckyCoins >= WheelOfFortune.CoinsPerTurn && !Me.Bags.IsFull)
            Send<WheelOfFortune>(WheelTurnType.LuckyCoins);
    }
}
