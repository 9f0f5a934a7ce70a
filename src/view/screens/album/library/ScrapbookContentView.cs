/*
 * Fills one reusable list of rows with the chapters of a volume and opens the album at the chapter
 * clicked. Show is the way in, also for the tabs: it settles the volume, draws the tabs, then the
 * rows. PopulateContentsTable also gathers the finished rows, which OnUpdate lets glint one after
 * another. The collection's tab is remembered while the view is hidden.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The table of contents of one book. The collection has four, on tabs.</summary>
public sealed class ScrapbookContentView : Component
{
    const float TabIconSize = 105, TabIconSizeSelected = 115;

    /// <summary>Seconds from one complete chapter's glint to the next one's, and of rest after the last.</summary>
    const float GlintIntervalStepSize = 0.5f, GlintPause = 5;

    /// <summary>
    /// Matched by position with the bound tabs and tabIcons, so all three must keep the same order.
    /// </summary>
    static readonly ScrapbookVolumeType[] collectionTabTypes =
        [ScrapbookVolumeType.Armors, ScrapbookVolumeType.Weapons, ScrapbookVolumeType.Accessories, ScrapbookVolumeType.Monster];

    [Bound] RectTransform backgroundTransform = null!;
    [Bound] RectTransform tableRectTransform = null!;
    [Bound] KestroScrollRect scrollRect = null!;
    [Bound] ScrapbookContentEntry entryTemplate = null!;
    [Bound] SceneObject normalItemTitle = null!;
    [Bound] SceneObject epicItemTitle = null!;
    [Bound] SceneObject tabContainer = null!;
    [Bound] List<KestroButton> tabs = [];
    [Bound] List<Image> tabIcons = [];

    readonly List<ScrapbookContentEntry> entries = [];
    ScrapbookContentEntry[] glinting = [];
    ScrapbookEncyclopediaType currentSection;
    ScrapbookVolumeType currentCollectionTab = ScrapbookVolumeType.Armors;
    bool openingAlbum;

    /// <summary>Where the book lies.</summary>
    public RectTransform BackgroundTransform => backgroundTransform;

    public RectTransform Table => tableRectTransform;

    /// <param name="volume">None for the book's only one, or the collection's last tab.</param>
    public void Show(ScrapbookEncyclopediaType encyclopedia, ScrapbookVolumeType volume, bool keepScrollPosition)
    {
        currentSection = encyclopedia;
        openingAlbum = false;
        Object.Active = true;
        tabContainer.Active = encyclopedia == ScrapbookEncyclopediaType.Collection;
        // Only the collection changes the remembered tab, so a visit to another book leaves it as
        // it was.
        if (tabContainer.Active && volume != ScrapbookVolumeType.None) currentCollectionTab = volume;
        SetCollectionTabs();
        PopulateContentsTable(GetContentsType(encyclopedia));
        if (keepScrollPosition) return;
        // Momentum is stopped before the jump to the top, or the list could drift away from it
        // again.
        scrollRect.StopMovement();
        scrollRect.VerticalNormalizedPosition = 1;
    }

    public void Hide() => Object.Active = false;

    protected override void OnWake()
    {
        foreach (var (tab, volume) in tabs.Zip(collectionTabTypes)) tab.Click.AddListener(() => Show(currentSection, volume, keepScrollPosition: false));
    }

    protected override void OnUpdate()
    {
        // With 3 finished rows a round lasts 3 * 0.5 + 5 = 6.5 seconds. At 0.7 the rows get 0.7,
        // 0.2 and -0.3, so the third still waits. Without finished rows nothing is called.
        float time = (float)(Time.Now % (glinting.Length * GlintIntervalStepSize + GlintPause));
        foreach (var (turn, entry) in glinting.Index()) entry.Glint(time - turn * GlintIntervalStepSize);
    }

    ScrapbookVolumeType GetContentsType(ScrapbookEncyclopediaType encyclopedia) => encyclopedia switch
    {
        ScrapbookEncyclopediaType.Achievements => ScrapbookVolumeType.Achievement,
        ScrapbookEncyclopediaType.Legendaries => ScrapbookVolumeType.Legendary,
        _ => currentCollectionTab,
    };

    void SetCollectionTabs()
    {
        var sprites = ContentManager.GetContent<ScrapbookLibrarySprites>()!;
        foreach (var (tab, icon, volume) in tabs.Zip(tabIcons, collectionTabTypes))
        {
            bool isCurrent = volume == currentCollectionTab;
            tab.Get<ToolTip>()!.ToolTipTextID = ScrapbookLocaHelper.GetVolumeTitleID(volume);
            tab.Image!.Sprite = isCurrent ? sprites.TabBackgroundSelected : sprites.GetCollectionDefaultTabBackground(volume);
            icon.Sprite = sprites.GetTabIcon(volume);
            icon.Rect.SetSize(new Vector2(isCurrent ? TabIconSizeSelected : TabIconSize));
        }
    }

    void PopulateContentsTable(ScrapbookVolumeType volume)
    {
        var chapters = ScrapbookHelper.ChapterOrder[volume];
        while (entries.Count < chapters.Length) entries.Add(Templates.Instantiate(entryTemplate, scrollRect.Content));
        // Rows are hidden, not destroyed: after 12 chapters, a volume of 9 hides the last three.
        foreach (var (index, entry) in entries.Index()) entry.Object.Active = index < chapters.Length;
        // Both must be off before the loop, as TrySetTitles takes an active heading for one
        // already placed.
        normalItemTitle.Active = epicItemTitle.Active = false;
        foreach (var (chapter, entry) in chapters.Zip(entries))
        {
            TrySetTitles(chapter);
            // Moving each row to the end, after any heading just put there, gives the order of the
            // chapters.
            entry.Rect.SetAsLast();
            entry.UpdateContent(volume, chapter);
            // Assigned rather than added, so that a reused row opens only its present chapter.
            entry.Clicked = () => OpenAlbum(volume, chapter);
        }
        // IsDone is fresh only after the loop, and only for the rows taken; hidden ones keep their
        // old value.
        glinting = [.. entries.Take(chapters.Length).Where(entry => entry.IsDone)];
        Layout.Rebuild(tableRectTransform);
        Layout.Rebuild(scrollRect.Content);
    }

    /// <summary>A heading stands above the first chapter of normal items, and above the first of epic ones.</summary>
    void TrySetTitles(ScrapbookChapterType chapter)
    {
        var heading = chapter.IsEpic() ? epicItemTitle : normalItemTitle;
        if (!chapter.IsItem() || chapter.IsLegendary() || heading.Active) return;
        heading.Active = true;
        heading.Rect.SetAsLast();
    }

    void OpenAlbum(ScrapbookVolumeType volume, ScrapbookChapterType chapter)
    {
        // Further clicks are ignored until the command calls Polled or the contents are shown
        // again.
        if (openingAlbum) return;
        openingAlbum = true;
        new OpenAlbumCommand(currentSection, volume, chapter) { Polled = () => openingAlbum = false }.Execute();
    }
}
