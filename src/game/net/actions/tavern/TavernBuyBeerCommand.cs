/*
 * Orders a beer and, once the request has ended, plays the sound only for a response that is there
 * and successful, before the caller's action runs.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <param name="responseAction">Also after a refusal or a lost answer.</param>
public sealed class TavernBuyBeerCommand(string successSoundPath, Action? responseAction) : AGameAction
{
    protected override void DoExecute() => Send(new PlayerBeerBuyRequest
    {
        Ended = response =>
        {
            if (response is { Success: true }) SoundPlayer.LoadAndPlay(successSoundPath, SoundType.Effect, restartExisting: true);
            responseAction?.Invoke();
        },
    });
}
