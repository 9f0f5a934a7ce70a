/*
 * Supplies the library's pictures and answers lookups by book or volume type, so that those
 * callers get a sprite even where a property is null. GetCollectionDefaultTabBackground and
 * GetTabIcon both read TabOf, which pairs a background with an icon for each collection volume. A
 * lookup that comes out null goes through Missing, which logs a warning and gives the default
 * sprite.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The reading room, its three books, and the tabs of the collection.</summary>
[LiesIn("scrapbooklibrarysprites", "ScrapbookLibrarySprites")]
public sealed class ScrapbookLibrarySprites
{
    public Sprite? Book { get; set; }
    public Sprite? BookInfoBox { get; set; }
    public Sprite? BookGlow { get; set; }
    public Sprite? BookBannerAchievements { get; set; }
    public Sprite? BookBannerCollection { get; set; }
    public Sprite? BookBannerLegendaries { get; set; }
    public Sprite? TabBackgroundBlue { get; set; }
    public Sprite? TabBackgroundBrown { get; set; }
    public Sprite? TabBackgroundGreen { get; set; }
    public Sprite? TabBackgroundPurple { get; set; }
    public Sprite? TabBackgroundSelected { get; set; }
    public Sprite? TabIconArmors { get; set; }
    public Sprite? TabIconWeapons { get; set; }
    public Sprite? TabIconAccessories { get; set; }
    public Sprite? TabIconMonsters { get; set; }

    /// <summary>
    /// A book without an arm and a listed one whose picture is null meet at the same fallback, so
    /// both are logged as missing.
    /// </summary>
    public Sprite GetBanner(ScrapbookEncyclopediaType encyclopedia) => encyclopedia switch
    {
        ScrapbookEncyclopediaType.Achievements => BookBannerAchievements,
        ScrapbookEncyclopediaType.Collection => BookBannerCollection,
        ScrapbookEncyclopediaType.Legendaries => BookBannerLegendaries,
        _ => null,
    } ?? Missing("banner", encyclopedia);

    /// <summary>
    /// Armors gives the blue background. Achievement has no arm in TabOf, so it gets a pair of
    /// nulls and ends in Missing.
    /// </summary>
    public Sprite GetCollectionDefaultTabBackground(ScrapbookVolumeType volume) => TabOf(volume).Background ?? Missing("tab background", volume);
    public Sprite GetTabIcon(ScrapbookVolumeType volume) => TabOf(volume).Icon ?? Missing("tab icon", volume);

    (Sprite? Background, Sprite? Icon) TabOf(ScrapbookVolumeType volume) => volume switch
    {
        ScrapbookVolumeType.Monster => (TabBackgroundPurple, TabIconMonsters),
        ScrapbookVolumeType.Weapons => (TabBackgroundBrown, TabIconWeapons),
        ScrapbookVolumeType.Armors => (TabBackgroundBlue, TabIconArmors),
        ScrapbookVolumeType.Accessories => (TabBackgroundGreen, TabIconAccessories),
        _ => default,
    };

    static Sprite Missing(string what, Enum type)
    {
        Log.Warning($"No {what} specified for type '{type}'. Please extend switch-case.");
        return SpriteProvider.DefaultSprite;
    }
}
