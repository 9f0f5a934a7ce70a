using System.Security.Cryptography;
using System.Text;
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

    /// <param name="Saves">How often had been written by then.</param>
    sealed record Opened(Dictionary<string, string?> Secrets, long Saves, byte[] Key);

    /// <summary>Null stands for one that was deleted while the vault was shut.</summary>
    static Dictionary<string, string?>? kept;
    static byte[]? fileKey;
    static (Guid Name, byte[] Key)? vaultKey;
    static bool isWritten = true, isVaultShut, hasAskedStore;
    static long saves;

    /// <summary>Something lies beside the vault that the system does not let us read. Until it does, nothing is written.</summary>
    static bool isClosed;

    /// <summary>None: the key stays in the data folder.</summary>
    public static IKeyStore? KeyStore { get; set; }

    /// <summary>False when something is stored that the system does not let us read.</summary>
    internal static bool CanBeRead => vault.CanBeRead && file.CanBeRead && keyFile.CanBeRead;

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

    public static bool Save()
    {
        if (!isWritten) isWritten = Write();
        return isWritten;
    }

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
        Opened? newest = null;
        foreach (var copies in vault.Read().Where(bytes => bytes.Length > NameSize).GroupBy(bytes => new Guid(bytes.AsSpan(0, NameSize))))
            if (KeyStore?.Read(copies.Key) is not { Length: KeySize } key) isVaultShut = true;
            else if (Newest(copies.Select(bytes => Unlock(bytes.AsSpan(NameSize), key)).Append(newest)) is { } opened && opened != newest)
            {
                newest = opened;
                vaultKey = (copies.Key, key);
            }
        if (newest != null)
        {
            isVaultShut = false;
            isWritten = vault.IsWhole;
            return Take(newest);
        }
        isVaultShut |= vault.IsClosed;
        if (isVaultShut) Log.Warning("the key of the stored secrets cannot be had now");
        return null;
    }

    static Dictionary<string, string?>? ReadFile()
    {
        byte[][] keys = keyFile.Read().Where(key => key.Length == KeySize).ToArray();
        byte[][] stored = file.Read();
        fileKey = keys.FirstOrDefault();
        if (Newest(keys.SelectMany(key => stored.Select(bytes => Unlock(bytes, key)))) is { } newest)
        {
            fileKey = newest.Key;
            if (!keyFile.IsWhole) keyFile.Write(fileKey);
            isWritten &= file.IsWhole;
            return Take(newest);
        }
        isClosed = keyFile.IsClosed || file.IsClosed;
        if (stored.Length > 0 && !isClosed) Log.Error("the stored secrets are damaged and were dropped");
        return null;
    }

    static Opened? Newest(IEnumerable<Opened?> opened) => opened.MaxBy(one => one?.Saves ?? long.MinValue);

    static Dictionary<string, string?> Take(Opened opened)
    {
        saves = Math.Max(saves, opened.Saves);
        return opened.Secrets;
    }

    static bool Write()
    {
        if (isClosed) return false;
        var secrets = isVaultShut ? Kept : Kept.Where(secret => secret.Value != null).ToDictionary();
        vaultKey ??= MakeVaultKey();
        if (vaultKey is not var (name, key))
        {
            fileKey ??= MakeFileKey();
            return fileKey != null && file.Write(Lock(secrets, fileKey));
        }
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
        var name = Guid.NewGuid();
        byte[] key = RandomNumberGenerator.GetBytes(KeySize);
        return KeyStore?.Write(name, key) == true ? (name, key) : null;
    }

    /// <summary>None when the disk refused: what is locked with a key that is nowhere could never be read again.</summary>
    static byte[]? MakeFileKey()
    {
        byte[] key = RandomNumberGenerator.GetBytes(KeySize);
        return keyFile.Write(key) ? key : null;
    }

    static byte[] Lock(Dictionary<string, string?> secrets, byte[] key)
    {
        byte[] plain = Encoding.UTF8.GetBytes(Seal.Put(JsonSerializer.Serialize(secrets), ++saves));
        byte[] bytes = new byte[NonceSize + TagSize + plain.Length];
        RandomNumberGenerator.Fill(bytes.AsSpan(0, NonceSize));
        using var aes = new AesGcm(key, TagSize);
        aes.Encrypt(bytes.AsSpan(0, NonceSize), plain, bytes.AsSpan(NonceSize + TagSize), bytes.AsSpan(NonceSize, TagSize));
        return bytes;
    }

    static Opened? Unlock(ReadOnlySpan<byte> bytes, byte[] key)
    {
        if (bytes.Length < NonceSize + TagSize) return null;
        try
        {
            using var aes = new AesGcm(key, TagSize);
            byte[] plain = new byte[bytes.Length - NonceSize - TagSize];
            aes.Decrypt(bytes[..NonceSize], bytes[(NonceSize + TagSize)..], bytes.Slice(NonceSize, TagSize), plain);
            return JsonSerializer.Deserialize<Dictionary<string, string?>>(Seal.TakeOff(plain, out long number) ?? "null") is { } secrets
                ? new(secrets, number, key) : null;
        }
        catch (Exception e) when (e is CryptographicException or JsonException)
        {
            return null;
        }
    }

    public static void Forget()
    {
        kept = null;
        fileKey = null;
        vaultKey = null;
        KeyStore = null;
        isWritten = true;
        isVaultShut = false;
        hasAskedStore = false;
        isClosed = false;
        saves = 0;
    }
}
