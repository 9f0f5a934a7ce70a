/*
 * Numbers the painted places whose bundle and asset names ContentIdentifierHelper builds; members
 * without names of their own there, such as Quest and Expeditions, use the numbered quest
 * pictures.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The painted places behind screens and fights.</summary>
public enum BackgroundType
{
    Default = 0,
    /// <summary>
    /// Equals Default, so a switch cannot have arms for both.
    /// </summary>
    Dungeon = 0,
    Quest = 1,
    Pets = 2,
    FortressDay = 3,
    FortressBattle = 4,
    Underworld = 5,
    UnderworldBuildings = 6,
    GuildRaid = 7,
    GuildBattle = 8,
    Portal = 9,
    Tower = 10,
    Wheel = 11,
    Work = 12,
    ArenaDay = 13,
    ArenaNight = 14,
    Options = 15,
    Hydra = 16,
    Registration = 17,
    GoldenFrameGuy = 18,
    ClassSelectBg = 19,
    GuildTournament = 20,
    Expeditions = 21,
    Gambler = 22,
    TravelingDungeon = 23,
    CircusBoss = 24,
    CircusTrash = 25,
    Sandstorm = 26,
}
