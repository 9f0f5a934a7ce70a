/*
 * Checks the day's limits, collects the stake, settles the field and hands out what it holds. The
 * field comes from NextField if one is set, and from the weighted Draw otherwise. Run sends the
 * item field to WinItem and the second wheel's fruit field to WinFruit, since these answer with a
 * slot or a picture; for the others Prize works out a reward and Win gives it.
 */
namespace KestroGames.PracticeWorld;

/// <summary>One turn of the wheel. The answer names the field, and its amount, or the slot or picture of what was won.</summary>
sealed class WheelOfFortune : Command
{
    public const int Fields = 10, CoinsPerTurn = 10;

    const int FruitField = 3, ItemField = 5;

    /// <summary>In a thousand turns, by field.</summary>
    static readonly int[] odds = [40, 135, 90, 135, 90, 60, 90, 135, 90, 135];

    public override void Run(Call call)
    {
        var stake = call.Enum<WheelTurnType>(0);
        var me = call.Me;
        var wheel = call.Me.LuckyWheel;
        call.Refuse(wheel.TurnsToday >= wheel.MaxTurns, "no more turns today");
        call.Refuse(me.Bags.IsFull, "your backpack is full");
        // Only the first turn of a day can be free; the payment below then comes to nothing.
        call.Refuse(stake == WheelTurnType.FreeTurn && wheel.TurnsToday > 0);
        me.Purse.Pay(mushrooms: stake == WheelTurnType.UseMushroom ? 1 : 0, luckyCoins: stake == WheelTurnType.LuckyCoins ? CoinsPerTurn : 0);

        int field = wheel.NextField ?? Draw(call.Random);
        wheel.TurnsToday++;
        // A preset field serves a single turn; left standing, it would decide the following ones
        // too.
        wheel.NextField = null;
        me.Report(TaskType.WheelTurnNormal);
        long value = field == ItemField ? WinItem(me) : field == FruitField && wheel.IsSecond ? WinFruit(me) : Win(me, Prize(me, field));
        call.Reply("wheelresult", Wire.Numbers(field, value));
    }

    static int Draw(Random random)
    {
        int lot = random.Next(odds.Sum());
        // Takes share after share off the lot until it falls below 0: a lot of 180 becomes 140,
        // then 5, then -85, so field 2 wins. The lot is less than the sum of the shares, so a
        // field is always found.
        return Array.FindIndex(odds, share => (lot -= share) < 0);
    }

    static long WinItem(Hero me)
    {
        var item = me.Loot.Equipment(epics: me.Times(SpecialSubEvent.EpicGamble));
        me.Bags.Store(item);
        me.Report(new ItemGained(item));
        // Compares by reference to find this very item, not one that counts as equal. Slots are
        // told from 1.
        return 1 + Array.FindIndex(me.Bags.Backpack, stored => ReferenceEquals(stored, item));
    }

    static long WinFruit(Hero me)
    {
        int fruit = me.Realm.Random.Next(me.Purse.Fruits.Length);
        me.Give(new Reward(RewardType.Fruit1 + fruit, me.Times(SpecialSubEvent.PetDay)));
        // One offset picks both the reward type and the picture, so the two must follow the same
        // order of fruits.
        return Item.FirstFruit + fruit;
    }

    static long Win(Hero me, Reward prize)
    {
        me.Give(prize);
        return prize.Amount;
    }

    static Reward Prize(Hero me, int field)
    {
        int level = me.Character.Level;
        // Run has already taken out field 5, and field 3 on the second wheel. Of the fields that
        // Draw gives, only 9 reaches the last two arms: souls on the second wheel, gold on the
        // first.
        return (field, me.LuckyWheel.IsSecond) switch
        {
            (0, _) => new(RewardType.Mushrooms, 3),
            (1, true) => Heap(RewardType.Arcane, 2, SpecialSubEvent.Blacksmith),
            (1, _) => Heap(RewardType.Wood, 1, SpecialSubEvent.Fortress),
            (2, _) => Experience(minutes: 6),
            (3, _) => Heap(RewardType.Stone, 1, SpecialSubEvent.Fortress),
            (4, _) => Gold(minutes: 10),
            (6, _) => Heap(RewardType.Wood, 2, SpecialSubEvent.Fortress),
            (7, _) => Experience(minutes: 2),
            (8, _) => Heap(RewardType.Stone, 2, SpecialSubEvent.Fortress),
            (_, true) => Heap(RewardType.Souls, 2, SpecialSubEvent.Underworld),
            _ => Gold(minutes: 3),
        };

        Reward Heap(RewardType type, int size, SpecialSubEvent day) => new(type, Balance.Heap(type, level, size) * me.Times(day));
        Reward Gold(int minutes) => new(RewardType.Gold, me.CoinsFor(minutes) * me.Times(SpecialSubEvent.Gold));
        Reward Experience(int minutes) => new(RewardType.XP, me.ExperienceFor(minutes) * me.Times(SpecialSubEvent.XP));
    }
}
