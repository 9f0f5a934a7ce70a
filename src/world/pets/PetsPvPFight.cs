/*
 * Checks the client's view of the day's opponent against PetDuels, settles any wait, fights, then
 * records the attack before replying. A refusal throws, so nothing after it runs.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Sets all pets of one element on the day's opponent, for honour and fruit.</summary>
sealed class PetsPvPFight : Command
{
    const int Fruits = 3;

    public override void Run(Call call)
    {
        bool pays = call.Flag(0);
        int enemy = call.Int(1);
        // The client counts elements from 1: a sent 1 becomes 0, which serves both as PetType and
        // as the index into HasAttacked.
        int element = call.Index(2, Breed.Elements);
        var me = call.Me;
        var duels = call.Me.PetDuels;
        var attackers = duels.Own((PetType)element);
        call.Refuse(duels.Opponent == null || duels.Opponent.Owner != enemy || duels.HasAttacked[element]);
        call.Refuse(attackers.Count == 0, "no pets of this element");
        // Free once NextFight has passed; before that, the pays flag costs one mushroom.
        call.PayForWait(pays ? SkipFlag.Paid : default, duels.NextFight);

        var battle = duels.Fight(attackers, duels.Opponent);
        // Marked whether won or lost, so the check above refuses this element another attack while
        // the mark stands.
        duels.HasAttacked[element] = true;
        duels.NextFight = call.Now + Pets.PvPCooldownDuration;
        me.Report(TaskType.PetsFightPlayer);
        if (battle.Won)
        {
            me.Pets.GiveFruit(attackers.Element, Fruits);
            me.Report(TaskType.PetsFightPlayerWin);
        }
        call.ReplyBattle(battle);
    }
}
