/*
 * Shows how far the creation of a character has come and lets the player move between its steps. A
 * click only opens a screen; the mark moves when that screen sets RegistrationStep, as
 * RegisterSelectLookScreen does on opening. SelectedClass decides whether the later steps can be
 * reached at all. Most clicks also report to analytics which step was left, judged by the step
 * still set at that moment.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>Stands where the menu stands while a character is being made: the steps, and the way back for those who have one.</summary>
public sealed class RegistrationPanel : APanel
{
    /// <summary>
    /// RegisterSelectLookScreen sets 2 and 3 as plain numbers, so a change here must be made there
    /// too.
    /// </summary>
    const int ClassStep = 1, LookStep = 2, NameStep = 3;

    [Bound] RegistrationStepButton classButton = null!;
    [Bound] LocaText classText = null!;
    [Bound] RegistrationStepButton lookButton = null!;
    /// <summary>
    /// May be absent from the layout, hence the null checks wherever it is used.
    /// </summary>
    [Bound] RegistrationStepButton? nameButton;
    [Bound] AccountStatusCharacterCreation accountStatus = null!;

    Class selectedClass;
    int registrationStep;

    public static RegistrationPanel? Instance => PanelManager.Instance?.Panel<RegistrationPanel>();

    public override bool FollowsLogin => false;

    public AccountStatusCharacterCreation AccountStatus => accountStatus;

    public Class SelectedClass
    {
        get => selectedClass;
        set
        {
            // Class.None empties and hides the caption and locks the look and name steps, as both
            // need a class first.
            selectedClass = value;
            bool isChosen = value != Class.None;
            classText.TextID = isChosen ? CharacterLocaHelper.GetClassNameTextID(value) : "";
            classText.Object.Active = isChosen;
            lookButton.Interactable = isChosen;
            if (nameButton != null) nameButton.Interactable = isChosen;
        }
    }

    public int RegistrationStep
    {
        get => registrationStep;
        set
        {
            // With value 2 the class button shows its done mark, the look button is highlighted
            // and the name button shows its 3.
            registrationStep = value;
            classButton.Show(ClassStep, value);
            lookButton.Show(LookStep, value);
            nameButton?.Show(NameStep, value);
        }
    }

    public override void OnRegistrationMode(bool on)
    {
        Object.Active = on;
        if (!on) return;
        accountStatus.SetAccountSate();
        // A wait on the look screen may have left the button locked, so each start of the mode
        // frees it.
        accountStatus.SetButtonInteractable(true);
    }

    public override void Localize()
    {
        base.Localize();
        accountStatus.SetAccountSate();
    }

    static bool IsLookScreenOpen => ScreenManager.Instance?.CurrentScreenType == ScreenType.RegisterSelectLookScreen;

    public void OnClassClicked()
    {
        // A click on the open step does nothing, so it is not reported either.
        if (registrationStep == ClassStep) return;
        if (IsLookScreenOpen) ReportLeavingLook();
        new OpenRegisterSelectClassAction().Execute();
    }

    public void OnLookClicked()
    {
        if (registrationStep == LookStep) return;
        if (registrationStep == NameStep) VQAnalyticsHelper.OnboardingThirdScreenNavi();
        else VQAnalyticsHelper.OnboardingFirstScreenNavi();
        new OpenRegisterSelectLookAction(isPortraitNameStep: false).Execute();
    }

    public void OnNameClicked()
    {
        if (registrationStep == NameStep) return;
        if (registrationStep == LookStep) VQAnalyticsHelper.OnboardingSecondScreenNavi();
        else VQAnalyticsHelper.OnboardingFirstScreenNavi();
        new OpenRegisterSelectLookAction(isPortraitNameStep: true).Execute();
    }

    public void OnLoginClicked()
    {
        if (IsLookScreenOpen)
        {
            if (registrationStep == NameStep) VQAnalyticsHelper.OnboardingThirdScreenLogin();
            else VQAnalyticsHelper.OnboardingSecondScreenLogin();
        }
        VQAnalyticsHelper.OnboardingFirstScreenLogin();
        GameModel.Server.RestoreLastServerValues();
        accountStatus.OnButtonClicked();
    }

    void ReportLeavingLook()
    {
        if (registrationStep == NameStep) VQAnalyticsHelper.OnboardingThirdScreenNavi();
        else VQAnalyticsHelper.OnboardingSecondScreenNavi();
    }
}
