namespace KestroGames.PracticeWorld;

sealed class PlayerArenaFight : Command
{
    const int UsualHonor = 10, HonorSteps = 50, MostHonor = 30;

    /// <summary>Minutes of questing that a victory is worth.</summary>
    const int Worth = 3;

    public override void Run(Call call)
    {
        var (me, arena) = (call.Me, call.Me.Arena);
        var population = call.Realm.Population(call.World);
        var (enemy, honor) = Find(call, population);
        call.Refuse(enemy == null || enemy.ID == me.ID, "player not found");
        call.PayForWait(call.Int(1), arena.NextFight);

        var duel = new Duel(me.Fighter, enemy, call.Random);
        var rank = population.RankOf(me.Character.Honor);
        // To beat the better is worth more, to lose to the lesser costs more.
        var stake = Math.Clamp(UsualHonor + (honor - me.Character.Honor) / HonorSteps * (duel.LeftWon ? 1 : -1), 1, MostHonor);
        var spoils = new Spoils(duel.LeftWon) { Honor = duel.LeftWon ? stake : -Math.Min(stake, me.Character.Honor), OldRank = rank };
        if (duel.LeftWon)
        {
            spoils = spoils with { Coins = (long)(Worth * Balance.QuestMinuteCoins(me.Character.Level)) * me.Times(SpecialSubEvent.ArenaGold) };
            if (arena.FightsToday < Arena.FightsThatTeach) spoils = spoils with { Experience = Worth * Balance.QuestMinuteExperience(me.Character.Level) };
        }
        call.Give(spoils);
        arena.FightsToday++;
        arena.NextFight = call.Now + Arena.Rest;
        arena.FindEnemies();
        call.ReplyBattle(Battle.Write(FightType.PVP, duel, spoils with { NewRank = population.RankOf(me.Character.Honor) }));
    }

    static (Fighter? Fighter, long Honor) Find(Call call, Population population)
    {
        if (population.Find(call.Text(0)) is { } stranger) return (stranger.Fighter, stranger.Honor);
        return call.Realm.Find(call.World, call.Text(0)) is { } hero ? (hero.Fighter, hero.Character.Honor) : default;
    }
}
