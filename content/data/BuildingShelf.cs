/*
 * Puts the art of fortress and underworld buildings into one bundle per level, then adds the
 * underworld's event overlay and the drill sergeant. PutAll does the levelled part: it walks an
 * array of plans and derives asset names from positions and picture paths from plan names.
 */
namespace KestroGames.Content;

/// <summary>The buildings of fortresses and of the underworld, a bundle for each level.</summary>
sealed class BuildingShelf : Shelf
{
    public override void Fill()
    {
        foreach (int level in Range(0, Buildings.FortressLevels))
        {
            string bundle = $"fortress/buildings/fortress_buildings_lvl{level:00}{Q}";
            PutAll(bundle, Buildings.Fortress, "", plan => $"building/{plan.Name}/{level}");
            PutAll(bundle, Buildings.Fortress, "_lights", plan => $"building/{plan.Name}/{level}/lights");
        }
        foreach (int level in Range(0, Buildings.LairLevels))
            PutAll($"underworld/buildings/underworldbuildingslvl{level:00}{Q}", Buildings.Lairs, "", plan => $"lair/{plan.Name}/{level}");
        Put($"locations{Q}/underworldeventbackground-ol{Q}", $"underworld_event{Q}", Template("UnderworldEventOverlay"));
        var sergeants = Arts("fortress/sergeant", DrillSergeant.Opinions, first: 0);
        Put("fortresssprites", Data(new { SmileySprites = sergeants, DefaultSprite = Art("fortress/sergeant/2") }), twin: false);
    }

    /// <summary>
    /// Positions count from 1, so the first plan is "01" and its lights "01_lights". Reordering an
    /// array of plans gives the buildings other asset names.
    /// </summary>
    void PutAll(string bundle, Buildings.Plan[] plans, string ending, Func<Buildings.Plan, string> picture)
    {
        for (int i = 0; i < plans.Length; i++) Put(bundle, $"{i + 1:00}{ending}", Art(picture(plans[i])));
    }
}
