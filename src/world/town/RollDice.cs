/*
 * Plays a dice game over two calls, with the dice on the table telling which one it is. An empty
 * table means a first throw, which uses up one of the day's throws and leaves five dice lying. The
 * next call throws the chosen dice again, pays out and clears the table for a new game.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Five dice, of which any may be thrown once more. Three equal ones win.</summary>
sealed class RollDice : Command
{
    const int Count = 5, WinningCount = 3;

    /// <summary>By face, from 1.</summary>
    static readonly RewardType[] prizes = [RewardType.Gold, RewardType.Stone, RewardType.Wood, RewardType.Souls, RewardType.Arcane, RewardType.Hourglass];

    public override void Run(Call call)
    {
        var (skip, kept) = (call.Enum<SkipFlag>(0), Enumerable.Range(1, Count).Select(call.Long).ToArray());
        var table = call.Me.Gambling;
        var isFirst = table.Dice.Length == 0;
        if (isFirst) Begin(call, table, skip);
        else
        {
            // A 0 asks for a new throw of that die, and any other face must match the one lying
            // there, so the client can't invent dice. With 3 3 5 1 3 on the table, 3 3 0 0 3 is
            // accepted.
            call.Refuse(kept.Where((face, die) => face != 0 && face != table.Dice[die]).Any());
            table.Dice = [.. kept.Select(face => face == 0 ? Throw(call) : face)];
        }
        call.Reply("dicestatus", Wire.Numbers(table.Dice));
        if (isFirst) return;
        PayOut(call, table.Dice);
        table.Dice = [];
    }

    static void Begin(Call call, Gambling table, SkipFlag skip)
    {
        call.Refuse(table.ThrowsLeft < 1);
        // The wait for the next free throw restarts only here; paying to skip leaves its time as
        // it was.
        if (table.NextFreeThrow <= call.Now) table.NextFreeThrow = call.Now + Varnquist.Models.Tavern.DiceCooldownSeconds;
        else
        {
            call.PayForWait(skip, table.NextFreeThrow);
            call.Me.Report(TaskType.SkipDice);
        }
        table.ThrowsLeft--;
        call.Me.Report(TaskType.DiceRollsNormal);
        table.Dice = [.. Enumerable.Range(0, Count).Select(_ => Throw(call))];
    }

    static long Throw(Call call) => call.Random.Next(1, 7);

    /// <summary>The face says what is won, and how many show it how much.</summary>
    static void PayOut(Call call, long[] dice)
    {
        // Of five dice only one face can show three times or more, so a tie for the largest group
        // never wins.
        var best = dice.GroupBy(face => face).MaxBy(group => group.Count())!;
        if (best.Count() < WinningCount) return;
        var (level, size) = (call.Me.Character.Level, best.Count() - WinningCount + 1);
        // The factor is 1, 4 or 9 for three, four or five equal dice. Four threes at level 50 give
        // 4 * 150 = 600 wood.
        var amount = size * size * (best.Key switch { 1 => Balance.WagePerHour(level), 2 => level, 3 => 3 * level, 4 => level, 5 => 1 + level / 20, _ => 1 });
        call.Me.Give(new Reward(prizes[best.Key - 1], amount));
        call.Reply("dicereward", Wire.Numbers(best.Key - 1, amount));
    }
}
