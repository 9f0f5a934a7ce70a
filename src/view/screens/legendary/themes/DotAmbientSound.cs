namespace KestroGames.Varnquist.View.Components;

/// <summary>A noise that is heard now and then.</summary>
public sealed class DotAmbientSound
{
    public DungeonAmbientSoundType Type { get; set; }

    /// <summary>Without the number of the variant.</summary>
    public string Path { get; set; } = "";
    public int Variants { get; set; }
    public float VolumeMin { get; set; } = 1;
    public float VolumeMax { get; set; } = 1;
    public float PitchMin { get; set; } = 1;
    public float PitchMax { get; set; } = 1;

    /// <summary>The rolls that choose it, both ends included.</summary>
    public int RateMin { get; set; }
    public int RateMax { get; set; }

    public float Volume => Rand.Shared.Range(VolumeMin, VolumeMax);
    public float Pitch => Rand.Shared.Range(PitchMin, PitchMax);

    public bool InRange(int value) => value >= RateMin && value <= RateMax;

    public string GetVariant() => string.Create(CultureInfo.InvariantCulture, $"{Path}{Rand.Shared.Range(1, Variants + 1):00}");
}
