using Microsoft.Data.Sqlite;

namespace KestroGames.PracticeWorld;

/// <summary>The disk does not take the world's state. Whatever was to be stored has not happened.</summary>
public sealed class StoreFailure(DataTrouble trouble, Exception cause) : Exception(cause.Message, cause)
{
    const int NoPermission = 3, Busy = 5, ReadOnly = 8, InputOutput = 10, Full = 13, CannotOpen = 14;

    public DataTrouble Trouble => trouble;

    /// <summary>Null for an exception that has nothing to do with the disk.</summary>
    internal static StoreFailure? From(Exception e) => e switch
    {
        SqliteException { SqliteErrorCode: Full } => new(DataTrouble.Full, e),
        SqliteException { SqliteErrorCode: Busy } => new(DataTrouble.InUse, e),
        SqliteException { SqliteErrorCode: NoPermission or ReadOnly or InputOutput or CannotOpen } => new(DataTrouble.ReadOnly, e),
        IOException or UnauthorizedAccessException => new(DataFolder.TroubleOf(e), e),
        _ => null,
    };

    /// <summary>What a game world says instead of its answer.</summary>
    public WebAnswer Answer => WebAnswer.Of("error:" + trouble switch
    {
        DataTrouble.Full => "data folder is full",
        DataTrouble.InUse => "data folder is in use",
        _ => "data folder is read only",
    });
}
