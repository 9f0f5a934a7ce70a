namespace KestroGames.PracticeWorld;

/// <summary>Features and keys that have been found and wait for the player to take note of them.</summary>
sealed class Unlocks : Part
{
    public List<Unlock> Waiting { get; set; } = [];

    /// <summary>Everything ever found, so that nothing is found twice.</summary>
    public List<Unlock> Found { get; set; } = [];

    /// <summary>Lays one ready, unless it was found before.</summary>
    public void Add(UnlockType type, int id = 1) => Insert(Waiting.Count, new Unlock(type, id));

    /// <summary>Lays one ready where a result screen looks for it; false when it was found before.</summary>
    public bool AddFirst(UnlockType type, int id = 1) => Insert(0, new Unlock(type, id));

    /// <summary>Whether the player has taken note of it.</summary>
    public bool Has(UnlockType type, int id = 1) => Found.Contains(new Unlock(type, id)) && !Waiting.Contains(new Unlock(type, id));

    /// <summary>Takes one off the list and hands it to its feature; false when it is not there.</summary>
    public bool Take(UnlockType type, int id = 1)
    {
        var unlock = new Unlock(type, id);
        if (!Waiting.Remove(unlock)) return false;
        foreach (var part in Me.Parts) part.Open(unlock);
        return true;
    }

    bool Insert(int index, Unlock unlock)
    {
        if (Found.Contains(unlock)) return false;
        Found.Add(unlock);
        Waiting.Insert(index, unlock);
        return true;
    }
}

partial class Hero
{
    public Unlocks Unlocks => Part<Unlocks>();

    public bool HasPets => Character.Level >= Restrictions.PetsMinLevel && Unlocks.Has(UnlockType.PetNest);
}

sealed class UnlockSheets : Sheets
{
    /// <summary>Fight and expedition rewards are told by comparing with the list before.</summary>
    protected override int Place => 1;

    protected override IEnumerable<Sheet> List =>
        [new("unlockfeature", me => Wire.Numbers([.. me.Unlocks.Waiting.SelectMany(unlock => new[] { (long)unlock.Type, unlock.ID })]))];
}
