/*
 * Picks the loop behind the dungeon and its volume, and decides frame by frame whether a stray
 * noise is due. All of this rests on the same two tests, one for the boss door and one for low
 * life. The time of the next noise and the kind of the last one are static, so they outlast a room
 * until Forget clears them.
 */
namespace KestroGames.Varnquist.View.Components;

// What is heard behind everything: a loop, and a noise now and then.
public static partial class DotSounds
{
    /// <summary>
    /// As a share of the maximum: of 1000 points, 100 count as low and 101 do not.
    /// </summary>
    const double LowLife = 0.1;
    const float BossDoorVolume = 5, LowLifeVolume = 4.5f, SoonestFirstNoise = 1, LatestFirstNoise = 5;
    const int BaseLoops = 4;

    static double? nextMiscSound;
    static DungeonAmbientSoundType lastMiscType;

    /// <summary>The name of the loop. The themes without loops of their own get another one each time.</summary>
    public static string GetAmbientSound(GameModel model)
    {
        var dungeons = model.Dungeons;
        // In the Decision status the step counts as None, so the loop of a special room is not
        // chosen then. The arms are tried in order: the boss door wins over low life, and both win
        // over the theme's loop.
        return (dungeons.Status == DungeonStatus.Decision ? DungeonStep.None : dungeons.StepType.FirstOrDefault()) switch
        {
            DungeonStep.Special_Narrator => "dot_special_narrator",
            DungeonStep.Special_MariachiBand => "mariachi",
            DungeonStep.Special_Sewer => "dot_special_sewer",
            _ when IsAtBossDoor(dungeons) => "dot_bossdoor",
            _ when IsLifeLow(dungeons) => "dot_life_low",
            _ => BaseLoop(dungeons.DungeonType, dungeons.CurrentFloor + 1),
        };
    }

    public static float GetAmbientVolume(Dungeons dungeons) => IsAtBossDoor(dungeons) ? BossDoorVolume : IsLifeLow(dungeons) ? LowLifeVolume : 1;

    /// <summary>A tenth or less.</summary>
    public static bool IsLifeLow(Dungeons dungeons) => dungeons.PlayerHealthMax > 0 && dungeons.SavePlayerHealth <= dungeons.PlayerHealthMax * LowLife;

    /// <summary>For every frame. The noises keep quiet for the narrator and for the two loops that warn.</summary>
    public static void PlayMiscSounds(Dungeons dungeons, DotAmbientSoundInfo ambientMapping)
    {
        if (!SoundPlayer.CanPlaySoundGroup(SoundType.Ambient) || SoundPlayer.IsVoicePlaying || IsAtBossDoor(dungeons) || IsLifeLow(dungeons)) return;
        // The first call only sets a time one to five seconds ahead; a time already set is left
        // alone.
        nextMiscSound ??= Time.Real + Rand.Shared.Range(SoonestFirstNoise, LatestFirstNoise);
        // If the mapping has no noise to give, the time stays in the past and the next frame asks
        // again.
        if (Time.Real < nextMiscSound || ambientMapping.GetAmbientSound(lastMiscType) is not { } noise) return;
        lastMiscType = noise.Type;
        DotPreloader.LoadAndPlayCached(noise.GetVariant(), SoundType.Ambient, noise.Volume, noise.Pitch);
        nextMiscSound = Time.Real + Rand.Shared.Range(ambientMapping.MinInterval, ambientMapping.MaxInterval);
    }

    static bool IsAtBossDoor(Dungeons dungeons) => dungeons.Status == DungeonStatus.Decision && dungeons.StepType.Take(2).Any(DotTools.HasBoss);

    /// <param name="floor">From 1.</param>
    static string BaseLoop(IADungeonType theme, int floor)
    {
        // The number is capped at 4 and written with two digits: MMO on floor 6 ends in "04".
        // Vevuzu gives "vevuzu_02" on floor 4 and "vevuzu_01" on any other.
        var (place, number) = theme switch
        {
            IADungeonType.Vevuzu => ("vevuzu_", floor == BaseLoops ? 2 : 1),
            IADungeonType.MMO or IADungeonType.Cthulhu or IADungeonType.Holiday => (DotTools.GetName(theme) + "_", floor),
            IADungeonType.DragonTemple => ("dragon_temple_", floor),
            _ => ("", Rand.Shared.Range(1, BaseLoops + 1)),
        };
        return string.Create(CultureInfo.InvariantCulture, $"dot_base_{place}{Math.Min(number, BaseLoops):00}");
    }

    static void Forget() => (nextMiscSound, lastMiscType) = (null, default);
}
