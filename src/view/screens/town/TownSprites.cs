/*
 * Holds the pictures of the town for one mix of season and daytime, loaded as one piece of
 * content. TownViewHandler fetches it when the daytime changes and asks for each picture through
 * the TryGet methods. They answer false for a missing one, and the view then keeps the picture it
 * has.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The town and its buildings, once for each season and time of day.</summary>
public sealed class TownSprites
{
    /// <summary>
    /// The position in the list is the index of the image it belongs to in TownViewHandler's
    /// backgroundParts; Overlays pairs with overlays in the same way.
    /// </summary>
    public List<Sprite> Backgrounds { get; set; } = [];
    public Sprite? Tavern { get; set; }
    public Sprite? Arena { get; set; }
    public Sprite? WeaponShop { get; set; }
    public Sprite? MagicShop { get; set; }
    public Sprite? Stable { get; set; }
    public Sprite? Dungeons { get; set; }
    public Sprite? Fortress { get; set; }
    public Sprite? Mail { get; set; }
    public Sprite? Guild { get; set; }
    public Sprite? HallOfFameNational { get; set; }
    public Sprite? HallOfFameInternational { get; set; }
    public Sprite? Wheel { get; set; }
    public Sprite? Dealer { get; set; }
    public Sprite? Toilet { get; set; }
    public Sprite? Pets { get; set; }
    public Sprite? Underworld { get; set; }
    public Sprite? Library { get; set; }
    public Sprite? Gambler { get; set; }
    public Sprite? Witch { get; set; }
    public Sprite? Blacksmith { get; set; }
    public Sprite? DailyTasks { get; set; }
    public Sprite? IdleGame { get; set; }
    public Sprite? CityGuard { get; set; }
    public List<Sprite> Overlays { get; set; } = [];

    public static ContentIdentifier GetContentIdentifier(bool isWinter, Daytime daytime, string sdPostfix)
    {
        // Only Night has names of its own; every other daytime shares the plain ones.
        bool isNight = daytime == Daytime.Night;
        // A winter night gives "town/townspriteswinternight" and "TownSpritesWinterNight", each
        // followed by the postfix; a day outside winter gives the bare names and the postfix. The
        // content has to be stored under exactly these names.
        return new(typeof(TownSprites), $"town/townsprites{(isWinter ? "winter" : "")}{(isNight ? "night" : "")}{sdPostfix}",
            $"TownSprites{(isWinter ? "Winter" : "")}{(isNight ? "Night" : "")}{sdPostfix}");
    }

    /// <summary>
    /// False means either a section that isn't in the list or a sprite that wasn't set. Events
    /// isn't in the list, so the caller has to leave it out before asking. A new building needs a
    /// property above and a line here.
    /// </summary>
    public bool TryGetNavigationFeatureSprite(NavigationSection navigationSection, [NotNullWhen(true)] out Sprite? sprite)
    {
        sprite = navigationSection switch
        {
            NavigationSection.Adventure => Tavern,
            NavigationSection.Arena => Arena,
            NavigationSection.WeaponShop => WeaponShop,
            NavigationSection.MagicShop => MagicShop,
            NavigationSection.Stable => Stable,
            NavigationSection.Dungeons => Dungeons,
            NavigationSection.Fortress => Fortress,
            NavigationSection.Mail => Mail,
            NavigationSection.Guild => Guild,
            NavigationSection.HallOfFameNational => HallOfFameNational,
            NavigationSection.HallOfFameInternational => HallOfFameInternational,
            NavigationSection.Wheel => Wheel,
            NavigationSection.Dealer => Dealer,
            NavigationSection.Toilet => Toilet,
            NavigationSection.Pets => Pets,
            NavigationSection.Underworld => Underworld,
            NavigationSection.ScrapbookLibrary => Library,
            NavigationSection.Gambler => Gambler,
            NavigationSection.Witch => Witch,
            NavigationSection.Blacksmith => Blacksmith,
            NavigationSection.DailyTasks => DailyTasks,
            NavigationSection.IdleGame => IdleGame,
            NavigationSection.CityGuards => CityGuard,
            _ => null,
        };
        return sprite != null;
    }

    /// <summary>
    /// ElementAtOrDefault gives null for an index outside the list, so a list that is too short
    /// answers false instead of throwing.
    /// </summary>
    public bool TryGetBackground(int index, [NotNullWhen(true)] out Sprite? sprite) => (sprite = Backgrounds.ElementAtOrDefault(index)) != null;
    public bool TryGetOverlay(int index, [NotNullWhen(true)] out Sprite? sprite) => (sprite = Overlays.ElementAtOrDefault(index)) != null;
}
