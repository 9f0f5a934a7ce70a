/*
 * Finds the chapters of the album across all encyclopedias and reports how much of each was found.
 * UpdateFoundItems hands the server's flags to one encyclopedia for counting, and the lookups then
 * read Found and Total from the range or collection they hit. A chapter is either a range of
 * places or a collection of other chapters, kept in separate dictionaries, and GetFoundAndTotal
 * accepts both.
 */
namespace KestroGames.Varnquist.ScrapbooksModel;

/// <summary>The catalogue of the album: which place in the server's lists means what, and how much of it was found.</summary>
public static partial class ScrapbookHelper
{
    /// <summary>The armour that the own character can wear.</summary>
    public static Class OwnArmorClass => ClassValues.Get(GameModelManager.CurrentGameModel.Players.Own.Character.Class)?.ArmorClass ?? Class.Warrior;

    public static void UpdateFoundItems(ScrapbookEncyclopediaType encyclopediaType, IReadOnlyList<bool> foundItems) =>
        Encyclopedias[encyclopediaType].CountFound(foundItems);

    public static (int Found, int Total) GetFoundAndTotal(ScrapbookChapterType chapter)
    {
        // A range wins over a collection: collections are searched only when no encyclopedia has a
        // range for the chapter.
        IScrapbookCountable? countable = TryGetScrapbookRange(chapter, out var range) ? range
            : TryGetScrapbookSubRange(chapter, out var collection) ? collection : null;
        if (countable != null) return (countable.Found, countable.Total);
        // An unknown chapter is logged and counts as (0, 0), so a sum over several chapters still
        // completes.
        Log.Error($"No scrapbook countable found for type '{chapter}'.");
        return (0, 0);
    }

    /// <summary>
    /// Adds pair by pair: (3, 10) and (2, 5) give (5, 15), and no chapters give (0, 0). A chapter
    /// passed along with a collection that contains it is counted twice.
    /// </summary>
    public static (int Found, int Total) GetFoundAndTotal(IEnumerable<ScrapbookChapterType> chapters)
    {
        var sum = (Found: 0, Total: 0);
        foreach (var (found, total) in chapters.Select(GetFoundAndTotal)) sum = (sum.Found + found, sum.Total + total);
        return sum;
    }

    public static bool TryGetScrapbookRange(ScrapbookChapterType chapter, [NotNullWhen(true)] out IScrapbookRange? range)
    {
        range = null;
        foreach (var encyclopedia in Encyclopedias.Values)
            if (encyclopedia.ChapterRanges.TryGetValue(chapter, out range)) return true;
        return false;
    }

    public static bool TryGetScrapbookSubRange(ScrapbookChapterType chapter, [NotNullWhen(true)] out ScrapbookRangeCollection? collection)
    {
        collection = null;
        foreach (var encyclopedia in Encyclopedias.Values)
            if (encyclopedia.RangeCollections.TryGetValue(chapter, out collection)) return true;
        return false;
    }

    /// <summary>Whether a set of legendary items lacks an item.</summary>
    public static bool IsExcludedLegendaryIndex(ScrapbookChapterType chapter, int setId, ItemType itemType) =>
        LegendaryEncyclopedia.ChapterRanges.GetValueOrDefault(chapter) is ScrapbookLegendarySetRange range
        && range.TypesPerSetToExclude.TryGetValue(setId, out var excluded) && excluded.Contains(itemType);
}
