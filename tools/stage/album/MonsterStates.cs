/*
 * Brings up the monster portrait once for each kind of fight. A state only chooses the monster,
 * the fight type and the dungeon details, and hands them to Show. Show enters the game first, then
 * executes the command, and at last lets the host run for a second with the poster up.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The wanted poster, for each kind of report.</summary>
static class MonsterStates
{
    [State("MonsterPortrait", "plain")]
    static void Plain(PlayedClient client) => Show(client, "9", FightType.Quest, default);

    [State("MonsterPortrait", "dungeon")]
    static void Dungeon(PlayedClient client) => Show(client, "129", FightType.ClassicDungeon, new((DungeonType)3, 7, 54, Class.Mage, ElementalType.Fire));

    /// <summary>
    /// Alone in passing true for isShadow, which the other states leave at its default of false.
    /// </summary>
    [State("MonsterPortrait", "mirror image in the shadows")]
    static void Mirror(PlayedClient client) => Show(client, "-1", FightType.ClassicDungeon, new((DungeonType)9, 10, 410, Class.Scout, ElementalType.Ice), true);

    [State("MonsterPortrait", "raid")]
    static void Raid(PlayedClient client) => Show(client, "41", FightType.Raid, new(default, 0, 30, Class.Warrior, default));

    [State("MonsterPortrait", "pet")]
    static void Pet(PlayedClient client) => Show(client, "812", FightType.PetsDungeon, new(default, 0, 12, Class.Scout, default));

    [State("MonsterPortrait", "demon of the guild's portal")]
    static void Demon(PlayedClient client) => Show(client, "129", FightType.GuildPortal, new(default, 12, 300, Class.Warrior, default));

    static void Show(PlayedClient client, string monster, FightType type, CombatLogDungeonInfo info, bool isShadow = false)
    {
        client.Enter();
        // The raid level is 4 for all the states, even those that show no raid.
        new ShowMonsterCommand(monster, type, ScreenPosition.Right, info, isShadow, raidLevel: 4).Execute();
        client.Host.Run(seconds: 1);
    }
}
