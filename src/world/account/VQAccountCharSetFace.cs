/*
 * Changes the face through PlayerSetFace.Change once AccountCommand has matched the account, whose
 * id comes here as parameter 3.
 */
namespace KestroGames.PracticeWorld;

sealed class VQAccountCharSetFace : AccountCommand
{
    protected override int AccountParameter => 3;

    protected override void Run(Call call, Account account) => PlayerSetFace.Change(call);
}
