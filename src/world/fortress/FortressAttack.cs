/*
 * Fights the chosen opponent with as many soldiers as the player sends. Losses come off first,
 * loot is given only on a win, and Conclude settles the honour either way. The opponent is then
 * cleared, so the next attack needs a new search through FortressEnemy.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Sends soldiers against the chosen fortress.</summary>
sealed class FortressAttack : Command
{
    public override void Run(Call call)
    {
        var me = call.Me;
        var own = call.Me.Fortress;
        var population = call.Realm.Population(call.World);
        int soldiers = call.Int(0, 1, own.Army.Soldiers.Count);
        call.Refuse(own.Opponent == null, "player not found");
        var lord = population.Find(own.Opponent.ID)!;

        var chain = own.Army.Attack(soldiers, lord.Fortress.Army, call.Random);
        var pillage = new Pillage(me, lord, chain, isDefence: false);
        own.Army.Soldiers.Count -= chain.LeftLosses;
        if (chain.LeftWon)
        {
            // Set before Conclude, which copies both into the result; a store of 1000 wood yields
            // 250.
            pillage.Wood = lord.Fortress.Wood(call.Now) / Pillage.LootDivisor;
            pillage.Stone = lord.Fortress.Stone(call.Now) / Pillage.LootDivisor;
            me.Give(new Reward(RewardType.Wood, pillage.Wood), new Reward(RewardType.Stone, pillage.Stone));
            population.Touch(lord).PillagedAt = call.Now;
            me.Achievements.Count(AchievementType.FortressRaider);
        }
        me.Report(TaskType.FortressFights);
        me.Report(TaskType.EarnHonorFortress, pillage.Honor);
        int raid = me.Mail.Fights.FindIndex(fight => fight.ID == own.Opponent.Revenge);
        // The avenged raid changes its type, so FortressEnemy, which looks for FortDefend, no
        // longer finds it.
        if (raid >= 0) me.Mail.Fights[raid] = me.Mail.Fights[raid] with { Type = FightType.FortDefendNoRevenge };
        own.Opponent = null;
        call.ReplyBattle(pillage.Conclude());
    }
}
