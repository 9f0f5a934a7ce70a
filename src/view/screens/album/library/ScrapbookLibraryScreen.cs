/*
 * Lays out the three book cards and lets at most one of them be open. OnOpenScreen makes and fills
 * the cards; OnAfterOpenedScreen then selects one and, if the properties name a book, opens it at
 * once. OpenContentsView and CloseContentsView change openCard, the contents, the title and the
 * info tab together, so a book should be opened and shut through them alone.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The reading room: three books on lecterns, each of which turns round into its table of contents.</summary>
public sealed class ScrapbookLibraryScreen : ASelectableCardsOverviewScreen<AlbumScreenProperties, ScrapbookEncyclopediaCard>
{
    const int CardAmount = 3;

    [Bound] LocaText title = null!;
    [Bound] ScrapbookContentView contentsView = null!;
    [Bound] InfoScreenOpener infoScreenOpener = null!;

    /// <summary>
    /// While this is set, CanChangeCard is false and further books cannot be opened.
    /// </summary>
    ScrapbookEncyclopediaCard? openCard;

    public override ScreenType Type => ScreenType.ScrapbookLibrary;
    public override NavigationSection NavigationSection => NavigationSection.ScrapbookLibrary;
    public override ContentIdentifier[] PreloadList => [ContentManager.IdentifierHelper(typeof(ScrapbookLibrarySprites))];

    /// <summary>An open book is shut first.</summary>
    public override bool StopScreenClosing => CloseContentsView();

    protected override int AmountOfActiveCards => CardAmount;
    protected override KestroButton? LeftArrow => null;
    protected override KestroButton? RightArrow => null;
    protected override bool CanChangeCard => openCard == null;

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        // Puts a book still open back on its lectern before the cards are made and arranged.
        CloseContentsView();
        CreateCards(CardAmount);
        ArrangeCards();
        // In landscape all three are seen, and stand still.
        cardScrollRect.Horizontal = ScreenManager.IsPortrait;
        if (!cardScrollRect.Horizontal) cardContainer.SetSize(0, cardScrollRect.Rect.Size.X);
        foreach (var card in OverviewCards)
        {
            card.Clicked = () => OpenContentsView(card, new(card.Type), immediately: false);
            card.SetSprites(ContentManager.GetContent<ScrapbookLibrarySprites>()!);
            card.UpdateContent(GameModel);
        }
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        bool hasBook = Properties.Encyclopedia != ScrapbookEncyclopediaType.None;
        // The enum value serves as the card's index, as in the card's Type. Without a book the
        // collection is selected but stays shut.
        PreselectCard((int)(hasBook ? Properties.Encyclopedia : ScrapbookEncyclopediaType.Collection));
        if (hasBook) OpenContentsView(OverviewCards[selectedCardIndex], Properties, immediately: true);
    }

    public override void OnCloseScreen()
    {
        base.OnCloseScreen();
        CloseContentsView();
    }

    public void OnBesideBookClicked() => CloseContentsView();

    void PreselectCard(int index)
    {
        ShowCard(index, immediate: true, SnappingDuration);
        ChangeSelectedCard(index, forceUpdate: true);
        currentKeyboardIndex = index;
    }

    void OpenContentsView(ScrapbookEncyclopediaCard card, AlbumScreenProperties place, bool immediately)
    {
        if (openCard != null) return;
        openCard = card;
        // A place with a chapter keeps the list where it was scrolled; without one it starts at
        // the top.
        contentsView.Show(card.Type, place.Volume, keepScrollPosition: place.Chapter != ScrapbookChapterType.None);
        card.EnterContentViewMode(contentsView, immediately);
        title.ShowAsItIs(ScrapbookLocaHelper.GetEncyclopediaTitle(GameModel, card.Type));
        infoScreenOpener.ExpandedTab = ScrapbookViewHelper.GetInfoTabIndex(card.Type);
    }

    /// <summary>False if no book was open.</summary>
    bool CloseContentsView()
    {
        // StopScreenClosing comes here too: with a book open, the first try to close shuts the
        // book and gives true, the next gives false.
        if (openCard == null) return false;
        openCard.LeaveContentViewMode();
        openCard = null;
        contentsView.Hide();
        title.TextID = "scrapbook_library_title";
        infoScreenOpener.ExpandedTab = 0;
        return true;
    }
}
