/*
 * Shows the contents last fetched into GameModel.PendingRewards, together with the message's
 * title, text and remaining time. Fill copies those contents into currentResources and
 * currentItems, ShowContents lays them out, and OnUpdate works out the button, hint and expiry
 * from the copies and from the message as the inbox holds it. The fetch therefore has to end
 * before Fill runs; with no contents to show, ObstacleTo keeps the button hidden. Claim sends the
 * request for that same message.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A reward in its opened parcel, and the button that takes it out.</summary>
public sealed class PendingRewardsMessagePresenter : MessagePresenter
{
    const int MostResources = 6;
    const float SingleScale = 1.5f;

    [Bound] KestroText pendingSubjectText = null!;
    [Bound] KestroText descriptionText = null!;
    [Bound] KestroText hintText = null!;
    [Bound] KestroText expiredateText = null!;
    [Bound] RewardGrid rewardResourceList = null!;
    [Bound] RewardGrid rewardItemList = null!;
    [Bound] SceneObject rewardSeparatorImage = null!;
    [Bound] SceneObject singleRewardBackground = null!;
    [Bound] KestroButton claimButton = null!;

    Reward[] currentResources = [];
    Item[] currentItems = [];

    static float CrowdedScale => ScreenManager.IsPortrait ? 0.92f : 0.85f;
    static float PictureScale => ScreenManager.IsPortrait ? 1.28f : 1;

    protected override int[] SystemIdResponsibilities =>
    [
        (int)RewardMessageType.Coupon, (int)RewardMessageType.PaymentPackage, (int)RewardMessageType.Twitch, (int)RewardMessageType.CircusDaily,
        (int)RewardMessageType.CircusFinal, (int)RewardMessageType.GenericReward, (int)RewardMessageType.WorldBoss,
    ];

    /// <summary>As the inbox has it now: the world may tell of a claim whose own answer was lost.</summary>
    PendingRewardsMessage? Reward => GameModel.Messages.GetMessageFromID(Message?.ID ?? 0) as PendingRewardsMessage;

    public void Claim()
    {
        // The reward is looked up at the click, so nothing is sent for one that has left the
        // inbox.
        if (Reward is { } reward) claimButton.Send(new PendingRewaredClaimAction(reward.ID, () => SoundPlayer.LoadAndPlay("sounds/misc/jingle")));
    }

    protected override void Fill(Message message)
    {
        if (message is not PendingRewardsMessage reward)
        {
            Log.Error("Message has to be of type PendingMessageReward");
            Hide();
            return;
        }
        pendingSubjectText.Text = PendingRewardTexts.Title(reward, highlight: name => name.MakeYellow());
        descriptionText.Text = PendingRewardTexts.Description(reward, GameModel.Server.ToLocalDateTime(reward.BoughtTime));
        // Resources after the sixth are dropped here, so the layout and the obstacle check count
        // at most six; items are not cut.
        currentResources = [.. GameModel.PendingRewards.PendingRewardRessources.Take(MostResources).Select(pair => new Reward(pair.Key, pair.Value))];
        currentItems = GameModel.PendingRewards.RewardItems;
        ShowContents(maySingleOut: reward.RewardMessageType is RewardMessageType.PaymentPackage or RewardMessageType.Twitch or RewardMessageType.GenericReward);
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        // Once the message has left the inbox, the last texts and button state simply stay.
        if (Reward is not { } reward) return;
        bool isClaimed = reward.PendingRewardStatus == PendingRewardStatus.ReadClaimed;
        // A claimed reward has no obstacle, so its hint is blank, and the button needs its own
        // test for isClaimed.
        string obstacle = isClaimed ? "" : ObstacleTo(reward);
        claimButton.Object.Active = !isClaimed && obstacle == "";
        hintText.Text = obstacle;
        double left = reward.DeleteDate - GameModel.Server.EstimatedServerTime;
        // The remaining time is tested first, so with less than 1 left even a claimed reward shows
        // no text.
        expiredateText.Text = left < 1 ? ""
            : isClaimed ? LocaProvider.Localize("gt_claimed_reward").MakeYellow()
            : LocaProvider.Localize("claimable_for", TimeLocaHelper.LocalizeDuration(left).MakeYellow());
    }

    void ShowContents(bool maySingleOut)
    {
        bool isSingle = maySingleOut && currentResources.Length + currentItems.Length == 1;
        singleRewardBackground.Active = isSingle;
        rewardSeparatorImage.Active = currentResources.Length > 0 && currentItems.Length > 0;
        rewardResourceList.Object.Active = currentResources.Length > 0;
        rewardItemList.Object.Active = currentItems.Length > 0;
        rewardResourceList.ShowRewards(currentResources, scaleFactor: PictureScale);
        rewardItemList.ShowItemRewards(currentItems, PictureScale);
        float scale = isSingle ? SingleScale : CrowdedScale;
        float above = Fit(rewardResourceList, scale);
        float below = Fit(rewardItemList, scale);
        // Centres both grids as one block around zero. With above = 200 and below = 100 the line
        // lies at -50 and the resources are anchored 200 higher, at 150; the whole 300 then
        // reaches from 150 down to -150. A hidden grid counts as 0.
        var line = new Vector2(0, (below - above) / 2);
        rewardResourceList.Rect.AnchoredPosition = line + new Vector2(0, above);
        rewardItemList.Rect.AnchoredPosition = rewardSeparatorImage.Rect.AnchoredPosition = line;
    }

    /// <summary>Makes a grid as high as its rewards, and returns that height.</summary>
    static float Fit(RewardGrid grid, float scale)
    {
        // The content's height is taken as that of the crowded scale and converted: in portrait a
        // single reward grows by 1.5 / 0.92, so 92 becomes 150, while crowded rewards keep their
        // height. Needs the grid's Active flag and rewards to be set beforehand.
        float height = grid.Object.Active ? grid.ScrollRect.Content.Size.Y * scale / CrowdedScale : 0;
        grid.ScaleRewards(scale);
        grid.Rect.SetSize(1, height);
        grid.ScrollRect.Content.AnchoredPosition = default;
        return height;
    }

    /// <summary>Why it cannot be claimed now; empty if it can.</summary>
    string ObstacleTo(PendingRewardsMessage reward)
    {
        // The first obstacle found is the one shown. Unknown contents come first because the later
        // checks read them. A reward without items passes the storage check even with no free
        // slot, since 0 < 0 is false.
        if (currentResources.Length + currentItems.Length == 0) return LocaProvider.Localize("mail_reward_unknown");
        if (GameModel.Players.Own.OwnInventory.FreeStorageSlots < currentItems.Length) return LocaProvider.Localize("inventory_full");
        bool waitsForWorldBoss = reward.RewardMessageType is RewardMessageType.Coupon or RewardMessageType.PaymentPackage && !GameModel.WorldBoss.HasJoinedEvent
            && currentResources.Any(resource => resource.Type is RewardType.WorldBossCatalysts or RewardType.WorldBossBanners);
        return waitsForWorldBoss ? LocaProvider.Localize("pending_event_reward_blocked", LocaProvider.Localize("wb_event_name")) : "";
    }
}
