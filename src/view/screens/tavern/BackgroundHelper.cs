namespace KestroGames.Varnquist.View.Components;

public static class BackgroundHelper
{
    /// <summary>Whether a quest's place is painted as a square, like those of the expeditions.</summary>
    public static bool HasExpeditionBackground(int location) => location is >= 1 and <= 21 and not (8 or 9 or 11 or 13 or 17 or 18);
}
