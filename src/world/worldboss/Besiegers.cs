namespace KestroGames.PracticeWorld;

/// <summary>The strangers on the tower. Who is on duty, where and how hard he hits is a function of the time.</summary>
sealed class Besiegers(Siege siege)
{
    /// <summary>For so long nobody comes or goes; a special attack lasts as long.</summary>
    public const int Watch = Shift.SpecialAttackSeconds;

    const int WatchesPerShift = 24, WatchesPerHour = Balance.Hour / Watch, GiantLasts = 48 * Balance.Minute, MostPatience = 4 * Balance.Minute;
    const double OnDuty = 1 / 3.0, WithoutCatapult = 0.3, BestCatapult = 1.8, SpecialChance = 0.12;
    /// <summary>How far a stranger's level moves his shots from the typical one.</summary>
    const double Weakest = 0.6, Strongest = 1.3;
    /// <summary>The shares of the fullest level, and of the two fullest together.</summary>
    const double Fullest = 0.46, TwoFullest = 0.79;

    /// <summary>Numbered on from the topics that <see cref="Rivals"/> has for itself.</summary>
    enum Topic { Rota = 10, Duty, Post, Catapult, Special, Patience, LastHit, Victor, Critical, OwnSpecial }

    readonly Rivals rivals = siege.Rivals!;
    readonly Population population = siege.Me.Realm.Population(siege.Me.World);
    (long Watch, Besieger[] Crew) known = (-1, []);

    /// <summary>So much that a giant falls about every three quarters of an hour, with special attacks and wasted shots.</summary>
    public long PartLife => (long)Math.Ceiling(rivals.IDs.Sum(DamagePerSecond) * OnDuty * GiantLasts / Giant.Levels.Length);

    public Stranger Find(int id) => population.Find(id)!;

    public Besieger[] OnDutyAt(long moment)
    {
        long watch = moment / Watch;
        if (known.Watch != watch) known = (watch, [.. rivals.IDs.Where(id => IsOnDuty(id, watch)).Select(id => Muster(id, watch))]);
        return known.Crew;
    }

    public Besieger[] OnLevel(WbTowerLevel level, long moment) => [.. OnDutyAt(moment).Where(one => one.LevelAt(siege.Giant, moment) == level)];

    public int SpecialAttacksInLastHour(int id, long moment) =>
        Enumerable.Range(0, WatchesPerHour).Count(ago => IsOnDuty(id, moment / Watch - ago) && HasSpecialAttack(id, moment / Watch - ago));

    /// <summary>Draws one of so many who shot in the same moment, counted from 0.</summary>
    public int DrawLastHit(long moment, int count) => (int)(Chance(Besieger.Hero, moment, Topic.LastHit) * count);

    /// <summary>The strong have the best chances, but everybody has his good days.</summary>
    public Besieger DrawBest(Besieger[] crew, long moment) => crew.MaxBy(one => one.DamagePerSecond * (1 + Chance(one.ID, moment, Topic.Victor)));

    /// <summary>Somebody who passed by, for a part that broke with nobody before it.</summary>
    public int DrawAnybody(long moment) => rivals.IDs[(int)(Chance(Besieger.Hero, moment, Topic.Victor) * rivals.IDs.Length)];

    /// <summary>The character's dice for one shot, which fall the same whenever they are looked at.</summary>
    public (double Critical, double Special) OwnLuck(long moment) =>
        (Chance(Besieger.Hero, moment, Topic.Critical), Chance(Besieger.Hero, moment, Topic.OwnSpecial));

    Besieger Muster(int id, long watch)
    {
        long shift = ShiftOf(id, watch);
        double wish = Chance(id, shift, Topic.Post);
        // The favourite level changes from day to day.
        long favourite = (shift * WatchesPerShift * Watch / Balance.Day) + (wish < Fullest ? 0 : wish < TwoFullest ? 1 : 2);
        bool isSpecial = HasSpecialAttack(id, watch);
        return new(id, Giant.Levels[favourite % Giant.Levels.Length], DamagePerSecond(id) * (isSpecial ? Aim.SpecialFactor : 1), isSpecial,
            Patience: Balance.Minute + (int)(Chance(id, 0, Topic.Patience) * MostPatience));
    }

    long ShiftOf(int id, long watch) => (watch + (long)(Chance(id, 0, Topic.Rota) * WatchesPerShift)) / WatchesPerShift;

    bool IsOnDuty(int id, long watch) => Chance(id, ShiftOf(id, watch), Topic.Duty) < OnDuty;

    bool HasSpecialAttack(int id, long watch) => Gear(id) > 1 && Chance(id, watch, Topic.Special) < SpecialChance;

    double Gear(int id) => Chance(id, 0, Topic.Catapult) is var luck && luck < WithoutCatapult ? Aim.ShareWithoutCatapult
        : double.Lerp(1, BestCatapult, (luck - WithoutCatapult) / (1 - WithoutCatapult));

    double DamagePerSecond(int id)
    {
        double strength = Math.Clamp((double)Find(id).Level / siege.Me.Character.Level, Weakest, Strongest);
        return siege.TypicalShot * strength * Gear(id) / WorldBoss.BaseAttackSpeedSeconds;
    }

    double Chance(int id, long period, Topic topic) => rivals.Chance(id, period, (int)topic);
}
