namespace KestroGames.Varnquist.Network.Actions;

/// <param name="index">The potion's place, counted from 1.</param>
public sealed class PlayerRemovePotionCommand(int index) : AGameAction
{
    protected override void DoExecute() => Send(new PlayerPotionKillRequest(index));
}
