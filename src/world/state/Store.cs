using Microsoft.Data.Sqlite;

namespace KestroGames.PracticeWorld;

/// <summary>The state of everything, in one file. What was saved survives the program, however it ends.</summary>
sealed class Store : IDisposable
{
    const int Corrupt = 11, NoDatabase = 26;

    readonly SqliteConnection connection;
    readonly SqliteCommand read, write;

    /// <param name="file">Empty for one that lives in memory only.</param>
    public Store(string file)
    {
        connection = file == "" ? Open(":memory:") : OpenFile(Path.GetFullPath(file));
        read = Prepare("SELECT json FROM part WHERE kind = $kind AND owner = $owner", "$kind", "$owner");
        write = Prepare("INSERT OR REPLACE INTO part VALUES ($kind, $owner, $json)", "$kind", "$owner", "$json");
    }

    static SqliteConnection OpenFile(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        if (!File.Exists(file) && File.Exists(CopyOf(file))) Restore(file);
        try
        {
            var connection = Open(file);
            Copy(connection, CopyOf(file));
            return connection;
        }
        catch (SqliteException e) when (e.SqliteErrorCode is Corrupt or NoDatabase)
        {
            Log.Error($"The world's file is damaged: {e.Message}");
            Restore(file);
            return OpenFile(file);
        }
    }

    static string CopyOf(string file) => file + ".copy";

    /// <summary>Puts the copy that the last good start made in the place of a damaged file. The file's log goes first: it must never meet the copy.</summary>
    static void Restore(string file)
    {
        foreach (var ending in (string[])["-wal", "-shm", ""])
            if (File.Exists(file + ending)) File.Move(file + ending, $"{file}.damaged{ending}", overwrite: true);
        if (File.Exists(CopyOf(file))) File.Move(CopyOf(file), file);
    }

    static SqliteConnection Open(string source)
    {
        var connection = Connect(source);
        try
        {
            connection.Open();
            Run(connection, "PRAGMA journal_mode = WAL");
            Run(connection, "PRAGMA synchronous = FULL");
            Run(connection, "CREATE TABLE IF NOT EXISTS part (kind TEXT, owner TEXT, json TEXT, PRIMARY KEY (kind, owner)) WITHOUT ROWID");
            if (Run(connection, "PRAGMA quick_check") is not "ok") throw new SqliteException("It does not hold together.", Corrupt);
            return connection;
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }

    static SqliteConnection Connect(string source) => new(new SqliteConnectionStringBuilder { DataSource = source, Pooling = false }.ToString());

    static void Copy(SqliteConnection connection, string copy)
    {
        var fresh = copy + ".new";
        try
        {
            File.Delete(fresh);
            using (var target = Connect(fresh))
            {
                target.Open();
                connection.BackupDatabase(target);
            }
            File.Move(fresh, copy, overwrite: true);
        }
        catch (Exception e) when (e is SqliteException or IOException or UnauthorizedAccessException)
        {
            Log.Warning($"no copy of the world: {e.Message}");
        }
    }

    public string? Read(string kind, string owner)
    {
        Set(read, kind, owner);
        return (string?)read.ExecuteScalar();
    }

    /// <summary>Saves all of them or, if the program ends meanwhile, none.</summary>
    public void Save(IReadOnlyCollection<(string Kind, string Owner, string Json)> parts)
    {
        if (parts.Count == 0) return;
        using var transaction = connection.BeginTransaction();
        write.Transaction = transaction;
        foreach (var (kind, owner, json) in parts)
        {
            Set(write, kind, owner, json);
            write.ExecuteNonQuery();
        }
        transaction.Commit();
    }

    public void Dispose() => connection.Dispose();

    static object? Run(SqliteConnection connection, string sql)
    {
        using var command = connection.CreateCommand();
        command.CommandText = sql;
        return command.ExecuteScalar();
    }

    SqliteCommand Prepare(string sql, params string[] names)
    {
        var command = connection.CreateCommand();
        command.CommandText = sql;
        foreach (var name in names) command.Parameters.Add(name, SqliteType.Text);
        command.Prepare();
        return command;
    }

    static void Set(SqliteCommand command, params string[] values)
    {
        for (var i = 0; i < values.Length; i++) command.Parameters[i].Value = values[i];
    }
}
