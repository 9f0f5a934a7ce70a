/*
 * Lays out the achievements of some chapters from the top down. SetPageContent walks the chapters
 * with a falling y, puts a header and then rows of achievements, and takes its views through
 * Reuse, which makes new ones only when a list runs out. A chapter's lock is read once and handed
 * to its header and achievements.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A page of achievements, two to a row, below the heads of their chapters.</summary>
public sealed class AchievementPageView : AAlbumPageView<AchievementPage>
{
    const float AchievementYPadding = 4;

    [Bound] RectTransform contentContainer = null!;
    [Bound] ScrapbookHeader headerTemplate = null!;
    [Bound] Achievement achievementTemplate = null!;

    readonly List<ScrapbookHeader> headers = [];
    readonly List<Achievement> views = [];

    static Achievements Model => GameModelManager.CurrentGameModel.Achievements;

    protected override void SetPageContent(AchievementPage page)
    {
        float y = 0f;
        // Runs on through all chapters, since they share one list of views.
        int count = 0;
        foreach (var (index, chapter) in page.Chapters.Index())
        {
            bool isLocked = ScrapbookViewHelper.LockOf(chapter) != null;
            SetChapter(Reuse(headers, index, headerTemplate, new(0, y)), chapter, isLocked);
            y -= headerTemplate.Rect.Size.Y;
            foreach (var row in page.Achievements[index].Chunk(AchievementPage.AchievementsPerRow))
            {
                foreach (var (column, type) in row.Index())
                {
                    // In a container 600 wide the two columns stand at -150 and 150.
                    var view = Reuse(views, count++, achievementTemplate, new((column - 0.5f) * contentContainer.Size.X / 2, y));
                    view.UpdateState(type, GetAchievementStatus(type, isLocked), Model.GetStatus(type), Model.GetMax(type));
                }
                y -= achievementTemplate.Rect.Size.Y + AchievementYPadding;
            }
        }
    }

    /// <summary>
    /// The order decides: an empty place is unknown even in a locked chapter, and a locked chapter
    /// hides that an achievement is finished.
    /// </summary>
    static AchievementStatus GetAchievementStatus(AchievementType type, bool chapterLocked) => type == AchievementType.None ? AchievementStatus.Unknown
        : chapterLocked ? AchievementStatus.Locked
        : Model.IsFinished(type) ? AchievementStatus.Finished
        : AchievementStatus.InProgress;

    static void SetChapter(ScrapbookHeader header, ScrapbookChapterType chapter, bool isLocked)
    {
        var (found, total) = ScrapbookHelper.GetFoundAndTotal(chapter);
        header.SetChapter(chapter);
        header.SetStatus(isLocked, done: found >= total);
    }

    T Reuse<T>(List<T> made, int index, T template, Vector2 place) where T : Component
    {
        // Needs indices that rise by one at a time; a larger gap would be out of range below.
        if (index == made.Count) made.Add(Templates.Instantiate(template, contentContainer));
        made[index].Object.Active = true;
        made[index].Rect.AnchoredPosition = place;
        return made[index];
    }
}
