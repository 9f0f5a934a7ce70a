using System.Text;

namespace KestroGames.Engine;

/// <summary>Whole files in the data folder. A file is replaced in one step: a program killed while it writes leaves the old one.</summary>
public static class Files
{
    /// <summary>How a file's name ends until all of it is written.</summary>
    const string Fresh = ".new";

    static string? folder;

    /// <summary>The program's place with the user of this machine, who may have kept nothing there before.</summary>
    public static string UserFolder =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Varnquist");

    /// <summary>Where everything is kept; "--data=FOLDER" names another one. Two running programs never share it.</summary>
    public static string Folder
    {
        get => folder ??= UserFolder;
        set => folder = value;
    }

    /// <summary>Makes the folder, and shuts other users out of it. One that was named by mistake and holds only other things is left as it is.</summary>
    public static void MakePrivate()
    {
        try
        {
            var made = Directory.CreateDirectory(Folder);
            bool isOurs = Folder == UserFolder || Exists(Preferences.FileName) || !made.EnumerateFileSystemInfos().Any();
            // Only takes rights away: a folder that was made read-only stays so.
            if (isOurs && !OperatingSystem.IsWindows()) made.UnixFileMode &= UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"cannot make the data folder private: {e.Message}");
        }
    }

    /// <summary>What the disk had against the last writing that it refused.</summary>
    public static DataTrouble LastRefusal { get; private set; } = DataTrouble.ReadOnly;

    public static bool Exists(string name) => File.Exists(PathOf(name));

    /// <summary>Null when there is none, or none that can be read.</summary>
    public static byte[]? ReadBytes(string name) => TryRead(name, out byte[]? bytes) ? bytes : null;

    /// <summary>False for what is there and cannot be read: it may hold more than anybody knows, so nothing must take its place.</summary>
    /// <param name="bytes">Null when there is no such file.</param>
    public static bool TryRead(string name, out byte[]? bytes)
    {
        bytes = null;
        try
        {
            bytes = File.ReadAllBytes(PathOf(name));
        }
        catch (Exception e) when (e is FileNotFoundException or DirectoryNotFoundException)
        {
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"cannot read {name}: {e.Message}");
            return false;
        }
        return true;
    }

    /// <summary>Empty when there is none.</summary>
    public static string ReadText(string name) => ReadBytes(name) is { } bytes ? Encoding.UTF8.GetString(bytes) : "";

    /// <summary>False when the disk refused; the old file is still there.</summary>
    /// <param name="onlyOwner">Nobody else on this machine may read it.</param>
    public static bool Write(string name, byte[] bytes, bool onlyOwner = false)
    {
        try
        {
            string path = PathOf(name);
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            string fresh = path + Fresh;
            var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
            if (onlyOwner && !OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
            using (var stream = new FileStream(fresh, options))
            {
                stream.Write(bytes);
                stream.Flush(flushToDisk: true);
            }
            File.Move(fresh, path, overwrite: true);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"cannot write {name}: {e.Message}");
            LastRefusal = DataFolder.TroubleOf(e);
            // Half a file would keep the last room from what matters more.
            if (LastRefusal == DataTrouble.Full) Delete(name + Fresh);
            return false;
        }
    }

    public static bool Write(string name, string text) => Write(name, Encoding.UTF8.GetBytes(text));

    /// <summary>Gives it another name, under which it stays.</summary>
    public static bool PutAside(string name)
    {
        try
        {
            File.Move(PathOf(name), PathOf(name) + ".aside", overwrite: true);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"cannot put {name} aside: {e.Message}");
            return false;
        }
    }

    public static void Delete(string name)
    {
        try
        {
            if (Exists(name)) File.Delete(PathOf(name));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"cannot delete {name}: {e.Message}");
        }
    }

    static string PathOf(string name) => Path.Combine(Folder, name);
}
