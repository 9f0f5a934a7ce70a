namespace KestroGames.PracticeWorld;

sealed class AccountCheck : Command
{
    public override bool NeedsSession => false;

    public override void Run(Call call)
    {
        var name = call.Text(0);
        Names.Check(call, name);
    }
}
