/*
 * Caps the stake at the mushrooms at hand, sends it and reports the answer's number through the
 * event.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Stakes mushrooms on the shell game, at most as many as there are.</summary>
public sealed class TavernGambleMushroomsCommand(long mushrooms, bool allowMoreThanTen) : AGameAction
{
    const int UsualMost = 10;

    public event Action<long>? GotResultEvent;

    protected override void DoExecute()
    {
        long stake = Math.Min(mushrooms, GameModel.Ressources.Mushrooms);
        // The limit applies after the cap: a wish for 50 with 8 mushrooms stakes 8 and passes,
        // with 12 it needs allowMoreThanTen.
        if (stake <= 0 || (stake > UsualMost && !allowMoreThanTen)) return;
        Send(new PlayerGambleCoinsRequest(stake) { ResponseAction = OnAnswer });
    }

    void OnAnswer(Response response)
    {
        foreach (string type in new[] { "gamblecoinvalue", "gamblegoldvalue" })
        {
            if (response.HasMessage(type)) GotResultEvent?.Invoke(response.Number(type));
        }
    }
}
