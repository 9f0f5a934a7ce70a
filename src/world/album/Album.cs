namespace KestroGames.PracticeWorld;

/// <summary>The monsters that the character has beaten, and the items that it has owned or seen on a beaten opponent.</summary>
sealed class Album : Part, IGivesBonuses
{
    /// <summary>The places of the collection that are filled.</summary>
    public HashSet<int> Found { get; set; } = [];

    /// <summary>The same for the book of legendary items.</summary>
    public HashSet<int> Legendaries { get; set; } = [];

    /// <summary>How much of the collection is found, from 0 to 100.</summary>
    public double Percent => 100.0 * Found.Count / AlbumPlaces.Collection.Count;

    public override void Hear(Deed deed)
    {
        switch (deed)
        {
            case MonsterBeaten(var monster) when AlbumPlaces.OfMonster(monster) is { } place: Found.Add(place); break;
            case ItemGained(var item): Note([item]); break;
            case HeroFought { Won: true, Worn: var worn }: Note(worn); break;
        }
    }

    /// <summary>What the character owns counts, however it came by it.</summary>
    public override void Review()
    {
        Note(Me.Bags.Worn);
        Note(Me.Bags.Backpack);
        if (Me.Character.Level >= Restrictions.ScrapBookLibraryUnlockLevel) Me.Unlocks.Add(UnlockType.ScrapbookLibrary);
        if (Me.Character.Level >= Restrictions.HolyGrailMinLevel && Found.Count >= Restrictions.HolyGrailCollectionAmount) Me.Unlocks.Add(UnlockType.HolyGrail);
    }

    public void AddTo(Bonuses bonuses) => bonuses.QuestExperience += Percent;

    public override void Write(playersaveDataType save)
    {
        save.scrapbook = Me.Unlocks.Has(UnlockType.ScrapbookLibrary) ? Player.ScrapbookLibraryMark + Found.Count : 0;
        save.grailofscrapbook = Me.Unlocks.Has(UnlockType.HolyGrail) ? 1 : 0;
    }

    void Note(IEnumerable<Item?> items)
    {
        foreach (var item in items.OfType<Item>())
        {
            if (AlbumPlaces.OfItem(item) is { } place) Found.Add(place);
            else if (AlbumPlaces.OfLegendary(item) is { } legendary) Legendaries.Add(legendary);
        }
    }
}

partial class Hero
{
    public Album Album => Part<Album>();
}

partial class Blessings
{
    /// <summary>So many per cent of the collection and of the legendary items, spread over all pages.</summary>
    [Word]
    void Album(Hero me, long percent)
    {
        me.Album.Found = Some(AlbumPlaces.Collection);
        me.Album.Legendaries = Some(AlbumPlaces.Legendaries);

        HashSet<int> Some(IReadOnlyList<int> places)
        {
            int[] shuffled = [.. places];
            new Random(me.ID).Shuffle(shuffled);
            return [.. shuffled.Take((int)(places.Count * Math.Clamp(percent, 0, 100) / 100))];
        }
    }
}
