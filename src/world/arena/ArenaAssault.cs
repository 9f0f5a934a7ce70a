/*
 * Fights an arena duel in which the stranger attacks and so stands on the left; the hero has won
 * when the left side has not.
 */
namespace KestroGames.PracticeWorld;

/// <summary>A stranger of about the hero's level challenges him, for honour.</summary>
sealed class ArenaAssault : Assault
{
    const int FirstLevel = 5;

    public override int Interval => Balance.Day / 2;
    public override int MostAtOnce => 6;

    public override bool Threatens(Hero me) => me.Character.Level >= FirstLevel;

    public override void Strike(Hero me, long time)
    {
        var population = me.Realm.Population(me.World);
        var stranger = population.Find(population.Near(me.Character.Level, 1, me.Realm.Random)[0])!;
        var duel = new Duel(stranger.Fighter, me.Fighter, me.Realm.Random);
        long honor = Arena.Stake(me.Character.Honor, stranger.Honor, won: !duel.LeftWon);
        // Must be read before the honour changes, while the new rank is read after it.
        int oldRank = population.RankOf(me.Character.Honor);
        me.Character.Honor += honor;
        // The stranger gets the opposite: if the hero loses 8, he gains 8.
        population.AddHonor(stranger, -honor);
        var spoils = new Spoils(Won: !duel.LeftWon) { Honor = honor, OldRank = oldRank, NewRank = population.RankOf(me.Character.Honor) };
        me.Mail.Log(new Battle(FightType.PVP, duel, spoils), time);
    }
}
