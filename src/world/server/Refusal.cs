namespace KestroGames.PracticeWorld;

/// <summary>A command is not carried out; the text is what the client looks its message up by.</summary>
sealed class Refusal(string text) : Exception(text)
{
    public const string NotPossible = "not possible now";

    /// <summary>The whole answer, where it is not of the usual form.</summary>
    public string? Document { get; init; }
}
