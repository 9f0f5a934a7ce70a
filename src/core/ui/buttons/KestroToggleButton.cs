/*
 * Flips a flag on each click and, while it is set, withholds enter and exit from the base button,
 * so that leaving does not clear the highlight.
 */
namespace KestroGames.Core.UI;

/// <summary>Keeps a selected look after a click, until the next one.</summary>
public class KestroToggleButton : KestroButton
{
    bool isSelected;

    public bool IsSelected
    {
        get => isSelected;
        set
        {
            isSelected = value;
            // Setting false changes only the flag; ResetButton also removes the sprite.
            if (value) DoKestroTransition(SelectionState.Highlighted);
        }
    }

    public void ResetButton()
    {
        isSelected = false;
        if (Image != null) Image.OverrideSprite = null;
    }

    public override void OnPointerClick(PointerEvent e)
    {
        isSelected = !isSelected;
        base.OnPointerClick(e);
    }

    public override void OnPointerEnter(PointerEvent e)
    {
        if (!isSelected) base.OnPointerEnter(e);
    }

    public override void OnPointerExit(PointerEvent e)
    {
        if (!isSelected) base.OnPointerExit(e);
    }
}
