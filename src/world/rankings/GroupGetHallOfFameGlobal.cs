/*
 * Takes the first guild of each live world, sorts them by honour, and replies with the page asked
 * for and the total.
 */
namespace KestroGames.PracticeWorld;

/// <summary>The best guild of each world, with its domain in place of the leader.</summary>
sealed class GroupGetHallOfFameGlobal : Command
{
    public override void Run(Call call)
    {
        // Take(1) lets a world without guilds drop out, where indexing would throw.
        var champions = GameConfig.LiveWorlds
            .SelectMany(world => call.Realm.Population(world).Guilds.Take(1), (world, guild) => (Domain: world + World.HostEnding, Guild: guild))
            .OrderByDescending(champion => champion.Guild.Honor).ToList();
        Page.Reply(call, "ranklistgroupglobal", champions, champion => champion.Guild.Name,
            champion => $"{champion.Guild.Name},{champion.Domain},{champion.Guild.Members.Count},{champion.Guild.Honor}");
        call.Reply("maxrankglobal", Wire.Number(champions.Count));
    }
}
