/*
 * Holds the trap pictures and picks the one for a given trap and doorway.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The traps that hang over a door or lie before it.</summary>
[LiesIn("dot/traps")]
public sealed class DotDoorTraps
{
    public Sprite? Spear { get; set; }
    public Sprite? Pendulum { get; set; }
    public Sprite? Bucket { get; set; }
    public Sprite? Cleaver { get; set; }
    public Sprite? Hammer { get; set; }
    public Sprite? Tripwire { get; set; }
    public Sprite? Woodspear { get; set; }
    public Sprite? Shark { get; set; }
    /// <summary>
    /// Only the bear trap has a picture for each side, so isLeft makes no difference to the other
    /// traps.
    /// </summary>
    public Sprite? BeartrapLeft { get; set; }
    public Sprite? BeartrapRight { get; set; }

    /// <summary>
    /// Null comes back for a trap without a case, and also where the picture's property has not
    /// been set.
    /// </summary>
    public Sprite? GetTrapSprite(DungeonTrap trap, bool isLeft) => trap switch
    {
        DungeonTrap.Spear => Spear,
        DungeonTrap.Pendulum => Pendulum,
        DungeonTrap.Bucket => Bucket,
        DungeonTrap.Beartrap => isLeft ? BeartrapLeft : BeartrapRight,
        DungeonTrap.Cleaver => Cleaver,
        DungeonTrap.Hammer => Hammer,
        DungeonTrap.Tripwire => Tripwire,
        DungeonTrap.Woodspear => Woodspear,
        DungeonTrap.Shark => Shark,
        _ => null,
    };
}
