/*
 * Describes one action of a context menu as data, which ContextMenuButton copies to its label and
 * button.
 */
namespace KestroGames.Varnquist.View.Components;

public enum ContextMenuButtonType { None, Wide, Small, Large }

/// <summary>One action that a context menu offers.</summary>
public sealed class ContextEntry(string buttonCaption, Action? action, Color textColor)
{
    /// <summary>
    /// Read when an entry is constructed, so a change does not recolour existing ones.
    /// </summary>
    public static Color DefaultColor { get; set; } = ColorProvider.FontColors.Default;

    public ContextEntry(string buttonCaption, Action? action) : this(buttonCaption, action, DefaultColor) { }

    public string ButtonCaption { get; } = buttonCaption;
    public Action? Action { get; } = action;
    public Color TextColor { get; } = textColor;
    /// <summary>
    /// False until set, and the button then takes no clicks.
    /// </summary>
    public bool Interactable { get; set; }
    /// <summary>The first click only asks.</summary>
    public bool NeedsConfirmation { get; set; }
}
