namespace KestroGames.Varnquist.Network.Requests;

/// <summary>A command that changes items; their slots are animated when the answer comes.</summary>
public abstract class AItemRequest(string requestName, params Parameter[] parameters) : ARequest(requestName, parameters)
{
    /// <summary>Called just before such a command is sent; it names the slots.</summary>
    public static event Action<AItemRequest>? BeforeSendingRequest;

    protected override void DoExecute()
    {
        Main.Guard(null, () => BeforeSendingRequest?.Invoke(this));
        base.DoExecute();
    }

    public static new void Forget() => BeforeSendingRequest = null;
}
