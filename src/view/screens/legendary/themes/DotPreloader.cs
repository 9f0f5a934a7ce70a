/*
 * Loads the bundles of the dungeon's effects in one go and keeps single clips that were fetched by
 * path, so that a repeated noise needs no second load. The two ways share no data: Preload only
 * fills the bundle manager, while LoadAndPlayCached fills and reads its own dictionary.
 * ForgetAssets resets both.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Has the dungeon's sounds at hand before they are needed.</summary>
public static class DotPreloader
{
    static readonly Dictionary<string, AudioClip> miscSounds = [];
    static bool audioPreloaded;

    /// <summary>Once after each start of the game.</summary>
    public static void Preload(IADungeonType dungeonType)
    {
        // With effects switched off the flag stays false, so a later call can still load.
        if (audioPreloaded || !SoundPlayer.CanPlaySoundGroup(SoundType.Effect)) return;
        audioPreloaded = true;
        string[] bundles =
        [
            "sounds/dot/flee", "sounds/dot/death", "sounds/dot/boss/all", DotSounds.GetBossBundle(dungeonType),
            "sounds/dot/special", "sounds/dot/trap", "sounds/dot/door", "sounds/dot/misc",
        ];
        foreach (string bundle in bundles) AssetBundleManager.LoadAssetBundle(bundle);
    }

    public static void LoadAndPlayCached(string path, SoundType type = SoundType.Effect, float volume = 1, float pitch = 1)
    {
        if (miscSounds.TryGetValue(path, out var known)) SoundPlayer.Play(known, type, volume, pitch);
        else AssetBundleManager.LoadAsset<AudioClip>(path, clip => SoundPlayer.Play(miscSounds[path] = clip, type, volume, pitch));
    }

    static void ForgetAssets()
    {
        audioPreloaded = false;
        miscSounds.Clear();
    }
}
