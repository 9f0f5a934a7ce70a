/*
 * Deletes a character and ends its session, once ProvedCommand has checked parameters 0 to 2 and
 * the mail in parameter 3 matches, ignoring case.
 */
namespace KestroGames.PracticeWorld;

sealed class AccountDelete() : ProvedCommand(nameAt: 0)
{
    protected override void Run(Call call, Hero hero)
    {
        string mail = call.Text(3);
        call.Refuse(!mail.Equals(hero.Character.Mail, StringComparison.OrdinalIgnoreCase), "mail is wrong");
        call.Realm.Delete(hero);
        call.Server.End(hero);
    }
}
