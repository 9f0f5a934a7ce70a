/*
 * Chooses the values for a tutorial text by type and step, counted from 0 as in FtaPanel; pairs
 * that are not listed get none.
 */
namespace KestroGames.Varnquist.View.Panels;

public static class FtaHelper
{
    /// <summary>The numbers that a step's text speaks of.</summary>
    public static void SetValues(FtaType type, int step, LocaText text) => text.SetValues((type, step) switch
    {
        (FtaType.Expeditions, 1) => [$"{Expeditions.MaxCrossroadNumber}"],
        (FtaType.Expeditions, 24) => [$"{Expeditions.FreeSkipMinutes}", $"{Expeditions.FreeSkipLevel}"],
        _ => Array.Empty<string>(),
    });
}
