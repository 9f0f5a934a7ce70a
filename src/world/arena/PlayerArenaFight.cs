/*
 * Runs a fight that the player starts. The name is looked up among the population's strangers and
 * the players' heroes, and refusal and payment come before the duel. Then the spoils are given,
 * the deeds reported and new opponents drawn.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Fights a stranger or another player's hero for honour.</summary>
sealed class PlayerArenaFight : Command
{
    /// <summary>The share of the hero's longest quest that a victory is worth.</summary>
    const double Worth = 0.8;

    public override void Run(Call call)
    {
        string name = call.Text(0);
        var skip = call.Enum<SkipFlag>(1);
        var me = call.Me;
        var arena = call.Me.Arena;
        var population = call.Realm.Population(call.World);
        var stranger = population.Find(name);
        var hero = call.Realm.Find(call.World, name);
        // A stranger goes before a hero of the same name.
        var enemy = stranger?.Fighter ?? hero?.Fighter;
        call.Refuse(enemy == null || enemy.ID == me.ID, "player not found");
        call.PayForWait(skip, arena.NextFight, film: PlacementType.SkipArena);

        var duel = new Duel(me.Fighter, enemy, call.Random);
        // The stake and the old rank are taken from the honour before the spoils are given; the
        // new rank is read at the end.
        var spoils = (duel.LeftWon ? Prize(me) : new Spoils(Won: false)) with
        {
            Honor = Arena.Stake(me.Character.Honor, stranger?.Honor ?? hero!.Character.Honor, duel.LeftWon),
            OldRank = population.RankOf(me.Character.Honor),
        };
        call.Give(spoils);
        if (stranger != null) population.AddHonor(stranger, -spoils.Honor);
        me.Report(new HeroFought(duel.LeftWon, enemy.Class, enemy.Level, stranger?.Worn ?? hero!.Bags.Worn));
        // Has to be noted before FindEnemies replaces the list. Beating somebody who was not
        // offered does not count as an arena win.
        bool wasOffered = arena.Enemies.Contains((int)enemy.ID);
        if (duel.LeftWon && wasOffered) me.Report(TaskType.ArenaFightWin);
        me.Report(wasOffered ? TaskType.EarnHonorArena : TaskType.EarnHonorHallOfFame, spoils.Honor);
        me.Report(TaskType.EarnXPArenaFights, spoils.Experience);
        arena.FightsToday++;
        arena.NextFight = call.Now + Arena.Rest;
        arena.FindEnemies();
        call.ReplyBattle(new Battle(FightType.PVP, duel, spoils with { NewRank = population.RankOf(me.Character.Honor) }));
    }

    /// <summary>
    /// FightsToday rises only after this, and with defeats too, so only a victory among the day's
    /// first ten fights brings experience. With a quest length of 10 and an enchantment of 25,
    /// minutes is 0.8 * 10 * 1.25 = 10.
    /// </summary>
    static Spoils Prize(Hero me)
    {
        double minutes = Worth * Balance.QuestLength(me.Character.Level) * (1 + me.Bags.Enchantment(EnchantmentType.TalismanMoreArenaLoot) / 100.0);
        return new Spoils(Won: true)
        {
            Coins = me.CoinsFor(minutes) * me.Times(SpecialSubEvent.ArenaGold),
            Experience = me.Arena.FightsToday < Arena.FightsThatTeach ? me.ExperienceFor(minutes) : 0,
        };
    }
}
