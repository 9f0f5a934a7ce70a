namespace KestroGames.PracticeWorld;

partial class Blessings
{
    /// <summary>Into one of the world's guilds; 0 leaves it.</summary>
    [Word]
    void Guild(Hero me, long id)
    {
        if (me.Membership.Clubs.Find(id) is not { } guild) me.Membership.Leave();
        else if (id != me.Membership.GuildID) me.Membership.Join(guild);
    }

    /// <summary>The hero has been a member for so many days.</summary>
    [Word] void GuildDays(Hero me, long days) => me.Membership.Since = realm.Now - Math.Clamp(days, 0, 1000) * Balance.Day;

    /// <summary>The declared attack and defence are fought now.</summary>
    [Word]
    void GuildFight(Hero me, long number) => InGuild(me, guild =>
    {
        foreach (var club in guild.Clubs.Kept)
            if (club.Attack is { } attack && (club.ID == guild.ID || attack.Foe == guild.ID)) club.Attack = attack with { Due = realm.Now };
    });

    /// <summary>1 leader, 2 officer, 3 member.</summary>
    [Word]
    void GuildRank(Hero me, long rank) => InGuild(me, guild =>
    {
        var seat = me.Membership.Seat!;
        if (rank == (int)GuildRankType.Leader) guild.HandOver(seat);
        else if (guild.Members.FirstOrDefault(mate => mate.ID != me.ID) is { } other)
        {
            if (seat.Rank == GuildRankType.Leader) guild.HandOver(other.Seat);
            seat.Rank = rank == (int)GuildRankType.Officier ? GuildRankType.Officier : GuildRankType.Member;
        }
    });

    /// <summary>So many strangers join.</summary>
    [Word]
    void GuildMates(Hero me, long count) => InGuild(me, guild =>
    {
        for (int joined = 0; joined < count && !guild.IsFull; joined++)
        {
            guild.Seats.Add(new() { ID = Seat.Open });
            new ClubLife(guild, me).Fill(guild.Seats[^1]);
        }
    });

    [Word]
    void GuildAttacked(Hero me, long number) => InGuild(me, guild =>
    {
        if (guild.Defence == null) new War(guild).Provoke();
    });

    /// <summary>The leader has not been seen for so many days.</summary>
    [Word]
    void GuildAway(Hero me, long days) =>
        InGuild(me, guild => guild.Leader.Seat.AwaySince = days < 1 ? 0 : realm.Now - Math.Min(days, 1000) * Balance.Day);

    [Word] void GuildRaids(Hero me, long raids) => InGuild(me, guild => guild.Raids = (int)Math.Clamp(raids, 0, Varnquist.Models.Guild.RaidMax));
    [Word] void GuildPortal(Hero me, long floors) => InGuild(me, guild => guild.Portal = new() { Beaten = (int)Math.Clamp(floors, 0, Lair.Demons) });

    /// <summary>The strangers have bought so many levels of treasure and instructor together.</summary>
    [Word]
    void GuildSkill(Hero me, long sum) => InGuild(me, guild =>
    {
        var strangers = guild.Members.Where(mate => mate.Hero == null).ToArray();
        foreach (var (place, mate) in strangers.Index())
            Array.Fill(mate.Skills, (int)(Math.Clamp(sum, 0, Club.MostSkill) + place) / strangers.Length, 0, (int)GroupSkill.Pet);
    });

    /// <summary>The hero has some pets of each element that are grown enough to stand for a guild.</summary>
    [Word]
    void GuildPet(Hero me, long number)
    {
        const int OfEachElement = 3;
        Hatch(me, OfEachElement);
        PetLevel(me, GroupSetPetId.LeastLevel);
    }

    static void InGuild(Hero me, Action<Club> change)
    {
        if (me.Membership.Guild is { } guild) change(guild);
    }
}
