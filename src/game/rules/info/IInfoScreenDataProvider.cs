namespace KestroGames.Varnquist.Models;

/// <summary>What the help screen shows.</summary>
public interface IInfoScreenDataProvider
{
    InfoHeaderDefinition HeaderDefinition { get; }
    IReadOnlyList<InfoTabBatch> TabBatches { get; }
}
