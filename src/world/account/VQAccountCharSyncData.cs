namespace KestroGames.PracticeWorld;

sealed class VQAccountCharSyncData : AccountCommand
{
    /// <summary>The account's record of a character is always made from the character itself.</summary>
    protected override void Run(Call call, Account account)
    {
        string characterID = call.Text(1);
        Find(account, characterID);
    }
}
