namespace KestroGames.PracticeWorld;

/// <summary>Marks the guild's last battle or raid as seen, and sends it if it is wanted.</summary>
sealed class GroupGetBattle : Command
{
    public override void Run(Call call)
    {
        var mail = call.Me.Mail;
        bool isWanted = call.Flag(0);
        var last = mail.Fights.Where(fight => fight.Type is FightType.Battle or FightType.Raid).MaxBy(fight => fight.Date);
        call.Refuse(last == null);

        last.IsUnread = false;
        if (isWanted) call.Reply(mail.ReplayOf(last));
    }
}
