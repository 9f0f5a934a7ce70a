namespace KestroGames.PracticeWorld;

sealed class VQAccountCharCreate : AccountCommand
{
    public override bool NeedsSession => false;

    protected override void Run(Call call, Account account) => Add(call, account,
        Birth.Create(call, call.Text(1), (Gender)call.Int(2), (Race)call.Int(3), (Class)call.Int(4), call.Text(5), call.Text(7)));
}
