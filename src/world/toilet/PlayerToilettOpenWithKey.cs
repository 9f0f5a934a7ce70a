/*
 * Opens a closed toilet in exchange for a key from the backpack or a toilet unlock.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerToilettOpenWithKey : Command
{
    const int Key = 20;

    public override void Run(Call call)
    {
        int key = Array.FindIndex(call.Me.Bags.Backpack, item => item is { Type: ItemType.Key, Index: Key });
        // The conditions stop early, so the unlock is taken only if the toilet is closed and no
        // key was found.
        call.Refuse(call.Me.Toilet.Aura > 0 || (key < 0 && !call.Me.Unlocks.Take(UnlockType.Toilet, 1)));
        if (key >= 0) call.Me.Bags.Backpack[key] = null;
        call.Me.Toilet.Open();
    }
}
