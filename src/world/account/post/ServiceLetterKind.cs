namespace KestroGames.PracticeWorld;

public enum ServiceLetterKind
{
    /// <summary>An account's first address.</summary>
    Welcome,

    NewMail,
    AccountPassword,
    CharacterPassword,
}
