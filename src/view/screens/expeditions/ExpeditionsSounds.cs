/*
 * Finds the ambience of an expedition location and plays the effects of expeditions, which all go
 * through Play and its bundle path.
 */
namespace KestroGames.Varnquist.View.Components;

public static class ExpeditionsSounds
{
    const string AssetBundlePath = "sounds/expeditions/";

    /// <summary>The loop of each place, from place 1; 0 has none of its own.</summary>
    static readonly int[] ambiences = [7, 5, 6, 2, 4, 2, 7, 0, 2, 3, 3, 2, 6, 2, 2, 1, 4, 3, 6, 6, 3];

    public static string GetExpeditionLocationSoundPath(int locationID) => $"ambient_location_{GetAmbienceID(locationID).ToLeadingZeroesString(2)}";

    public static int GetAmbienceID(int locationID)
    {
        // Locations count from 1 and the table from 0, so location 4 reads index 3 and gets
        // ambience 2. An ID outside the table yields 0, just like the entry 0 of location 8; both
        // are logged and end up as ambience 1.
        int id = ambiences.ElementAtOrDefault(locationID - 1);
        if (id == 0) Log.Error($"No ambience set for expeditions location {locationID}");
        return Math.Max(1, id);
    }

    public static void PlayChestSound() => Play("chest_open");
    public static void PlayExpeditionsQuestResultSound(bool isSuccess) => Play(isSuccess ? "expedition_jingle_success" : "expedition_jingle_failure");

    /// <summary>1 for a star that lands, 2 for one that flies on.</summary>
    public static void PlayExpeditionsEndResultSound(int index)
    {
        if (index is 1 or 2) Play($"expedition_result_0{index}");
    }

    static void Play(string name) => SoundPlayer.LoadAndPlay(AssetBundlePath + name, SoundType.Effect, 1, singleInstance: false, restartExisting: true);
}
