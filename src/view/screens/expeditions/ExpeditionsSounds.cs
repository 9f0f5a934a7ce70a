namespace KestroGames.Varnquist.View.Components;

public static class ExpeditionsSounds
{
    /// <summary>The loop of each place, from place 1; 0 has none of its own.</summary>
    static readonly int[] ambiences = [7, 5, 6, 2, 4, 2, 7, 0, 2, 3, 3, 2, 6, 2, 2, 1, 4, 3, 6, 6, 3];

    public static string GetExpeditionLocationSoundPath(int locationID) => $"ambient_location_{GetAmbienceID(locationID).ToLeadingZeroesString(2)}";

    public static int GetAmbienceID(int locationID)
    {
        int id = ambiences.ElementAtOrDefault(locationID - 1);
        if (id == 0) Log.Error($"No ambience set for expeditions location {locationID}");
        return Math.Max(1, id);
    }
}
