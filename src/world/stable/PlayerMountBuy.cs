/*
 * Leases a mount for fourteen days after payment, and adds gold where the tier carries a reward.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerMountBuy : Command
{
    const int Lease = 14 * Balance.Day;

    public override void Run(Call call)
    {
        var character = call.Me.Character;
        int chosen = call.Int(0);
        var mount = StableMounts.Tiers.FirstOrDefault(tier => tier.Tier == chosen);
        // Unknown tiers and those below the present mount are refused; the same tier may be leased
        // again.
        call.Refuse(mount == null || mount.Tier < character.Mount);
        call.Pay(mount.Coins, mount.Mushrooms);
        character.Lease(mount.Tier, Lease);
        if (mount.HasReward) call.Me.Give(new Reward(RewardType.Gold, PriceCalculations.GetEnvironmentReward(character.Level)));
        call.Me.Report(TaskType.BuyMount);
    }
}
