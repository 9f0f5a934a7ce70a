/*
 * Shows a chapter's title and icon, or hides itself when there is no chapter; whether the chapter
 * is locked or done is set by a separate call.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The head of a chapter on a page.</summary>
public sealed class ScrapbookHeader : Component
{
    [Bound] Image icon = null!;
    [Bound] SceneObject lockIcon = null!;
    [Bound] SceneObject checkMarkIcon = null!;
    [Bound] KestroText title = null!;

    /// <param name="chapter">None hides it.</param>
    public void SetChapter(ScrapbookChapterType chapter)
    {
        Object.Active = chapter != ScrapbookChapterType.None;
        if (!Object.Active) return;
        title.Text = ScrapbookLocaHelper.GetChapterTitle(chapter);
        ScrapbookViewHelper.SetCategoryIcon(icon, chapter);
    }

    public void SetStatus(bool locked, bool done)
    {
        lockIcon.Active = locked;
        // A lock outranks completion, so the two marks do not appear together. Both are written
        // each time, which clears the last state.
        checkMarkIcon.Active = done && !locked;
        icon.Color = locked ? ScrapbookViewHelper.ClosedChapterColor : Color.White;
    }
}
