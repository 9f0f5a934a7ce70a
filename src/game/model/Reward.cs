/*
 * Joins a reward's kind with an amount, which counts as fixed unless the caller says otherwise.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>A reward of one kind.</summary>
public readonly record struct Reward(RewardType Type, RewardAmountType AmountType, long Amount)
{
    public Reward(RewardType type, long amount) : this(type, RewardAmountType.Fixed, amount) { }
}
