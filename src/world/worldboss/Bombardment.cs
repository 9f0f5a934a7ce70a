namespace KestroGames.PracticeWorld;

/// <summary>Lets the siege go on. It comes to the same, whether somebody looks every minute or after three days.</summary>
sealed class Bombardment(Siege siege)
{
    /// <summary>Seconds. The strangers' damage is done in such steps; the character's shots fall at their own moments.</summary>
    public const int Step = 10;

    const int MedalsPerChest = 10;

    readonly Lazy<double> ownShot = new(() => Aim.ShotOf(siege.Me.Fighter));
    readonly Besiegers besiegers = new(siege);

    public void Until(long moment)
    {
        while (siege.Fought + Step <= moment)
        {
            siege.Fought += Step;
            PassShift(siege.Fought);
            Volley(siege.Fought);
            if (siege.Fought % Balance.Day == 0) siege.Chests.HandOver();
        }
        PassShift(moment);
    }

    /// <summary>Takes life from a part. With the last part the giant falls, and the next one comes.</summary>
    /// <param name="isOwnShot">Else the last hit is drawn among all who stand on the level.</param>
    public void Hurt(WbTowerLevel level, long damage, long moment, bool isOwnShot)
    {
        var giant = siege.Giant;
        var part = siege.Giant.PartAt(level);
        if (part.IsBroken) return;
        if (isOwnShot) part.OwnDamage += Math.Min(damage, part.Life);
        if (damage >= part.Life) Honour(level, moment, isOwnShot);
        part.Life = Math.Max(0, part.Life - damage);
        if (!giant.HasFallen) return;
        siege.Fallen.Add(new(giant.Level, [.. giant.Parts.SelectMany(broken => new[] { broken.LastHit, broken.MostDamage })]));
        siege.Giant = Giant.Arrive(giant.Level + WorldBoss.BossLevelsPerKill, giant.PartLife, moment);
    }

    void Volley(long moment)
    {
        Span<double> damage = stackalloc double[Giant.Levels.Length];
        foreach (var one in besiegers.OnDutyAt(moment)) damage[one.LevelAt(siege.Giant, moment) - WbTowerLevel.Top] += one.DamagePerSecond * Step;
        foreach (var level in Giant.Levels) Hurt(level, (long)Math.Ceiling(damage[level - WbTowerLevel.Top]), moment, isOwnShot: false);
    }

    void PassShift(long moment)
    {
        if (siege.Shift is not { } shift) return;
        while (shift.NextShot <= Math.Min(moment, shift.End))
        {
            if (siege.Catapult?.End < shift.NextShot) siege.Catapult = null;
            Shoot(shift, shift.NextShot);
        }
        if (siege.Catapult?.End <= Math.Min(moment, shift.End)) siege.Catapult = null;
        if (moment < shift.End) return;
        siege.Catapult?.Rest(shift.End);
        siege.Shift = null;
    }

    /// <summary>A shot at a broken part earns as much as any other.</summary>
    void Shoot(Shift shift, long moment)
    {
        var aim = Aim.Of(siege, shift, ownShot.Value, moment);
        var luck = besiegers.OwnLuck(moment);
        double damage = aim.Damage * (luck.Critical < aim.CriticalChance ? 1 + aim.CriticalBonus : 1);
        double chests = damage / siege.ReferenceDamage;
        siege.Chests.Fight += chests;
        siege.Medals += (long)Math.Ceiling(chests * MedalsPerChest);
        if (!siege.Giant.WasShotAt) siege.Chests.Earn(BossChest.Participation);
        siege.Giant.WasShotAt = true;
        if (luck.Special < aim.SpecialChance) shift.SpecialAttacks.Add(moment);
        shift.NextShot = moment + aim.Interval;
        Hurt(shift.Level, (long)Math.Ceiling(damage), moment, isOwnShot: true);
    }

    /// <summary>Names the two victors of a part that breaks now.</summary>
    void Honour(WbTowerLevel level, long moment, bool isOwnShot)
    {
        var part = siege.Giant.PartAt(level);
        var crew = besiegers.OnLevel(level, moment);
        if (crew.Length == 0) crew = [new(besiegers.DrawAnybody(moment), level, DamagePerSecond: 0, HasSpecialAttack: false)];
        bool takesPart = part.OwnDamage > 0 && siege.Shift?.Level == level;
        int drawn = besiegers.DrawLastHit(moment, crew.Length + (takesPart ? 1 : 0));
        var best = besiegers.DrawBest(crew, moment);
        part.BrokenAt = moment;
        part.LastHit = isOwnShot || drawn == crew.Length ? Besieger.Hero : crew[drawn].ID;
        part.MostDamage = part.OwnDamage > best.DamagePerSecond * (moment - siege.Giant.Arrived) ? Besieger.Hero : best.ID;
        if (part.LastHit == Besieger.Hero) siege.Chests.Earn(BossChest.LastHit);
        if (part.MostDamage == Besieger.Hero) siege.Chests.Earn(BossChest.MostDamage);
    }
}
