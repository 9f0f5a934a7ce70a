namespace KestroGames.Varnquist.View.Components;

/// <summary>One action that a context menu offers.</summary>
public sealed class ContextEntry(string buttonCaption, Action? action, Color textColor)
{
    /// <summary>That of other buttons.</summary>
    public static Color DefaultColor => KestroButton.StandardColor;

    public ContextEntry(string buttonCaption, Action? action) : this(buttonCaption, action, DefaultColor) { }

    /// <summary>For the menus of items, whose buttons have pictures.</summary>
    public ContextEntry(ContextMenuButtonType buttonType, ItemEvaluationContext type, bool interactable, Color textColor, Action? action, string titleText,
        string additionalText = "", Sprite? icon = null, int actionMaxAmount = 0, int actionCurrentAmount = 0, string tooltipText = "")
            : this(titleText, action, textColor)
    {
        ButtonType = buttonType;
        ContextType = type;
        Interactable = interactable;
        AdditionalText = additionalText;
        Icon = icon;
        ActionMaxAmount = actionMaxAmount;
        ActionCurrentAmount = actionCurrentAmount;
        TooltipText = tooltipText;
    }

    public string ButtonCaption { get; } = buttonCaption;
    public Action? Action { get; } = action;
    public Color TextColor { get; } = textColor;
    public ContextMenuButtonType ButtonType { get; }
    public ItemEvaluationContext ContextType { get; }
    public string AdditionalText { get; } = "";
    public Sprite? Icon { get; }
    /// <summary>How often a day; 0 is without limit.</summary>
    public int ActionMaxAmount { get; }
    public int ActionCurrentAmount { get; }
    /// <summary>Why the action is not available.</summary>
    public string TooltipText { get; } = "";
    public bool Interactable { get; set; }
    /// <summary>The first click only asks.</summary>
    public bool NeedsConfirmation { get; set; }
}
