namespace KestroGames.Varnquist.Sso;

/// <summary>The account that the player signed in to, if any.</summary>
public sealed class VQAccount
{
    Surveys? surveys;

    public string UserID { get; set; } = "";
    public VQAccountCredentials Credentials { get; set; } = new();
    public bool isLoggedIn { get; set; }
    public Surveys Surveys => surveys ??= new(GameModelManager.CurrentGameModel);
    public VQAccountCharacterList characters { get; } = new();
}
