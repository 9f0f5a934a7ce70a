namespace KestroGames.Varnquist.ScrapbooksModel;

/// <summary>What the places of one of the server's lists of flags mean.</summary>
public sealed class ScrapbookEncyclopedia
{
    readonly int size;
    ScrapbookChapterType[]? usedIndices;
    Class usedIndicesClass;

    public ScrapbookEncyclopedia(int size, IReadOnlyDictionary<ScrapbookChapterType, IScrapbookRange> chapterRanges,
        IReadOnlyDictionary<ScrapbookChapterType, ScrapbookRangeCollection>? rangeCollections = null)
    {
        this.size = size;
        ChapterRanges = chapterRanges;
        RangeCollections = rangeCollections ?? new Dictionary<ScrapbookChapterType, ScrapbookRangeCollection>();
        foreach (var collection in RangeCollections.Values) collection.Init(chapterRanges);
    }

    public IReadOnlyDictionary<ScrapbookChapterType, IScrapbookRange> ChapterRanges { get; }
    public IReadOnlyDictionary<ScrapbookChapterType, ScrapbookRangeCollection> RangeCollections { get; }

    /// <summary>The chapter of each place. Some chapters depend on the armour that the own character wears.</summary>
    public IReadOnlyList<ScrapbookChapterType> UsedIndices
    {
        get
        {
            var own = ScrapbookHelper.OwnArmorClass;
            if (usedIndices != null && usedIndicesClass == own) return usedIndices;
            usedIndicesClass = own;
            usedIndices = new ScrapbookChapterType[size];
            foreach (var (chapter, range) in ChapterRanges)
                foreach (int index in range.GetIndices()) usedIndices[index] = chapter;
            return usedIndices;
        }
    }

    /// <summary>Counts anew what was found. Flags beyond the list are ignored, missing ones count as not found.</summary>
    public void CountFound(IReadOnlyList<bool> foundItems)
    {
        foreach (var range in ChapterRanges.Values) range.Found = 0;
        var chapters = UsedIndices;
        for (int i = 0; i < Math.Min(foundItems.Count, size); i++)
            if (foundItems[i] && chapters[i] != ScrapbookChapterType.None) ChapterRanges[chapters[i]].Found++;
        foreach (var collection in RangeCollections.Values) collection.CountFound(ChapterRanges);
    }
}
