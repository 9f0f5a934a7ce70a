/*
 * Opens one door of the login calendar per day. Run picks the door at index Opened, HandOver
 * applies it and returns the amount really given, and only then are Opened and NextDate moved on.
 * Counted turns a door's size into a reward by the hero's level.
 */
using static KestroGames.Varnquist.Models.DailyLoginRewardType;

namespace KestroGames.PracticeWorld;

/// <summary>Opens the next door of the login calendar.</summary>
sealed class PlayerOpenCalender : Command
{
    const int RunePercentPerSize = 5;

    public override void Run(Call call)
    {
        var me = call.Me;
        var calendar = call.Me.LoginCalendar;
        // Refused while no daily task list has been made, or until the midnight set by the last
        // opening.
        call.Refuse(me.Tasks.Daily == null || calendar.NextDate > call.Now);
        // Opened is the index of the next door, so it must be below the number of doors;
        // LoginCalendar.Settle sets it back to 0 after the last one.
        var door = calendar.Doors.ElementAt(calendar.Opened);
        long amount = HandOver(me, door);
        calendar.Opened++;
        calendar.NextDate = call.Realm.Midnight;
        call.Reply("calenderreward", Wire.Raw(FormattableString.Invariant($"{(int)door.Type}/{amount}")));
    }

    /// <returns>The true amount.</returns>
    static long HandOver(Hero me, DailyLoginReward door)
    {
        var character = me.Character;
        switch (door.Type)
        {
            // The distance from the first bonus type is the attribute's index, so both must keep
            // the same order.
            case >= AttributBonusStrength and <= AttributBonusLuck: character.Attribute[door.Type - AttributBonusStrength] += door.Amount; break;
            case LevelUp: character.Learn(Balance.ExperienceFor(character.Level)); break;
            case LifePotion: me.Bags.Store(PotionKinds.Make(PotionKinds.LifePotion, character.Level)); break;
            case >= StrengthPotion and <= LuckPotion:
                me.Bags.Store(PotionKinds.Make(PotionKinds.Of((AttributeType)(door.Type - StrengthPotion), PotionSize.Big), character.Level));
                break;
            case Runes:
                me.Manager.GrowRunes(RunePercentPerSize * door.Amount);
                // The reply needs percent here, not the door's size: size 2 gives 10.
                return RunePercentPerSize * door.Amount;
            default:
                var reward = Counted(door, me);
                me.Give(reward);
                return reward.Amount;
        }
        return door.Amount;
    }

    /// <summary>
    /// The last arm takes whatever is left as fruit: FruitType3 lies two after FruitType1 and so
    /// gives Fruit1 + 2. A new kind of door needs an arm of its own above it.
    /// </summary>
    static Reward Counted(DailyLoginReward door, Hero me) => door.Type switch
    {
        Gold => new(RewardType.Gold, me.CoinsFor(5 * door.Amount)),
        XP => new(RewardType.XP, me.ExperienceFor(5 * door.Amount)),
        Mushrooms => new(RewardType.Mushrooms, door.Amount),
        Wood => Material(RewardType.Wood, door, me),
        Stone => Material(RewardType.Stone, door, me),
        Souls => Material(RewardType.Souls, door, me),
        Arcane => Material(RewardType.Arcane, door, me),
        Hourglass => new(RewardType.Hourglass, door.Amount),
        _ => new(RewardType.Fruit1 + (door.Type - FruitType1), door.Amount),
    };

    static Reward Material(RewardType type, DailyLoginReward door, Hero me) => new(type, Balance.Heap(type, me.Character.Level, door.Amount));
}
