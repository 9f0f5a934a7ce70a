namespace KestroGames.Varnquist.Models;

/// <summary>An element of a tab of the help screen.</summary>
public sealed class InfoTabContent
{
    public InfoTabContent() { }

    public InfoTabContent(InfoElementType type, string textID, string tooltipTextID)
    {
        Type = type;
        TextID = textID;
        TooltipTextID = tooltipTextID;
    }

    public InfoElementType Type { get; set; }
    public string TextID { get; set; } = "";
    public string TooltipHeaderTextID { get; set; } = "";
    public string TooltipTextID { get; set; } = "";
    public SizeableImageDefinition Image { get; set; } = new();

    /// <summary>The template of a piece that is more than text or a picture.</summary>
    public string ComplexContent { get; set; } = "";

    /// <summary>The space above and below.</summary>
    public Vector2 TopBottomPadding { get; set; }
}
