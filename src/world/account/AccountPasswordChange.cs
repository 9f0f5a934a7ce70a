/*
 * Stores the new hash from parameter 3 as it was sent, after ProvedCommand has proved the old
 * password; an empty one is refused.
 */
namespace KestroGames.PracticeWorld;

sealed class AccountPasswordChange() : ProvedCommand(nameAt: 0)
{
    protected override void Run(Call call, Hero hero)
    {
        string newHash = call.Text(3);
        call.Refuse(newHash == "");
        hero.Character.PasswordHash = newHash;
    }
}
