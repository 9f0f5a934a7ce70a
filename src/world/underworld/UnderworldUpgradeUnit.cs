/*
 * Sells one upgrade for a kind of guard that is present and has fewer than 25; the price depends
 * on the count, so it is taken before the count rises.
 */
namespace KestroGames.PracticeWorld;

sealed class UnderworldUpgradeUnit : Command
{
    public override void Run(Call call)
    {
        int kind = call.Index(0, 3);
        var own = call.Me.Underworld;
        call.Refuse(own.Guards[kind].Count == 0 || own.Upgrades[kind] >= UnderworldBalance.TopUpgrade);
        UnderworldBalance.UpgradePrice(call.Me, own.Upgrades[kind]).TakeFrom(call);
        own.Upgrades[kind]++;
    }
}
