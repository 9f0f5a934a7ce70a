namespace KestroGames.Varnquist.View.Components;

/// <summary>A page of the album. It is filled when it is first seen after the album has opened.</summary>
public abstract class AAlbumPageView<TPage> : Component
{
    [Bound] KestroText pageNumberText = null!;
    [Bound] Image backgroundImage = null!;

    Func<TPage>? content;
    int pageNumber, initializedForSession;

    /// <param name="number">From 1; the odd ones are left pages.</param>
    public void SetPage(Func<TPage> page, int number)
    {
        content = page;
        pageNumber = number;
        initializedForSession = 0;
    }

    protected abstract void SetPageContent(TPage page);

    protected override void OnEnabled()
    {
        if (content == null || initializedForSession == AlbumScreen.Session) return;
        initializedForSession = AlbumScreen.Session;
        var book = ContentManager.GetContent<AlbumBookSprites>()!;
        backgroundImage.Sprite = pageNumber % 2 == 1 ? book.PageLeftSprite : book.PageRightSprite;
        pageNumberText.Text = ScreenManager.IsPortrait ? "" : pageNumber.ToString(CultureInfo.InvariantCulture);
        SetPageContent(content());
    }
}
