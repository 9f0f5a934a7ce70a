namespace KestroGames.PracticeWorld;

/// <summary>Tells a logged battle again, word for word. Nothing is paid.</summary>
sealed class PlayerCombatLogView : Command
{
    public override void Run(Call call)
    {
        var fight = call.Me.Mail.FindFight(call.Long(0));
        call.Refuse(fight == null);
        fight.IsUnread = false;
        call.Reply(call.Me.Mail.ReplayOf(fight));
    }
}
