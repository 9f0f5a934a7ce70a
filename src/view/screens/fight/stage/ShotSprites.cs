/*
 * Puts the picture of an arrow or spell on an image, from a cache shared by the whole class or
 * else from the item bundle for the weapon's class. LoadShot asks the cache first, then BundleOf,
 * and a loaded sprite enters the cache before it is shown.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The pictures of arrows and spells in flight.</summary>
public static class ShotSprites
{
    static readonly Dictionary<ShotSpriteIdentifier, Sprite> shotCache = [];

    public static void LoadShot(Image image, Class _class, long index, long frame)
    {
        var identifier = new ShotSpriteIdentifier(_class, (int)index, (int)frame);
        var show = image.ShowLater();
        if (shotCache.TryGetValue(identifier, out var known))
        {
            show(known);
            return;
        }
        // A class that BundleOf does not list gets the default sprite, which is not cached, so the
        // next call logs the error again.
        if (BundleOf(_class) is not { } bundle)
        {
            Log.Error($"No item bundle found for {identifier}");
            show(SpriteProvider.DefaultSprite);
            return;
        }
        AssetBundleManager.LoadAsset<Sprite>(bundle, identifier.ToString(), sprite =>
        {
            shotCache[identifier] = sprite;
            show(sprite);
        });
    }

    static string? BundleOf(Class _class) => _class switch
    {
        Class.Mage or Class.Warlock or Class.Bard or Class.Necromancer => "items/mageshots",
        Class.Scout or Class.DemonHunter => "items/scoutshots",
        _ => null,
    };

    static void ForgetAssets() => shotCache.Clear();
}
