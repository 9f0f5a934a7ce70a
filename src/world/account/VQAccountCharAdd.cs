namespace KestroGames.PracticeWorld;

sealed class VQAccountCharAdd : AccountCommand
{
    protected override void Run(Call call, Account account)
    {
        if (call.Me.Character.Account != "") throw new AccountError(VQAccountErrorCodes.CHARACTER_CONNECTED_OTHER);
        Add(call, account, call.Me);
    }
}
