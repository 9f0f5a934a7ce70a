/*
 * Shows one chest with its required points, its rewards and whether it is open, closed or ready to
 * claim. Both public setup methods end in Show, which sets every visual from the preview and one
 * canClaim flag. Only SetupChestEntry can make the chest claimable, and it also stores the command
 * maker that a click uses.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A chest on the bar of the tasks. It jumps when it can be opened.</summary>
public sealed class ChestEntry : Component
{
    static readonly Color collectedTint = new(0.5f, 0.5f, 0.5f);

    [Bound] SceneObject rays = null!;
    [Bound] SceneObject chestBackground = null!;
    [Bound] SceneObject claimCompleted = null!;
    [Bound] Image icon = null!;
    [Bound] Sparkles stars = null!;
    [Bound] KestroText countText = null!;
    [Bound] KestroButton chestButton = null!;
    [Bound] ToolTip chestToolTip = null!;

    Func<ACommand>? claim;
    Sequence? pulseSequence;

    public Sprite? Sprite { set => icon.Sprite = value; }

    /// <param name="claimCommand">Makes what a click sends.</param>
    public void SetupChestEntry(int currentPoints, TaskRewardPreview preview, Func<ACommand> claimCommand)
    {
        claim = claimCommand;
        // With 50 points required, 50 are enough and 49 are not; a collected chest is never
        // claimable.
        Show(preview, canClaim: !preview.Collected && currentPoints >= preview.Required);
    }

    /// <summary>Keeps still, whatever the points are: they have yet to arrive.</summary>
    public void UpdateChestEntry(TaskRewardPreview preview) => Show(preview, canClaim: false);

    /// <summary>
    /// The claim is set by SetupChestEntry alone, which must have run before a click can get here.
    /// </summary>
    public void OnChestClicked() => chestButton.Send(claim!());

    protected override void OnDisabled() => StopJumping();

    void Show(TaskRewardPreview preview, bool canClaim)
    {
        countText.Text = preview.Required.ToNumberString();
        chestToolTip.GetText = () =>
            $"{LocaProvider.Localize("gt_chests_content")}<br><br>{string.Join("<br>", preview.Rewards.Select(RewardHelper.GetLocalizedAmountText))}";
        chestButton.Interactable = rays.Active = stars.Object.Active = canClaim;
        chestBackground.Active = !preview.Collected;
        claimCompleted.Active = preview.Collected;
        icon.Material = canClaim ? MaterialProvider.Glint : MaterialProvider.DefaultUI;
        icon.Color = preview.Collected ? collectedTint : Color.White;
        // The old pulse ends before a new one may start, or two sequences would scale the same
        // icon.
        StopJumping();
        if (!canClaim) return;
        // One round takes 0.4 + 0.4 + 0.2 + 0.2 = 1.2 seconds and repeats until StopJumping kills
        // it.
        pulseSequence = new Sequence()
            .Append(icon.Rect.ScaleTo(1.2f, 0.4).SetEase(Ease.OutSine))
            .Append(icon.Rect.ScaleTo(1, 0.4).SetEase(Ease.OutSine))
            .Append(icon.Rect.ScaleTo(1.1f, 0.2).SetEase(Ease.InExpo))
            .Append(icon.Rect.ScaleTo(1, 0.2).SetEase(Ease.InExpo))
            .SetLoops(-1);
    }

    void StopJumping()
    {
        // A killed sequence leaves the icon at whatever size it had reached, hence the reset to
        // one.
        pulseSequence?.Kill();
        icon.Rect.LocalScale = Vector3.One;
    }
}
