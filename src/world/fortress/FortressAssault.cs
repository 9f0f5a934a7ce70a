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
        var (own, purse) = (me.Fortress, me.Purse);
        if (time < own.FullShield) return;
        var raider = Opponent.Neighbour(me);
        var chain = raider.Fortress.Army.Attack(Math.Max(LeastSoldiers, raider.Fortress.Army.Soldiers.Count), own.Army, me.Realm.Random);
        var pillage = new Pillage(me, raider, chain, isDefence: true) { Fallen = own.Army.Fallen(chain.RightLosses) };
        own.Army.Archers.Count -= pillage.Fallen.Archers;
        own.Army.Mages.Count -= pillage.Fallen.Mages;
        if (chain.LeftWon)
        {
            var divisor = time < own.HalfShield ? 2 * Pillage.LootDivisor : Pillage.LootDivisor;
            (pillage.Wood, pillage.Stone) = (-purse.Wood / divisor, -purse.Stone / divisor);
            (purse.Wood, purse.Stone) = (purse.Wood + pillage.Wood, purse.Stone + pillage.Stone);
            (own.FullShield, own.HalfShield) = (time + FullShield, time + FullShield + HalfShield);
        }
        me.Mail.Log(pillage.Conclude(), time);
    }
}
