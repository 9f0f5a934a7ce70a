/*
 * Replies with a page of the world's heroes, or, for one special rank, with the rank of a possible
 * prey.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerGetHallOfFame : Command
{
    /// <summary>Asks for somebody to lure into the underworld.</summary>
    const int LureRequest = -4;

    public override void Run(Call call)
    {
        int rank = call.Int(0);
        var population = call.Realm.Population(call.World);
        // Tested before Page.Read, which would raise -4 to 1 and show the top of the list.
        if (rank == LureRequest)
        {
            var prey = population.Find(population.Near(call.Me.Underworld.EnemyLevel, 1, call.Random)[0])!;
            call.Reply("arenarank", Wire.Number(population.RankOf(prey.Honor)));
            return;
        }
        var page = Page.Read(call, name => RankOf(call, population, name));
        call.Reply("ranklistplayer", ".s:" + string.Join(';', population.Ranks(page.First, page.Last)));
        call.Reply("maxrank", Wire.Number(population.Size));
    }

    /// <summary>
    /// Strangers are searched before heroes. The honour gives the rank at which the scan by name
    /// starts; 0 means nobody was found, and Page.Read turns that into an empty page.
    /// </summary>
    static int RankOf(Call call, Population population, string name)
    {
        long? honor = population.Find(name)?.Honor ?? call.Realm.Find(call.World, name)?.Character.Honor;
        if (honor == null) return 0;
        // Several may have the same honour.
        return population.Ranks(population.RankOf(honor.Value), int.MaxValue).First(line => line.Name.Equals(name, StringComparison.OrdinalIgnoreCase)).Rank;
    }
}
