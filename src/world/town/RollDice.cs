namespace KestroGames.PracticeWorld;

/// <summary>Five dice, of which any may be thrown once more. Three equal ones win.</summary>
sealed class RollDice : Command
{
    const int Count = 5, WinningCount = 3;

    public override void Run(Call call)
    {
        var table = call.Me.Gambling;
        var kept = Enumerable.Range(1, Count).Select(call.Long).ToArray();
        var isFirst = table.Dice.Length == 0;
        if (isFirst) Begin(call, table);
        else
        {
            call.Refuse(kept.Where((face, die) => face != 0 && face != table.Dice[die]).Any());
            table.Dice = [.. kept.Select(face => face == 0 ? Throw(call) : face)];
        }
        call.Reply("dicestatus", Wire.Numbers(table.Dice));
        if (isFirst) return;
        Reward(call, table.Dice);
        table.Dice = [];
    }

    static void Begin(Call call, Gambling table)
    {
        call.Refuse(table.ThrowsLeft < 1);
        if (table.NextFreeThrow <= call.Now) table.NextFreeThrow = call.Now + Varnquist.Models.Tavern.DiceCooldownSeconds;
        else
        {
            call.Refuse(call.Int(0) == 0);
            call.PayForWait(call.Int(0), table.NextFreeThrow);
        }
        table.ThrowsLeft--;
        table.Dice = [.. Enumerable.Range(0, Count).Select(_ => Throw(call))];
    }

    static long Throw(Call call) => call.Random.Next(1, 7);

    /// <summary>The face says what is won, and how many show it how much.</summary>
    static void Reward(Call call, long[] dice)
    {
        var best = dice.GroupBy(face => face).MaxBy(group => group.Count())!;
        if (best.Count() < WinningCount) return;
        var (purse, level, size) = (call.Me.Purse, call.Me.Character.Level, best.Count() - WinningCount + 1);
        var amount = size * size * (best.Key switch { 1 => Balance.WagePerHour(level), 2 => level, 3 => 3 * level, 4 => level, 5 => 1 + level / 20, _ => 1 });
        switch (best.Key)
        {
            case 1: purse.Coins += amount; break;
            case 2: purse.Stone += amount; break;
            case 3: purse.Wood += amount; break;
            case 4: purse.Souls += amount; break;
            case 5: purse.Arcane += amount; break;
            case 6: purse.Hourglasses += amount; break;
        }
        call.Reply("dicereward", Wire.Numbers(best.Key - 1, amount));
    }
}
