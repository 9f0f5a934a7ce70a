/*
 * Shows a dialog that invites to the first open survey and leads on to its start screen. The
 * toggle for not being asked again is heeded whether the player accepts, declines or closes. What
 * is stored is the survey's id, which CanExecute compares with the first one in the list.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Offers the first open survey, unless the player is just coming from one or does not want to hear of it again.</summary>
public sealed class OpenSurveyHintAction : AUIAction
{
    static VQAccount Account => SsoManager.CurrentVQAccount;
    static OpenSurveyInfo? FirstSurvey => Account.Surveys.OpenSurveys.FirstOrDefault();

    public override bool CanExecute => base.CanExecute && Surveys.IsOpenSurveyAvailable()
        && screenManager.PreviousScreenType is not (ScreenType.Survey or ScreenType.SurveyStart)
        && Preferences.GetText(Account.SurveyOptOut) != FirstSurvey?.SurveyId;

    protected override void DoExecute() => new OpenDialogAction(new()
    {
        TitelTextID = "survey_hint_title",
        ContentTextID = "survey_popup_text",
        OkTextID = "participate_now",
        CancelTextID = "no_thanks",
        ToggleTextID = "survey_popup_optout",
        OKWithToggleAction = isEnough =>
        {
            // Stored before the start screen is asked for, so the wish holds even if the survey
            // then fails to load.
            Remember(isEnough);
            new OpenSurveyStartAction(ScreenManager.IsPortrait
                ? AnalyticsConstants.survey_popup_portrait
                : AnalyticsConstants.survey_popup_landscape).Execute();
        },
        CancelWithToggleAction = Remember,
        CloseWithToogleAction = Remember,
    }, PopupType.Automatic).Execute();

    /// <summary>The next survey is offered again.</summary>
    static void Remember(bool isEnough)
    {
        if (!isEnough || FirstSurvey is not { } survey) return;
        // There is room for one id; a later one takes the place of the former.
        Preferences.SetText(Account.SurveyOptOut, survey.SurveyId);
        Preferences.Save();
    }
}
