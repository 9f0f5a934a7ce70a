/*
 * Sets all the guards of the player's underworld against one lured hero in a single chain of
 * fights. Refusals come first; after that the lure is counted whether the guards win or lose. Only
 * a victory brings souls and honor, while the hero's rank counts towards achievements either way.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Lures a hero down, where goblins, trolls and the keeper meet him in turn.</summary>
sealed class UnderworldAttack : Command
{
    const int HonorOfAVictory = 5;

    /// <summary>What it is worth to lure somebody of at least such a rank.</summary>
    static readonly (int Rank, AchievementType Achievement)[] fame =
    [
        (10, AchievementType.UnderworldSlaughtererOfTheBest), (100, AchievementType.UnderworldTop100Topper), (1000, AchievementType.UnderworldTop1000Topper),
    ];

    public override void Run(Call call)
    {
        int id = call.Int(0);
        var me = call.Me;
        var own = call.Me.Underworld;
        // The world's population is asked first, and the realm's own heroes only if it yields no
        // fighter.
        var hero = call.Realm.Population(call.World).Find(id)?.Fighter ?? call.Realm.Find(call.World, id)?.Fighter;
        Fighter[] guards = [.. own.Guards.SelectMany(guard => guard.Fighters)];
        call.Refuse(own.LuredToday >= own.LuresADay || guards.Length == 0);
        call.Refuse(hero == null || id == me.ID, "player not found");

        var chain = new Chain(guards, [hero], call.Random);
        long souls = chain.LeftWon ? own.SoulsOfAHero : 0;
        // Only what the event adds is kept apart: 100 souls at double rate give a bonus of 100,
        // and at the plain rate 0.
        long bonus = souls * (me.Times(SpecialSubEvent.Underworld) - 1);
        own.LuredToday++;
        if (chain.LeftWon) own.BattleHonor += HonorOfAVictory;
        NoteFame(call, id);
        me.Give(new Reward(RewardType.Souls, souls + bonus));
        me.Report(TaskType.UnderworldHero);
        me.Report(TaskType.EarnSoulsUnderworld, souls + bonus);
        var result = new underworldpillageDataType { won = chain.LeftWon ? 1 : 0, souls = souls, bonussouls = bonus };
        call.ReplyBattle(new Battle(FightType.Underworld, chain, new Spoils(chain.LeftWon)) { Result = result });
    }

    /// <summary>
    /// Run must have found the hero first, as the fallback to the realm relies on the id being
    /// known there.
    /// </summary>
    static void NoteFame(Call call, int id)
    {
        var population = call.Realm.Population(call.World);
        int rank = population.RankOf(population.Find(id)?.Honor ?? call.Realm.Find(call.World, id)!.Character.Honor);
        // The steps add up: rank 50 counts for the top 100 and the top 1000, but not for the top
        // 10.
        foreach (var (_, achievement) in fame.Where(step => rank <= step.Rank)) call.Me.Achievements.Count(achievement);
    }
}
