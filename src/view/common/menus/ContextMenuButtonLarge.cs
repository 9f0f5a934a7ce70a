/*
 * Extends the base button with a picture, a description and a counter of remaining uses. Setup
 * lets the base class fill the title and the button first, then adjusts colours to whether the
 * entry is interactable.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>An action with a picture, what it costs or gives, and how often it is left.</summary>
public sealed class ContextMenuButtonLarge : ContextMenuButton
{
    static readonly Color offFrame = new(0.5f, 0.5f, 0.5f);

    [Bound] Image iconFrame = null!;
    [Bound] Image iconGlow = null!;
    [Bound] Image icon = null!;
    [Bound] KestroText descriptionLabel = null!;
    [Bound] KestroText actionAmountLabel = null!;

    public override void Setup(ContextEntry contextEntry)
    {
        base.Setup(contextEntry);
        bool on = contextEntry.Interactable;
        // The entry's own colour goes to the description here, so an enabled title returns to the
        // default, while a disabled one keeps the colour the base gave it.
        if (on) titelLabel.Color = ContextEntry.DefaultColor;
        icon.Sprite = contextEntry.Icon;
        icon.Color = on ? Color.White : ColorProvider.IconGrey;
        iconFrame.Color = on ? Color.White : offFrame;
        iconGlow.Color = on ? ColorProvider.GlowEnabled : ColorProvider.GlowDisabled;
        descriptionLabel.Text = contextEntry.AdditionalText;
        descriptionLabel.Color = contextEntry.TextColor;

        int left = contextEntry.ActionCurrentAmount;
        int most = contextEntry.ActionMaxAmount;
        // A maximum of 0 means no limit, so the counter is hidden.
        actionAmountLabel.Object.Active = most >= 1;
        // With 2 of 5 left, the 2 is white before "/5"; at 5 of 5 it keeps the label's colour.
        if (most >= 1) actionAmountLabel.Text = $"{(left == most ? $"{left}" : $"{left}".MakeWhite())}/{most}";
    }
}
