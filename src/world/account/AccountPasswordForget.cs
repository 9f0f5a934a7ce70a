namespace KestroGames.PracticeWorld;

/// <summary>Writes a letter with a new password. The old one holds until the letter is confirmed.</summary>
sealed class AccountPasswordForget : Command
{
    public override bool NeedsSession => false;

    public override void Run(Call call)
    {
        string name = call.Text(0);
        string mail = call.Text(1);
        var hero = call.Realm.Find(call.World, name);
        call.Refuse(hero == null || mail == "" || !AccountMails.IsSame(mail, hero.Character.Mail), "mail is wrong");
        string password = PostOffice.InventPassword();
        call.Realm.Post.Send(ServiceLetterKind.CharacterPassword, mail, hero.Character.Name,
            () => hero.Character.PasswordHash = RequestHelper.HashPasswordSaltOnly(password), password);
    }
}
