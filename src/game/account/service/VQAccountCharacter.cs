namespace KestroGames.Varnquist.Sso;

/// <summary>A character of the account.</summary>
public sealed class VQAccountCharacter
{
    public string id = "";
    public string name = "";

    public static VQAccountCharacter? CreateFromJSON(string text) => null; // shell
}
