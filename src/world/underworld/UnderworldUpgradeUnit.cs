namespace KestroGames.PracticeWorld;

sealed class UnderworldUpgradeUnit : Command
{
    public override void Run(Call call)
    {
        var (kind, own) = (call.Index(0, 3), call.Me.Underworld);
        call.Refuse(own.Guards[kind].Count == 0 || own.Upgrades[kind] >= UnderworldBalance.TopUpgrade);
        UnderworldBalance.UpgradePrice(call.Me, own.Upgrades[kind]).TakeFrom(call);
        own.Upgrades[kind]++;
    }
}
