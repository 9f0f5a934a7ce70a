using Microsoft.Data.Sqlite;

namespace KestroGames.PracticeWorld;

/// <summary>The state of everything, in one file. What was saved survives the program, however it ends.</summary>
sealed class Store : IDisposable
{
    readonly SqliteConnection connection;
    readonly SqliteCommand read, write;

    /// <param name="file">Empty for one that lives in memory only.</param>
    public Store(string file)
    {
        if (file != "") Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file == "" ? ":memory:" : file, Pooling = false }.ToString());
        connection.Open();
        Run("PRAGMA journal_mode = WAL");
        Run("PRAGMA synchronous = FULL");
        Run("CREATE TABLE IF NOT EXISTS part (kind TEXT, owner TEXT, json TEXT, PRIMARY KEY (kind, owner)) WITHOUT ROWID");
        read = Prepare("SELECT json FROM part WHERE kind = $kind AND owner = $owner", "$kind", "$owner");
        write = Prepare("INSERT OR REPLACE INTO part VALUES ($kind, $owner, $json)", "$kind", "$owner", "$json");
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

    void Run(string sql)
    {
        using var command = connection.CreateCommand();
        command.CommandText = sql;
        command.ExecuteNonQuery();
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
