namespace KestroGames.PracticeWorld;

/// <summary>What the character has achieved. Each achievement raises all his attributes for good.</summary>
sealed class Achievements : Part, IGivesBonuses
{
    public static readonly AchievementType[] All = [.. Enum.GetValues<AchievementType>().Where(type => type != AchievementType.None)];

    public HashSet<AchievementType> Finished { get; set; } = [];

    /// <summary>How far he has come with those that no stored state tells.</summary>
    public Dictionary<AchievementType, long> Counts { get; set; } = [];

    /// <summary>The sums of the day's deeds.</summary>
    public Dictionary<TaskType, long> Today { get; set; } = [];

    public long LastDay { get; set; }
    public int DaysRunning { get; set; }

    /// <summary>0 while he wears anything.</summary>
    public long NakedSince { get; set; }

    public bool WasOnPhone { get; set; }
    public bool WasOnComputer { get; set; }

    public void Count(AchievementType type, long amount = 1) => Counts[type] = Counts.GetValueOrDefault(type) + amount;

    /// <summary>Counts one more of a row, or ends the row.</summary>
    public void CountRunning(AchievementType type, bool goesOn) => Counts[type] = goesOn ? Counts.GetValueOrDefault(type) + 1 : 0;

    public void NoteLogin(string deviceName)
    {
        if (deviceName.HasSuffix("android")) WasOnPhone = true;
        else WasOnComputer = true;
    }

    public long ProgressOf(AchievementType type) => AchievementRules.Of(type)?.Invoke(Me) ?? 0;

    public override void NewDay() => Today.Clear();

    public override void Hear(Deed deed)
    {
        switch (deed)
        {
            case Counted(var task, var amount): Today[task] = Today.GetValueOrDefault(task) + amount; break;
            case AdventureWon: Count(AchievementType.Explorer); break;
            case ItemGained: Count(AchievementType.LuckyFellow); break;
        }
    }

    /// <summary>Nothing is granted before there is a library to see it in.</summary>
    public override void Review()
    {
        long now = Me.Realm.Now;
        long today = Me.Realm.Today;
        if (today != LastDay)
        {
            DaysRunning = today == LastDay + 1 ? DaysRunning + 1 : 1;
            LastDay = today;
        }
        NakedSince = Me.Bags.Worn.Any(item => item != null) ? 0 : NakedSince == 0 ? now : NakedSince;
        if (!Me.Realm.GrantsAchievements || Me.Character.Level < Restrictions.ScrapBookLibraryUnlockLevel) return;
        long[] reached = [.. from type in All
                             where !Finished.Contains(type) && ProgressOf(type) >= Math.Max(1, AchievementTables.GetTarget(type))
                             select (long)type];
        if (reached.Length == 0) return;
        Finished.UnionWith(reached.Select(id => (AchievementType)id));
        Me.Notices.Add("newachievement", Wire.Numbers(reached), before: AchievementSheets.Name);
    }

    public void AddTo(Bonuses bonuses) => bonuses.AttributePoints += Finished.Count * Varnquist.ScrapbooksModel.Achievements.AttributeBonusPerAchievement;
}

partial class Hero
{
    public Achievements Achievements => Part<Achievements>();
}

partial class Blessings
{
    /// <summary>So many achievements, from the first on and without their fanfares; 0 gives all.</summary>
    [Word] void Achieve(Hero me, long number) => me.Achievements.Finished.UnionWith(Achievements.All.Where(type => number <= 0 || (long)type <= number));
}
