/*
 * Shows one step of the boss's reward ladder as a lamp, a percentage and an icon. SetupReward puts
 * it into the dark state, and UpdateState then lights it and lets the icon pulse. Both switch the
 * lamp through ShowLamp, and the glow it sets is also what IsLit reads.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>One step of the ladder of the boss's rewards, with a lamp that lights when it is reached. The last one holds a chest.</summary>
public sealed class CircusBossRewardEntry : Component
{
    const float PulseScale = 1.1f, PulseSeconds = 0.1f;

    static readonly Vector2 darkLamp = new(50, 30), litLamp = new(90, 50);

    [Bound] Image lampImage = null!;
    [Bound] Image rewardIcon = null!;
    [Bound] SceneObject glow = null!;
    [Bound] KestroText percentageText = null!;

    public bool IsLit => glow.Active;

    /// <param name="reward">Null where the server named none.</param>
    public void SetupReward(CircusRewardsSprites sprites, Reward? reward, int percentage, bool isLastReward)
    {
        // Finishes a running pulse first, so that the icon does not keep a scale from the middle
        // of it.
        ResetAnimation();
        ShowLamp(sprites, isLit: false);
        percentageText.Text = percentage.ToPercentString(signed: false);
        // The last step shows its chest even when no reward was named, and in place of one that
        // was.
        rewardIcon.Object.Active = isLastReward || reward != null;
        if (isLastReward) rewardIcon.Sprite = sprites.RewardChestClosed;
        else if (reward is { } shown) RewardHelper.SetRewardIcon(shown, rewardIcon);
    }

    public void UpdateState(CircusRewardsSprites sprites, bool isLastReward)
    {
        ShowLamp(sprites, isLit: true);
        if (isLastReward) rewardIcon.Sprite = sprites.RewardChestOpen;
        // Two yoyo loops grow the icon by a tenth and shrink it back, 0.2 seconds in all. The
        // target lets ResetAnimation find the tween. The scale is relative to the current one, so
        // a pulse should start from rest.
        rewardIcon.Rect.ScaleTo(rewardIcon.Rect.LocalScale * PulseScale, PulseSeconds).SetLoops(2, Loop.Yoyo).SetTarget(this);
    }

    public void ResetAnimation() => Tween.CompleteAll(this);

    void ShowLamp(CircusRewardsSprites sprites, bool isLit)
    {
        glow.Active = isLit;
        lampImage.Sprite = isLit ? sprites.RewardLampOn : sprites.RewardLampOff;
        lampImage.Rect.SetSize(isLit ? litLamp : darkLamp);
        percentageText.Color = isLit ? ColorProvider.FontColors.White : ColorProvider.FontColors.Default;
    }
}
