using System.Security.Cryptography;
using System.Text.Json;

namespace KestroGames.Engine;

/// <summary>Texts kept encrypted, readable only by the user: passwords and tokens.</summary>
public static class Secrets
{
    const int KeySize = 32, NonceSize = 12, TagSize = 16;

    static readonly TwinFile keyFile = new("secrets.key", onlyOwner: true), file = new("secrets.bin", onlyOwner: true);

    static Dictionary<string, string>? kept;
    static byte[]? lockedWith;
    static bool isWritten = true;

    static Dictionary<string, string> Kept => kept ??= Read();

    public static string Get(string key) => Kept.GetValueOrDefault(key, "");
    public static bool Has(string key) => Kept.ContainsKey(key);

    /// <summary>Writes it to disk at once. False when the disk refused; the next <see cref="Save"/> tries again.</summary>
    public static bool Set(string key, string value)
    {
        if (!Kept.TryGetValue(key, out var old) || old != value)
        {
            Kept[key] = value;
            isWritten = false;
        }
        return Save();
    }

    public static void Delete(string key)
    {
        if (!Kept.Remove(key)) return;
        isWritten = false;
        Save();
    }

    public static bool Save() => isWritten || (isWritten = Write());

    static Dictionary<string, string> Read()
    {
        var keys = keyFile.Read().Where(key => key.Length == KeySize).ToArray();
        var stored = file.Read().ToArray();
        lockedWith = keys.FirstOrDefault();
        foreach (var key in keys)
            foreach (var bytes in stored)
                if (Unlock(bytes, key) is { } found)
                {
                    lockedWith = key;
                    if (!keyFile.IsWhole) keyFile.Write(key);
                    isWritten = file.IsWhole;
                    return found;
                }
        if (stored.Length > 0) Log.Error("the stored secrets are damaged and were dropped");
        return [];
    }

    static Dictionary<string, string>? Unlock(byte[] bytes, byte[] key)
    {
        if (bytes.Length < NonceSize + TagSize) return null;
        try
        {
            using var aes = new AesGcm(key, TagSize);
            var plain = new byte[bytes.Length - NonceSize - TagSize];
            aes.Decrypt(bytes.AsSpan(0, NonceSize), bytes.AsSpan(NonceSize + TagSize), bytes.AsSpan(NonceSize, TagSize), plain);
            return JsonSerializer.Deserialize<Dictionary<string, string>>(plain);
        }
        catch (Exception e) when (e is CryptographicException or JsonException)
        {
            return null;
        }
    }

    static bool Write()
    {
        if ((lockedWith ??= MakeKey()) is not { } key) return false;
        var plain = JsonSerializer.SerializeToUtf8Bytes(Kept);
        var bytes = new byte[NonceSize + TagSize + plain.Length];
        RandomNumberGenerator.Fill(bytes.AsSpan(0, NonceSize));
        using var aes = new AesGcm(key, TagSize);
        aes.Encrypt(bytes.AsSpan(0, NonceSize), plain, bytes.AsSpan(NonceSize + TagSize), bytes.AsSpan(NonceSize, TagSize));
        return file.Write(bytes);
    }

    /// <summary>None when the disk refused: what is locked with a key that is nowhere could never be read again.</summary>
    static byte[]? MakeKey()
    {
        var key = RandomNumberGenerator.GetBytes(KeySize);
        return keyFile.Write(key) ? key : null;
    }

    public static void Forget()
    {
        (kept, lockedWith) = (null, null);
        isWritten = true;
    }
}
