/*
 * Introduces the current circus and, when the player presses start, sends the request to join; a
 * successful answer leads straight to the artists.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Invites whoever has not joined the circus yet.</summary>
public sealed class CircusIntroScreen : AVQScreen<NullScreenProperties>
{
    [Bound] Image background = null!;
    [Bound] LocaText subtitleText = null!;
    [Bound] KestroText infoText = null!;
    [Bound] KestroButton startButton = null!;

    public override ScreenType Type => ScreenType.CircusIntro;
    public override NavigationSection NavigationSection => NavigationSection.Town;
    public override string AmbientSound => CircusHelper.Ambient;
    public override ContentIdentifier[] PreloadList => [ContentIdentifierHelper.GetCircusIntroSprites()];

    public override void OnOpenScreen()
    {
        subtitleText.TextID = CircusHelper.GetCircusHeaderTrashTitleTextID(GameModel.Circus.Type);
        background.Sprite = ContentManager.GetContent<EventIntroSprites>(ContentIdentifierHelper.GetCircusIntroSprites())?.Background;
        infoText.Text = IngameEventLocaHelper.GetCircusDescription(useBold: true);
    }

    /// <summary>
    /// The state is passed on as joined instead of being read from Circus.Joined, so the way into
    /// the ring doesn't depend on the model having been updated by then. A missing or failed answer
    /// leaves the player on this screen.
    /// </summary>
    public void OnStartClicked() => Send(startButton, new CircusJoinRequest(), response =>
    {
        if (response is { Success: true }) CircusHelper.OpenCircus(CircusScreenState.Trash, isJoined: true);
    });
}
