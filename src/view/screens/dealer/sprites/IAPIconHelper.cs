/*
 * Chooses the small signs of the shop from IconProvider. FindIcon holds the common table, and the
 * public methods differ in what they do when it has no entry: GetIcon falls back to the default
 * sprite, SetCheckoutIcon reports false, and the content label hides its icon and keeps only its
 * text.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The small signs of what the shop sells and takes.</summary>
public static class IAPIconHelper
{
    const int DaysPerWeek = 7;
    const float Spacing = 6;

    public static Sprite GetIcon(OfferContentType type, bool isPortraitVersion) => FindIcon(type, isPortraitVersion) ?? SpriteProvider.DefaultSprite;

    /// <summary>False for what the checkout only names.</summary>
    public static bool SetCheckoutIcon(OfferContentType type, Image icon)
    {
        icon.Sprite = FindIcon(type, ScreenManager.IsPortrait);
        // A type without an entry in FindIcon, such as LifePotion or Mount, leaves the image
        // without a sprite and gives false.
        return icon.Sprite != null;
    }

    /// <summary>The amount beside its sign. A mount is told in weeks, and a level needs no number.</summary>
    public static void SetSpecialOfferContentLabel(OfferContentType type, int amount, CenterIconText centerIcon)
    {
        // LuckyCoins is taken out here because FindIcon would give its big sign, and LifePotion
        // because FindIcon has none.
        var icon = type switch
        {
            OfferContentType.LuckyCoins => IconProvider.LuckyCoins,
            OfferContentType.LifePotion => IconProvider.LifePotion,
            _ => FindIcon(type, isLarge: false),
        };
        // Weeks come from whole-number division: 14 days give 2, and 10 days give 1.
        string text = type switch
        {
            OfferContentType.Mount => LocaProvider.Localize("weeks", (amount / DaysPerWeek).ToNumberString()),
            OfferContentType.LevelUp or OfferContentType.None => "",
            _ => amount.ToNumberString(),
        };
        centerIcon.Icon.Object.Active = icon != null;
        centerIcon.Setup(icon, text, Spacing, padding: 0);
    }

    /// <summary>
    /// Only hourglasses have two sizes here; for other types isLarge changes nothing.
    /// </summary>
    static Sprite? FindIcon(OfferContentType type, bool isLarge) => type switch
    {
        OfferContentType.Mushrooms => IconProvider.Mushrooms,
        OfferContentType.Gold => IconProvider.Gold,
        OfferContentType.Wood => IconProvider.Wood,
        OfferContentType.Stone => IconProvider.Stone,
        OfferContentType.Hourglasses => isLarge ? IconProvider.HourglassBig : IconProvider.Hourglass,
        OfferContentType.Souls => IconProvider.Souls,
        OfferContentType.Metal => IconProvider.Metal,
        OfferContentType.Arcane => IconProvider.Arcane,
        OfferContentType.LuckyCoins => IconProvider.LuckyCoinsBig,
        OfferContentType.LevelUp => IconProvider.XP,
        OfferContentType.WorldBossBanners => IconProvider.WorldBossBanners,
        OfferContentType.WorldBossCatalysts => IconProvider.WorldBossCatalysts,
        _ => null,
    };
}
