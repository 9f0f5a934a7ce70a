/*
 * Puts each option into one toggle group as it is handed out and takes it out on return, so that a
 * pooled option carries no group along.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>One of the options.</summary>
public sealed class SurveySingleChoiceGroup : ASurveyChoiceGroup
{
    [Bound] ToggleGroup toggleGroup = null!;

    public override string GetUsageBaseDescription(SurveySection surveySection) => LocaProvider.Localize("survey_single_choice_usage");

    protected override void RestoreLastSelection() => Options.FirstOrDefault(IsChosen)?.SetIsOnSilently(true);

    protected override void OnGet(SurveyToggle option)
    {
        base.OnGet(option);
        option.Group = toggleGroup;
    }

    protected override void OnReturn(SurveyToggle option)
    {
        // Undoes OnGet in reverse: the group is let go before the base takes the option back.
        option.Group = null;
        base.OnReturn(option);
    }
}
