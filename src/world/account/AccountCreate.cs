namespace KestroGames.PracticeWorld;

sealed class AccountCreate : Command
{
    public override bool NeedsSession => false;

    public override void Run(Call call)
    {
        var hero = Birth.Create(call, call.Text(0), (Gender)call.Int(3), (Race)call.Int(4), (Class)call.Int(5), call.Text(6), call.Text(9));
        hero.Character.PasswordHash = RequestHelper.HashPasswordSaltOnly(call.Text(1));
        hero.Character.Mail = call.Text(2);
    }
}
