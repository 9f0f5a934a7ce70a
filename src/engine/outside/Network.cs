/*
 * Sends a request over HTTP and answers with a WebAnswer even when that fails, since Fetch turns
 * exceptions into failed answers. Follow sends one message per hop and judges redirects itself;
 * BodyOf and AddHeaders fill each message, and Read takes the final response into memory. All
 * calls share one HttpClient and its connections until Dispose.
 */
using System.Net;
using System.Security.Cryptography.X509Certificates;

namespace KestroGames.Engine;

/// <summary>Carries requests to hosts outside the program, certificates checked.</summary>
/// <param name="authority">The only one whose certificates count; none for all that the system trusts.</param>
sealed class Network(X509Certificate2? authority = null) : IDisposable
{
    /// <summary>
    /// Ten are followed, so up to eleven messages go out; a redirect in answer to the eleventh
    /// fails.
    /// </summary>
    const int MostRedirects = 10;

    /// <summary>
    /// Redirects stay off here, or the handler would follow them before Follow could hold back
    /// headers and body.
    /// </summary>
    readonly HttpClient client = new(new SocketsHttpHandler
    {
        AllowAutoRedirect = false,
        PooledConnectionLifetime = TimeSpan.FromMinutes(5),
        SslOptions = { CertificateChainPolicy = authority == null ? null : Trusting(authority) },
    })
    {
        Timeout = Timeout.InfiniteTimeSpan,
    };

    /// <summary>Never throws.</summary>
    public async Task<WebAnswer> Fetch(WebRequest request, Uri address)
    {
        try
        {
            return await Follow(request, address).ConfigureAwait(false);
        }
        catch (OperationCanceledException)
        {
            return WebAnswer.Failed("aborted");
        }
        catch (Exception e)
        {
            // The innermost exception names the cause, such as a refused connection, where the
            // outer one often speaks only of sending.
            return WebAnswer.Failed(e.GetBaseException().Message);
        }
    }

    public void Dispose() => client.Dispose();

    /// <summary>Headers and body are meant for the host that was asked: a redirect takes them nowhere else, and never leaves HTTPS.</summary>
    async Task<WebAnswer> Follow(WebRequest request, Uri asked)
    {
        var address = asked;
        bool isHome = true;
        var verb = request.Form != null ? WebVerb.Post : request.Verb;
        bool hasBody = request.Form != null || request.Body != null;
        for (int redirects = 0; redirects <= MostRedirects; redirects++)
        {
            // A message can be sent only once and disposes its content, so each hop builds both
            // anew.
            using var message = new HttpRequestMessage(HttpMethod.Parse(verb.ToString()), address) { Content = hasBody ? BodyOf(request) : null };
            if (isHome) AddHeaders(request, message);
            // Returns before the body is loaded, so that Read can still limit its length.
            using var response = await client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, request.Cancelled).ConfigureAwait(false);
            if ((int)response.StatusCode is not (301 or 302 or 303 or 307 or 308) || response.Headers.Location is not { } location)
                return await Read(response, request).ConfigureAwait(false);

            var next = new Uri(address, location);
            // 303 turns every verb into a GET without body, 301 and 302 only a POST; 307 and 308
            // keep both, as does a 301 for other verbs.
            if (response.StatusCode == HttpStatusCode.SeeOther || (verb == WebVerb.Post && (int)response.StatusCode < 303))
            {
                verb = WebVerb.Get;
                hasBody = false;
            }
            // Once false it stays false: from host A to B and back to A, the headers are still
            // left out.
            isHome &= (next.Scheme, next.Authority) == (asked.Scheme, asked.Authority);
            // A change from http to https passes, the reverse does not.
            if ((hasBody && !isHome) || (next.Scheme != Uri.UriSchemeHttps && next.Scheme != address.Scheme))
                return WebAnswer.Failed($"not redirected to {next.Scheme}://{next.Authority}");
            address = next;
        }
        return WebAnswer.Failed("too many redirects");
    }

    static HttpContent BodyOf(WebRequest request) => request.Form != null ? new FormUrlEncodedContent(request.Form) : new ByteArrayContent(request.Body!);

    static void AddHeaders(WebRequest request, HttpRequestMessage message)
    {
        // Headers that describe the body, such as Content-Type, are refused by the message and go
        // to its content; without a body they are dropped.
        foreach (var (name, value) in request.Headers)
            if (!message.Headers.TryAddWithoutValidation(name, value)) message.Content?.Headers.TryAddWithoutValidation(name, value);
    }

    static async Task<WebAnswer> Read(HttpResponseMessage response, WebRequest request)
    {
        // Throws when the body exceeds the limit, which Fetch reports as a failure.
        await response.Content.LoadIntoBufferAsync(request.LongestAnswer, request.Cancelled).ConfigureAwait(false);
        var answer = WebAnswer.Of(await response.Content.ReadAsByteArrayAsync().ConfigureAwait(false), (int)response.StatusCode);
        foreach (var (name, values) in response.Headers.Concat(response.Content.Headers)) answer.Headers[name] = string.Join(", ", values);
        return answer;
    }

    static X509ChainPolicy Trusting(X509Certificate2 authority) =>
        new() { TrustMode = X509ChainTrustMode.CustomRootTrust, CustomTrustStore = { authority }, RevocationMode = X509RevocationMode.NoCheck };
}
