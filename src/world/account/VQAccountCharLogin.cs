/*
 * Logs in a character of the signed-in account without asking for its own password, as the
 * account's token vouches for it and Find accepts only ids from the account's list.
 */
namespace KestroGames.PracticeWorld;

sealed class VQAccountCharLogin : AccountCommand
{
    public override bool NeedsSession => false;

    protected override void Run(Call call, Account account)
    {
        string characterID = call.Text(1);
        var character = Find(account, characterID);
        // The entry must belong to the world that is being called.
        call.Refuse(character.World != call.World, "server not available");
        AccountLogin.Enter(call, call.Realm.Hero(character.World, character.Hero), device: call.Text(2));
    }
}
