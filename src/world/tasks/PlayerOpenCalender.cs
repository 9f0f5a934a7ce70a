using static KestroGames.Varnquist.Models.DailyLoginRewardType;

namespace KestroGames.PracticeWorld;

/// <summary>Opens the next door of the login calendar.</summary>
sealed class PlayerOpenCalender : Command
{
    const int RunePercentPerSize = 5;

    public override void Run(Call call)
    {
        var (me, calendar) = (call.Me, call.Me.LoginCalendar);
        call.Refuse(me.Tasks.Daily == null || calendar.NextDate > call.Now);
        var door = calendar.Doors.ElementAt(calendar.Opened);
        var amount = HandOver(me, door);
        (calendar.Opened, calendar.NextDate) = (calendar.Opened + 1, call.Realm.Midnight);
        call.Reply("calenderreward", Wire.Raw(FormattableString.Invariant($"{(int)door.Type}/{amount}")));
    }

    /// <returns>The true amount.</returns>
    static long HandOver(Hero me, DailyLoginReward door)
    {
        var character = me.Character;
        switch (door.Type)
        {
            case >= AttributBonusStrength and <= AttributBonusLuck: character.Attribute[door.Type - AttributBonusStrength] += door.Amount; break;
            case LevelUp: character.Learn(Balance.ExperienceFor(character.Level)); break;
            case LifePotion: me.Bags.Store(PotionKinds.Make(PotionKinds.LifePotion, character.Level)); break;
            case >= StrengthPotion and <= LuckPotion:
                me.Bags.Store(PotionKinds.Make(PotionKinds.Of((AttributeType)(door.Type - StrengthPotion), PotionSize.Big), character.Level));
                break;
            case Runes:
                me.Manager.GrowRunes(RunePercentPerSize * door.Amount);
                return RunePercentPerSize * door.Amount;
            default:
                var reward = Counted(door, character.Level);
                me.Give(reward);
                return reward.Amount;
        }
        return door.Amount;
    }

    static Reward Counted(DailyLoginReward door, int level) => door.Type switch
    {
        Gold => new(RewardType.Gold, (long)(5 * door.Amount * Balance.QuestMinuteCoins(level))),
        XP => new(RewardType.XP, 5 * door.Amount * Balance.QuestMinuteExperience(level)),
        Mushrooms => new(RewardType.Mushrooms, door.Amount),
        Wood => Material(RewardType.Wood, door, level),
        Stone => Material(RewardType.Stone, door, level),
        Souls => Material(RewardType.Souls, door, level),
        Arcane => Material(RewardType.Arcane, door, level),
        Hourglass => new(RewardType.Hourglass, door.Amount),
        _ => new(RewardType.Fruit1 + (door.Type - FruitType1), door.Amount),
    };

    static Reward Material(RewardType type, DailyLoginReward door, int level) => new(type, Balance.Heap(type, level, door.Amount));
}
