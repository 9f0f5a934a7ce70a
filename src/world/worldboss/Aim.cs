namespace KestroGames.PracticeWorld;

/// <summary>How the character shoots at one moment, with the upgrades that act then. Chances and bonuses are shares of 1.</summary>
/// <param name="Interval">Seconds between two shots.</param>
readonly record struct Aim(double Damage, int Interval, double CriticalChance, double CriticalBonus, double SpecialChance)
{
    public const double ShareWithoutCatapult = 0.5, SpecialFactor = 2;

    const double Percent = 100, PointsPerDoubling = 10;

    public double DamagePerHour => Damage * (1 + CriticalChance * CriticalBonus) * Balance.Hour / Interval;

    /// <summary>What a round of a fight does on average, before the other side has a say.</summary>
    public static double ShotOf(Fighter fighter) =>
        (fighter.Damage.Min + fighter.Damage.Max + fighter.SecondDamage.Min + fighter.SecondDamage.Max) / 2.0
        * (1 + fighter.Main / PointsPerDoubling) * (1 + fighter.DamageBonus / Percent);

    /// <summary>Of the character's own class, so that no class earns more than another.</summary>
    public static double TypicalShot(Hero me) => ShotOf(Foes.Typical(me.Character.Class, me.Character.Level));

    public static Aim Now(Siege siege, Shift shift) => Of(siege, shift, ShotOf(siege.Me.Fighter), siege.Moment);

    /// <param name="shot">The character's <see cref="ShotOf"/>.</param>
    public static Aim Of(Siege siege, Shift shift, double shot, long moment)
    {
        var slots = siege.Catapult?.Slots ?? [];
        double life = siege.Giant.LifePercentAt(shift.Level);
        double factor = (siege.Catapult == null ? ShareWithoutCatapult : 1) * (shift.HasSpecialAttackAt(moment) ? SpecialFactor : 1);
        return new(
            shot * factor * (1 + Bonus(WbUpgradeEffectType.AttackDamage)),
            WorldBoss.GetAttackInterval((float)(Bonus(WbUpgradeEffectType.AttackSpeed) * Percent)),
            WorldBoss.CatapultBaseCritChance / Percent + Bonus(WbUpgradeEffectType.CriticalChance),
            WorldBoss.CatapultBaseCritDamage / Percent + Bonus(WbUpgradeEffectType.CriticalDamage),
            WorldBoss.GetSpecialAttackChance(slots.Count(slot => slot.IsFinished)) / Percent);

        double Bonus(WbUpgradeEffectType effect) =>
            slots.Where(slot => slot.Effect == effect && WbUpgrade.Acts(slot.Condition, slot.TowerLevel, shift.Level, life)).Sum(slot => slot.Value) / Percent;
    }
}
