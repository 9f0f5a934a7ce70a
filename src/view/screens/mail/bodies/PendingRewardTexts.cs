/*
 * Words the title and description of a pending reward by its type. Title lets the caller decide
 * how the name within it is marked, while Description marks dates and names in yellow itself. Both
 * only build strings and keep no state.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What a reward is called, and what is said of where it comes from.</summary>
public static class PendingRewardTexts
{
    /// <summary>
    /// Serves both as the name that a reward is compared with and as the id of the text shown for
    /// it.
    /// </summary>
    const string DailyRewards = "daily_rewards_title";

    /// <param name="highlight">Marks the name within the title.</param>
    public static string Title(PendingRewardsMessage reward, Func<string, string> highlight)
    {
        // The name is read in two ways: a coupon's is shown as it is, hence escaped, while those
        // of Twitch and world boss rewards are text ids to be localized. The comparison with the
        // daily rewards is reached just by types not listed above it, and ignores case.
        return reward.RewardMessageType switch
        {
            RewardMessageType.Coupon => LocaProvider.Localize("pending_coupon_title", highlight(RichText.Escape(reward.Name))),
            RewardMessageType.PaymentPackage => LocaProvider.Localize("pending_payment_title"),
            RewardMessageType.Twitch => Named("pending_twitch_drop_title", reward.Name),
            RewardMessageType.CircusDaily => Named("pending_generic_credit_title", "pending_reason_daily_circus_ranking"),
            RewardMessageType.CircusFinal => Named("pending_generic_credit_title", "pending_reason_total_circus_ranking"),
            RewardMessageType.WorldBoss => Named("pending_generic_credit_title", reward.Name),
            _ when reward.Name.Equals(DailyRewards, StringComparison.OrdinalIgnoreCase) =>
                $"{LocaProvider.Localize("credit_note").WithColon()} {highlight(LocaProvider.Localize(DailyRewards))}",
            _ => LocaProvider.Localize("credit_note"),
        };

        // Localizes the name before it is highlighted, so that the marks surround the finished
        // text and not its id.
        string Named(string titleID, string nameID) => LocaProvider.Localize(titleID, highlight(LocaProvider.Localize(nameID)));
    }

    public static string Description(PendingRewardsMessage reward, DateTime bought)
    {
        string date = TimeLocaHelper.LocalizeMessageDateAndTime(bought).MakeYellow();
        // The heading for the contents, put last so that the list of what the reward holds can
        // follow it. Payment packages and Twitch drops go without it.
        string holds = LocaProvider.Localize("gt_chests_content").MakeYellow();
        // The date appears for coupons and payment packages; a generic reward gets the contents
        // heading alone, and types not named here get a general sentence before it.
        string[] lines = reward.RewardMessageType switch
        {
            RewardMessageType.Coupon => [LocaProvider.Localize("pending_coupon_text", date), holds],
            RewardMessageType.PaymentPackage =>
            [
                LocaProvider.Localize("pending_payment_name", LocaProvider.Localize(reward.Name).MakeYellow()),
                LocaProvider.Localize("pending_payment_time", date),
                LocaProvider.Localize("pending_payment_text"),
            ],
            RewardMessageType.Twitch => [LocaProvider.Localize("pending_twitch_drop_text")],
            RewardMessageType.GenericReward => [holds],
            _ => [LocaProvider.Localize("pending_generic_credit_text"), holds],
        };
        return string.Join('\n', lines);
    }
}
