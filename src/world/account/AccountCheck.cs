namespace KestroGames.PracticeWorld;

sealed class AccountCheck : Command
{
    public override bool NeedsSession => false;

    public override void Run(Call call) => Names.Check(call, call.Text(0));
}
