/*
 * Shows the fight chest as a button with its tooltip, amount and shaking. Setup reads the chest's
 * sprites from loaded content, so that has to be there first; SetAmount and UpdateShake then
 * follow the caller's state.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The chest on the fight screen, which rumbles while there is something in it.</summary>
public sealed class WbFightRewardChestView : Component
{
    [Bound] Image chestButtonIcon = null!;
    [Bound] SceneObject amountBadge = null!;
    [Bound] KestroText chestButtonAmountText = null!;

    public void Setup()
    {
        chestButtonIcon.Sprite = WbChest.Fight.Sprites.Closed;
        WbChest.Fight.SetupChestToolTip(Get<ToolTip>()!);
    }

    public void SetAmount(long chestAmount)
    {
        // At zero the button is disabled and the badge hidden.
        Get<KestroButton>()!.Interactable = amountBadge.Active = chestAmount > 0;
        chestButtonAmountText.Text = chestAmount.ToNumberString();
    }

    public void UpdateShake(bool shake)
    {
        if (shake) ChestEffects.ClosedChestShake(chestButtonIcon, ChestEffects.GetRumbleSound());
        else ChestEffects.ResetImage(chestButtonIcon);
    }
}
