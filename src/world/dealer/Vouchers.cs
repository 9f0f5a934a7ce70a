namespace KestroGames.PracticeWorld;

/// <summary>The codes that the films end on. Each lays a gift into the inbox, once for a character.</summary>
static class Vouchers
{
    /// <summary>One without a gift has expired.</summary>
    static readonly Dictionary<string, Reward[]> gifts = new()
    {
        [Commercial.StableCode] = [new(RewardType.Hourglass, 10), new(RewardType.Mushrooms, 3)],
        [Commercial.GamblerCode] = [new(RewardType.LuckyCoins, 30)],
        [Commercial.ToiletCode] = [new(RewardType.Mushrooms, 10)],
        ["LASTYEAR"] = [],
    };

    public static void Redeem(Hero me, string typed)
    {
        string code = typed.Trim().ToUpperInvariant();
        if (!gifts.TryGetValue(code, out var gift)) throw new Refusal("unknown code");
        if (gift.Length == 0) throw new Refusal("expired");
        if (!me.Custom.Vouchers.Add(code)) throw new Refusal("already used");
        me.Mail.Reward(RewardMessageType.Coupon, gift, name: code);
    }
}
