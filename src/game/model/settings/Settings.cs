namespace KestroGames.Varnquist.Models;

/// <summary>The player's settings on this device.</summary>
public sealed class Settings(GameModel root) : AModel<GameModel>(root)
{
    public string Language { get; private set; } = "";

    public void SetLanguage(string language)
    {
        if (string.IsNullOrEmpty(language)) return;
        Language = language;
        LocaProvider.SetLanguage(language);
        Changed();
    }

    public override void ResetModel() { } // shell
}
