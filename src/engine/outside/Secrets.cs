using System.Security.Cryptography;
using System.Text.Json;

namespace KestroGames.Engine;

/// <summary>Texts kept encrypted, readable only by the user: passwords and tokens.</summary>
public static class Secrets
{
    const string KeyFile = "secrets.key";
    const string File = "secrets.bin";
    const int KeySize = 32, NonceSize = 12, TagSize = 16;

    static Dictionary<string, string>? kept;

    static Dictionary<string, string> Kept => kept ??= Read();

    public static string Get(string key) => Kept.GetValueOrDefault(key, "");
    public static bool Has(string key) => Kept.ContainsKey(key);

    public static void Set(string key, string value)
    {
        if (Kept.TryGetValue(key, out var old) && old == value) return;
        Kept[key] = value;
        Write();
    }

    public static void Delete(string key)
    {
        if (Kept.Remove(key)) Write();
    }

    static Dictionary<string, string> Read()
    {
        var bytes = Files.ReadBytes(File);
        if (bytes == null || bytes.Length < NonceSize + TagSize || ReadKey() is not { } key) return [];
        try
        {
            using var aes = new AesGcm(key, TagSize);
            var plain = new byte[bytes.Length - NonceSize - TagSize];
            aes.Decrypt(bytes.AsSpan(0, NonceSize), bytes.AsSpan(NonceSize + TagSize), bytes.AsSpan(NonceSize, TagSize), plain);
            return JsonSerializer.Deserialize<Dictionary<string, string>>(plain) ?? [];
        }
        catch (Exception e) when (e is CryptographicException or JsonException)
        {
            Log.Error("the stored secrets are damaged and were dropped");
            return [];
        }
    }

    static void Write()
    {
        var key = ReadKey() ?? MakeKey();
        var plain = JsonSerializer.SerializeToUtf8Bytes(Kept);
        var bytes = new byte[NonceSize + TagSize + plain.Length];
        RandomNumberGenerator.Fill(bytes.AsSpan(0, NonceSize));
        using var aes = new AesGcm(key, TagSize);
        aes.Encrypt(bytes.AsSpan(0, NonceSize), plain, bytes.AsSpan(NonceSize + TagSize), bytes.AsSpan(NonceSize, TagSize));
        Files.Write(File, bytes, onlyOwner: true);
    }

    static byte[]? ReadKey() => Files.ReadBytes(KeyFile) is { Length: KeySize } key ? key : null;

    static byte[] MakeKey()
    {
        var key = RandomNumberGenerator.GetBytes(KeySize);
        Files.Write(KeyFile, key, onlyOwner: true);
        return key;
    }

    public static void Forget() => kept = null;
}
