namespace KestroGames.PracticeWorld;

sealed class PlayerArenaFight : Command
{
    const int UsualHonor = 10, HonorSteps = 50, MostHonor = 30;

    /// <summary>Minutes of questing that a victory is worth.</summary>
    const int Worth = 3;

    public override void Run(Call call)
    {
        var (name, skip) = (call.Text(0), call.Enum<SkipFlag>(1));
        var (me, arena) = (call.Me, call.Me.Arena);
        var population = call.Realm.Population(call.World);
        var (enemy, honor, worn) = Find(call, population, name);
        call.Refuse(enemy == null || enemy.ID == me.ID, "player not found");
        call.PayForWait(skip, arena.NextFight);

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
        me.Report(new HeroFought(duel.LeftWon, enemy.Class, enemy.Level, worn));
        var wasOffered = arena.Enemies.Contains((int)enemy.ID);
        if (duel.LeftWon && wasOffered) me.Report(TaskType.ArenaFightWin);
        me.Report(wasOffered ? TaskType.EarnHonorArena : TaskType.EarnHonorHallOfFame, spoils.Honor);
        me.Report(TaskType.EarnXPArenaFights, spoils.Experience);
        arena.FightsToday++;
        arena.NextFight = call.Now + Arena.Rest;
        arena.FindEnemies();
        call.ReplyBattle(Battle.Write(FightType.PVP, duel, spoils with { NewRank = population.RankOf(me.Character.Honor) }));
    }

    static (Fighter? Fighter, long Honor, Item?[] Worn) Find(Call call, Population population, string name)
    {
        if (population.Find(name) is { } stranger) return (stranger.Fighter, stranger.Honor, stranger.Worn);
        return call.Realm.Find(call.World, name) is { } hero ? (hero.Fighter, hero.Character.Honor, hero.Bags.Worn) : default;
    }
}
