/*
 * Switches a highlight by the component's type: LightFxHover is shown or hidden, HighlightedImage
 * gets its flag, and another Image is enabled or disabled. Anything else, null included, only logs
 * a warning.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Lights up a part of a building, or ends that.</summary>
public sealed class HighlightComponentCommand(Component? highlightComponent, bool setHighlighted, Color? highlightColor = null) : AUIAction
{
    protected override void DoExecute()
    {
        if (highlightComponent is LightFxHover light)
        {
            if (setHighlighted) light.Show();
            else light.Hide();
            return;
        }
        if (highlightComponent is not Image image)
        {
            Log.Warning($"Cannot handle highlighting for building component {highlightComponent?.Object.Name}!");
            return;
        }
        // Without a given color the image keeps its own; LightFxHover has returned before this.
        image.Color = highlightColor ?? image.Color;
        if (image is HighlightedImage highlighted) highlighted.Highlighted = setHighlighted;
        else image.Enabled = setHighlighted;
        image.MarkDirty();
    }
}
