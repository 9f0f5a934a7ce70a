namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Has the server keep the last fight, so that it can be shown to others.</summary>
public sealed class SaveLastFightCommand : AGameAction
{
    protected override void DoExecute() => Send(new PlayerLastFightStoreRequest());
}
