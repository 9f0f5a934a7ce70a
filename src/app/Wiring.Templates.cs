using KestroGames.Content;

namespace KestroGames.Varnquist.App;

partial class Wiring
{
    /// <summary>What templates may name, and which of their values count. A text can be several IDs, divided by commas.</summary>
    static void FillTemplates()
    {
        Scenes.StandsUpright = () => !SceneLoader.UsesLandscape;
        Templates.KnowsText = texts => LocaProvider.CurrentLocalization is not { } table || texts.Split(',').All(table.HasTranslation);
        Templates.KnowsPicture = name => Painter.Words.Contains(new ArtName(name).Word);
        Templates.KnowsSound = name => Shelf.Sound(name) != null;
    }
}
