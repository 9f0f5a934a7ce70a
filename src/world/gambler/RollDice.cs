namespace KestroGames.PracticeWorld;

/// <summary>Five dice, of which any may be thrown once more. Three equal ones win.</summary>
sealed class RollDice : Command
{
    const int Count = 5, WinningCount = 3, SoulsFace = 4;

    /// <summary>By face, from 1: what is won, and the day that multiplies it.</summary>
    static readonly (RewardType Type, SpecialSubEvent Day)[] prizes =
    [
        (RewardType.Gold, SpecialSubEvent.Gold), (RewardType.Stone, SpecialSubEvent.Fortress), (RewardType.Wood, SpecialSubEvent.Fortress),
        (RewardType.Souls, SpecialSubEvent.Underworld), (RewardType.Arcane, SpecialSubEvent.Blacksmith), (RewardType.Hourglass, SpecialSubEvent.Hourglass),
    ];

    public override void Run(Call call)
    {
        var skip = call.Enum<SkipFlag>(0);
        long[] kept = Enumerable.Range(1, Count).Select(call.Long).ToArray();
        var table = call.Me.Gambling;
        bool lying = table.Dice.Length > 0;
        // Whoever offers to pay, or has logged in since, does not know the dice that lie there: he gets to see them again for free.
        bool isSecond = kept.Any(face => face != 0) || (lying && skip == default && table.ShownTo == call.Session!.CryptoID);
        if (isSecond)
        {
            call.Refuse(!lying || kept.Where((face, die) => face != 0 && face != table.Dice[die]).Any());
            table.Dice = [.. kept.Select(face => face == 0 ? Throw(call) : face)];
        }
        else if (!lying) Begin(call, table, skip);
        table.ShownTo = call.Session!.CryptoID;
        call.Reply("dicestatus", Wire.Numbers(table.Dice));
        TellPrize(call, table.Dice, pays: isSecond);
        if (isSecond) table.Dice = [];
    }

    static void Begin(Call call, Gambling table, SkipFlag skip)
    {
        call.Refuse(table.ThrowsLeft < 1);
        if (table.NextFreeThrow <= call.Now) table.NextFreeThrow = call.Now + Varnquist.Models.Tavern.DiceCooldownSeconds;
        else
        {
            call.PayForWait(skip, table.NextFreeThrow);
            call.Me.Report(TaskType.SkipDice);
        }
        table.ThrowsLeft--;
        call.Me.Report(TaskType.DiceRollsNormal);
        table.Dice = [.. Enumerable.Range(0, Count).Select(die => table.LoadedFace == 0 ? Throw(call) : Loaded(table.LoadedFace, die))];
        table.LoadedFace = 0;
    }

    static long Throw(Call call) => call.Random.Next(1, prizes.Length + 1);

    /// <summary>Three dice show the face, the others the two that follow it.</summary>
    static long Loaded(int face, int die) => die < WinningCount ? face : (face + die - WinningCount) % prizes.Length + 1;

    /// <summary>The face says what is won, and how many show it how much.</summary>
    static void TellPrize(Call call, long[] dice, bool pays)
    {
        var best = dice.GroupBy(face => face).MaxBy(group => group.Count())!;
        if (best.Count() < WinningCount) return;
        var me = call.Me;
        int level = call.Me.Character.Level;
        int size = best.Count() - WinningCount + 1;
        var (type, day) = prizes[best.Key - 1];
        bool isEpic = best.Key == SoulsFace && me.Celebrates(SpecialSubEvent.EpicGamble);
        long unit = best.Key switch { 1 => me.CoinsFor(Balance.WorkHour), 2 => level, 3 => 3 * level, 4 => level, 5 => 1 + level / 20, _ => 1 };
        long amount = isEpic ? 1 : size * size * unit * me.Times(day);
        call.Reply("dicereward", Wire.Numbers(best.Key - 1, amount));
        if (!pays) return;
        if (best.Count() == Count) me.Achievements.Count(AchievementType.GamblerDicesFiveOfAKind);
        if (isEpic) GiveEpic(me);
        else me.Give(new Reward(type, amount));
    }

    /// <summary>The client looks for it in the first slot of the backpack.</summary>
    static void GiveEpic(Hero me)
    {
        var epic = me.Loot.Epic();
        var backpack = me.Bags.Backpack;
        me.Bags.Store(epic);
        backpack[Array.IndexOf(backpack, epic)] = backpack[0];
        backpack[0] = epic;
        me.Report(new ItemGained(epic));
    }
}
