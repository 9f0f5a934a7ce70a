namespace KestroGames.Varnquist.PlayTests;

/// <summary>Spares all played tests the pixels and samples that nobody would see or hear.</summary>
static class NobodyWatches
{
    [ModuleInitializer]
    internal static void Begin() => StageContent.IsSketched = true;
}
