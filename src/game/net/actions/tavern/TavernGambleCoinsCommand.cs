/*
 * Converts the stake to coins, sends it if the player can cover it, and passes the number in the
 * answer to the event.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Stakes gold on the shell game.</summary>
/// <param name="value">Gold, or tenths of the own coins.</param>
public sealed class TavernGambleCoinsCommand(long value, bool useAbsoluteGoldValue) : AGameAction
{
    public event Action<long>? GotGambleResultEvent;

    protected override void DoExecute()
    {
        long coins = GameModel.Ressources.Coins;
        long stake = useAbsoluteGoldValue ? value * Resources.CoinsPerGold : PriceCalculations.SilverCoinDonateAmount(coins, value);
        // A stake of zero or less, or above the coins at hand, sends nothing, so no event follows.
        if (stake <= 0 || stake > coins) return;
        Send(new PlayerGambleGoldRequest(stake) { ResponseAction = OnAnswer });
    }

    void OnAnswer(Response response)
    {
        // The coin name is preferred when both came.
        string type = response.HasMessage("gamblecoinvalue") ? "gamblecoinvalue" : "gamblegoldvalue";
        if (response.HasMessage(type)) GotGambleResultEvent?.Invoke(response.Number(type));
    }
}
