namespace KestroGames.Varnquist.Network.Requests;

/// <summary>A plain web request: one address and one result, or an error text with the HTTP status. Its log lines name neither address nor content.</summary>
public abstract class ACustomRequest<T>(string requestName, string requestUrl, Action<T>? onSuccess, Action<string, int>? onError) where T : class
{
    /// <summary>The result, or nothing when the answer holds none.</summary>
    protected abstract T? Read(WebAnswer answer);

    protected void Send(WebRequest request)
    {
        Log.Info(requestName + " request");
        Web.Send(request, OnCompleted);
    }

    protected string Url => requestUrl;

    void OnCompleted(WebAnswer answer)
    {
        if (answer.Result == WebResult.HttpError)
            Fail(answer.Bytes.Length > 0 ? answer.Text : $"{requestName} HTTP error: {answer.ErrorText}", answer.Status);
        else if (!answer.Success) Fail($"{requestName} network error: {answer.ErrorText}", answer.Status);
        else if (Read(answer) is not { } result) Fail(requestName + " response is empty", answer.Status);
        else
        {
            Log.Info($"{requestName} response: {answer.Bytes.Length} bytes");
            onSuccess?.Invoke(result);
        }
    }

    void Fail(string error, int status)
    {
        Log.Warning($"{requestName} failed with status {status}");
        onError?.Invoke(error, status);
    }
}
