/*
 * Lets the player type a free answer and stores it with each change of the text. Setup fills in
 * what was written before and then starts listening; disabling the component ends that. The two
 * must alternate, or one change would be handled twice.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Whatever the player wants to say.</summary>
public sealed class SurveyFreeTextPresenter : SurveyAnswerPresenter
{
    [Bound] KestroInputField inputField = null!;

    public override bool HasAnswer => Surveys.HasAnyAnswerForStringSection(Section.ID);

    public override string GetUsageBaseDescription(SurveySection surveySection) =>
        LocaProvider.Localize("survey_free_text_usage", SurveyStructure.FreeTextCharacterLimit.ToNumberString());

    public override float Setup(SurveySection surveySection, float position)
    {
        Section = surveySection;
        Rect.SetY(position);
        inputField.CharacterLimit = SurveyStructure.FreeTextCharacterLimit;
        // Filled in before the listener is added. Without a stored answer the field is emptied, so
        // that no text from another section stays.
        inputField.SetSilently(Surveys.StringAnswers.GetValueOrDefault(surveySection.ID, ""));
        inputField.Changed.AddListener(OnTextChanged);
        return Rect.Size.Y + SurveyLayoutHelper.Padding;
    }

    /// <summary>Blanks say nothing.</summary>
    void OnTextChanged(string text)
    {
        // Trimming serves the test alone: " ok " is stored with its blanks, while "   " removes
        // the answer.
        if (text.Trim() == "") Surveys.RemoveStringValue(Section.ID);
        else Surveys.AddStringValue(Section.ID, text);
        TriggerOnAnswerChanged();
    }

    protected override void OnDisabled() => inputField.Changed.RemoveListener(OnTextChanged);
}
