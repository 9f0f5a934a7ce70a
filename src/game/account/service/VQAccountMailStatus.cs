namespace KestroGames.Varnquist.Sso;

/// <summary>Whether the account's mail address is confirmed.</summary>
public enum VQAccountMailStatus
{
    /// <summary>A changed address waits for its confirmation.</summary>
    NotValidatedNewMail = -2,

    NotValidatedMail = -1,
    None = 0,
    ValidatedMail = 1,
}
