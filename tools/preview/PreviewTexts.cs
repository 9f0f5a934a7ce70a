using KestroGames.Core.Loca;

namespace KestroGames.Varnquist.Preview;

/// <summary>The game's English texts; what is none of its text IDs is shown as it stands, so that samples need no texts of their own.</summary>
public sealed class PreviewTexts(ILocalization game) : ILocalization
{
    public string Language => game.Language;
    public string GetTranslation(string textID) => game.HasTranslation(textID) ? game.GetTranslation(textID) : textID;
    public bool HasTranslation(string textID) => true;
    public void UpdateLoca(byte[] bytes) => game.UpdateLoca(bytes);

    public static void Use()
    {
        LocaProvider.AddLocalization(new PreviewTexts(Localization.FromBytes("en", ContentSource.Current.Package("assets/lang/en") ?? [])));
        LocaProvider.SetLanguage("en");
    }
}
