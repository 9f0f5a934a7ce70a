namespace KestroGames.PracticeWorld;

sealed class AccountMailChange() : ProvedCommand(nameAt: 2)
{
    protected override void Run(Call call, Hero hero)
    {
        string former = call.Text(0);
        string mail = call.Text(1);
        // A mail that was never confirmed need not be named.
        call.Refuse(former != "" && !former.Equals(hero.Character.Mail, StringComparison.OrdinalIgnoreCase), "mail is wrong");
        call.Refuse(!SignIn.IsMail(mail), "valid email required");
        hero.Character.Mail = mail;
    }
}
