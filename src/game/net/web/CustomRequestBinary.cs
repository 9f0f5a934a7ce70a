/*
 * Fetches raw bytes through the shared sending and error handling of the base class; the error
 * callback gets the text without the HTTP status.
 */
namespace KestroGames.Varnquist.Network.Requests;

/// <summary>Fetches bytes.</summary>
public sealed class CustomRequestBinary(string requestName, string requestUrl, Action<byte[]>? onSuccess,
    Action<string>? onError, bool acceptEmptyResponses = false)
    : ACustomRequest<byte[]>(requestName, requestUrl, onSuccess, (error, _) => onError?.Invoke(error))
{
    /// <summary>
    /// Not awaited, so a command that triggers it does not wait for the answer.
    /// </summary>
    public void Send() => Send(new WebRequest(Url));

    /// <summary>
    /// Null makes the base class report an empty response; with acceptEmptyResponses the caller
    /// gets an array of length 0.
    /// </summary>
    protected override byte[]? Read(WebAnswer answer) => acceptEmptyResponses || answer.Bytes.Length > 0 ? answer.Bytes : null;

    protected override string Describe(byte[] result) => $"{result.Length} bytes";
}
