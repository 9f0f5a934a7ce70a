/*
 * Builds the guilds of strangers for one world, repeatably, from its population and a guild's id.
 * The constructor leaves out about a quarter of the strangers and lines up the others by zeal with
 * a little noise. Deal cuts one guild's stretch out of that line, beginning where the guilds with
 * lower ids end. The id also settles the temper, and with it the size, the progress and the
 * demands on newcomers.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Deals a world's strangers into guilds: the most zealous into the first. Who sits where does not depend on the day.</summary>
sealed class ClubDealer
{
    public const int Count = 40, FullGuild = 7;
    const int DesertedGuild = 23, DaysDeserted = 100;
    /// <summary>From here on guilds take anybody.</summary>
    const int FirstHumbleGuild = 31;
    const int Officers = 2, OpenPlaces = 3, PetLevel = 300;
    /// <summary>How far a stranger may sit from where his zeal alone would put him.</summary>
    const double Mingling = 0.12;

    /// <summary>
    /// Eight beginnings and five endings have no common factor, so ids 1 to 40 get 40 different
    /// names within a world.
    /// </summary>
    static readonly string[] First = ["Order", "Friends", "Guardians", "Heirs", "Keepers", "Brewers", "Wardens", "Admirers"];
    static readonly string[] Last = ["the Last Sandwich", "the Quiet Goose", "the Open Door", "the Third Moon", "the Polite Dragon"];

    enum Temper { Ambitious, Cosy, Sleepy }

    readonly Population population;
    readonly Stranger[] sociable;

    public ClubDealer(Population population)
    {
        this.population = population;
        sociable =
        [
            .. from stranger in population.All
            let dice = stranger.Dice(nameof(Club))
            where dice.Next(4) != 0
            orderby stranger.Zeal + Mingling * dice.NextDouble() descending
            select stranger,
        ];
    }

    /// <summary>
    /// Seeded with the id, so the same number yields the same arms as long as the order of the
    /// draws stays: first the shuffle, then the elements. Shuffling makes the four colours differ.
    /// </summary>
    public static string ArmsOf(int id)
    {
        var dice = new Random(id);
        var data = new COAData();
        int[] colors = [.. Enumerable.Range(0, data.Colors.Length)];
        dice.Shuffle(colors);
        return string.Concat(data.CoaElementCount.Select(count => dice.Next(count)).Concat(colors.Take(4)).Select(number => number.ToHex()));
    }

    public Club Deal(int id)
    {
        // Guild 3 skips the 20 and 15 strangers of guilds 1 and 2 and takes the next 8, so
        // resizing one guild moves the members of those after it. The noise has blurred the order,
        // hence the second sorting: place 0 becomes the leader.
        var members = sociable.Skip(Enumerable.Range(1, id - 1).Sum(SizeOf)).Take(SizeOf(id)).OrderByDescending(member => member.Zeal).ToArray();
        int average = (int)members.Average(member => member.Level);
        // With an average level of 120 a sleepy guild gets 10 raids and the others 20, before the
        // cap.
        int drive = TemperOf(id) == Temper.Sleepy ? 1 : 2;
        // Each world deals the names and the arms differently.
        int inWorld = id + 11 * GameConfig.NumberOf(population.World);
        var club = new Club
        {
            ID = id,
            Name = $"{First[inWorld % First.Length]} of {Last[inWorld % Last.Length]}",
            Arms = ArmsOf(inWorld),
            Honor = members.Sum(member => member.Honor) / 10,
            Seats = [.. members.Select((member, place) => Seat.For(member, RankAt(place)))],
            HeroID = members[id % members.Length].ID,
            Raids = Math.Clamp((average - 20) * drive / 10, 0, Guild.RaidMax),
            Portal = new() { Beaten = Math.Clamp((average - 100) * drive / 20, 0, Lair.Demons - 1) },
            Pet = 1 + id * 37 % Breed.Count,
            HighestPetLevel = PetLevel,
        };
        if (id == DesertedGuild) club.Seats[0].AwaySince = (population.Day - DaysDeserted) * Balance.Day;
        // At an average level of 200 an ambitious guild asks for 150, other choosy ones for 66.
        int least = id >= FirstHumbleGuild || id == DesertedGuild ? 1 : Math.Max(1, TemperOf(id) == Temper.Ambitious ? average * 3 / 4 : average / 3);
        for (int place = 0; place < OpenPlaces && !club.IsFull; place++) club.Seats.Add(new() { ID = Seat.Open, Level = least });
        return club;
    }

    static GuildRankType RankAt(int place) => place == 0 ? GuildRankType.Leader : place <= Officers ? GuildRankType.Officier : GuildRankType.Member;

    static Temper TemperOf(int id) => (id % 5) switch
    {
        0 or 1 => Temper.Ambitious,
        3 => Temper.Sleepy,
        _ => Temper.Cosy,
    };

    static int SizeOf(int id) => id == FullGuild ? Guild.MaxMemberCount : TemperOf(id) switch
    {
        Temper.Ambitious => 20,
        Temper.Cosy => 15,
        _ => 8,
    };
}
