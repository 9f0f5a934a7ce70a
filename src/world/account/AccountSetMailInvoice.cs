namespace KestroGames.PracticeWorld;

sealed class AccountSetMailInvoice : Command
{
    public override void Run(Call call)
    {
        call.Refuse(!SignIn.IsMail(call.Text(0)) || call.Text(0) != call.Text(1), "valid email required");
        call.Reply("mailinvoice", ":" + call.Text(0));
    }
}
