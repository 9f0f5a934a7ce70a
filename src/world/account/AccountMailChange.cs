namespace KestroGames.PracticeWorld;

sealed class AccountMailChange() : ProvedCommand(nameAt: 2)
{
    protected override void Run(Call call, Hero hero)
    {
        // A mail that was never confirmed need not be named.
        call.Refuse(call.Text(0) != "" && !call.Text(0).Equals(hero.Character.Mail, StringComparison.OrdinalIgnoreCase), "mail is wrong");
        call.Refuse(!SignIn.IsMail(call.Text(1)), "valid email required");
        hero.Character.Mail = call.Text(1);
    }
}
