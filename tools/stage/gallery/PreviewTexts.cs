namespace KestroGames.Varnquist.Stage;

/// <summary>The game's texts in one language; what is none of its text IDs is shown as it stands, so that samples need no texts of their own.</summary>
public sealed class PreviewTexts(ILocalization game) : ILocalization
{
    public string Language => game.Language;
    public string GetTranslation(string textID) => game.HasTranslation(textID) ? game.GetTranslation(textID) : VQRichTextHelper.CorrectRichTextStatic(textID);
    public bool HasTranslation(string textID) => true;
    public void UpdateLoca(byte[] bytes) => game.UpdateLoca(bytes);

    /// <param name="strict">Templates with texts that the game lacks are told.</param>
    public static void Use(string language = "en", bool strict = false)
    {
        var game = Localization.FromBytes(language, ContentSource.Current.Package($"assets/lang/{language}") ?? []);
        LocaProvider.AddLocalization(new PreviewTexts(game));
        LocaProvider.SetLanguage(language);
        if (strict) Templates.KnowsText = texts => texts.Split(',').All(game.HasTranslation);
    }
}
