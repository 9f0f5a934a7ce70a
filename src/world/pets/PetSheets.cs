/*
 * Turns the hero's kennel and pet duels into the sheets that are sent. Collection covers all pets
 * and the day's opponent, and StatsOf covers the one pet in Kennel.Shown. Both go through Sent, as
 * the save types take nullable longs.
 */
namespace KestroGames.PracticeWorld;

/// <summary>The collection makes all stats stale and announces nothing, so the stats of the pet named last follow it and have it shown.</summary>
sealed class PetSheets : Sheets
{
    public const string Stats = "ownpetsstats";

    /// <summary>
    /// The first two are null while there is no opponent, as after PetDuels.Renew until Review
    /// finds another; the stats need only the nest. Elements are sent from 1, though PetType starts
    /// at 0.
    /// </summary>
    protected override IEnumerable<Sheet> List =>
    [
        new("petsdefensetype", me => me.PetDuels.Opponent is { } opponent ? Wire.Number((int)opponent.Element + 1) : null, With: Stats),
        new("ownpets", me => me.PetDuels.Opponent is { } opponent ? Wire.Record(Collection(me, opponent)) : null, With: Stats),
        new(Stats, me => me.Pets.IsOpen ? Wire.Record(StatsOf(me.Pets, new Breed(me.Pets.Shown))) : null),
    ];

    /// <summary>
    /// Arrays keep the order of Breed.ID or of the elements. WildLevel gives the level of the next
    /// wild pet: 1 with none beaten, 16 with three.
    /// </summary>
    static petssaveDataType Collection(Hero me, PetTeam opponent) => new()
    {
        playerid = me.ID,
        petlevel = Sent(me.Pets.Levels),
        petstatus = Sent(me.Pets.Eaten),
        petcount = me.Pets.Count,
        petleveltotal = me.Pets.Levels.Sum(),
        petbonus = Sent(Breed.AllElements.Select(me.Pets.BonusOf)),
        dungeon = Sent(me.Pets.Habitats),
        dungeonenemylevel = Sent(me.Pets.Habitats.Select(Kennel.WildLevel)),
        rank = me.Pets.Rank,
        honor = me.Pets.Honor,
        petpvpattackstatus = Sent(me.PetDuels.HasAttacked.Select(has => has ? 1 : 0)),
        nextpvpfreefight = me.PetDuels.NextFight,
        pvpenemyid = opponent.Owner,
        pvpenemypetcount = opponent.Count,
        pvpenemyleveltotal = opponent.Levels.Sum(),
        pvpenemypetrerolldate = me.Realm.Midnight,
    };

    static petsstatsDataType StatsOf(Kennel kennel, Breed breed)
    {
        // The fighter is built for level 1 at least, while the level sent below is the true one
        // and can be 0.
        var pet = kennel.Fighter(breed);
        return new()
        {
            petindex = breed.ID,
            level = kennel.LevelOf(breed),
            element = (int)breed.Element + 1,
            _class = (long)pet.Class,
            armor = pet.Armor,
            attribut = [.. pet.Attribute.Select(points => (long?)points)],
            attributbonus = Sent(new int[Character.Attributes]),
            damagemin = pet.Damage.Min,
            damagemax = pet.Damage.Max,
        };
    }

    static long?[] Sent(IEnumerable<int> numbers) => [.. numbers.Select(number => (long?)number)];
}
