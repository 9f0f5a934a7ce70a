namespace KestroGames.Varnquist.Sso;

/// <summary>The account that the player signed in to, if any.</summary>
public sealed class VQAccount
{
    Surveys? surveys;

    public bool IsLoggedIn { get; set; }
    public string UserID { get; set; } = "";
    public string Mail { get; set; } = "";
    public VQAccountMailStatus MailStatus { get; set; }
    public SsoAuthenticationMethods LoggedInWith { get; set; }
    public VQAccountCredentials Credentials { get; set; } = new();
    public Surveys Surveys => surveys ??= new(GameModelManager.CurrentGameModel);
    public VQAccountCharacterList Characters { get; } = new();

    /// <summary>Whether the stored sign-in can be renewed without asking.</summary>
    public bool AutoLogin() => false; // shell

    /// <summary>Signs out on this device.</summary>
    public void OnLogoutReceived() { } // shell
}
