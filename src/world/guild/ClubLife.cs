namespace KestroGames.PracticeWorld;

/// <summary>What the strangers of a player's guild do while time passes.</summary>
sealed class ClubLife(Club club, Hero witness)
{
    const int ShortestSilence = 15 * Balance.Minute, LongestSilence = Balance.Hour;
    /// <summary>Of those who are around, one in so many does it on a day.</summary>
    const int Buys = 6, Loads = 20, Fights = 2;

    Realm Realm => club.Realm;
    Random Random => Realm.Random;

    public void Settle(long now)
    {
        foreach (var seat in club.Seats.Where(seat => !seat.IsMember).ToArray())
        {
            if (seat.TakenAt != 0 && seat.TakenAt <= now) Fill(seat);
            else if (seat.Expires != 0 && seat.Expires <= now) club.Remove(seat);
        }
        if (club.Day < Realm.Today) BeginDay();
        if (club.NextTalk <= now) Chat(now);
        club.Talk.Settle(now);
    }

    /// <summary>A stranger follows his invitation, or takes an open place if anybody is good enough for it.</summary>
    public void Fill(Seat seat)
    {
        seat.TakenAt = 0;
        var comer = seat.ID == Seat.Open
            ? club.Clubs.FindRecruit(Math.Max(seat.Level, club.Leader.Level * 3 / 4), seat.Level)
            : club.Clubs.Population.Find(seat.ID);
        if (comer is not { Guild: null }) return;
        club.Seats[club.Seats.IndexOf(seat)] = Seat.For(comer, GuildRankType.Member);
        club.Tell("in", comer.Name);
    }

    /// <summary>The strangers wait with their deeds for the player's first visit, so that he can take part.</summary>
    void BeginDay()
    {
        club.Day = Realm.Today;
        club.Hydras = new();
        foreach (var mate in club.Around) DoDailyDeeds(mate);
        var war = new War(club);
        if (club.CanDeclare && club.Around.FirstOrDefault(mate => mate.Seat.Commands) is { } officer) war.DeclareAnything(officer);
        if ((Realm.Today + club.ID) % 2 == 0 && war.CanBeAttacked) war.Provoke();
    }

    void DoDailyDeeds(Mate mate)
    {
        if (mate.Level > mate.Seat.Level) club.Tell("lu", mate.Name, mate.Seat.Level = mate.Level);
        if (Random.Next(Buys) == 0) mate.Skills[Random.Next(mate.Skills.Length)]++;
        if (Random.Next(Loads) == 0 && club.CatapultLoads < Guild.CatapultMushroomsMax)
        {
            club.CatapultLoads++;
            club.Tell("dm", $"{Clock.Local:HH:mm} {mate.Name}", Guild.CatapultChargeCost);
        }
        var beasts = new Beasts(club, mate);
        if (Random.Next(Fights) == 0 && beasts.CanFightDemon) beasts.FightDemon();
        if (Random.Next(Fights) == 0 && beasts.CanFightHydra) beasts.FightHydra();
    }

    void Chat(long now)
    {
        club.NextTalk = now + Random.Next(ShortestSilence, LongestSilence);
        if (club.Around.Where(mate => mate.IsOnline(now)).ToArray() is { Length: > 0 } online)
            club.Talk.Answer(witness, online[Random.Next(online.Length)].Stranger!, SmallTalk.Pick(witness, "chat_guild_news_", Random.Next()));
    }
}
