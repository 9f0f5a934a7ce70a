/*
 * Draws one level of a round's progress from the values its owner passes in. The owner sets both
 * background sprites before it calls UpdateRewardEntry, since they are read only during that call.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>One of the artists of a round, on the playbill.</summary>
public sealed class ProgressBarRewardEntry : Component
{
    const float WaitingAlpha = 0.85f;

    [Bound] Image backgroundImage = null!;
    [Bound] KestroText levelText = null!;
    [Bound] SceneObject checkIcon = null!;
    [Bound] SceneObject rewardIcon = null!;
    [Bound] SceneObject selectionIndicator = null!;

    public Sprite? ActiveBackground { get; set; }
    public Sprite? InactiveBackground { get; set; }

    public void UpdateRewardEntry(int level, bool isCurrentLevel, bool isCompleted, bool hasReward)
    {
        // Current and completed can both be true: such a level shows the check and the indicator,
        // but no reward icon, because completion hides it. A level that is neither gets the
        // inactive background and slightly transparent text.
        bool isReached = isCurrentLevel || isCompleted;
        levelText.Text = level.ToNumberString();
        levelText.Color = isReached ? ColorProvider.FontColors.White : ColorProvider.FontColors.Default.WithAlpha(WaitingAlpha);
        backgroundImage.Sprite = isReached ? ActiveBackground : InactiveBackground;
        checkIcon.Active = isCompleted;
        rewardIcon.Active = hasReward && !isCompleted;
        selectionIndicator.Active = isCurrentLevel;
    }
}
