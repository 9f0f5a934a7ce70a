namespace KestroGames.PracticeWorld;

sealed class AccountPasswordForget : Command
{
    public override bool NeedsSession => false;

    /// <summary>Nobody sends mails here; the answer is the one that a player would see.</summary>
    public override void Run(Call call) => call.Refuse(
        !call.Text(1).Equals(call.Realm.Find(call.World, call.Text(0))?.Character.Mail, StringComparison.OrdinalIgnoreCase), "mail is wrong");
}
