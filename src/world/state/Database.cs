using System.Text.Json;
using System.Text.Unicode;
using Microsoft.Data.Sqlite;

namespace KestroGames.PracticeWorld;

/// <summary>One file of texts by kind and owner. What was saved survives the program, however it ends.</summary>
sealed class Database : IDisposable
{
    public const int Corrupt = 11, NoDatabase = 26;

    /// <summary>So many pages stay in the log before they are written to the file itself; some fifty commands.</summary>
    const int LogPages = 200;

    /// <summary>For another program that holds the file, such as a backup; in seconds. Nobody hears an answer that takes three times as long.</summary>
    const int Patience = 10;

    readonly SqliteConnection connection;
    readonly SqliteCommand read, write, delete;

    /// <param name="source">A file, or ":memory:".</param>
    public Database(string source)
    {
        connection = Connect(source);
        try
        {
            connection.Open();
            Run($"PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL; PRAGMA wal_autocheckpoint = {LogPages};");
            Run("CREATE TABLE IF NOT EXISTS part (kind TEXT, owner TEXT, json TEXT, PRIMARY KEY (kind, owner)) WITHOUT ROWID");
            using var check = Prepare("PRAGMA quick_check");
            if (check.ExecuteScalar() is not "ok") throw new SqliteException("It does not hold together.", Corrupt);
            read = Prepare("SELECT json FROM part WHERE kind = $kind AND owner = $owner", "$kind", "$owner");
            write = Prepare("INSERT OR REPLACE INTO part VALUES ($kind, $owner, $json)", "$kind", "$owner", "$json");
            delete = Prepare("DELETE FROM part WHERE kind = $kind AND owner = $owner", "$kind", "$owner");
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }

    /// <summary>Null for none.</summary>
    public string? Read(string kind, string owner) => Read(kind, owner, out _);

    /// <param name="saves">The number with which it was saved, if it is whole.</param>
    public string? Read(string kind, string owner, out long saves)
    {
        saves = 0;
        return With(read, kind, owner).ExecuteScalar() is string text ? Seal.TakeOff(text, out saves, PlaceOf(kind, owner)) : null;
    }

    /// <summary>All texts, and which of them are no longer as they were saved: SQLite itself only knows whether its pages hold together.</summary>
    public Dictionary<(string Kind, string Owner), bool> Check()
    {
        using var command = connection.CreateCommand();
        command.CommandText = "SELECT kind, owner, CAST(json AS BLOB) FROM part";
        using var row = command.ExecuteReader();
        var found = new Dictionary<(string, string), bool>();
        while (row.Read())
        {
            string kind = row.GetString(0);
            string owner = row.GetString(1);
            found[(kind, owner)] = IsWhole(row.GetFieldValue<byte[]>(2), PlaceOf(kind, owner));
        }
        return found;
    }

    /// <summary>Throws away what nobody can name any more: a spoilt byte has made its key no text at all.</summary>
    public void DeleteNameless()
    {
        connection.CreateFunction("is_text", (byte[] bytes) => Utf8.IsValid(bytes));
        Run("DELETE FROM part WHERE NOT (is_text(CAST(kind AS BLOB)) AND is_text(CAST(owner AS BLOB)))");
    }

    /// <summary>Saves all of them or, if the program ends meanwhile, none. A null text is deleted.</summary>
    /// <param name="saves">How many there are by now.</param>
    public void Save(IEnumerable<KeyValuePair<(string Kind, string Owner), string?>> texts, long saves)
    {
        using var transaction = connection.BeginTransaction();
        write.Transaction = delete.Transaction = transaction;
        foreach (var ((kind, owner), text) in texts)
            (text == null ? With(delete, kind, owner) : With(write, kind, owner, Seal.Put(text, saves, PlaceOf(kind, owner)))).ExecuteNonQuery();
        transaction.Commit();
    }

    /// <summary>Replaces a file, in one step, by a copy that needs no log.</summary>
    public void CopyTo(string file)
    {
        string fresh = file + ".new";
        File.Delete(fresh);
        using (var target = Connect(fresh))
        {
            target.Open();
            connection.BackupDatabase(target);
        }
        File.Move(fresh, file, overwrite: true);
    }

    /// <summary>Writes the log into the file, and removes it.</summary>
    public void Dispose() => connection.Dispose();

    static string PlaceOf(string kind, string owner) => $"{kind} {owner} ";

    static bool IsWhole(byte[] utf8, string place)
    {
        string? text = Seal.TakeOff(utf8, out long saves, place);
        if (text == null || saves < 0) return false;
        if (saves > 0) return true;
        // Older versions sealed nothing: there it is enough to be readable.
        try
        {
            using var read = JsonDocument.Parse(text);
            return true;
        }
        catch (JsonException)
        {
            return false;
        }
    }

    static SqliteConnection Connect(string source) =>
        new(new SqliteConnectionStringBuilder { DataSource = source, Pooling = false, DefaultTimeout = Patience }.ToString());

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
        foreach (string name in names) command.Parameters.Add(name, SqliteType.Text);
        command.Prepare();
        return command;
    }

    static SqliteCommand With(SqliteCommand command, params string[] values)
    {
        for (int i = 0; i < values.Length; i++) command.Parameters[i].Value = values[i];
        return command;
    }
}
