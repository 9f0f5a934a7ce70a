/*
 * Settles attacks and raids whose time has come. FightDue walks through a world's stored guilds,
 * and Fight sends each due muster either to Raid, against monsters, or to Attack, against another
 * guild. Both pick their teams from the sign-ups on the seats, let Charge fight the chain and hand
 * the result to Report, which pays and informs the heroes. The sign-ups are cleared only
 * afterwards, since the teams are read from them. Exhibition shares the line-up but changes no
 * guild.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Fights a declared attack or raid out, and brings its news to everybody who plays on either side.</summary>
sealed class Clash(Club attacker, Muster muster)
{
    const int Rest = 8 * Balance.Hour, Protection = 12 * Balance.Hour;
    const int Honor = 100, HonorOfARank = 5, LeastHonor = 20, MostHonor = 200;
    const int RaidFoes = 10, RaidMonsters = 50, FirstRaidMonster = 193;
    /// <summary>Minutes of questing that joining is worth.</summary>
    const int Worth = 10;
    const int FightsToOfficer = 3;

    Random Random => attacker.Realm.Random;

    /// <summary>
    /// The level for the next raid: 18 for the first, 45 after nine won ones.
    /// </summary>
    public static int RaidLevelOf(Club club) => 15 + 3 * (club.Raids + 1);

    /// <summary>Who waits at the end of the raid that follows so many.</summary>
    public static int RaidMonsterAfter(int raids) => FirstRaidMonster + raids % RaidMonsters;

    /// <summary>Everything that has fallen due in a world.</summary>
    public static void FightDue(Clubs clubs, long now)
    {
        // Copied first, because storing another guild during a fight would break a running walk
        // through the dictionary.
        foreach (var club in clubs.Kept.ToArray())
        {
            if (club.Attack is { } attack && attack.Due <= now) new Clash(club, attack).Fight();
            // Find gives null for a guild without seats. Such an attacker will not come any more,
            // so the defence against it is called off here.
            if (club.Defence is { } defence && clubs.Find(defence.Foe) == null) EndDefence(club);
        }
    }

    /// <summary>A battle between whole guilds that changes nothing.</summary>
    /// <param name="own">The guild of whoever watches, who is told whether he has won.</param>
    public static Battle Exhibition(Club left, Club right, Random random, Club? own)
    {
        var chain = new Chain(LineUp(left.Members), LineUp(right.Members), random);
        // The watcher counts as on the left unless his guild is the right one; then a victory of
        // the left is his defeat.
        return new(FightType.Battle, chain, new Spoils(chain.LeftWon == (own != right))) { Groups = (new(left.ID, left.Name), new(right.ID, right.Name)) };
    }

    void Fight()
    {
        // If the foe has dissolved there is no fight, but the attack is still used up and the rest
        // begins.
        if (muster.Foe == Guild.RaidTarget) Raid();
        else if (attacker.Clubs.Find(muster.Foe) is { } defender) Attack(defender);
        attacker.Attack = null;
        // Counted from the hour the fight was due, not from when it is settled: a guild looked at
        // ten hours late has already rested.
        attacker.RestsUntil = muster.Due + Rest;
        foreach (var seat in attacker.Seats) seat.AttacksFrom = 0;
    }

    void Attack(Club defender)
    {
        var ours = Team(attacker, seat => seat.AttacksFrom);
        var theirs = Team(defender, seat => seat.DefendsFrom);
        var chain = Charge(ours, LineUp(theirs));
        var (winner, loser) = chain.LeftWon ? (attacker, defender) : (defender, attacker);
        // A winner of rank 20 over a loser of rank 10 gains 100 + 5 * 10 = 150; the other way
        // round it is 50. The gain is fixed before either honor changes.
        long gain = Math.Clamp(Honor + HonorOfARank * (winner.Rank - loser.Rank), LeastHonor, MostHonor);
        // Half the gain, but no more than the loser has, so that this cannot push his honor below
        // 0.
        long loss = Math.Min(loser.Honor, gain / 2);
        winner.Honor += gain;
        loser.Honor -= loss;
        Conclude(attacker, defender, ours, "a");
        Conclude(defender, attacker, theirs, "d");
        defender.ProtectedUntil = muster.Due + Protection;
        EndDefence(defender);

        // Both sides tell of the same chain from their own view. The news gives the loss as a
        // plain number; only GuildHonor carries the minus.
        void Conclude(Club own, Club foe, Mate[] team, string side)
        {
            bool won = own == winner;
            own.Tell(side + (won ? "plus" : "minus"), foe.Name, won ? gain : loss);
            var battle = new Battle(FightType.Battle, chain, new Spoils(won) { GuildHonor = won ? gain : -loss })
            {
                Groups = (new(attacker.ID, attacker.Name), new(defender.ID, defender.Name)),
            };
            Report(own, team, battle, $"{(int)FightType.Battle}{side}/{foe.Name}");
        }
    }

    void Raid()
    {
        int raid = attacker.Raids + 1;
        int level = RaidLevelOf(attacker);
        // Nine quest monsters, then the raid's own one at the end. The first raid skips one quest
        // monster and ends with number 193; after 50 won raids both choices start over, while the
        // level keeps rising.
        var monsters = Bestiary.Quest.Skip(raid % RaidMonsters).Take(RaidFoes - 1).Append(RaidMonsterAfter(attacker.Raids));
        var team = Team(attacker, seat => seat.AttacksFrom);
        var chain = Charge(team, [.. monsters.Select(monster => Foes.Monster(monster, level, 1))]);
        // A lost raid does not count, so the same one comes again. The level and the monsters were
        // taken from the old count.
        if (chain.LeftWon) attacker.Raids++;
        attacker.Tell(chain.LeftWon ? "rplus" : "rminus", raid);
        Report(attacker, team, new(FightType.Raid, chain, new Spoils(chain.LeftWon)) { Level = raid }, $"{(int)FightType.Raid}/{raid}");
    }

    Chain Charge(Mate[] team, Fighter[] foes)
    {
        // The attacker stands on the left and brings his catapult; what the chain leaves of its
        // loads is stored for the next fight.
        var chain = new Chain(LineUp(team), foes, Random, attacker.CatapultLoads);
        attacker.CatapultLoads = chain.LoadsLeft;
        return chain;
    }

    /// <param name="heading">The kind of fight and its foe, as a report begins.</param>
    void Report(Club own, Mate[] team, Battle battle, string heading)
    {
        // Whoever stood in the most duels, the first of them on a tie. Team puts in the leader
        // where nobody signed up, so there is somebody to find.
        own.HeroID = team.MaxBy(mate => battle.Duels.Count(duel => duel.Left.ID == mate.ID || duel.Right.ID == mate.ID))!.ID;
        // Every member is listed, with 1 if he fought and 0 if not. Mate is a record, so Contains
        // compares seat, stranger and hero and also finds an equal mate made anew.
        var roll = own.Members.Select(mate =>
            FormattableString.Invariant($"{(team.Contains(mate) ? 1 : 0)}/{mate.ID}/{mate.Name}/{mate.Level}/{(int)mate.Class}"));
        var report = new Letter(own.Name, Letter.Report, string.Join('/', roll.Prepend(heading)), MessageType.Guild)
        {
            Fight = battle.Type,
            Date = muster.Due,
        };
        foreach (var mate in own.Members)
        {
            if (mate.Hero is not { } hero) continue;
            // Heroes who did not sign up still get the log entry, but no experience and no deeds.
            long experience = team.Contains(mate) ? Reward(own, mate, hero) : 0;
            foreach (var deed in team.Contains(mate) ? MonsterBeaten.In(battle) : []) hero.Report(deed);
            // The copy gives each hero his own experience without changing the battle that the
            // others share.
            hero.Mail.Log(battle with { Spoils = battle.Spoils with { Experience = experience } }, muster.Due);
            if (hero.Settings.WantsReports) hero.Mail.Post(report);
        }
    }

    /// <returns>The experience.</returns>
    static long Reward(Club own, Mate mate, Hero hero)
    {
        long experience = hero.ExperienceFor(Worth);
        hero.Give(new Reward(RewardType.XP, experience));
        mate.Seat.Fights++;
        // Asked only when the count reaches exactly three, so somebody demoted later is not
        // promoted again by further fights. IsAround is false for a hero, so a player who leads
        // decides on promotions himself.
        if (mate.Seat.Fights == FightsToOfficer && mate.Seat.Rank == GuildRankType.Member && own.Leader.IsAround(own.Realm.Now))
        {
            mate.Seat.Rank = GuildRankType.Officier;
            own.Tell("ra", own.Leader.Name, (int)RankAction.Promoted, mate.Name);
        }
        return experience;
    }

    /// <summary>Those who have signed up. Where nobody has, the leader stands alone.</summary>
    static Mate[] Team(Club club, Func<Seat, long> signedUp) =>
        club.Members.Where(mate => signedUp(mate.Seat) != 0).DefaultIfEmpty(club.Leader).ToArray();

    /// <summary>The weakest goes first.</summary>
    static Fighter[] LineUp(IEnumerable<Mate> team) => [.. team.OrderBy(mate => mate.Level).Select(mate => mate.Fighter)];

    static void EndDefence(Club defender)
    {
        defender.Defence = null;
        // A seat can sign up only while this is 0, so one left standing would keep its member out
        // of the next defence.
        foreach (var seat in defender.Seats) seat.DefendsFrom = 0;
    }
}
