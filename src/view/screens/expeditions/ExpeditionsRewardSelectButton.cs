/*
 * Shows one reward with its picture, amount and tool tip, and passes a click on to the callback
 * given in SetReward. Until that call a click does nothing, and each further call replaces the
 * callback.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>One of the gifts at half-time.</summary>
public sealed class ExpeditionsRewardSelectButton : Component
{
    [Bound] Image rewardImage = null!;
    [Bound] SceneObject glow = null!;
    [Bound] ToolTip toolTip = null!;
    [Bound] KestroText amountText = null!;

    Action? onClicked;

    public void SetReward(Reward reward, Action select)
    {
        onClicked = select;
        RewardHelper.SetupReward(reward, rewardImage, amountText, shortText: true);
        ExpeditionsViewHelper.SetExpeditionsRewardTooltip(toolTip, reward);
    }

    public void SetGlow(bool isOn) => glow.Active = isOn;
    public void OnClicked() => onClicked?.Invoke();
}
