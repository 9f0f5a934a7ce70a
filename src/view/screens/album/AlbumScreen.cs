/*
 * Shows the volume that the screen properties name and keeps the book, the page slider and the
 * bookworm in step. OnOpenScreen sets the pictures and calls UpdateBook, which picks the volume,
 * opens it at the chapter's paper and fits the slider to it. Buttons and arrow keys leaf through
 * the same two click methods, which wrap around at either end through WrapTo. The book's Flipped
 * event and WrapTo both lead to OnFlipped, for the sound, the slider and the bookworm's nod.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>One volume of the album, open on the reading table.</summary>
public sealed class AlbumScreen : AInventoryScreen<AlbumScreenProperties>
{
    const string FlipSound = "sounds/misc/flip_page";
    const int MostTicks = 40;
    const float FlashSeconds = 0.2f, DuckSeconds = 0.5f;

    /// <summary>
    /// Added to the scale for a moment: a little wider, a tenth lower.
    /// </summary>
    static readonly Vector3 duck = new(0.04f, -0.1f, 0);

    [Bound] LocaText title = null!;
    [Bound] Image bookBackground = null!;
    [Bound] Image contentsIcon = null!;
    [Bound] BookView album = null!;
    [Bound] Image overlayImage = null!;
    [Bound] KestroSlider pageSlider = null!;
    [Bound] InfoScreenOpener infoScreenOpener = null!;
    [Bound] RectTransform bookworm = null!;
    [Bound] AchievementPageView achievementPageView = null!;
    [Bound] MonsterPageView monsterPageView = null!;
    [Bound] ItemsPageView itemPageView = null!;
    [Bound] ItemsPageView epicItemPageView = null!;

    /// <summary>
    /// Kept as long as the screen object, so a volume that is opened again reuses its provider.
    /// </summary>
    readonly Dictionary<IScrapbookVolume, APageViewProvider> pageProviders = [];
    Tween? ducking;

    /// <summary>Counts the openings. A page fills itself once in each.</summary>
    public static int Session { get; private set; }

    public static ScrapbookOverlaySprites OverlaySprites => ContentManager.GetContent<ScrapbookOverlaySprites>()!;

    public override ScreenType Type => ScreenType.Album;
    public override NavigationSection NavigationSection => NavigationSection.ScrapbookLibrary;
    public override ACommand AfterCloseClickedAction => new OpenScrapbookLibraryAction();

    public override ContentIdentifier[] PreloadList =>
    [
        ContentManager.IdentifierHelper(typeof(ScrapbookOverlaySprites)), ContentManager.IdentifierHelper(typeof(AlbumBookSprites)),
        .. Properties.Volume == ScrapbookVolumeType.Achievement ? (ContentIdentifier[])[ContentManager.IdentifierHelper(typeof(SmallAchievementSprites))] : [],
    ];

    public override void RegisterEvents()
    {
        album.Flipped += OnFlipped;
        // Without this, a further registration would make a single flip run OnFlipped twice.
        OnHiding(() => album.Flipped -= OnFlipped);
    }

    public override void OnOpenScreen()
    {
        // Raised before UpdateBook opens the book, so that its pages count as part of the new
        // opening.
        Session++;
        overlayImage.SetAlpha(0);
        bookBackground.Sprite = ContentManager.GetContent<AlbumBookSprites>()!.BookSprite;
        contentsIcon.Sprite = OverlaySprites.ContentsIcon;
        title.ShowAsItIs(ScrapbookLocaHelper.GetEncyclopediaTitle(GameModel, Properties.Encyclopedia));
        infoScreenOpener.ExpandedTab = ScrapbookViewHelper.GetInfoTabIndex(Properties.Encyclopedia);
        PlayFlipSound();
        PreloadItems();
        UpdateBook();
    }

    public override void OnCloseScreen() => album.Open(null);

    void PreloadItems()
    {
        // Monsters and achievements have no case; the small achievement pictures come in through
        // PreloadList instead.
        switch (Properties.Volume)
        {
            case ScrapbookVolumeType.Weapons: ItemSprites.PreloadWeapons(withShields: true); break;
            case ScrapbookVolumeType.Armors: ItemSprites.PreloadArmors(); break;
            case ScrapbookVolumeType.Accessories: ItemSprites.PreloadEquipmentItems(); break;
        }
    }

    void UpdateBook()
    {
        // The volume type alone does not name the book: whether the chapter is epic decides too.
        // Without a book the slider keeps its earlier range.
        if (GameModel.Scrapbooks.GetBook(Properties.Volume, Properties.Chapter.IsEpic()) is not { } volume)
        {
            album.Open(null);
            return;
        }
        int startPage = volume.GetStartPage(Properties.Chapter);
        // Papers count from 1. In portrait each page is a paper; otherwise two pages share one.
        // Start page 5 gives 1 + 5 = 6 in portrait and 1 + 5 / 2 = 3 otherwise, where start page 4
        // gives 3 as well.
        int paper = 1 + (ScreenManager.IsPortrait ? startPage : startPage / 2);
        album.Open(GetPageProvider(volume), paper);
        pageSlider.Min = album.FirstPaper;
        // Keeps the range from turning over if the last paper lies before the first.
        pageSlider.Max = Math.Max(album.FirstPaper, album.LastPaper);
        // A last paper of 40 still gets the exact-value slider; 41 does not.
        pageSlider.Type = album.LastPaper <= MostTicks ? KestroSliderType.ExactValue : KestroSliderType.None;
        pageSlider.UpdateTicks();
        pageSlider.Value = paper;
    }

    /// <summary>
    /// A volume that is neither items, monsters nor achievements fails at the cast in the last arm,
    /// so a new kind needs an arm of its own.
    /// </summary>
    APageViewProvider GetPageProvider(IScrapbookVolume volume) => pageProviders.GetValueOrDefault(volume) ?? (pageProviders[volume] = volume switch
    {
        ItemScrapbookVolume items => new ItemPageViewProvider(items, album.Rect, itemPageView, epicItemPageView),
        MonsterScrapbookVolume monsters => new MonsterPageViewProvider(monsters, album.Rect, monsterPageView),
        _ => new AchievementPageViewProvider((AchievementScrapbookVolume)volume, album.Rect, achievementPageView),
    });

    // ---- leafing

    public void OnFlipRightClicked()
    {
        if (album.CurrentPaper < album.LastPaper) album.FlipRight();
        else WrapTo(album.FirstPaper);
    }

    public void OnFlipLeftClicked()
    {
        if (album.CurrentPaper > album.FirstPaper) album.FlipLeft();
        else WrapTo(album.LastPaper);
    }

    public void OnPageSlide(double value)
    {
        // The fraction is cut off, so 3.9 means paper 3. Comparing first keeps a report of the
        // paper already open from showing it again.
        if ((int)value != album.CurrentPaper) album.ShowPaper((int)value);
    }

    public void OnBackToContentTableClicked() => new OpenScrapbookLibraryAction(Properties).Execute();

    public override void HandleKeyInput()
    {
        if (!InputHandler.ListenToKeys(this)) return;
        if (Input.WentUp(Key.Left)) OnFlipLeftClicked();
        else if (Input.WentUp(Key.Right)) OnFlipRightClicked();
    }

    void WrapTo(int paper)
    {
        // A wrap asked for while a page is still turning is dropped.
        if (album.IsFlipping) return;
        overlayImage.SetAlpha(1);
        overlayImage.AlphaTo(0, FlashSeconds);
        album.ShowPaper(paper);
        // Comes after ShowPaper because it reads the current paper for the slider.
        OnFlipped();
    }

    void OnFlipped()
    {
        PlayFlipSound();
        pageSlider.SetValueSilently(album.CurrentPaper);
        // Rapid leafing can interrupt a running punch, so the old one is stopped and the scale put
        // back to one before the next starts. Otherwise the bookworm could keep part of the
        // squash.
        ducking?.Kill();
        bookworm.LocalScale = Vector3.One;
        ducking = bookworm.PunchScale(duck, DuckSeconds, vibrato: 2);
    }

    static void PlayFlipSound() => SoundPlayer.LoadAndPlay(FlipSound, SoundType.Effect, singleInstance: true, restartExisting: true);
}
