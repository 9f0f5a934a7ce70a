/*
 * Fills the opening page of a survey from Structure once the screen is open, stacking picture,
 * subtitle and description downwards in contentContainer. A click on the button then opens the
 * survey screen itself.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>What a survey is about, before it begins.</summary>
public sealed class SurveyStartScreen : ASurveyScreen
{
    const float ImageLeftRightPadding = 32;

    [Bound] KestroText titleText = null!;
    [Bound] RectTransform contentContainer = null!;
    [Bound] Image picture = null!;
    [Bound] KestroText subtitleText = null!;
    [Bound] KestroText descriptionText = null!;

    public override ScreenType Type => ScreenType.SurveyStart;
    protected override string FirstPicture => Structure.ImageCdnPath;

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        titleText.Text = Structure.Title;
        var room = contentContainer.Size;
        // The height used so far grows with each padded piece, and its negative is the Y at which
        // the next one starts.
        float used = SurveyLayoutHelper.Padded(SurveyLayoutHelper.SetupImage(picture, SurveyImageHelper.GetCachedSprite(Structure.ImageCdnPath), 0,
            room.X - 2 * ImageLeftRightPadding, 1));
        used += SurveyLayoutHelper.Padded(SurveyLayoutHelper.SetupText(subtitleText, Structure.Subtitle, -used));
        descriptionText.Text = Structure.Description;
        descriptionText.Rect.SetY(-used);
        // The description takes the height that is left: of 800 with 300 used, 500.
        descriptionText.Rect.SetSize(1, room.Y - used);
    }

    public void OnTakeSurveyClicked() => new OpenScreenAction<NullScreenProperties>(ScreenType.Survey, NullScreenProperties.Properties).Execute();
}
