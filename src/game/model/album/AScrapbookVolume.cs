namespace KestroGames.Varnquist.ScrapbooksModel;

/// <summary>A book of the album, laid out anew for every list of flags.</summary>
public abstract class AScrapbookVolume<T> : IScrapbookVolume
{
    public List<T> Pages { get; private set; } = [];
    public Dictionary<ScrapbookChapterType, int> ChapterStartPages { get; } = [];
    public virtual int Found { get; private set; }
    public virtual int Total { get; private set; }

    public virtual int GetStartPage(ScrapbookChapterType chapter)
    {
        if (ChapterStartPages.TryGetValue(chapter, out int page)) return page;
        Log.Error($"No start page found for chapter {chapter}");
        return 0;
    }

    /// <summary>Lays out the pages. The catalogue must have counted the flags before.</summary>
    public virtual void GeneratePages(bool[] foundThings)
    {
        if (!ScrapbookHelper.ChapterOrder.TryGetValue(VolumeType, out var order))
        {
            Log.Error($"No chapters for {VolumeType}!");
            return;
        }
        var chapters = FilterChapters(order);
        (Found, Total) = ScrapbookHelper.GetFoundAndTotal(chapters);
        var pages = new List<T>();
        foreach (var chapter in chapters)
        {
            ChapterStartPages[chapter] = pages.Count;
            if (ScrapbookHelper.TryGetScrapbookRange(chapter, out var range))
            {
                AddRange(range, chapter, pages, foundThings, isNewChapter: true, ScrapbookChapterType.None);
            }
            else if (ScrapbookHelper.TryGetScrapbookSubRange(chapter, out var collection))
            {
                bool isNewChapter = true;
                foreach (var part in collection.Chapters)
                {
                    if (!ScrapbookHelper.TryGetScrapbookRange(part, out range)) continue;
                    AddRange(range, chapter, pages, foundThings, isNewChapter, part);
                    isNewChapter = false;
                }
            }
        }
        Pages = pages;
    }

    /// <summary>Forgets what a character had found.</summary>
    public void Clear()
    {
        Pages = [];
        ChapterStartPages.Clear();
        Found = Total = 0;
    }

    public abstract ScrapbookVolumeType VolumeType { get; }
    public virtual ScrapbookChapterType[] FilterChapters(ScrapbookChapterType[] chapters) => chapters;

    /// <param name="isNewChapter">Whether the range must not go on where the last page ends.</param>
    /// <param name="subChapter">The part of the chapter that the range is; none for a whole one.</param>
    protected abstract void AddRange(IScrapbookRange range, ScrapbookChapterType chapter, List<T> pages, bool[] foundThings,
        bool isNewChapter, ScrapbookChapterType subChapter);

    /// <summary>A page that only fills the book.</summary>
    public abstract T GetEmptyPage();
}
