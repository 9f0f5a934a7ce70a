/*
 * Passes the clip, type and volume given at construction to SoundPlayer, where singleInstance
 * chooses between its two ways of playing.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Plays a sound that is already loaded.</summary>
public sealed class PlaySoundAction(AudioClip sound, SoundType type = SoundType.Effect, bool singleInstance = false, float volume = 1) : AUIAction
{
    protected override void DoExecute()
    {
        if (singleInstance) SoundPlayer.PlaySingleInstance(sound, type, volume);
        else SoundPlayer.Play(sound, type, volume);
    }
}
