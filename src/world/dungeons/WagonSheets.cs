/*
 * Lists the wagon's progress, passengers and next enemy as numbers, each sheet null while the hero
 * has no such event.
 */
namespace KestroGames.PracticeWorld;

/// <summary>The traveling dungeon, while it is announced or open.</summary>
sealed class WagonSheets : Sheets
{
    protected override IEnumerable<Sheet> List =>
    [
        InTown("travelingdungeon", me => Wire.Numbers(me.Wagon.FloorsWon, me.Wagon.NextFight)),
        InTown("travelingdungeonenemies", _ => Wire.Numbers([.. Wagon.Passengers.SelectMany(Preview)])),
        InTown("travelingdungeoncurrentenemy",
            me => me.Wagon.Enemy is { } enemy ? Wire.Numbers(enemy.Monster, enemy.Level, (int)enemy.Class, (int)enemy.Element, me.Loot.Level) : null),
    ];

    static Sheet InTown(string name, Func<Hero, string?> write) => new(name, me => me.EventOf(CurrentEventType.TravelingDungeon) == null ? null : write(me));

    /// <summary>
    /// SelectMany hands over the passenger's index as the floor, from 0, so the epic mark falls on
    /// index Floors - 1.
    /// </summary>
    static IEnumerable<long> Preview(int monster, int floor) => [monster, (int)(Wagon.HasEpic(floor) ? DungeonRewardType.Epic : DungeonRewardType.None)];
}
