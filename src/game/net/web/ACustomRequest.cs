namespace KestroGames.Varnquist.Network.Requests;

/// <summary>A plain web request: one address and one result, or an error text with the HTTP status.</summary>
public abstract class ACustomRequest<T>(string requestName, string requestUrl, Action<T>? onSuccess, Action<string, int>? onError) where T : class
{
    /// <summary>Whether the address or the answer may hold a password or a token. Log lines then say nothing but the request's name.</summary>
    public bool IsSecret { get; init; }

    protected string Url => requestUrl;

    /// <summary>The result, or nothing when the answer holds none.</summary>
    protected abstract T? Read(WebAnswer answer);

    /// <summary>What the log says of a result.</summary>
    protected abstract string Describe(T result);

    /// <summary>The error text of an answer with an HTTP error.</summary>
    protected virtual string DescribeHttpError(WebAnswer answer) => $"{requestName} HTTP error: {answer.ErrorText}";

    protected virtual void LogError(string text) => Log.Error(text);

    /// <param name="isAwaited">Whether a command that asks for it is over only with the answer, as with that of a service.</param>
    protected void Send(WebRequest request, bool isAwaited = false)
    {
        Log.Info(IsSecret ? requestName : $"{requestName} request: {requestUrl}");
        var step = isAwaited ? Errand.Begin() : default;
        Web.Send(request, answer => step.End(() => OnCompleted(answer)));
    }

    void OnCompleted(WebAnswer answer)
    {
        if (!answer.Success)
        {
            Fail(answer.Result == WebResult.HttpError ? DescribeHttpError(answer) : $"{requestName} network error: {answer.ErrorText}", answer.Status);
            if (answer.Bytes.Length > 0 && !IsSecret) LogError($"{requestName} response: {answer.Text}");
        }
        else if (Read(answer) is not { } result) Fail(requestName + " response is empty", answer.Status);
        else if (onSuccess != null)
        {
            Log.Info(IsSecret ? requestName : $"{requestName} response: {Describe(result)}");
            onSuccess(result);
        }
    }

    void Fail(string error, int status)
    {
        LogError(IsSecret ? requestName : error);
        onError?.Invoke(error, status);
    }
}
