namespace KestroGames.Engine;

/// <summary>One program's hold on <see cref="Files.Folder"/>. The system lets go of it however the program ends.</summary>
public sealed class DataFolder : IDisposable
{
    const string LockFile = "in-use";

    /// <summary>The least room with which a start makes sense.</summary>
    const int LeastRoom = 256 * 1024;

    // The system's error numbers: on Linux, on macOS, on Windows.
    static readonly int[] locked = [11, 35, unchecked((int)0x80070020)];
    static readonly int[] full = [28, 122, 69, unchecked((int)0x80070070), unchecked((int)0x80070027)];

    readonly FileStream? hold;

    /// <summary>Takes the folder, and tries whether it can be written to, and what was kept be read.</summary>
    public DataFolder()
    {
        try
        {
            Directory.CreateDirectory(Files.Folder);
            hold = new FileStream(Path.Combine(Files.Folder, LockFile), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None, bufferSize: 0);
            hold.Write(new byte[LeastRoom]);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Trouble = locked.Contains(e.HResult) ? DataTrouble.InUse : TroubleOf(e);
        }
        catch (ArgumentOutOfRangeException)
        {
            // How a limit on the size of files is reported.
            Trouble = DataTrouble.Full;
        }
        hold?.SetLength(0);
        if (Trouble == DataTrouble.None && !(Preferences.CanBeRead && Secrets.CanBeRead)) Trouble = DataTrouble.Unreadable;
        // Whoever has mended that and starts anew is told of no other game while the message still stands.
        if (Trouble != DataTrouble.None) Dispose();
    }

    /// <summary>Why the program must not go on with this folder.</summary>
    public DataTrouble Trouble { get; }

    /// <summary>The cause of a failure to write. Whatever holds a single file, such as a virus scanner, is no second game.</summary>
    public static DataTrouble TroubleOf(Exception failure) => full.Contains(failure.HResult) ? DataTrouble.Full : DataTrouble.ReadOnly;

    public void Dispose() => hold?.Dispose();
}
