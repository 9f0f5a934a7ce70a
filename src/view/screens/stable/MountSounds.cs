namespace KestroGames.Varnquist.View.Components;

/// <summary>What the mounts say: the good ones first, each side from the slowest to the fastest.</summary>
[LiesIn("sounds/mountsounds", "MountSounds", HasTwin = false)]
public sealed class MountSounds
{
    public List<AudioClip> Mount { get; set; } = [];

    public AudioClip? GetMountSound(int index) => Mount.ElementAtOrDefault(index);
}
