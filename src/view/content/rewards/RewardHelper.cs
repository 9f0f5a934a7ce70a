/*
 * Puts rewards on screen by asking the view data of their type for icon, amount text, name and
 * description. The overloads that take a Reward unpack its type and amount and pass them to those
 * that take both separately, so changed behaviour belongs in the latter. DataOf is the single way
 * to the library here and gives an empty entry for unknown types, so no method checks for null.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Shows rewards: their icons, amounts, names and tool tips.</summary>
public static partial class RewardHelper
{
    /// <summary>
    /// Distance before scaling; GetRewardIdentation multiplies it by the rich text scale.
    /// </summary>
    const float LineIndent = 20;

    /// <summary>Fills a row of slots and hides those that are left over. Tells how many are shown.</summary>
    public static int SetupRewards(IReadOnlyList<Image> rewardIcons, IReadOnlyList<KestroText> amountTexts, IReadOnlyList<Reward>? rewards,
        Color textColor, bool shortText = false)
    {
        if (rewards == null || rewards.Count == 0) return 0;
        // A slot needs an icon and a text, so the shorter list decides.
        int slots = Math.Min(rewardIcons.Count, amountTexts.Count);
        for (int i = 0; i < slots; i++)
        {
            bool isUsed = i < rewards.Count;
            if (isUsed)
            {
                SetupReward(rewards[i], rewardIcons[i], amountTexts[i], shortText);
                // Set after SetupReward, so the given colour is the one that remains.
                amountTexts[i].Color = textColor;
            }
            // Icon and text are switched together, which also shows slots again that an earlier,
            // shorter list had hidden.
            rewardIcons[i].Object.Active = amountTexts[i].Object.Active = isUsed;
        }
        // With 4 slots, 6 rewards give 4 and 2 rewards give 2; rewards beyond the last slot are
        // not shown.
        return Math.Min(slots, rewards.Count);
    }

    public static void SetupReward(RewardType type, long amount, Image icon, KestroText text, bool shortText = false, float iconScaleFactor = 1)
    {
        SetRewardIcon(type, amount, icon, iconScaleFactor);
        SetAmountText(type, amount, text, shortText);
    }

    public static void SetupReward(Reward reward, Image icon, KestroText text, bool shortText = false) =>
        SetupReward(reward.Type, reward.Amount, icon, text, shortText);

    public static void SetRewardIcon(RewardType rewardType, long amount, Image rewardImage, float scaleFactor = 1) =>
        DataOf(rewardType).SetRewardIcon(amount, rewardImage, scaleFactor);
    public static void SetRewardIcon(Reward reward, Image rewardImage, float scaleFactor = 1) =>
        SetRewardIcon(reward.Type, reward.Amount, rewardImage, scaleFactor);

    public static void SetAmountText(RewardType type, long amount, KestroText text, bool shorten = false) =>
        text.Text = DataOf(type).GetRewardAmountText(amount, shorten);
    public static void SetRewardText(Reward reward, KestroText text, bool shorten = false) => SetAmountText(reward.Type, reward.Amount, text, shorten);

    /// <summary>The amount behind its icon, also for nothing.</summary>
    public static string GetLocalizedAmountText(RewardType type, long amount) => DataOf(type).LocalizeAmount(amount, showZero: true, useSpacingTag: true);
    public static string GetLocalizedAmountText(Reward reward) => GetLocalizedAmountText(reward.Type, reward.Amount);

    /// <summary>
    /// Joins the texts without a separator, so the spacing comes from GetLocalizedAmountText.
    /// Rewards with an amount of zero appear too, and an empty sequence clears the text.
    /// </summary>
    public static void SetConcatenatedLocalizedAmountText(KestroText rewardText, IEnumerable<Reward> rewards, Color textColor)
    {
        rewardText.Text = string.Concat(rewards.Select(GetLocalizedAmountText));
        rewardText.Color = textColor;
    }

    /// <summary>Shows an item's own picture as reward.</summary>
    public static void SetItemImage(Item item, Image icon, float scaleFactor = 1)
    {
        // The default sprite replaces the former picture of a reused icon before the item's own is
        // loaded. The scale is set, not multiplied, so repeated calls do not add up.
        icon.Sprite = SpriteProvider.DefaultSprite;
        icon.Rect.LocalScale = new(scaleFactor);
        ItemSprites.LoadItem(icon, item.Identifier);
    }

    public static string GetRewardName(RewardType rewardType, long amount) => DataOf(rewardType).GetLocalizedName(amount);
    public static string GetRewardDescription(RewardType rewardType, long amount) => DataOf(rewardType).GetLocalizedDescription(amount);
    public static string GetTextIcon(RewardType rewardType) => DataOf(rewardType).TextIcon;

    /// <summary>
    /// Unknown types are logged by the library on each call, so one reward can cause several
    /// warnings.
    /// </summary>
    static IResourceViewData DataOf(RewardType type) => ResourceViewDataLibrary.GetResourceViewData(type);
}
