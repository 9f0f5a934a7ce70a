using System.Security.Cryptography;

namespace KestroGames.Core.Tools;

/// <summary>Generated passwords, and what a chosen one must have.</summary>
public static class PasswordTools
{
    public const int MinSafePasswordLength = 8;

    const int MinNumeralCount = 1;
    const string Numerals = "0123456789";

    static readonly string[] alphabets = [Numerals, "ABCDEFGHIJKLMNOPQRSTUVWXYZ", "abcdefghijklmnopqrstuvwxyz"];

    public static string GeneratePassword(int length) => string.Concat(Enumerable.Range(0, Math.Max(0, length)).Select(_ =>
    {
        string alphabet = alphabets[RandomNumberGenerator.GetInt32(alphabets.Length)];
        return alphabet[RandomNumberGenerator.GetInt32(alphabet.Length)];
    }));

    /// <summary>Eight characters, with a digit, an upper-case and a lower-case letter among them.</summary>
    public static bool CheckPasswordRequirements(string password) =>
        password.Length >= MinSafePasswordLength && password.Count(Numerals.Contains) >= MinNumeralCount && password.Any(IsUpper) && password.Any(IsLower);

    /// <summary>From 0 to 4: how many kinds of characters there are. A short password never reaches the best.</summary>
    public static int GetPasswordQuality(string password)
    {
        Func<char, bool>[] kinds = [char.IsAsciiDigit, IsUpper, IsLower, c => !char.IsAsciiDigit(c) && !IsUpper(c) && !IsLower(c)];
        int quality = kinds.Count(password.Any);
        return password.Length < MinSafePasswordLength ? Math.Min(quality, 3) : quality;
    }

    /// <summary>Letters without another case, as "ß", are neither.</summary>
    static bool IsUpper(char c) => char.ToLowerInvariant(c) != c;
    static bool IsLower(char c) => char.ToUpperInvariant(c) != c;
}
