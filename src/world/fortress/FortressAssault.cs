/*
 * Strike plays one raid on the hero's fortress. A neighbour's soldiers fight the hero's army, the
 * fallen archers and mages are taken off, and a lost defence costs the hero wood and stone and
 * sets both shields. Pillage holds the figures until Conclude moves the honour and makes the
 * battle for the mail.
 */
namespace KestroGames.PracticeWorld;

/// <summary>A neighbour's soldiers come for wood and stone. A lost defence raises the shield.</summary>
sealed class FortressAssault : Assault
{
    const int FullShield = Balance.Hour, HalfShield = 8 * Balance.Hour, LeastSoldiers = 3;

    public override int Interval => Balance.Day;
    public override int MostAtOnce => 3;

    /// <summary>Nobody comes before the hero could have built a wall.</summary>
    public override bool Threatens(Hero me) => me.Fortress.LevelOf(BuildingType.Fortress) >= Restrictions.NeededFortressLevel(BuildingType.Fortifications, 0);

    public override void Strike(Hero me, long time)
    {
        var own = me.Fortress;
        var purse = me.Purse;
        if (time < own.FullShield) return;
        var raider = Opponent.Neighbour(me);
        var chain = raider.Fortress.Army.Attack(Math.Max(LeastSoldiers, raider.Fortress.Army.Soldiers.Count), own.Army, me.Realm.Random);
        var pillage = new Pillage(me, raider, chain, isDefence: true) { Fallen = own.Army.Fallen(chain.RightLosses) };
        own.Army.Archers.Count -= pillage.Fallen.Archers;
        own.Army.Mages.Count -= pillage.Fallen.Mages;
        if (chain.LeftWon)
        {
            // Of 1000 wood a raid takes 250, or 125 under the half shield.
            int divisor = time < own.HalfShield ? 2 * Pillage.LootDivisor : Pillage.LootDivisor;
            pillage.Wood = -purse.Wood / divisor;
            pillage.Stone = -purse.Stone / divisor;
            purse.Wood += pillage.Wood;
            purse.Stone += pillage.Stone;
            own.FullShield = time + FullShield;
            // Follows on the full shield, so it ends nine hours after the raid.
            own.HalfShield = time + FullShield + HalfShield;
        }
        me.Mail.Log(pillage.Conclude(), time);
    }
}
