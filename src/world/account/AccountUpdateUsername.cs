/*
 * Renames the session's character after the usual name check, moves its roster entry to the new
 * name and drops the demand for another one.
 */
namespace KestroGames.PracticeWorld;

sealed class AccountUpdateUsername : Command
{
    public override void Run(Call call)
    {
        string name = call.Text(0);
        Names.Check(call, name);
        var names = call.Realm.Roster(call.World).IDs;
        // The old key is made from Character.Name, so it has to go before the name changes.
        names.Remove(call.Me.Character.Name.ToLowerInvariant());
        names[name.ToLowerInvariant()] = call.Me.ID;
        call.Me.Character.Name = name;
        call.Me.Character.NeedsNewName = false;
    }
}
