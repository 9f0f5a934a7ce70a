namespace KestroGames.PracticeWorld;

/// <summary>A mail of the account service or of a world. What it is about happens once its link is opened.</summary>
/// <param name="Name">The account or character that it is about.</param>
/// <param name="Password">The new one, in a letter about a forgotten password.</param>
public sealed record ServiceLetter(ServiceLetterKind Kind, string To, string Name, string Link, string Password);
