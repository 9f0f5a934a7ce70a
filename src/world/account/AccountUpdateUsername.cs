namespace KestroGames.PracticeWorld;

sealed class AccountUpdateUsername : Command
{
    public override void Run(Call call)
    {
        Names.Check(call, call.Text(0));
        var names = call.Realm.Roster(call.World).IDs;
        names.Remove(call.Me.Character.Name.ToLowerInvariant());
        names[call.Text(0).ToLowerInvariant()] = call.Me.ID;
        (call.Me.Character.Name, call.Me.Character.NeedsNewName) = (call.Text(0), false);
    }
}
