/*
 * Fetches a picture and decodes it before the success callback runs; the error callback gets the
 * text without the HTTP status.
 */
namespace KestroGames.Varnquist.Network.Requests;

/// <summary>Fetches a picture.</summary>
public sealed class CustomRequestSprite(string requestName, string requestUrl, Action<Sprite>? onSuccess, Action<string>? onError)
    : ACustomRequest<Sprite>(requestName, requestUrl, onSuccess, (error, _) => onError?.Invoke(error))
{
    public void Send() => Send(new WebRequest(Url));

    /// <summary>
    /// Bytes that cannot be read as a picture give null too, so they are reported as an empty
    /// response.
    /// </summary>
    protected override Sprite? Read(WebAnswer answer) => RequestHelper.TryGetResponseFromAsyncOperation(answer, out var picture) ? picture : null;

    /// <summary>
    /// The invariant format keeps the log line the same in every culture; without pixels the color
    /// type stays blank.
    /// </summary>
    protected override string Describe(Sprite result) => FormattableString.Invariant($"texture {result.Size.X}x{result.Size.Y}, {result.Pixels?.ColorType}");
}
