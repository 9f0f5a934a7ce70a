/*
 * Turns remaining seconds into text, adding the mushroom hint where skipping is on offer. The
 * methods that take a GameModel read one timer from it and pass it to GetLocalizedDuration, so the
 * text shows the moment of the call and must be asked for again to count down.
 */
namespace KestroGames.Varnquist.Loca;

/// <summary>Waiting times that a mushroom may end.</summary>
public static class DurationLocaHelper
{
    public static string GetLocalizedDuration(double seconds, bool showMushroom = true)
    {
        // A timer that has run out may be negative and is shown as zero.
        string text = TimeLocaHelper.LocalizeDuration(Math.Max(0, seconds));
        // Below one second the hint is left out: 0.4 gives the bare time, 1 gives the hint.
        return seconds >= 1 && showMushroom ? LocaProvider.Localize("nav_mushroom_time_hint", text) : text;
    }

    public static string GetLocalizedArenaDuration(GameModel model) => GetLocalizedDuration(model.Arena.SecondsLeft);
    public static string GetLocalizedDungeonDuration(GameModel model) => GetLocalizedDuration(model.Dungeons.SecondsLeft);
    public static string GetLocalizedPetDungeonDuration(GameModel model) => GetLocalizedDuration(model.Dungeons.SecondsLeftPet);
    public static string GetLocalizedGuildDuration(GameModel model) => GetLocalizedDuration(model.Players.Own.HydraFightSecondsLeft);
    public static string GetLocalizedMountDuration(GameModel model) => GetLocalizedDuration(model.Players.Own.MountSecondsLeft, showMushroom: false);

    /// <summary>The shortest of several.</summary>
    public static string GetLocalizedTempDuration(IReadOnlyCollection<double> seconds) =>
        GetLocalizedDuration(seconds.Count == 0 ? 0 : seconds.Min(), showMushroom: false);
}
