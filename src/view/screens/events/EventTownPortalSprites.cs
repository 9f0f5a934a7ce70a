/*
 * Holds the pictures of one event's portal and builds the identifiers under which the events' sets
 * are loaded. A caller loads a set by identifier, then asks GetSprite for the gate and lets
 * SetSpecialSprite fill or hide the image before it. Both choose by time of day.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The gate of an event in the town, and what stands before it.</summary>
public class EventTownPortalSprites
{
    public Sprite? PortalDay { get; set; }
    public Sprite? PortalNight { get; set; }
    public Sprite? Special { get; set; }
    public Sprite? SpecialNight { get; set; }

    public Sprite? GetSprite(Daytime daytime) => daytime == Daytime.Night ? PortalNight : PortalDay;

    public void SetSpecialSprite(Daytime daytime, Image image)
    {
        image.Object.Active = Special != null;
        // Without a night picture the day's stands in; without a special the image is only hidden.
        if (Special != null) image.Sprite = daytime == Daytime.Night ? SpecialNight ?? Special : Special;
    }

    public static ContentIdentifier GetGTIdentifier() => Identifier("gt/portal", "gt_portal");
    public static ContentIdentifier GetTravelingDungeonIdentifier() => Identifier("travelingdungeon/tdportal", "travelingdungeon_portal");
    public static ContentIdentifier GetCircusIdentifier() => Identifier("circus/circus_portal", "circus_portal");
    public static ContentIdentifier GetWorldBossIdentifier() => Identifier("worldboss/wbportal", "WorldBossPortalSprites");
    public static ContentIdentifier GetOpenSoonIdentifier() => Identifier("town/opensoonportal", "OpenSoonPortal");

    /// <summary>One theme borrows another's gate.</summary>
    public static ContentIdentifier GetDotIdentifier(IADungeonType dungeonType)
    {
        // MMO and Vevuzu both give dot/vevuzu_portal. The invariant lower case keeps the name the
        // same in every system language.
        string theme = (dungeonType == IADungeonType.MMO ? IADungeonType.Vevuzu : dungeonType).ToString().ToLowerInvariant();
        return Identifier($"dot/{theme}_portal", $"{theme}_portal");
    }

    static ContentIdentifier Identifier(string bundle, string asset) =>
        new(typeof(EventTownPortalSprites), bundle + ContentIdentifierHelper.Suffix, asset + ContentIdentifierHelper.Suffix);
}
