namespace KestroGames.PracticeWorld;

sealed class AccountPasswordChange() : ProvedCommand(nameAt: 0)
{
    protected override void Run(Call call, Hero hero)
    {
        call.Refuse(call.Text(3) == "");
        hero.Character.PasswordHash = call.Text(3);
    }
}
