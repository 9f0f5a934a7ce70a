/*
 * Converts between text and cipher bytes with a key and IV given by the caller. Both directions
 * rely on UTF-8 and do the filling themselves, hence PaddingMode.None.
 */
using System.Security.Cryptography;
using System.Text;

namespace KestroGames.Core.Tools;

/// <summary>The cipher of the game server's requests: AES-128 in CBC mode over a text filled up with "|" to whole blocks.</summary>
public static class AESUtils
{
    const int BlockSize = 16;
    const char PadChar = '|';
    const byte PadByte = (byte)PadChar;

    public static byte[] EncryptStringToBytes(string plainText, byte[] key, byte[] iv)
    {
        int length = Encoding.UTF8.GetByteCount(plainText);
        // Rounds up to whole blocks, which CBC without padding requires: 5 bytes become 16, 16
        // stay 16, and 0 stay 0.
        byte[] padded = new byte[(length + BlockSize - 1) / BlockSize * BlockSize];
        Encoding.UTF8.GetBytes(plainText, padded);
        padded.AsSpan(length).Fill(PadByte);
        using var aes = Create(key);
        return aes.EncryptCbc(padded, iv, PaddingMode.None);
    }

    public static string DecryptStringFromBytes(byte[] cipher, byte[] key, byte[] iv)
    {
        using var aes = Create(key);
        // Every "|" at the end counts as filler, so only a text that does not end in one comes
        // back whole.
        return Encoding.UTF8.GetString(aes.DecryptCbc(cipher, iv, PaddingMode.None)).TrimEnd(PadChar);
    }

    static Aes Create(byte[] key)
    {
        var aes = Aes.Create();
        aes.Key = key;
        return aes;
    }
}
