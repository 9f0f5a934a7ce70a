/*
 * Shows the rows of a section as a column of toggles and writes each click straight into the
 * survey's answers. Setup takes toggles from a pool, places them and lets the subclass mark former
 * answers. Disabling the component gives them back, which has to happen before another Setup, as
 * that one adds to the toggles in use.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Options below each other.</summary>
public abstract class ASurveyChoiceGroup : SurveyAnswerPresenter
{
    [Bound] SurveyToggle optionTemplate = null!;

    Pool<SurveyToggle>? options;

    public override bool HasAnswer => Surveys.HasAnyAnswerForMultiStringSection(Section.ID);

    protected IReadOnlyList<SurveyToggle> Options => options?.GetInstancesInUse() ?? [];

    public override float Setup(SurveySection surveySection, float position)
    {
        Section = surveySection;
        Rect.SetY(position);
        options ??= new(Create, OnGet, OnReturn);
        // Heights add up downwards: options of 30 and 40 stand at 0 and -30, and 70 plus the
        // padding is returned.
        float used = 0;
        foreach (var element in surveySection.Rows)
        {
            var option = options.Get();
            option.RowID = element.ID;
            option.Text!.Text = element.Text;
            option.Rect.SetY(-used);
            used += option.Rect.Size.Y;
        }
        RestoreLastSelection();
        return used + SurveyLayoutHelper.Padding;
    }

    protected abstract void RestoreLastSelection();

    protected bool IsChosen(SurveyToggle option) => Surveys.HasMultiStringAnswer(Section.ID, option.RowID);

    SurveyToggle Create()
    {
        var option = Templates.Instantiate(optionTemplate, Rect);
        option.ToggleTextOffColor = ColorProvider.FontColors.White;
        return option;
    }

    protected virtual void OnGet(SurveyToggle option)
    {
        // A pooled toggle may still be on from another section. It is switched off before the
        // handler is attached, so no answer is removed by it.
        option.SetIsOnSilently(false);
        option.Object.Active = true;
        option.ValueChanged += OnValueChanged;
    }

    protected virtual void OnReturn(SurveyToggle option)
    {
        option.ValueChanged -= OnValueChanged;
        option.Object.Active = false;
    }

    void OnValueChanged(string rowID, string columnID, bool isOn)
    {
        if (isOn) Surveys.AddMultiStringValue(Section.ID, rowID);
        else Surveys.RemoveMultiStringValue(Section.ID, rowID);
        // Comes after the change is stored, because listeners read HasAnswer, which looks into the
        // stored answers.
        TriggerOnAnswerChanged();
    }

    protected override void OnDisabled() => options?.ReturnAll();
}
