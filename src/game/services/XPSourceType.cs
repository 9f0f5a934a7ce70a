/*
 * Gives the sources of experience fixed numbers, so that reordering the members leaves their
 * values unchanged.
 */
namespace KestroGames.Varnquist.Services;

/// <summary>Where experience comes from.</summary>
public enum XPSourceType
{
    None = 0,
    Quest = 1,
    QuestTimeMachine = 2,
    Dungeon = 3,
    Arena = 4,
    PetDungeon = 5,
    GuildRaid = 6,
    GuildFight = 7,
    DailyQuest = 8,
    Academy = 9,
    Wheel = 10,
}
