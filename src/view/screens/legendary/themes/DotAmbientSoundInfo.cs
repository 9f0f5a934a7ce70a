namespace KestroGames.Varnquist.View.Components;

/// <summary>The noises of a theme, and the seconds between them.</summary>
public sealed class DotAmbientSoundInfo
{
    const int HighestRoll = 100;

    public float MinInterval { get; set; } = 8;
    public float MaxInterval { get; set; } = 12;
    public List<DotAmbientSound> AmbientSounds { get; set; } = [];

    /// <summary>Seldom the same kind twice; none if the theme has no noises.</summary>
    public DotAmbientSound? GetAmbientSound(DungeonAmbientSoundType lastType)
    {
        int roll = Rand.Shared.Range(0, HighestRoll + 1);
        return AmbientSounds.Find(sound => sound.InRange(roll)) is { } rolled && rolled.Type != lastType
            ? rolled
            : AmbientSounds.ElementAtOrDefault(Rand.Shared.Range(0, AmbientSounds.Count));
    }
}
