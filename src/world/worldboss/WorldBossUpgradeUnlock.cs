/*
 * Rents a catapult if the siege is open and none is held; the banners are paid before it is set.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Rents a catapult.</summary>
sealed class WorldBossUpgradeUnlock : Command
{
    public override void Run(Call call)
    {
        var siege = call.Me.Siege;
        call.Refuse(!siege.IsOpen || siege.Catapult != null);
        siege.PayBanners(WorldBoss.CatapultPrice.Amount);
        siege.Catapult = Catapult.Rent(siege);
    }
}
