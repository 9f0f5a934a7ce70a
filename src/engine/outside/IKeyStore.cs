namespace KestroGames.Engine;

/// <summary>A place outside the data folder for the key of the <see cref="Secrets"/>.</summary>
public interface IKeyStore
{
    /// <summary>Null when there is none, and when the store cannot be reached: a locked one does not tell which.</summary>
    byte[]? Read(Guid name);

    /// <summary>False when the store did not take it.</summary>
    bool Write(Guid name, byte[] key);
}
