/*
 * Lays out ranges of flag indices as pages of found and missing entries. GeneratePages in the base
 * class calls AddRange for each range, and a subclass supplies the page and the entry.
 */
namespace KestroGames.Varnquist.ScrapbooksModel;

/// <summary>A book whose pages hold one entry for each flag.</summary>
public abstract class ACollectionVolume<TPage, TEntry> : AScrapbookVolume<TPage> where TPage : AScrapbookPage<TEntry>
{
    protected abstract TPage CreatePage(ScrapbookChapterType chapter);
    protected abstract TEntry CreateEntry(ScrapbookChapterType chapter, int index, bool isFound);

    protected override void AddRange(IScrapbookRange range, ScrapbookChapterType chapter, List<TPage> pages, bool[] foundThings,
        bool isNewChapter, ScrapbookChapterType subChapter)
    {
        // Entries carry the part of the chapter they belong to, while their page carries the whole
        // chapter.
        var entryChapter = subChapter == ScrapbookChapterType.None ? chapter : subChapter;
        // Null forces a new page for a new chapter; a later part goes on in the last page.
        var page = isNewChapter ? null : pages.LastOrDefault();
        foreach (int index in range.GetIndices())
        {
            // True for a null page as well as a full one. Pages are opened only when an index
            // needs room, so a range without indices adds none.
            if (page is not { IsFull: false }) pages.Add(page = CreatePage(chapter));
            // An index beyond the end of the flags counts as not found.
            bool isFound = index < foundThings.Length && foundThings[index];
            page.Add(CreateEntry(entryChapter, index, isFound), isFound);
        }
    }
}
