/*
 * Puts a painted portrait on an image, from the cache, the asset bundle or, if that fails, the
 * content server. Both ways of loading end in OnLoaded, which fills the cache before it looks at
 * the image.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Portraits painted in one piece, kept by their number.</summary>
public static class SpecialPortraitSprites
{
    public const string BundleRootSpecial = "portraits/special/", AssetPrefix = "special";

    static readonly Dictionary<int, Sprite> cache = [];

    public static string GetAssetName(int id) => FormattableString.Invariant($"{AssetPrefix}{id}");
    /// <summary>
    /// Number 12 gives "portraits/special/special12".
    /// </summary>
    public static string GetBundleName(int id) => BundleRootSpecial + GetAssetName(id);

    /// <summary>Shows the portrait as soon as it is there, unless the image has been given something else meanwhile.</summary>
    public static void Load(Image portrait, int portraitIndex)
    {
        if (cache.TryGetValue(portraitIndex, out var known))
        {
            Show(portrait, known);
            return;
        }
        portrait.Sprite = SpriteProvider.DefaultSprite;
        // Noted after the default sprite is set, so that this assignment cannot pass for a newer
        // picture in OnLoaded.
        int turn = portrait.Turn;
        AssetBundleManager.LoadAsset<Sprite>(GetBundleName(portraitIndex), GetAssetName(portraitIndex), OnLoaded, failed: LoadFromContentServer);

        void OnLoaded(Sprite sprite)
        {
            cache[portraitIndex] = sprite;
            if (portrait.IsAlive() && portrait.Turn == turn) Show(portrait, sprite);
        }

        // If this fails as well, nothing more is tried and the default sprite stays.
        void LoadFromContentServer() => new CustomRequestSprite("Special portrait",
            $"{WebConstants.https}{BuildSettings.ContentHost}/res/vqgame3/assets/special_nobg/{GetAssetName(portraitIndex)}.png",
            OnLoaded, onError: null).Send();
    }

    static void Show(Image portrait, Sprite sprite)
    {
        portrait.Sprite = sprite;
        // The image may still have the size that FaceLayers fitted to a body.
        portrait.Rect.Stretch();
    }

    static void ForgetAssets() => cache.Clear();
}
