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
        // The album has just asked, and a book must shut without a connection too.
        if (screenManager.IsOpen(ScreenType.Album)) Open();
        else new PlayerPollScrapbookRequest().SendThenOpen(OnPolled);
    }

    void OnPolled(Response? response)
    {
        if (response is { Success: true }) Open();
    }

    void Open() => new OpenScreenAction<AlbumScreenProperties>(ScreenType.ScrapbookLibrary, properties ?? new()).Execute();
}
