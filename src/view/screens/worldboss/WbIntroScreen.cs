/*
 * Shows the siege's picture and description, and hands over to EnterWorldBossAction when the start
 * button is clicked.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Calls whoever has not entered the siege yet to the wall.</summary>
public sealed class WbIntroScreen : AVQScreen<NullScreenProperties>
{
    [Bound] Image background = null!;
    [Bound] KestroText infoText = null!;
    [Bound] KestroButton startButton = null!;

    public override ScreenType Type => ScreenType.WorldBossIntro;
    public override NavigationSection NavigationSection => NavigationSection.Town;
    public override ContentIdentifier[] PreloadList => [ContentIdentifierHelper.GetWorldBossIntroSprites()];

    public override void OnOpenScreen()
    {
        // The background becomes null when the sprites have no content.
        background.Sprite = ContentManager.GetContent<EventIntroSprites>(ContentIdentifierHelper.GetWorldBossIntroSprites())?.Background;
        infoText.Text = IngameEventLocaHelper.GetWorldBossDescription();
    }

    /// <summary>
    /// Without the flag, a player who has not joined would be led straight back to this intro.
    /// </summary>
    public void OnStartClicked() => Send(startButton, new EnterWorldBossAction { ForceNoIntroScreen = true });
}
