namespace KestroGames.PracticeWorld;

/// <summary>A part by which a hero stands in a side ranking.</summary>
interface IRanked
{
    Ladder Ladder { get; }

    /// <summary>Null until he has the feature.</summary>
    Score? Score { get; }
}
