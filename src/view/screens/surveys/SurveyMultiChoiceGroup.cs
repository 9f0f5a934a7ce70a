/*
 * Marks all stored choices again, silently, so that restoring them is not taken for a new answer
 * by the player.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Any number of the options.</summary>
public sealed class SurveyMultiChoiceGroup : ASurveyChoiceGroup
{
    public override string GetUsageBaseDescription(SurveySection surveySection) => LocaProvider.Localize("survey_multi_choice_usage");

    protected override void RestoreLastSelection()
    {
        foreach (var option in Options.Where(IsChosen)) option.SetIsOnSilently(true);
    }
}
