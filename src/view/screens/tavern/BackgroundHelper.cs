namespace KestroGames.Varnquist.View.Components;

public static class BackgroundHelper
{
    const int Places = 21, SquarePlaces = 1895039;

    /// <summary>Whether a quest's place is painted as a square, like those of the expeditions.</summary>
    public static bool HasExpeditionBackground(int location) => location is >= 1 and <= Places && (SquarePlaces >> (location - 1) & 1) != 0;
}
