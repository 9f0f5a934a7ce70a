using System.Security.Cryptography;
using System.Text;

namespace KestroGames.PracticeWorld;

/// <summary>A command as it arrived, in either of its two forms.</summary>
/// <param name="World">The first label of the host, such as "w1".</param>
/// <param name="Session">The session's id, in the plain form its crypto id; empty without one.</param>
/// <param name="Parameters">In wire order, still escaped.</param>
sealed record GameRequest(string World, string Session, string Command, string[] Parameters)
{
    const int IDLength = 16;
    const string BuiltInKeyID = "0-00000000000000";
    const string NoSession = "00000000000000000000000000000000";

    /// <summary>Reads the address; null when it is no command or was written with another key.</summary>
    /// <param name="keyOf">The key that belongs to a crypto id; null for an unknown one.</param>
    public static GameRequest? Read(Uri address, Func<string, byte[]?> keyOf)
    {
        string world = address.Host.Split('.')[0];
        var query = address.Query.TrimStart('?').Split('&').Select(pair => pair.Split('=', 2))
            .ToLookup(pair => pair[0], pair => pair.ElementAtOrDefault(1) ?? "");
        string req = query["req"].FirstOrDefault("");
        if (address.AbsolutePath == "/cmd.php")
        {
            string parameters = Encoding.UTF8.GetString(Bytes(query["params"].FirstOrDefault("")) ?? []);
            string id = query["sid"].FirstOrDefault("");
            return new GameRequest(world, id == BuiltInKeyID ? "" : id, req, parameters.Split('/'));
        }
        if (address.AbsolutePath != "/req.php" || req.Length <= IDLength || Bytes(req[IDLength..]) is not { } cipher) return null;
        byte[]? key = req[..IDLength] == BuiltInKeyID ? BuildSettings.RequestKey : keyOf(req[..IDLength]);
        if (key == null || cipher.Length % IDLength != 0) return null;

        try
        {
            string text = AESUtils.DecryptStringFromBytes(cipher, key, BuildSettings.RequestIV);
            var (session, command) = Cut(text, '|');
            var (name, rest) = Cut(command, ':');
            return new GameRequest(world, session == NoSession ? "" : session, name, rest.Split('/'));
        }
        catch (CryptographicException)
        {
            return null;
        }
    }

    static (string Before, string After) Cut(string text, char at) => text.IndexOf(at) is >= 0 and var i ? (text[..i], text[(i + 1)..]) : (text, "");

    static byte[]? Bytes(string text)
    {
        text = Uri.UnescapeDataString(text).Replace('-', '+').Replace('_', '/');
        byte[] bytes = new byte[text.Length];
        return Convert.TryFromBase64String(text, bytes, out int length) ? bytes[..length] : null;
    }
}
