namespace KestroGames.Varnquist.View.Components;

/// <summary>The words and the picture of a section, one below the other. Each tells the height it has used.</summary>
public sealed class SurveySectionView : Component
{
    [Bound] KestroText titleText = null!;
    [Bound] KestroText descriptionText = null!;
    [Bound] Image picture = null!;
    [Bound] KestroText usageExplanation = null!;

    public float SetTitle(string text, float position) => SurveyLayoutHelper.SetupText(titleText, text, position);

    public float SetDescription(string text, float position) => SurveyLayoutHelper.Padded(SurveyLayoutHelper.SetupText(descriptionText, text, position));

    public float SetPicture(Sprite? sprite, float position, float sizeFactor) =>
        SurveyLayoutHelper.Padded(SurveyLayoutHelper.SetupImage(picture, sprite, position, Rect.Size.X, sizeFactor));

    /// <summary>Into the middle of the room that is left, where nothing follows.</summary>
    public void LowerPicture(float way) => picture.Rect.SetY(picture.Rect.AnchoredPosition.Y - way);

    /// <summary>How to answer.</summary>
    public float SetUsageExplanation(string text, float position) => SurveyLayoutHelper.Padded(SurveyLayoutHelper.SetupText(usageExplanation, text, position));
}
