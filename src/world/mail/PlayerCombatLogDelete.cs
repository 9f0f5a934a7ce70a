namespace KestroGames.PracticeWorld;

/// <summary>Takes a battle out of the log, with its replay. What is gone already is no reason to refuse.</summary>
sealed class PlayerCombatLogDelete : Command
{
    public override void Run(Call call)
    {
        if (call.Me.Mail.FindFight(call.Long(0)) is { } fight) call.Me.Mail.Delete(fight);
    }
}
