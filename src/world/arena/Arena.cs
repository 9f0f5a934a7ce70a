namespace KestroGames.PracticeWorld;

/// <summary>The arena's offers and waits.</summary>
sealed class Arena : Part
{
    public const int Opponents = 3, FightsThatTeach = 10, Rest = 10 * Balance.Minute;

    const int OfferLasts = 15 * Balance.Minute;
    const int UsualHonor = 10, HonorSteps = 50, MostHonor = 30;

    /// <summary>A beginner meets opponents below his level; with every so many of his levels they come one nearer.</summary>
    const int LevelsToCatchUp = 3;

    public int[] Enemies { get; set; } = [];

    /// <summary>When others may be found.</summary>
    public long NewEnemiesAt { get; set; }

    public long NextFight { get; set; }
    public int FightsToday { get; set; }

    /// <summary>The honour that a fight brings, or costs. To beat the better is worth more, to lose to the lesser costs more.</summary>
    public static long Stake(long own, long other, bool won)
    {
        long stake = Math.Clamp(UsualHonor + (won ? other - own : own - other) / HonorSteps, 1, MostHonor);
        return won ? stake : -Math.Min(stake, own);
    }

    public void FindEnemies()
    {
        int level = Me.Character.Level;
        int headStart = Math.Max(0, Balance.SettledLevel - level) / LevelsToCatchUp;
        Enemies = Me.Realm.Population(Me.World).Near(level - headStart, Opponents, Me.Realm.Random);
        NewEnemiesAt = Me.Realm.Now + OfferLasts;
    }

    public override void Renew() => FindEnemies();

    public override void NewDay() => FightsToday = 0;

    public override void Settle(long now)
    {
        if (Enemies.Length == 0) FindEnemies();
    }

    public override void Write(playersaveDataType save)
    {
        save.arenaenemyid = [.. Enemies.Select(id => (long?)id)];
        save.arenaenemynextreroll = NewEnemiesAt;
        save.pvpnextfreefight = NextFight;
        save.pvpbattlewithexpcount = (short)FightsToday;
    }
}

partial class Hero
{
    public Arena Arena => Part<Arena>();
}
