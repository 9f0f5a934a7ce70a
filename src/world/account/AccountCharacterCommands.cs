/*
 * Serves the world commands that join an account to its characters: adding, creating, logging in,
 * syncing and changing a face. The base class's sealed Run checks the account first and then calls
 * the command's own Run, so no command here works without a signed-in account. Commands report
 * trouble by throwing AccountError, which the base turns into a Refusal carrying the error as
 * JSON.
 */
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
            // Being signed in is not enough: the account named in the command must be the same
            // one.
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
        // An account holds at most one character in each world.
        if (account.Characters.Exists(character => character.World == hero.World)) throw new AccountError(VQAccountErrorCodes.CHARACTER_MULTI_ACCOUNTING);
        var added = new AccountCharacter(Guid.NewGuid().ToString(), hero.World, hero.ID, call.Now);
        account.Characters.Add(added);
        // The link is kept on both sides, in the account's list and on the character;
        // VQAccountCharAdd relies on this one to tell whether a character is taken.
        hero.Character.Account = account.ID;
        call.Document = JsonSerializer.Serialize(new { success = true, data = new { character = AccountCharacters.Record(call.Realm, account, added) } });
    }

    /// <summary>
    /// Looks only within the given account and throws if nothing is found, so callers never receive
    /// null.
    /// </summary>
    protected static AccountCharacter Find(Account account, string id) =>
        account.Characters.Find(character => character.ID == id) ?? throw new AccountError(VQAccountErrorCodes.CHARACTER_UNKNOWN);
}

sealed class VQAccountCharAdd : AccountCommand
{
    protected override void Run(Call call, Account account)
    {
        // An empty account ID means that the character belongs to nobody yet.
        if (call.Me.Character.Account != "") throw new AccountError(VQAccountErrorCodes.CHARACTER_CONNECTED_OTHER);
        Add(call, account, call.Me);
    }
}

sealed class VQAccountCharCreate : AccountCommand
{
    /// <summary>
    /// There is no character to have a session with before this command; the account check in the
    /// base class stands in its place.
    /// </summary>
    public override bool NeedsSession => false;

    protected override void Run(Call call, Account account) => Add(call, account,
        Birth.Create(call, call.Text(1), (Gender)call.Int(2), (Race)call.Int(3), (Class)call.Int(4), call.Text(5), call.Text(7)));
}

sealed class VQAccountCharLogin : AccountCommand
{
    public override bool NeedsSession => false;

    protected override void Run(Call call, Account account)
    {
        var character = Find(account, call.Text(1));
        call.Refuse(character.World != call.World, "server not available");
        // Logging in clears the time set for the character's deletion.
        character.DeleteAt = 0;
        AccountLogin.Enter(call, call.Realm.Hero(character.World, character.Hero));
    }
}

/// <summary>
/// Only checks that the character belongs to the account: the record found is dropped and nothing
/// is changed.
/// </summary>
sealed class VQAccountCharSyncData : AccountCommand
{
    /// <summary>The account's record of a character is always made from the character itself.</summary>
    protected override void Run(Call call, Account account) => Find(account, call.Text(1));
}

sealed class VQAccountCharSetFace : AccountCommand
{
    /// <summary>
    /// The account's ID comes fourth here, counted from zero, and not first as in the other
    /// commands.
    /// </summary>
    protected override int AccountParameter => 3;

    protected override void Run(Call call, Account account) => PlayerSetFace.Change(call);
}
