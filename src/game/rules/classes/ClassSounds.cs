namespace KestroGames.Varnquist.Models;

/// <summary>Effect sounds of the classes in fights.</summary>
static class ClassSounds
{
    public static void Play(string path, float volume) => SoundPlayer.LoadAndPlay(path, SoundType.Effect, volume, restartExisting: true);
}
