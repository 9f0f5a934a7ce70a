/*
 * Holds one help page as settable data and wraps it, on first read, into the header and single tab
 * batch that its interface offers.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>One page of the help screen: a header and its tabs.</summary>
public sealed class InfoScreenConfig : IInfoScreenDataProvider
{
    InfoHeaderDefinition? headerDefinition;
    InfoTabBatch[]? tabBatches;

    public InfoType Type { get; set; }
    public string TitleID { get; set; } = "";
    public string TextID { get; set; } = "";
    public ImageDefinition HeaderImage { get; set; } = new();
    public List<InfoTab> Tabs { get; set; } = [];

    /// <summary>
    /// Built once and kept: a type, title, text or image set after the first read no longer reaches
    /// it.
    /// </summary>
    public InfoHeaderDefinition HeaderDefinition => headerDefinition ??= new(Type, TitleID, TextID, HeaderImage);
    /// <summary>
    /// The batch holds the Tabs list itself, so tabs added later appear, but a newly assigned list
    /// does not.
    /// </summary>
    public IReadOnlyList<InfoTabBatch> TabBatches => tabBatches ??= [new(Type, Tabs)];
}
