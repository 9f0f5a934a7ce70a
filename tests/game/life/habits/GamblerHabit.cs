using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Throws the dice when that is free, and keeps the most frequent face.</summary>
sealed class GamblerHabit(DailyPlayer player) : Habit(player)
{
    public override void Visit()
    {
        var table = Me.Gambling;
        if (!Me.Unlocks.Has(UnlockType.DiceGame) || table.ThrowsLeft == 0 || table.NextFreeThrow > Now) return;
        Send<RollDice>(SkipFlag.None);
        long kept = table.Dice.CountBy(face => face).MaxBy(count => count.Value).Key;
        Send<RollDice>([SkipFlag.None, .. table.Dice.Select(face => face == kept ? face : 0)]);
    }
}
