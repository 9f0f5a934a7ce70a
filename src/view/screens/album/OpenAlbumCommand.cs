namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the album at a chapter, with what the server knows now. An open album is closed instead.</summary>
public sealed class OpenAlbumCommand(ScrapbookEncyclopediaType section, ScrapbookVolumeType bookVolume, ScrapbookChapterType chapter) : AUIAction
{
    /// <summary>Told when the server has been asked, whatever came of it.</summary>
    public Action? Polled { get; init; }

    protected override void DoExecute()
    {
        if (screenManager.IsOpen(ScreenType.Album))
        {
            screenManager.CurrentScreen!.OnCloseClicked();
            return;
        }
        new PlayerPollScrapbookRequest { Ended = _ => Polled?.Invoke() }.SendThenOpen(Open);
    }

    void Open(Response? response)
    {
        if (response is { Success: true }) new OpenScreenAction<AlbumScreenProperties>(ScreenType.Album, new(section, bookVolume, chapter)).Execute();
    }
}
