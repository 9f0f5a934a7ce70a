using Microsoft.Identity.Client.Extensions.Msal;

namespace KestroGames.Engine;

/// <summary>The system's own protection: the keyring on Linux, the keychain on macOS, a file that only this user can decrypt on Windows.</summary>
public sealed class SystemKeyStore : IKeyStore
{
    const string Program = "Varnquist";

    public byte[]? Read(Guid name) => Ask(name, storage => storage.ReadData()) is { Length: > 0 } key ? key : null;

    /// <summary>Read back, since not every failure is told.</summary>
    public bool Write(Guid name, byte[] key) => Ask(name, storage =>
    {
        storage.WriteData(key);
        return storage.ReadData();
    }).AsSpan().SequenceEqual(key);

    static byte[]? Ask(Guid name, Func<Storage, byte[]> question)
    {
        try
        {
            var place = new StorageCreationPropertiesBuilder($"secrets.{name:N}", Files.Folder)
                .WithLinuxKeyring("invalid.varnquist.secrets", MsalCacheHelper.LinuxKeyRingDefaultCollection, Program,
                    new("program", Program), new("key", $"{name:N}"))
                .WithMacKeyChain(Program, $"{name:N}");
            return question(Storage.Create(place.Build()));
        }
        catch (Exception e)
        {
            // Each system fails in its own way, from a missing library to a refused prompt.
            Log.Warning($"the system's store of keys: {e.Message}");
            return null;
        }
    }
}
