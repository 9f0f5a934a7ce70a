using System.Security.Cryptography;
using System.Text;

namespace KestroGames.Varnquist.Network.Requests;

/// <summary>Password hashes as the game server and the account service expect them.</summary>
public static class RequestHelper
{
    /// <summary>40 lower-case hexadecimal digits.</summary>
    public static string GetSha1Hash(string text, Encoding? encoding = null) =>
        Convert.ToHexStringLower(SHA1.HashData((encoding ?? Encoding.UTF8).GetBytes(text)));

    /// <summary>The form in which a new password is set.</summary>
    public static string HashPasswordSaltOnly(string password, Encoding? encoding = null) =>
        GetSha1Hash(password + BuildSettings.PasswordSalt, encoding);

    /// <summary>The form in which a password is proved. It changes with every login.</summary>
    public static string HashPassword(string password, long loginCount, Encoding? encoding = null) =>
        GetSha1Hash(HashPasswordSaltOnly(password, encoding) + loginCount.ToString(CultureInfo.InvariantCulture), encoding);

    /// <summary>
    /// Old passwords were hashed without letters outside ASCII. A password that has such letters is proved in that form
    /// first, and if it is refused in the present one.
    /// </summary>
    public static string[] GetPossibleHashes(string password, long loginCount) =>
        [.. new[] { HashPassword(password, loginCount, Encoding.ASCII), HashPassword(password, loginCount) }.Distinct()];
}
