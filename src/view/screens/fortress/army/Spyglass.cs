/*
 * Shows another player's keep, wall, archers and mages, each only where the fortress has them.
 * ContentFor names the pictures for a caller to load ahead, and SetDefense puts them on display.
 * SetDefense hands each defender to Show, with null in place of the fortress to hide it. Soldiers
 * are not shown.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Somebody else's fortress from afar, with those who defend it.</summary>
public sealed class Spyglass : Component
{
    [Bound] Image keepImage = null!;
    [Bound] Image defenseFortImage = null!;
    [Bound] Image defenseArcherImage = null!;
    [Bound] Image defenseMageImage = null!;
    [Bound] LocaText defenseFortText = null!;
    [Bound] LocaText defenseArcherText = null!;
    [Bound] LocaText defenseMageText = null!;

    /// <summary>
    /// Names the pictures of wall, archers and mages even where the fortress has none, and nothing
    /// at all for null.
    /// </summary>
    public static ContentIdentifier[] ContentFor(OtherFortress? fortress) => fortress == null ? [] :
    [
        PictureOf(fortress, BuildingType.Fortress), PictureOf(fortress, BuildingType.Fortifications),
        FortressContentHelper.GetUnitIdentifier(fortress, UnitType.Archer), FortressContentHelper.GetUnitIdentifier(fortress, UnitType.Mage),
    ];

    public void SetDefense(OtherFortress? fortress)
    {
        keepImage.Object.Active = fortress != null;
        if (fortress != null) keepImage.Load(PictureOf(fortress, BuildingType.Fortress));
        // Comparing with true, or with 0 below, also fails for a null fortress, so one call covers
        // both "no fortress" and "no such defender".
        Show(defenseFortImage, defenseFortText, fortress?.HasBuilding(BuildingType.Fortifications) == true ? fortress : null, UnitType.None);
        Show(defenseArcherImage, defenseArcherText, fortress?.Archers > 0 ? fortress : null, UnitType.Archer);
        Show(defenseMageImage, defenseMageText, fortress?.Mages > 0 ? fortress : null, UnitType.Mage);
    }

    /// <param name="fortress">Null where it has no such defender.</param>
    /// <param name="unit">None for the wall.</param>
    static void Show(Image image, LocaText text, OtherFortress? fortress, UnitType unit)
    {
        // The text's parent is switched along with the image, so nothing of an absent defender's
        // label remains.
        image.Object.Active = text.Rect.Parent!.Object.Active = fortress != null;
        if (fortress == null) return;
        bool isWall = unit == UnitType.None;
        image.Load(isWall ? PictureOf(fortress, BuildingType.Fortifications) : FortressContentHelper.GetUnitIdentifier(fortress, unit));
        string name = isWall ? LocaProvider.Localize("fort_building_name_12") : UnitLocaHelper.Count(unit, fortress.Units(unit));
        text.SetValues(name, $"{fortress.GetUnitLevel(unit)}");
    }

    /// <summary>
    /// The picture depends on the building's level, so ContentFor and Show must both come through
    /// here to name the same one.
    /// </summary>
    static ContentIdentifier PictureOf(OtherFortress fortress, BuildingType building) =>
        FortressContentHelper.GetBuildingIdentifier(fortress.GetBuildingLevel(building), building);
}
