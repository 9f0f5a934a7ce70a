namespace KestroGames.PracticeWorld;

/// <summary>Pins a battle, so that it stays in the log, or takes the pin out.</summary>
sealed class PlayerCombatLogMark : Command
{
    public override void Run(Call call)
    {
        var mail = call.Me.Mail;
        bool pins = call.Flag(1);
        var fight = mail.FindFight(call.Long(0));
        call.Refuse(fight == null || (pins && !fight.IsPinned && mail.Fights.Count(other => other.IsPinned) >= Mail.Capacity));
        fight.IsPinned = pins;
    }
}
