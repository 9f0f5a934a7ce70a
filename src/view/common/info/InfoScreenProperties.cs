namespace KestroGames.Varnquist.View.Screens;

/// <summary>Which page of the help opens, about whom, and how far.</summary>
public sealed class InfoScreenProperties : IScreenProperties
{
    public InfoType Type { get; init; }

    /// <summary>Whom the page is about; none on pages about a place.</summary>
    public Player? Player { get; init; }
    public CompanionType CompanionType { get; set; }

    /// <summary>Whose class and attributes the texts tell of.</summary>
    public IAttributeHolder? AttributeHolder { get; set; }
    public AccordionState AccordionState { get; init; }

    /// <summary>The one tab to open when the state opens none; -1 for none.</summary>
    public int ExpandedTab { get; init; } = -1;
}
