namespace KestroGames.Varnquist.Sso;

/// <summary>The account that the player signed in to, if any.</summary>
public sealed class VQAccount
{
    public string UserID { get; set; } = "";
    public VQAccountCredentials Credentials { get; set; } = new();
    public VQAccountCharacterList characters { get; } = new();
}
