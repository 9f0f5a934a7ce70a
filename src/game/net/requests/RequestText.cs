using System.Text;

namespace KestroGames.Varnquist.Network.Requests;

/// <summary>The forms in which a command reaches the game server.</summary>
static class RequestText
{
    /// <summary>Stands for the crypto id while the built-in key is used, and for the session of plain requests without one.</summary>
    const string CryptoPrefixAesDefaultKey = "0-00000000000000";

    const string RequestPrefix = "/req.php?req=";
    const string RequestPrefixNew = "/cmd.php?req=";
    const string NoSessionID = "00000000000000000000000000000000";

    /// <summary>The parameters joined by "/". One without a text is left out, and a first one that is leaves its "/".</summary>
    public static string Join(IReadOnlyList<Parameter> parameters)
    {
        var text = new StringBuilder(32);
        for (int i = 0; i < parameters.Count; i++)
        {
            if (parameters[i].Text is not { } parameter) continue;
            if (i > 0) text.Append('/');
            text.Append(parameter);
        }
        return text.ToString();
    }

    public static string PlainAddress(string domain, Server server, string command, string parameters, bool needsSession)
    {
        string session = needsSession ? server.CryptoIDString : CryptoPrefixAesDefaultKey;
        return $"https://{domain}{RequestPrefixNew}{command}&params={Base64(Encoding.UTF8.GetBytes(parameters))}&sid={session}";
    }

    /// <param name="isHome">The session's key encrypts the command, if there is one. Another world does not know that key, but the built-in one.</param>
    public static string EncryptedAddress(string domain, Server server, string command, string parameters, bool needsSession, bool isHome)
    {
        string text = $"{(needsSession ? server.SessionID : NoSessionID)}|{command}:{parameters}";
        var (id, key) = isHome && server.CryptoKey is { Length: > 0 } sessionKey
            ? (server.CryptoIDString, sessionKey)
            : (CryptoPrefixAesDefaultKey, BuildSettings.RequestKey);
        string cipher = Base64(AESUtils.EncryptStringToBytes(text, key, BuildSettings.RequestIV));
        string random = Random.Shared.NextDouble().ToString("0.0###############", CultureInfo.InvariantCulture);
        return $"https://{domain}{RequestPrefix}{id}{cipher}&rnd={random}&c={server.RequestCount.ToString(CultureInfo.InvariantCulture)}";
    }

    static string Base64(byte[] bytes) => Convert.ToBase64String(bytes).Replace('+', '-').Replace('/', '_');
}
