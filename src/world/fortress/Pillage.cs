namespace KestroGames.PracticeWorld;

/// <summary>A battle between the hero's fortress and a stranger's, and what it brings or costs the hero.</summary>
sealed class Pillage(Hero me, Stranger stranger, Chain chain, bool isDefence)
{
    /// <summary>The winner carries off one part in so many.</summary>
    public const int LootDivisor = 4;

    public long Wood { get; set; }
    public long Stone { get; set; }
    public (int Archers, int Mages) Fallen { get; set; }
    public long Honor { get; } = Arena.Stake(me.Fortress.Honor, stranger.Fortress.Honor, won: chain.LeftWon != isDefence);

    /// <summary>Lets the honour change hands, and tells the battle.</summary>
    public Battle Conclude()
    {
        bool won = chain.LeftWon != isDefence;
        int oldRank = Rank;
        me.Fortress.BattleHonor += Honor;
        me.Realm.Population(me.World).Touch(stranger).FortressHonor -= Honor;
        var hero = new Battle.Party(me.ID, me.Character.Name);
        var other = new Battle.Party(stranger.ID, stranger.Name);
        return new Battle(isDefence ? FightType.FortDefend : FightType.FortAttack, chain, new Spoils(won))
        {
            Groups = isDefence ? (other, hero) : (hero, other),
            Result = new fortresspillagerv1DataType
            {
                won = won ? 1 : 0,
                wood = Wood,
                stone = Stone,
                fortresshonor = Honor,
                rankold = oldRank,
                ranknew = Rank,
                fortresssoldiers = isDefence ? 0 : chain.LeftLosses,
                fortressarchers = Fallen.Archers,
                fortressmages = Fallen.Mages,
            },
        };
    }

    int Rank => FortressRanks.Of(me.Realm, me.World, me.Fortress.Honor);
}
