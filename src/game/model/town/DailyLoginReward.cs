/*
 * Pairs a reward type with an amount; Undefined equals default, amount 0.
 */
namespace KestroGames.Varnquist.Models;

public readonly record struct DailyLoginReward(DailyLoginRewardType Type, int Amount)
{
    public static readonly DailyLoginReward Undefined = default;
}
