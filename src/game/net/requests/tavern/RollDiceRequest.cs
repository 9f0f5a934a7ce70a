namespace KestroGames.Varnquist.Network.Requests;

/// <summary>A throw of the dice. Dice that are kept for the second throw are named by their value, the others by 0.</summary>
public sealed class RollDiceRequest : ARequest
{
    public RollDiceRequest(PayType payType) : this(payType, [0, 0, 0, 0, 0]) { }

    /// <summary>Pays with an hourglass if there is one, else with a mushroom.</summary>
    public RollDiceRequest(bool isPaid) : this(
        !isPaid ? PayType.Free : GameModelManager.CurrentGameModel.Ressources.HourGlassCount > 0 ? PayType.Hourglass : PayType.Mushroom)
    { }

    public RollDiceRequest(long[] diceResult) : this(PayType.Free, diceResult) { }

    RollDiceRequest(PayType payType, long[] dice) : base("RollDice", [payType, .. dice.Select(die => (Parameter)die)]) { }
}
