namespace KestroGames.Engine;

/// <summary>What can be wrong with the data folder, and the player must be told.</summary>
public enum DataTrouble
{
    None,

    /// <summary>Another running program has it.</summary>
    InUse,

    Full,
    ReadOnly,

    /// <summary>Something is stored that the system does not let us read.</summary>
    Unreadable,

    /// <summary>The saved game was damaged, and its copy has taken its place.</summary>
    Restored,

    /// <summary>The saved game has lost something that no copy holds.</summary>
    Incomplete,
}
