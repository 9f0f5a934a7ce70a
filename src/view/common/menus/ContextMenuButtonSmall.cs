/*
 * Extends the base button with a picture whose material shows whether the entry is interactable.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>An action with a picture.</summary>
public sealed class ContextMenuButtonSmall : ContextMenuButton
{
    [Bound] Image icon = null!;

    public override void Setup(ContextEntry contextEntry)
    {
        base.Setup(contextEntry);
        icon.Sprite = contextEntry.Icon;
        icon.Material = contextEntry.Interactable ? MaterialProvider.DefaultUI : MaterialProvider.InactiveBlueDarker;
        if (toolTip == null) return;
        // Narrows what the base class set: a disabled entry keeps its tooltip only in the
        // blacksmith's upgrade context, and the text is set only then.
        toolTip.Enabled = contextEntry is { Interactable: false, ContextType: ItemEvaluationContext.BlacksmithUpgradeItem };
        if (toolTip.Enabled) toolTip.ToolTipTextID = contextEntry.TooltipText;
    }
}
