namespace KestroGames.PracticeWorld;

/// <summary>Declares a guild's attacks and raids.</summary>
sealed class War(Club club)
{
    const int AttackAfter = 4 * Balance.Hour, RaidAfter = Balance.Hour;
    const int RanksAbove = 21, HonorAbove = 3001, TargetsListed = 20;
    /// <summary>All but one in so many strangers sign up, most of them at once.</summary>
    const int OneShirksIn = 5, SignUpWithin = 30 * Balance.Minute;

    Realm Realm => club.Realm;

    public bool CanBeAttacked => club.Defence == null && club.ProtectedUntil <= Realm.Now && !club.IsYoung;

    /// <summary>The nearest in honour, the best first.</summary>
    public IEnumerable<Club> Targets => Neighbours.Where(CanAttack).Take(TargetsListed).OrderBy(foe => foe.Rank);

    IEnumerable<Club> Neighbours => club.Clubs.All.Where(foe => foe.ID != club.ID).OrderBy(foe => Math.Abs(foe.Honor - club.Honor));

    public bool CanAttack(Club foe) =>
        foe.ID != club.ID && new War(foe).CanBeAttacked && (club.Rank - foe.Rank < RanksAbove || foe.Honor - club.Honor < HonorAbove);

    public void DeclareAttack(Club target, int declarer)
    {
        var foe = club.Clubs.Keep(target);
        club.Attack = new(foe.ID, Realm.Now + AttackAfter, declarer);
        foe.Defence = club.Attack with { Foe = club.ID };
        foreach (var mate in club.Around) mate.Seat.AttacksFrom = SignUpTime();
        foreach (var mate in foe.Around) mate.Seat.DefendsFrom = SignUpTime();
        foe.Tell("fplus", club.Name);
    }

    public void DeclareRaid(int declarer)
    {
        club.Attack = new(Guild.RaidTarget, Realm.Now + RaidAfter, declarer);
        foreach (var mate in club.Around) mate.Seat.AttacksFrom = SignUpTime();
    }

    /// <summary>A stranger's order: every other time a raid, unless its monsters have outgrown the guild.</summary>
    public void DeclareAnything(Mate officer)
    {
        bool canRaid = club.Raids < Guild.RaidMax && Clash.RaidLevelOf(club) <= club.Members.Average(mate => mate.Level);
        if (canRaid && Realm.Random.Next(2) == 0) DeclareRaid(officer.ID);
        else if (Neighbours.FirstOrDefault(CanAttack) is { } foe) DeclareAttack(foe, officer.ID);
    }

    /// <summary>The nearest guild of strangers that is free to do so attacks this one.</summary>
    public void Provoke()
    {
        if (Neighbours.FirstOrDefault(foe => foe.CanDeclare && !foe.Heroes.Any()) is { } attacker)
            new War(club.Clubs.Keep(attacker)).DeclareAttack(club, attacker.Leader.ID);
    }

    long SignUpTime() => Realm.Random.Next(OneShirksIn) == 0 ? 0 : Realm.Now + Math.Max(0, Realm.Random.Next(-SignUpWithin, SignUpWithin));
}
