namespace KestroGames.PracticeWorld;

/// <summary>The arena manager: buildings earn money, and a sacrifice of them all brings runes, which make the next run richer.</summary>
sealed class Manager : Part
{
    public const int Buildings = 10;

    const double FirstMoney = 5, MoneyOfFirstRune = 1e13, RuneExponent = 0.98, IncomePerRune = 0.01;

    public Business[] Businesses { get; set; } = [.. Enumerable.Range(0, Buildings).Select(index => new Business { Index = index })];
    public double Money { get; set; } = FirstMoney;
    public double MoneyOfRun { get; set; }
    public double MoneyEver { get; set; }
    public double Runes { get; set; }
    public int Sacrifices { get; set; }

    public bool IsOpen => Me.Character.Level >= Restrictions.IdleGameUnlockLevel;
    public bool IsCompleted => Runes > ArenaManager.RunesAbsoluteMax;
    public bool FindsRuneItems => Runes >= ArenaManager.EnchantmentStartThreshold;
    public double RuneFactor => 1 + Runes * IncomePerRune;
    public double RunesForSacrifice => IsCompleted ? 0 : Math.Floor(Math.Pow(MoneyOfRun / MoneyOfFirstRune, RuneExponent));

    public void Earn(double money)
    {
        Money += money;
        MoneyOfRun += money;
        MoneyEver += money;
    }

    public void SkipTime(long seconds) => Earn(RuneFactor * seconds * Businesses.Sum(business => business.MoneyPerCycle / business.Cycle));

    /// <summary>The merchant's upgrades outlast it. After the last one the buildings stay, to be admired.</summary>
    public void Sacrifice()
    {
        Runes += RunesForSacrifice;
        Money = FirstMoney;
        MoneyOfRun = 0;
        Sacrifices++;
        if (IsCompleted) return;
        foreach (var business in Businesses)
        {
            business.Level = 0;
            business.CycleStart = 0;
        }
    }

    /// <summary>Adds so many percent to the runes, and one at least.</summary>
    public void GrowRunes(int percent) => Runes += Math.Max(1, Math.Floor(Runes * percent / 100));

    public override void Review()
    {
        if (!IsOpen) return;
        Earn(RuneFactor * Businesses.Sum(business => business.Collect(Me.Realm.Now)));
        if (Runes >= Restrictions.DollRunes) Me.Unlocks.Add(UnlockType.Doll);
    }
}

partial class Hero
{
    public Manager Manager => Part<Manager>();
}
