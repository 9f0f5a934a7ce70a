/*
 * Carries a header and tab batches that are handed in ready-made, where InfoScreenConfig builds
 * its own from settable parts.
 */
namespace KestroGames.Varnquist.Models;

public sealed class InfoScreenDataProvider(InfoHeaderDefinition headerDefinition, IReadOnlyList<InfoTabBatch> tabBatches) : IInfoScreenDataProvider
{
    public InfoHeaderDefinition HeaderDefinition { get; } = headerDefinition;
    public IReadOnlyList<InfoTabBatch> TabBatches { get; } = tabBatches;
}
