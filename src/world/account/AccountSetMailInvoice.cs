/*
 * Stores the invoice mail of the session's character, provided that it is a valid mail and both
 * entries match exactly, case included.
 */
namespace KestroGames.PracticeWorld;

sealed class AccountSetMailInvoice : Command
{
    public override void Run(Call call)
    {
        string mail = call.Text(0);
        string repeated = call.Text(1);
        call.Refuse(!SignIn.IsMail(mail) || mail != repeated, "valid email required");
        call.Me.Character.InvoiceMail = mail;
    }
}
