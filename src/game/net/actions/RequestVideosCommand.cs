namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Announces that videos will be wanted. No service needs it.</summary>
public sealed class RequestVideosCommand : AGameAction
{
    protected override void DoExecute() { }
}
