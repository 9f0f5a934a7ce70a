namespace KestroGames.PracticeWorld;

/// <summary>Nobody sends mails here; the answer is the one that a player would see.</summary>
sealed class AccountPasswordForget : Command
{
    public override bool NeedsSession => false;

    public override void Run(Call call)
    {
        var (name, mail) = (call.Text(0), call.Text(1));
        call.Refuse(!mail.Equals(call.Realm.Find(call.World, name)?.Character.Mail, StringComparison.OrdinalIgnoreCase), "mail is wrong");
    }
}
