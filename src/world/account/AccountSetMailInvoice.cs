namespace KestroGames.PracticeWorld;

sealed class AccountSetMailInvoice : Command
{
    public override void Run(Call call)
    {
        var (mail, repeated) = (call.Text(0), call.Text(1));
        call.Refuse(!SignIn.IsMail(mail) || mail != repeated, "valid email required");
        call.Me.Character.InvoiceMail = mail;
    }
}
