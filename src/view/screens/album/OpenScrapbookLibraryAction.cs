namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the library, with what the server knows now.</summary>
public sealed class OpenScrapbookLibraryAction(AlbumScreenProperties? properties = null) : AUIAction
{
    public override bool CanExecute => base.CanExecute && Rulesets.ScrapbookLibraryUnlock.AreAllTrue();

    [Opens(NavigationSection.ScrapbookLibrary)]
    static ACommand FromMenu() => new OpenScrapbookLibraryAction();

    protected override void DoExecute()
    {
        if (screenManager.IsOpen(ScreenType.ScrapbookLibrary)) return;
        var askedFrom = screenManager.CurrentScreen;
        // The album has just asked, and a book must shut without a connection too.
        if (screenManager.IsOpen(ScreenType.Album)) Open();
        else new PlayerPollScrapbookRequest { ResponseAction = OnPolled }.Execute();

        // A late answer must not cover the screen that the player has gone on to.
        void OnPolled(Response response)
        {
            if (response.Success && ScreenManager.Instance?.CurrentScreen == askedFrom) Open();
        }
    }

    void Open() => new OpenScreenAction<AlbumScreenProperties>(ScreenType.ScrapbookLibrary, properties ?? new()).Execute();
}
