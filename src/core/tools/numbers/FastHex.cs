namespace KestroGames.Core.Tools;

/// <summary>Bytes as hexadecimal text and back, by a table.</summary>
public static class FastHex
{
    /// <summary>The two digits of each byte, the first in the lower half.</summary>
    static readonly uint[] lookup32 = [.. Enumerable.Range(0, 256).Select(value => Digit(value >> 4) | Digit(value & 15) << 16)];

    public static string ByteArrayToHex(byte[] bytes) => string.Create(bytes.Length * 2, bytes, (text, source) =>
    {
        for (int i = 0; i < source.Length; i++)
        {
            uint digits = lookup32[source[i]];
            text[2 * i] = (char)(digits & 0xFFFF);
            text[2 * i + 1] = (char)(digits >> 16);
        }
    });

    /// <summary>Nothing for an odd length. Whoever reads a foreign text looks first whether it is one of digits.</summary>
    public static byte[] HexToByteArray(ReadOnlySpan<char> hex)
    {
        if (hex.Length % 2 != 0) return [];
        byte[] bytes = new byte[hex.Length / 2];
        for (int i = 0; i < bytes.Length; i++) bytes[i] = unchecked((byte)(GetHexVal(hex[2 * i]) * 16 + GetHexVal(hex[2 * i + 1])));
        return bytes;
    }

    /// <summary>The value of a digit in either case.</summary>
    public static int GetHexVal(char digit) => digit - (digit <= '9' ? 48 : digit < 'a' ? 55 : 87);

    static uint Digit(int value) => "0123456789ABCDEF"[value];
}
