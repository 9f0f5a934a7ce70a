using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace KestroGames.Engine;

/// <summary>
/// A checksum and the number of saves so far, kept as the first member of a JSON object's text. By them a spoilt text is known, and the newest of
/// several. To whoever knows nothing of them, older versions too, they are one more member.
/// </summary>
public static class Seal
{
    const string Start = "{\"seal\":\"";

    /// <summary>Invalid bytes are no text.</summary>
    static readonly UTF8Encoding strict = new(encoderShouldEmitUTF8Identifier: false, throwOnInvalidBytes: true);

    /// <param name="json">An object; anything else stays as it is.</param>
    /// <param name="place">Whose text it is, where many lie together: in another's place it does not hold.</param>
    public static string Put(string json, long saves, string place = "")
    {
        if (!json.StartsWith('{')) return json;
        string rest = json == "{}" ? "}" : "," + json[1..];
        return $"{Start}{Mark(saves, rest, place)}\"{rest}";
    }

    /// <summary>The text without its seal; null for what is no text.</summary>
    /// <param name="saves">0 for a text that was never sealed, -1 for one that has changed since.</param>
    public static string? TakeOff(ReadOnlySpan<byte> utf8, out long saves, string place = "")
    {
        saves = -1;
        try
        {
            return TakeOff(strict.GetString(utf8), out saves, place);
        }
        catch (DecoderFallbackException)
        {
            return null;
        }
    }

    /// <inheritdoc cref="TakeOff(ReadOnlySpan{byte}, out long, string)"/>
    public static string TakeOff(string text, out long saves, string place = "")
    {
        saves = 0;
        int end = text.StartsWith(Start, StringComparison.Ordinal) ? text.IndexOf('"', Start.Length) : -1;
        if (end < 0) return text;
        string mark = text[Start.Length..end];
        string rest = text[(end + 1)..];
        if (!long.TryParse(mark.Split('-')[0], NumberStyles.None, CultureInfo.InvariantCulture, out saves) || mark != Mark(saves, rest, place)) saves = -1;
        return "{" + (rest.StartsWith(',') ? rest[1..] : rest);
    }

    static string Mark(long saves, string rest, string place)
    {
        string number = saves.ToString(CultureInfo.InvariantCulture);
        return $"{number}-{Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(place + number + rest)), 0, 8)}";
    }
}
