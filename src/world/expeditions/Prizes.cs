using Rules = KestroGames.Varnquist.Models.Expeditions;

namespace KestroGames.PracticeWorld;

/// <summary>What a hero finds in an expedition's chests and is offered at its half-time: only what he can use.</summary>
sealed class Prizes(Hero me)
{
    const int ChestMinutes = 2, GiftMinutes = 4, LuckyCoins = 5, WoodPerLevel = 10, StonePerLevel = 3;

    /// <summary>Even a beginner's minute is worth some coins.</summary>
    const double LeastMinuteCoins = 8;

    int Level => me.Character.Level;

    /// <summary>The gold for so many minutes on foot, with everything that raises it.</summary>
    public long Coins(double minutes) =>
        me.QuestPay.Coins((long)(minutes * Math.Max(LeastMinuteCoins, Balance.QuestMinuteCoins(Level))) * me.Times(SpecialSubEvent.Gold));

    public long Experience(double minutes) =>
        me.QuestPay.Experience((long)Math.Max(1, minutes * Balance.QuestMinuteExperience(Level)) * me.Times(SpecialSubEvent.XP));

    public Reward[] Chest() => [new(RewardType.Gold, Coins(ChestMinutes)), Extras().Shuffled(me.Realm.Random).First()];

    public Reward[] Gifts() => [new(RewardType.Gold, Coins(GiftMinutes)), .. Extras().Shuffled(me.Realm.Random).Take(Rules.RewardSelectOptions - 1)];

    IEnumerable<Reward> Extras()
    {
        yield return new(RewardType.LuckyCoins, LuckyCoins);
        yield return new(RewardType.Hourglass, 1);
        if (Level < Restrictions.FortressUnlockLevel) yield break;
        yield return new(RewardType.Wood, Level * WoodPerLevel);
        yield return new(RewardType.Stone, Level * StonePerLevel);
        if (Level >= Restrictions.BlacksmithUnlockLevel) yield return new(RewardType.Metal, Level);
    }
}
