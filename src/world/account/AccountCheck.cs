/*
 * Tells whether a new character could take a name, and places the heirloom heroes first when
 * theirs is asked for, so that the check already sees them.
 */
namespace KestroGames.PracticeWorld;

sealed class AccountCheck : Command
{
    public override bool NeedsSession => false;

    public override void Run(Call call)
    {
        string name = call.Text(0);
        if (name.Equals(Heirlooms.Name, StringComparison.OrdinalIgnoreCase)) Heirlooms.Place(call.Realm);
        Names.Check(call, name);
    }
}
