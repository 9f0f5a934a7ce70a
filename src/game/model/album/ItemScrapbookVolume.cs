/*
 * Turns places in the flag lists into items and pages for one half of an item book. FilterChapters
 * splits a shared chapter list by isEpic, and CreateEntry resolves each place through the static
 * GetItemIdentifier, which needs the chapter that owns the place in ChapterRanges.
 */
namespace KestroGames.Varnquist.ScrapbooksModel;

/// <summary>A book of items, either the normal or the epic ones.</summary>
public sealed class ItemScrapbookVolume(ScrapbookVolumeType volumeType, bool isEpic) : ACollectionVolume<ItemPage, ItemIdentifier>
{
    /// <summary>The pictures with which normal and epic items begin.</summary>
    public const int NormalOffset = 1;
    public const int EpicOffset = 50;

    const int Colors = 5;

    public bool IsEpic => isEpic;
    public override ScrapbookVolumeType VolumeType => volumeType;
    /// <summary>
    /// From the eight weapon chapters the epic book keeps four, ShieldsEpic among them.
    /// </summary>
    public override ScrapbookChapterType[] FilterChapters(ScrapbookChapterType[] chapters) => Array.FindAll(chapters, chapter => chapter.IsEpic() == isEpic);
    public override ItemPage GetEmptyPage() => new(volumeType, ScrapbookChapterType.None, false);
    protected override ItemPage CreatePage(ScrapbookChapterType chapter) => new(volumeType, chapter, chapter.HasColors());

    protected override ItemIdentifier CreateEntry(ScrapbookChapterType chapter, int index, bool isFound)
    {
        var item = GetItemIdentifier(chapter, index);
        // Building pages has this side effect: found items are also collected outside the book.
        if (isFound) Scrapbooks.FoundItems.Add(item);
        return item;
    }

    /// <summary>The item at a place of the server's list.</summary>
    public static ItemIdentifier GetItemIdentifier(ScrapbookChapterType chapter, int index)
    {
        // Legendary places are resolved by set, so they leave before the start index is
        // subtracted.
        if (chapter.IsLegendary())
        {
            var legendary = ScrapbookLegendarySetRange.GetItem(index);
            return ScrapbookHelper.IsExcludedLegendaryIndex(chapter, (int)legendary.Index, legendary.Type) ? default : legendary;
        }
        var type = chapter.ToItemType();
        if (type == ItemType.None)
        {
            Log.Warning($"Unhandled chapter type {chapter}");
            return default;
        }
        int place = index - ScrapbookHelper.CollectionEncyclopedia.ChapterRanges[chapter].StartIndex;
        // Epic items have one colour, so each place is a new picture: place 3 gives 53.
        if (chapter.IsEpic() || chapter.IsEpicPiece()) return new(type, place + EpicOffset, type == ItemType.Talisman ? 0 : 1, chapter.ToClass());
        // Five neighbouring places share a picture: place 12 gives picture 12 / 5 + 1 = 3 and
        // colour 12 % 5 + 1 = 3. Talismans take one place each.
        return type == ItemType.Talisman
            ? new(type, place + NormalOffset)
            : new(type, place / Colors + NormalOffset, place % Colors + 1, chapter.ToClass());
    }
}
