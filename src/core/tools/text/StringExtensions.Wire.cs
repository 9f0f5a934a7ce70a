/*
 * Escapes free text for the wire formats and turns it back. Escaped and Codes are paired by index,
 * so both must keep the same length and order: "a:b" travels as "a$cb". The "$" is itself escaped,
 * as "$d", so a "$" from the text is not taken for a code on the way back.
 */
using System.Buffers;
using System.Diagnostics.CodeAnalysis;

namespace KestroGames.Core.Tools;

public static partial class StringExtensions
{
    const string Escaped = "$%:,;|/&\"#\n";
    const string Codes = "dPcCSps+qrb";

    /// <summary>
    /// The carriage return has no code of its own, but must be found so that it can be turned into
    /// a newline.
    /// </summary>
    static readonly SearchValues<char> toEscape = SearchValues.Create(Escaped + "\r");

    /// <summary>Free text as it travels: every separator of the wire formats becomes "$" and a letter.</summary>
    [return: NotNullIfNotNull(nameof(text))]
    public static string? EscapeString(this string? text)
    {
        if (text is null || !text.AsSpan().ContainsAny(toEscape)) return text;
        var result = new StringFast(text.Length + 16);
        for (int i = 0; i < text.Length; i++)
        {
            char letter = text[i];
            if (letter == '\r')
            {
                // Of a "\r\n" pair only the newline is written, in the next round.
                if (i + 1 < text.Length && text[i + 1] == '\n') continue;
                letter = '\n';
            }
            int code = Escaped.IndexOf(letter);
            if (code < 0) result.Append(letter);
            else result.Append('$').Append(Codes[code]);
        }
        return result.ToString();
    }

    /// <summary>Turns the "$" codes back; an unknown code stays as it is.</summary>
    [return: NotNullIfNotNull(nameof(text))]
    public static string? UnescapeString(this string? text)
    {
        if (text is null || !text.Contains('$')) return text;
        var result = new StringFast(text.Length);
        for (int i = 0; i < text.Length; i++)
        {
            // A "$" at the very end has no letter after it and is copied as it is.
            int code = text[i] == '$' && i + 1 < text.Length ? Codes.IndexOf(text[i + 1]) : -1;
            if (code < 0) result.Append(text[i]);
            else
            {
                result.Append(Escaped[code]);
                i++;
            }
        }
        return result.ToString();
    }
}
