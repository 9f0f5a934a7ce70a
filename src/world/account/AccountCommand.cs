using System.Text.Json;

namespace KestroGames.PracticeWorld;

/// <summary>A command of a world that is about an account's character. Refusals come in the account service's form, yet with status 200.</summary>
abstract class AccountCommand : Command
{
    public sealed override void Run(Call call)
    {
        try
        {
            var account = AccountCall.SignedIn(call.Realm, call.Web);
            if (account == null || account.ID != call.Text(AccountParameter)) throw new AccountError(VQAccountErrorCodes.SSO_TOKEN_INVALID);
            Run(call, account);
        }
        catch (AccountError error)
        {
            throw new Refusal("") { Document = JsonSerializer.Serialize(error.Body) };
        }
    }

    /// <summary>Which parameter names the account.</summary>
    protected virtual int AccountParameter => 0;

    protected abstract void Run(Call call, Account account);

    /// <summary>Takes a character into the account and answers with its record.</summary>
    protected static void Add(Call call, Account account, Hero hero)
    {
        if (account.Characters.Exists(character => character.World == hero.World)) throw new AccountError(VQAccountErrorCodes.CHARACTER_MULTI_ACCOUNTING);
        var added = new AccountCharacter(Guid.NewGuid().ToString(), hero.World, hero.ID, call.Now);
        account.Characters.Add(added);
        hero.Character.Account = account.ID;
        Tell(call, account, added);
    }

    protected static void Tell(Call call, Account account, AccountCharacter added) =>
        call.Document = JsonSerializer.Serialize(new { success = true, data = new { character = AccountCharacters.Record(call.Realm, account, added) } });

    protected static AccountCharacter Find(Account account, string id) =>
        account.Characters.Find(character => character.ID == id) ?? throw new AccountError(VQAccountErrorCodes.CHARACTER_UNKNOWN);
}
