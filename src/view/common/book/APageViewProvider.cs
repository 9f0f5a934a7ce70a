

/// <summary>Lays the pages of a volume into a book: on both sides of its sheets, in portrait on the fronts only. Sheets are made on demand.</summary>
public abstract class APageViewProvider : IPageProvider
{
    const int BlankPage = -1;

    readonly Dictionary<int, Paper> papers = [];

    public abstract int ContentPages { get; }
    public int ActualSingleSidedPages => ScreenManager.IsPortrait ? 2 * ContentPages : ContentPages + ContentPages % 2;
    public int Count => ActualSingleSidedPages / 2 + 1;

    public Paper this[int index] => papers.GetValueOrDefault(index) ?? (papers[index] = CreatePaper(index));

    /// <summary>The content on a page of the book, counted from 0; -1 leaves it blank.</summary>
    public int GetContentPageNumber(int pageNumber)
    {
        int content = !ScreenManager.IsPortrait ? pageNumber - 1 : pageNumber % 2 == 0 ? pageNumber / 2 - 1 : BlankPage;
        return content < ContentPages ? content : BlankPage;
    }

    /// <param name="contentNumber">-1 for a blank page.</param>
    protected abstract SceneObject CreatePage(int pageNumber, int contentNumber);

    Paper CreatePaper(int index) => new(index > 0 ? CreatePage(2 * index) : null, index < Count - 1 ? CreatePage(2 * index + 1) : null);

    SceneObject CreatePage(int pageNumber) => CreatePage(pageNumber, GetContentPageNumber(pageNumber));
}
