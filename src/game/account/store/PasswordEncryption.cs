using System.Buffers;
using System.Text;

namespace KestroGames.Varnquist.Sso;

/// <summary>The form in which older versions kept passwords: only hidden from a glance. New ones are kept as secrets.</summary>
public static class PasswordEncryption
{
    const string Marker = "¦¦¦¦¦";

    static readonly SearchValues<char> hexDigits = SearchValues.Create("0123456789ABCDEFabcdef");

    static byte[] Key => Encoding.ASCII.GetBytes(BuildSettings.StoredPasswordKey);

    public static string EncodePW(string? pw) =>
        string.IsNullOrEmpty(pw) ? "" : HasMarker(pw) ? pw : Marker + FastHex.ByteArrayToHex(Scramble(Encoding.UTF8.GetBytes(pw)));

    /// <summary>The plain password. A text without the marker is one already.</summary>
    public static string DecodePW(string? pw)
    {
        if (string.IsNullOrEmpty(pw) || !HasMarker(pw)) return pw ?? "";
        var hex = pw.AsSpan(Marker.Length);
        return hex.ContainsAnyExcept(hexDigits) ? "" : Encoding.UTF8.GetString(Scramble(FastHex.HexToByteArray(hex)));
    }

    static bool HasMarker(string pw) => pw.HasPrefix(Marker);

    /// <summary>Done twice, it is undone.</summary>
    static byte[] Scramble(byte[] bytes)
    {
        byte[] key = Key;
        return [.. bytes.Select((b, i) => (byte)(b ^ key[i % key.Length]))];
    }
}
