namespace KestroGames.Varnquist.ScrapbooksModel;

/// <summary>A page of things to find.</summary>
public abstract class AScrapbookPage<T>(ScrapbookChapterType chapter, int capacity)
{
    readonly List<T> entries = new(capacity);

    /// <summary>The chapter as the book names it, never a part of one.</summary>
    public ScrapbookChapterType Chapter => chapter;

    /// <summary>For each entry, whether it was found.</summary>
    public bool[] Found { get; } = new bool[capacity];

    public bool IsFull => entries.Count == capacity;
    protected IReadOnlyList<T> Entries => entries;

    public void Add(T entry, bool isFound)
    {
        Found[entries.Count] = isFound;
        entries.Add(entry);
    }
}
