/*
 * Shows or hides the survey entry according to the lock state of the menu's button. After
 * RegisterEvents, each change of that state runs Setup, but registering alone does not show the
 * entry; that takes a call of Setup. UnregisterEvents has to follow, or the event keeps calling a
 * component that is gone.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The way to an open survey from the character selection, in landscape. The menu's entry knows whether there is one.</summary>
public sealed class CharacterSelectSurveyInfo : Component
{
    const float IndentedXPosition = 146.64f;

    [Bound] Image backgroundImage = null!;
    [Bound] Image penOverlay = null!;

    public static ContentIdentifier SurveyInfoSpritesIdentifier => ContentIdentifierHelper.GetSurveyInfoSprites();

    static ANavigationButtonData ButtonData => NavigationDataConfigurator.GetNavigationButtonData(NavigationSection.Survey);

    public void RegisterEvents() => ButtonData.StateChanged += Setup;
    public void UnregisterEvents() => ButtonData.StateChanged -= Setup;

    public void Setup()
    {
        // Hidden first, so that it stays away when locked, while the sprites load, or when they
        // fail to come.
        Object.Active = false;
        if (ButtonData.ButtonState.HasFlag(NavigationButtonState.Locked)) return;
        ContentManager.LoadContent(SurveyInfoSpritesIdentifier, () =>
        {
            // Time may have passed while loading, so life and lock are checked again. The array
            // needs at least two sprites, background first and pen second.
            if (!this.IsAlive() || ButtonData.ButtonState.HasFlag(NavigationButtonState.Locked)
                || ContentManager.GetContent<SpriteArray>(SurveyInfoSpritesIdentifier) is not { Sprites: [var background, var pen, ..] }) return;
            backgroundImage.Sprite = background;
            penOverlay.Sprite = pen;
            Object.Active = true;
        });
    }

    public void SetMiddlePosition() => Rect.SetX(0);
    public void SetIndentedPosition() => Rect.SetX(IndentedXPosition);

    public void OnSurveyClicked() => new OpenSurveyStartAction(AnalyticsConstants.char_select_landscape).Execute();
}
