/*
 * Holds the commands by which players manage a character's password, mail and name. Those built on
 * ProvedCommand find the hero by name, prove the password and only then reach their own Run. The
 * invoice mail and the new name belong to the session's character instead, and a forgotten
 * password is checked by name and mail alone.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Commands about a character's own password and mail, which prove the password instead of having a session.</summary>
abstract class ProvedCommand(int nameAt) : Command
{
    public override bool NeedsSession => false;

    /// <summary>
    /// Sealed, so that a derived command cannot skip the proof; it only fills in the Run that
    /// receives the hero.
    /// </summary>
    public sealed override void Run(Call call)
    {
        var hero = call.Realm.Find(call.World, call.Text(nameAt));
        // Name, hash and login count stand side by side: with nameAt 2 they are parameters 2, 3
        // and 4. An unknown name gets the same answer as a wrong password.
        call.Refuse(hero == null || !AccountLogin.Proves(hero.Character, call.Text(nameAt + 1), call.Long(nameAt + 2)), AccountLogin.WrongPassword);
        Run(call, hero);
    }

    /// <summary>
    /// Reached only with a hero who exists and whose password is proved.
    /// </summary>
    protected abstract void Run(Call call, Hero hero);
}

/// <summary>
/// The proof takes parameters 0 to 2, so the mail that confirms the deletion is parameter 3.
/// </summary>
sealed class AccountDelete() : ProvedCommand(nameAt: 0)
{
    protected override void Run(Call call, Hero hero)
    {
        call.Refuse(!call.Text(3).Equals(hero.Character.Mail, StringComparison.OrdinalIgnoreCase), "mail is wrong");
        call.Realm.Delete(hero);
        call.Server.End(hero);
    }
}

/// <summary>
/// The former and the new mail come first, as parameters 0 and 1, which moves the proof behind
/// them.
/// </summary>
sealed class AccountMailChange() : ProvedCommand(nameAt: 2)
{
    protected override void Run(Call call, Hero hero)
    {
        // A mail that was never confirmed need not be named.
        call.Refuse(call.Text(0) != "" && !call.Text(0).Equals(hero.Character.Mail, StringComparison.OrdinalIgnoreCase), "mail is wrong");
        call.Refuse(!SignIn.IsMail(call.Text(1)), "valid email required");
        hero.Character.Mail = call.Text(1);
    }
}

sealed class AccountPasswordChange() : ProvedCommand(nameAt: 0)
{
    protected override void Run(Call call, Hero hero)
    {
        call.Refuse(call.Text(3) == "");
        // The client sends the hash itself, and later logins are proved against exactly this text.
        hero.Character.PasswordHash = call.Text(3);
    }
}

/// <summary>
/// A name that is not found yields a null mail, which equals no text, so it is refused just like a
/// wrong mail.
/// </summary>
sealed class AccountPasswordForget : Command
{
    public override bool NeedsSession => false;

    /// <summary>Nobody sends mails here; the answer is the one that a player would see.</summary>
    public override void Run(Call call) => call.Refuse(
        !call.Text(1).Equals(call.Realm.Find(call.World, call.Text(0))?.Character.Mail, StringComparison.OrdinalIgnoreCase), "mail is wrong");
}

/// <summary>
/// Sends the mail back to the client once it is valid and repeated exactly.
/// </summary>
sealed class AccountSetMailInvoice : Command
{
    public override void Run(Call call)
    {
        call.Refuse(!SignIn.IsMail(call.Text(0)) || call.Text(0) != call.Text(1), "valid email required");
        call.Reply("mailinvoice", ":" + call.Text(0));
    }
}

sealed class AccountUpdateUsername : Command
{
    public override void Run(Call call)
    {
        Names.Check(call, call.Text(0));
        var names = call.Realm.Roster(call.World).IDs;
        // Removes the old key while Character.Name still holds it; the id stays the same under the
        // new key.
        names.Remove(call.Me.Character.Name.ToLowerInvariant());
        names[call.Text(0).ToLowerInvariant()] = call.Me.ID;
        (call.Me.Character.Name, call.Me.Character.NeedsNewName) = (call.Text(0), false);
    }
}
