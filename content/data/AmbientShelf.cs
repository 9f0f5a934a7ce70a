/*
 * Names each background loop and lists the sounds it is mixed from. Fill holds the whole table,
 * one call to a loop, and the same few sounds, such as wind, crowd and fire, return in many of
 * them, so a place gets its character from the choice and from the numbers.
 */
namespace KestroGames.Content;

/// <summary>The loops behind the screens.</summary>
sealed class AmbientShelf : Shelf
{
    public override void Fill()
    {
        // A layer is a sound's name, with an optional number after a colon; "birds" here has none,
        // "wind:0.3" has one.
        Loop("town_day", "wind:0.3", "birds", "crowd:0.35", "hooves:0.5", "bells:0.3");
        Loop("town_night", "wind:0.4", "crickets", "fire:0.2");
        Loop("tavern", "crowd", "mugs", "fire:0.5");
        Loop("arena", "crowd:0.9", "wind:0.3", "chains:0.5");
        Loop("halloffame", "wind:0.25", "bells:0.6", "birds:0.3");
        Loop("guild", "fire:0.45", "crowd:0.3", "mugs:0.3", "ticks:0.25");
        Loop("stable", "wind:0.2", "hooves", "birds:0.4");
        Loop("weaponshop", "fire:0.35", "chains:0.3", "crowd:0.15");
        Loop("magicshop", "hum:0.35", "bubbles:0.5", "ticks:0.5", "bells:0.2");
        Loop("mushroomdealer", "birds:0.5", "drips:0.4", "wind:0.25", "frogs:0.2");
        Loop("witch", "fire:0.5", "bubbles");
        Loop("blacksmith", "fire:0.8", "anvil");
        Loop("toilet", "drips", "wind:0.2");
        Loop("cityguard_snore", "snoring", "crickets:0.4");
        Loop("wheel", "crowd:0.4", "bells", "birds:0.4");
        Loop("pets", "birds", "frogs:0.4", "river:0.4");
        Loop("underworld", "hum", "fire:0.5", "chains");
        Loop("hellevator", "hum", "chains", "wind:0.3");
        // Built as an object rather than from plain layers, because PlayedAt is set on it as well.
        Loop("prestart_ambient", new Loop("hum:0.6", "ticks") { PlayedAt = 0.4 });
        Loop("circus_ambient", "crowd", "bells:0.6");
        Loop("wb_ambient_fight", "wind", "fire", "chains:0.5");
        Loop("wb_ambient_shop", "ticks:0.7", "fire:0.4", "anvil:0.4", "wind:0.2");
        Loop("wb_ambient_end", "crowd:0.6", "mugs:0.4", "wind:0.3", "fire:0.3");
        Loop("ambient_location_01", "drips", "hum:0.3", "wind:0.2");
        Loop("ambient_location_02", "birds", "wind:0.4");
        // One layer is enough for a loop.
        Loop("ambient_location_03", "wind");
        Loop("ambient_location_04", "frogs", "bubbles:0.6", "crickets:0.5");
        Loop("ambient_location_05", "surf", "birds:0.3");
        Loop("ambient_location_06", "wind:0.4", "birds:0.7", "river:0.3");
        Loop("ambient_location_07", "crickets", "wind:0.5");
    }
}
