namespace KestroGames.Varnquist.Models;

/// <summary>Each kind of mount has a good and an evil name.</summary>
public enum MountType
{
    None = 0,
    Cow = 1,
    Pig = 1,
    Horse = 2,
    Wolf = 2,
    Tiger = 3,
    Raptor = 3,
    GriffinDragon = 4,
    DragonGriffin = 4,
}
