namespace KestroGames.Varnquist.Network.Requests;

/// <summary>Sends requests one after the other, each once the one before has succeeded.</summary>
public static class RequestCommandChain
{
    public static void ChainExecute(params ARequest[] requests)
    {
        if (requests is not [var first, .. var rest]) return;
        first.ResponseAction += response =>
        {
            if (response.Success) ChainExecute(rest);
        };
        first.Execute();
    }
}
