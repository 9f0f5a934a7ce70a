namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the creation of a character at its look, or at its name.</summary>
public sealed class OpenRegisterSelectLookAction(bool isPortraitNameStep) : AUIAction
{
    protected override void DoExecute()
    {
        if (isPortraitNameStep) VQAnalyticsHelper.OnboardingThirdScreenStart();
        else VQAnalyticsHelper.OnboardingSecondScreenStart();
        new OpenScreenAction<RegisterScreenProperties>(ScreenType.RegisterSelectLookScreen, new() { IsPortraitNameStep = isPortraitNameStep }).Execute();
    }
}
