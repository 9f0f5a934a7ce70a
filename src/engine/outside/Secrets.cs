using System.Security.Cryptography;
using System.Text.Json;

namespace KestroGames.Engine;

/// <summary>Texts kept encrypted, readable only by the user: passwords and tokens.</summary>
/// <remarks>
/// They lie in the vault, whose key is in the <see cref="KeyStore"/>. While that cannot be reached the vault is left alone, and what changes goes into a
/// plainer file with its key beside it. That file moves into the vault as soon as it can.
/// </remarks>
public static class Secrets
{
    const int KeySize = 32, NonceSize = 12, TagSize = 16, NameSize = 16;

    static readonly TwinFile keyFile = new("secrets.key", onlyOwner: true), file = new("secrets.bin", onlyOwner: true);
    /// <summary>Begins with the name of its key.</summary>
    static readonly TwinFile vault = new("secrets.vault", onlyOwner: true);

    /// <summary>Null stands for one that was deleted while the vault was shut.</summary>
    static Dictionary<string, string?>? kept;
    static byte[]? fileKey;
    static (Guid Name, byte[] Key)? vaultKey;
    static bool isWritten = true, isVaultShut, hasAskedStore;

    /// <summary>None: the key stays in the data folder.</summary>
    public static IKeyStore? KeyStore { get; set; }

    static Dictionary<string, string?> Kept => kept ??= Read();

    public static string Get(string key) => Kept.GetValueOrDefault(key) ?? "";
    public static bool Has(string key) => Kept.GetValueOrDefault(key) != null;

    /// <summary>Writes it to disk at once. False when the disk refused; the next <see cref="Save"/> tries again.</summary>
    public static bool Set(string key, string value)
    {
        isWritten &= Kept.GetValueOrDefault(key) == value;
        Kept[key] = value;
        return Save();
    }

    public static void Delete(string key)
    {
        if (!Has(key) && !isVaultShut) return;
        Kept[key] = null;
        isWritten = false;
        Save();
    }

    public static bool Save() => isWritten || (isWritten = Write());

    static Dictionary<string, string?> Read()
    {
        var found = ReadVault() ?? [];
        if (ReadFile() is not { } newer) return found;
        foreach (var (key, value) in newer) found[key] = value;
        if (KeyStore != null && !isVaultShut) isWritten = false;
        return found;
    }

    static Dictionary<string, string?>? ReadVault()
    {
        foreach (var bytes in vault.Read().Where(bytes => bytes.Length > NameSize))
        {
            var name = new Guid(bytes.AsSpan(0, NameSize));
            if (KeyStore?.Read(name) is not { Length: KeySize } key) isVaultShut = true;
            else if (Unlock(bytes.AsSpan(NameSize), key) is { } found)
            {
                (vaultKey, isVaultShut, isWritten) = ((name, key), false, vault.IsWhole);
                return found;
            }
        }
        if (isVaultShut) Log.Warning("the key of the stored secrets cannot be had now");
        return null;
    }

    static Dictionary<string, string?>? ReadFile()
    {
        var keys = keyFile.Read().Where(key => key.Length == KeySize).ToArray();
        var stored = file.Read().ToArray();
        fileKey = keys.FirstOrDefault();
        foreach (var key in keys)
            foreach (var bytes in stored)
                if (Unlock(bytes, key) is { } found)
                {
                    fileKey = key;
                    if (!keyFile.IsWhole) keyFile.Write(key);
                    isWritten &= file.IsWhole;
                    return found;
                }
        if (stored.Length > 0) Log.Error("the stored secrets are damaged and were dropped");
        return null;
    }

    static bool Write()
    {
        var secrets = isVaultShut ? Kept : Kept.Where(secret => secret.Value != null).ToDictionary();
        if ((vaultKey ??= MakeVaultKey()) is not var (name, key)) return (fileKey ??= MakeFileKey()) is { } beside && file.Write(Lock(secrets, beside));
        if (!vault.Write([.. name.ToByteArray(), .. Lock(secrets, key)])) return false;
        file.Delete();
        keyFile.Delete();
        return true;
    }

    /// <summary>Tried once in a run, since the system may ask the user.</summary>
    static (Guid, byte[])? MakeVaultKey()
    {
        if (isVaultShut || hasAskedStore) return null;
        hasAskedStore = true;
        var (name, key) = (Guid.NewGuid(), RandomNumberGenerator.GetBytes(KeySize));
        return KeyStore?.Write(name, key) == true ? (name, key) : null;
    }

    /// <summary>None when the disk refused: what is locked with a key that is nowhere could never be read again.</summary>
    static byte[]? MakeFileKey()
    {
        var key = RandomNumberGenerator.GetBytes(KeySize);
        return keyFile.Write(key) ? key : null;
    }

    static byte[] Lock(Dictionary<string, string?> secrets, byte[] key)
    {
        var plain = JsonSerializer.SerializeToUtf8Bytes(secrets);
        var bytes = new byte[NonceSize + TagSize + plain.Length];
        RandomNumberGenerator.Fill(bytes.AsSpan(0, NonceSize));
        using var aes = new AesGcm(key, TagSize);
        aes.Encrypt(bytes.AsSpan(0, NonceSize), plain, bytes.AsSpan(NonceSize + TagSize), bytes.AsSpan(NonceSize, TagSize));
        return bytes;
    }

    static Dictionary<string, string?>? Unlock(ReadOnlySpan<byte> bytes, byte[] key)
    {
        if (bytes.Length < NonceSize + TagSize) return null;
        try
        {
            using var aes = new AesGcm(key, TagSize);
            var plain = new byte[bytes.Length - NonceSize - TagSize];
            aes.Decrypt(bytes[..NonceSize], bytes[(NonceSize + TagSize)..], bytes.Slice(NonceSize, TagSize), plain);
            return JsonSerializer.Deserialize<Dictionary<string, string?>>(plain);
        }
        catch (Exception e) when (e is CryptographicException or JsonException)
        {
            return null;
        }
    }

    public static void Forget()
    {
        (kept, fileKey, vaultKey, KeyStore) = (null, null, null, null);
        (isWritten, isVaultShut, hasAskedStore) = (true, false, false);
    }
}
