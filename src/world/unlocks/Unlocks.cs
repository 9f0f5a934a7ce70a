namespace KestroGames.PracticeWorld;

/// <summary>Features and keys that have been found and wait for the player to take note of them.</summary>
sealed class Unlocks : Part
{
    /// <summary>What the client does not open by itself at a level.</summary>
    static readonly (int Level, UnlockType Type)[] byLevel =
    [
        (Restrictions.DungeonsUnlockLevel, UnlockType.TrainingCampDungeon),
        (Restrictions.ScrapBookLibraryUnlockLevel, UnlockType.ScrapbookLibrary),
        (Restrictions.ToiletTutorialLevel, UnlockType.Toilet),
    ];

    public List<Unlock> Waiting { get; set; } = [];

    /// <summary>Everything ever found, so that nothing is found twice.</summary>
    public List<Unlock> Found { get; set; } = [];

    public void Add(UnlockType type, int id)
    {
        var unlock = new Unlock(type, id);
        if (Found.Contains(unlock)) return;
        Found.Add(unlock);
        Waiting.Add(unlock);
    }

    public void Reach(int level)
    {
        foreach (var (needed, type) in byLevel)
            if (level >= needed) Add(type, 1);
    }

    /// <summary>Also for characters that were there before.</summary>
    public override void Settle(long now) => Reach(Me.Character.Level);

    /// <summary>Takes one off the list; false when it is not there.</summary>
    public bool Take(UnlockType type, int id) => Waiting.Remove(new Unlock(type, id));
}

partial class Hero
{
    public Unlocks Unlocks => Part<Unlocks>();
}

sealed class UnlockSheets : Sheets
{
    /// <summary>Fight and expedition rewards are told by comparing with the list before.</summary>
    protected override int Place => 1;

    protected override IEnumerable<Sheet> List =>
        [new("unlockfeature", me => Wire.Numbers([.. me.Unlocks.Waiting.SelectMany(unlock => new[] { (long)unlock.Type, unlock.ID })]))];
}
