namespace KestroGames.PracticeWorld;

/// <summary>The arena's offers and waits.</summary>
sealed class Arena : Part
{
    public const int Opponents = 3, FightsThatTeach = 10, Rest = 10 * Balance.Minute;

    const int OfferLasts = 15 * Balance.Minute;

    public int[] Enemies { get; set; } = [];

    /// <summary>When others may be found.</summary>
    public long NewEnemiesAt { get; set; }

    public long NextFight { get; set; }
    public int FightsToday { get; set; }

    public void FindEnemies()
    {
        Enemies = Me.Realm.Population(Me.World).Near(Me.Character.Level, Opponents, Me.Realm.Random);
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
