/*
 * Loads survey pictures by path and shares them through one static dictionary. A known picture
 * calls back at once, an unknown one after its request, so callers must be ready for both.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Fetches the pictures of surveys and keeps them until the program ends.</summary>
public static class SurveyImageHelper
{
    const string FullPathStart = "https", RequestName = "survey sprite";

    static readonly Dictionary<string, Sprite> loadedSprites = [];

    static string CdnBasePath => $"{WebConstants.https}{BuildSettings.ContentHost}/res/vqgame3/surveys/";

    /// <param name="path">A whole address, or a name in the folder of surveys.</param>
    public static void LoadSprite(string path, Action<Sprite> onSuccess, Action<string> onFailure)
    {
        if (TryGetSprite(path, out var known))
        {
            onSuccess(known);
            return;
        }
        // "a.png" is looked up in the surveys folder, while a path that begins with "https" is
        // taken as it is.
        string address = path.HasPrefix(FullPathStart) ? path : CdnBasePath + path;
        // Stored under the path as given, not the full address, so later lookups must use the same
        // text. Failures are not stored, and the next call tries again.
        new CustomRequestSprite(RequestName, address, sprite => onSuccess(loadedSprites[path] = sprite), onFailure).Send();
    }

    public static void LoadSprite(string path, Action onSuccess, Action onFailure) => LoadSprite(path, _ => onSuccess(), _ => onFailure());

    /// <summary>
    /// Null if the picture has not been loaded; nothing is requested here.
    /// </summary>
    public static Sprite? GetCachedSprite(string path) => loadedSprites.GetValueOrDefault(path);

    public static bool TryGetSprite(string path, [NotNullWhen(true)] out Sprite? sprite) => (sprite = GetCachedSprite(path)) != null;

    public static bool HasSprite(string path) => loadedSprites.ContainsKey(path);

    static void ForgetAssets() => loadedSprites.Clear();
}
