namespace KestroGames.Varnquist.ScrapbooksModel;

/// <summary>The book of achievements. Short chapters share a page; a long one goes on under its head again.</summary>
public sealed class AchievementScrapbookVolume : AScrapbookVolume<AchievementPage>
{
    /// <summary>A head is not put into the last row.</summary>
    const int LastRowForHead = AchievementPage.Rows - 2;

    public override ScrapbookVolumeType VolumeType => ScrapbookVolumeType.Achievement;
    public override AchievementPage GetEmptyPage() => new();

    protected override void AddRange(
        IScrapbookRange range, ScrapbookChapterType chapter, List<AchievementPage> pages, bool[] foundThings,
        bool isNewChapter, ScrapbookChapterType subChapter)
    {
        if (range.Total == 0) return;
        if (pages.Count == 0 || pages[^1].CurrentRows > LastRowForHead) pages.Add(new());
        ChapterStartPages[chapter] = pages.Count - 1;
        var list = AddHead();
        foreach (int index in range.GetIndices())
        {
            if (list.Count % AchievementPage.AchievementsPerRow == 0 && pages[^1].CurrentRows >= AchievementPage.Rows)
            {
                pages.Add(new());
                list = AddHead();
            }
            list.Add((AchievementType)(index + 1));
        }

        List<AchievementType> AddHead()
        {
            pages[^1].Chapters.Add(chapter);
            pages[^1].Achievements.Add([]);
            return pages[^1].Achievements[^1];
        }
    }
}
