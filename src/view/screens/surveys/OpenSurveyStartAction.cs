namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Fetches the first open survey and shows what it is about. Nobody plays meanwhile.</summary>
/// <param name="analyticsOrigin">Where the player has come from; null is not reported.</param>
public sealed class OpenSurveyStartAction(string? analyticsOrigin) : AUIAction
{
    static VQAccount Account => SsoManager.CurrentVQAccount;

    public override bool CanExecute => base.CanExecute && Surveys.IsOpenSurveyAvailable() && LocaProvider.CurrentLanguage is { Length: > 0 };

    [Opens(NavigationSection.Survey)]
    static ACommand OpenFromMenu() => new OpenSurveyStartAction((ScreenManager.IsPortrait, screenManager.CurrentScreenType) switch
    {
        (true, ScreenType.PlayerSelect) => AnalyticsConstants.char_select_portrait,
        (true, ScreenType.Town) => AnalyticsConstants.town_portrait,
        _ => null,
    });

    protected override void DoExecute()
    {
        if (analyticsOrigin != null) VQAnalytics.NewDesignEvent($"{AnalyticsConstants.survey}:{AnalyticsConstants.open}:{analyticsOrigin}");
        var askedAt = screenManager.CurrentScreen;
        VQAccountRequest.GetSurveyStructure(() => OnLoaded(askedAt), () => new OpenVQAccountErrorDialog(SsoManager.LastErrorCode, null).Execute(),
            Account.Surveys.OpenSurveys[0].SurveyId, LocaProvider.CurrentLanguage!);
    }

    /// <param name="askedAt">Who has left it meanwhile, perhaps to play, is not called back.</param>
    void OnLoaded(AScreen? askedAt)
    {
        if (screenManager.CurrentScreen != askedAt) return;
        if (Account is not { IsLoggedIn: true, Surveys.Structure: { } structure }) Log.Error("Surveys: Cannot open survey: No account or no survey!");
        else if (structure.Sections.Length == 0) Log.Error("Surveys: Cannot open survey: No questions!");
        else
        {
            if (GameModel.IsLoggedIntoCharacter()) new LogoutCommand("open survey").Execute();
            new OpenScreenAction<NullScreenProperties>(ScreenType.SurveyStart, NullScreenProperties.Properties).Execute();
        }
    }
}
