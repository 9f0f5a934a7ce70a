namespace KestroGames.PracticeWorld;

/// <summary>Why the account service refuses, by the code that the client looks its message up by.</summary>
sealed class AccountError(int code, long? till = null, int status = 400) : Exception
{
    public int Status => status;

    /// <summary>Whether what the call changed before it was refused is stored.</summary>
    public bool Keeps { get; init; }

    public object Body => till == null
        ? new { success = false, status, error = new { code } }
        : new { success = false, status, error = new { code, till } };
}
