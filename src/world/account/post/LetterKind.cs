namespace KestroGames.PracticeWorld;

public enum LetterKind
{
    /// <summary>An account's first address.</summary>
    Welcome,

    NewMail,
    AccountPassword,
    CharacterPassword,
}
