namespace KestroGames.PracticeWorld;

/// <summary>The album's tables read backwards: the place of each monster and of each look of an item.</summary>
static class AlbumPlaces
{
    public const int CollectionLength = 4232, LegendaryLength = 383;

    static readonly (ScrapbookChapterType Chapter, int Place)[] entries =
    [
        .. from chapter in ScrapbookHelper.CollectionEncyclopedia.ChapterRanges
           from place in chapter.Value.GetIndices()
           select (chapter.Key, place),
    ];

    static readonly Dictionary<int, int> monsters = entries.Where(entry => !entry.Chapter.IsItem())
        .ToDictionary(entry => MonsterScrapbookVolume.GetMonsterID(entry.Place), entry => entry.Place);

    static readonly Dictionary<ItemIdentifier, int> items = entries.Where(entry => entry.Chapter.IsItem())
        .ToDictionary(entry => ItemScrapbookVolume.GetItemIdentifier(entry.Chapter, entry.Place), entry => entry.Place);

    /// <summary>Every place of the collection that means something.</summary>
    public static IReadOnlyList<int> Collection { get; } = [.. entries.Select(entry => entry.Place)];

    /// <summary>Every place of a legendary item, of whatever class.</summary>
    public static IReadOnlyList<int> Legendaries { get; } = [.. Enumerable.Range(0, LegendaryLength)];

    /// <summary>Null for a monster that the album does not collect.</summary>
    public static int? OfMonster(int monster) => monsters.TryGetValue(monster, out int place) ? place : null;

    /// <summary>Null for what the collection does not hold, such as potions and legendary items.</summary>
    public static int? OfItem(Item item) => items.TryGetValue(item.Identifier, out int place) ? place : null;

    /// <summary>Null for any other item.</summary>
    public static int? OfLegendary(Item item) => item.IsLegendary
        ? ScrapbookLegendarySetRange.GetLegendaryIndex((int)item.Index - ScrapbookLegendarySetRange.FirstSet, item.Type, item.Class)
        : null;
}
