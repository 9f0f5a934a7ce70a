using Microsoft.Data.Sqlite;
using Microsoft.Win32.SafeHandles;

namespace KestroGames.PracticeWorld;

/// <summary>
/// The state of everything, in one file. Beside it lie a copy, made at each start and end, and the number of saves so far. By that number
/// a file that has lost something is known even when it reads well, and the copy is never replaced by anything older.
/// </summary>
sealed class Store : IDisposable
{
    const string Saves = "Saves";

    readonly string file;
    readonly Database database;
    readonly SafeFileHandle? counter;
    long saves, savesInCopy;

    /// <param name="file">Empty for one that lives in memory only.</param>
    /// <exception cref="StoreFailure">The disk refuses.</exception>
    public Store(string file)
    {
        this.file = file;
        if (file == "")
        {
            database = new Database(":memory:");
            return;
        }
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
            counter = File.OpenHandle(file + ".count", FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.ReadWrite);
            database = OpenNewest();
            saves = SavesIn(database);
            MendTexts();
            if (Trouble == DataTrouble.None && saves < ReadCounter(counter)) Trouble = DataTrouble.Incomplete;
            WriteCounter();
        }
        catch (Exception e) when (StoreFailure.From(e) is { } failure)
        {
            counter?.Dispose();
            database?.Dispose();
            throw failure;
        }
        RenewCopy();
    }

    /// <summary>What was found at the opening, and the player must be told.</summary>
    public DataTrouble Trouble { get; private set; }

    /// <summary>When a file from before there was a <see cref="ClockMark"/> was last written; 0 for others.</summary>
    public long FormerMoment => Number(database, "Moment");

    string Copy => file + ".copy";

    /// <inheritdoc cref="Database.Read(string, string)"/>
    public string? Read(string kind, string owner) => database.Read(kind, owner);

    /// <inheritdoc cref="Database.Save"/>
    /// <exception cref="StoreFailure">The disk refuses.</exception>
    public void Save(IReadOnlyDictionary<(string Kind, string Owner), string?> texts)
    {
        try
        {
            database.Save(texts.Append(new((Saves, ""), (saves + 1).ToString(CultureInfo.InvariantCulture))), saves + 1);
        }
        catch (SqliteException e) when (StoreFailure.From(e) is { } failure)
        {
            throw failure;
        }
        saves++;
        WriteCounter();
    }

    public void Dispose()
    {
        if (counter is { IsClosed: false }) RenewCopy();
        counter?.Dispose();
        database.Dispose();
    }

    /// <summary>The file, unless it is damaged or its copy knows more. Then it is put aside, and the copy takes its place.</summary>
    Database OpenNewest()
    {
        using (var copy = File.Exists(Copy) ? TryOpen(Copy) : null) savesInCopy = copy == null ? 0 : SavesIn(copy);
        var own = TryOpen(file);
        if (own != null && SavesIn(own) >= savesInCopy) return own;

        own?.Dispose();
        // The file's log goes first: it must never meet the copy.
        foreach (string ending in (string[])["-wal", "-shm", ""])
            if (File.Exists(file + ending)) File.Move(file + ending, $"{file}.damaged{ending}", overwrite: true);
        if (savesInCopy > 0) File.Copy(Copy, file);
        Trouble = savesInCopy > 0 ? DataTrouble.Restored : DataTrouble.Incomplete;
        return new Database(file);
    }

    /// <summary>Null for a damaged one.</summary>
    static Database? TryOpen(string file)
    {
        try
        {
            return new Database(file);
        }
        catch (SqliteException e) when (e.SqliteErrorCode is Database.Corrupt or Database.NoDatabase)
        {
            Log.Error($"The world's file is damaged: {Path.GetFileName(file)}, {e.Message}");
            return null;
        }
    }

    /// <summary>Takes spoilt texts from the copy. What it lacks too is lost: one side of a hero, who could not come in with it.</summary>
    void MendTexts()
    {
        var spoilt = database.Check().Where(text => !text.Value).Select(text => text.Key).ToHashSet();
        if (spoilt.Count == 0) return;
        Log.Error($"The world's file has spoilt texts: {string.Join(", ", spoilt.Select(key => key.Kind))}");
        database.CopyTo(file + ".damaged");
        using var copy = File.Exists(Copy) ? TryOpen(Copy) : null;
        var whole = copy?.Check().Where(text => text.Value).Select(text => text.Key).ToHashSet() ?? [];
        // The key of a text may be what was spoilt: then it is missing under the right one.
        var mended = spoilt.Union(whole.Where(key => database.Read(key.Kind, key.Owner) == null))
            .ToDictionary(key => key, key => whole.Contains(key) ? copy!.Read(key.Kind, key.Owner) : null);
        database.DeleteNameless();
        database.Save(mended, saves);
        if (Trouble != DataTrouble.None) return;
        if (mended.Values.Count(text => text != null) < spoilt.Count) Trouble = DataTrouble.Incomplete;
        else if (savesInCopy < saves) Trouble = DataTrouble.Restored;
    }

    void RenewCopy()
    {
        if (saves <= savesInCopy) return;
        try
        {
            if (database.Check().ContainsValue(false)) return;
            database.CopyTo(Copy);
            savesInCopy = saves;
        }
        catch (Exception e) when (e is SqliteException or IOException or UnauthorizedAccessException)
        {
            Log.Warning($"No copy of the world: {e.Message}");
        }
    }

    /// <summary>
    /// The clock is stored with every save, so its seal knows the number even when that itself is spoilt. Files from before saves were counted begin at
    /// their last moment, which grew with every save too.
    /// </summary>
    static long SavesIn(Database database)
    {
        database.Read(nameof(ClockMark), "", out long sealedWith);
        return Math.Max(sealedWith, Math.Max(Number(database, Saves), Number(database, "Moment")));
    }

    static long Number(Database database, string kind) =>
        long.TryParse(database.Read(kind, ""), NumberStyles.None, CultureInfo.InvariantCulture, out long number) ? number : 0;

    /// <summary>0 for a spoilt one, which says nothing of the world's file.</summary>
    static long ReadCounter(SafeFileHandle counter)
    {
        byte[] bytes = new byte[2 * sizeof(long)];
        int length = RandomAccess.Read(counter, bytes, 0);
        long number = BitConverter.ToInt64(bytes);
        long opposite = BitConverter.ToInt64(bytes, sizeof(long));
        // Older versions wrote the number alone.
        return length == sizeof(long) || number == ~opposite ? number : 0;
    }

    /// <summary>Only after the save that it counts, so that it never tells of more than there was.</summary>
    void WriteCounter()
    {
        if (counter != null) RandomAccess.Write(counter, [.. BitConverter.GetBytes(saves), .. BitConverter.GetBytes(~saves)], 0);
    }
}
