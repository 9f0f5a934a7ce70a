namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Tells a part of the story in pictures, once between two logouts.</summary>
/// <param name="debugOpen">Also a comic that was shown already; it does not count as shown.</param>
public sealed class OpenComicCommand(ComicType comicType, bool debugOpen)
    : OpenDialogAction<ComicScreenProperties>(ScreenType.Comic, new(comicType), PopupType.Automatic)
{
    public static HashSet<ComicType> ComicsShownThisSession { get; } = [];

    public override bool CanExecute => base.CanExecute && GameModel.UserSettings.ShowIntroComics && comicType != ComicType.None
        && (debugOpen || !ComicsShownThisSession.Contains(comicType)) && !DebugPanel.HidesPopups(GameModel);

    [TownDialog(TownDialogType.Tutorial)]
    static ACommand OfferInTown(GameModel model) => new OpenComicCommand(ComicType.HeroBoard, debugOpen: false);

    protected override void DoExecute()
    {
        if (!debugOpen) ComicsShownThisSession.Add(comicType);
        base.DoExecute();
    }

    static void Forget() => ComicsShownThisSession.Clear();
}
