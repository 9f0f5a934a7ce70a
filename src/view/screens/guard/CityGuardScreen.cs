/*
 * Lets the player choose hours of guard duty, follow the watch and take note of the wage.
 * ShowCorrectState works out the visible view from the GameStateMachine alone; it runs on opening,
 * on a change of language and after the wage is acknowledged, and is handed to Follow for the
 * state's changes. Starting and stopping go out as requests, whose successful answers are saved
 * through SaveState. While a watch runs, OnUpdate drives WorkProgress, which asks for the wage at
 * the end.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The sergeant hires by the hour, and pays when the watch is over.</summary>
public sealed class CityGuardScreen : AVQScreen<NullScreenProperties>
{
    [Bound] SceneObject workScreenObjects = null!;
    [Bound] SceneObject selectTimeDialogue = null!;
    [Bound] Image backgroundImage = null!;
    [Bound] Image guardImage = null!;
    /// <summary>The own character, who marches before the gate.</summary>
    [Bound] SceneObject watchman = null!;
    [Bound] KestroSlider hoursSlider = null!;
    [Bound] LocaText durationText = null!;
    [Bound] LocaText rewardText = null!;
    [Bound] LocaText descriptionText = null!;
    [Bound] SceneObject finishedTitle = null!;
    [Bound] SceneObject journeyNotice = null!;
    [Bound] SceneObject wage = null!;
    [Bound] LocaText wageText = null!;
    [Bound] KestroButton startButton = null!;
    [Bound] KestroButton cancelButton = null!;
    [Bound] KestroButton okButton = null!;
    [Bound] KestroButton buttonToTavern = null!;
    [Bound] WorkProgress progressBar = null!;

    public override ScreenType Type => ScreenType.CityGuard;
    public override NavigationSection NavigationSection => NavigationSection.CityGuards;
    public override string AmbientSound => "cityguard_snore";

    /// <summary>
    /// OnOpenScreen reads this content, so whatever it newly uses belongs in this list too.
    /// </summary>
    public override ContentIdentifier[] PreloadList =>
        [ContentIdentifierHelper.GetIdentifier(typeof(TavernSubScreenSprites)), Background, ProgressbarAssets.Identifier, ProgressbarOverlayAssets.Identifier];

    static ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(BackgroundType.Work, 0);
    GameStateMachine State => GameModel.GameStateMachine;

    public override void RegisterEvents() => Follow(State, ShowCorrectState);

    public override void OnOpenScreen()
    {
        backgroundImage.Sprite = ContentManager.GetContent<Sprite>(Background);
        guardImage.Sprite = ContentManager.GetContent<TavernSubScreenSprites>()?.CityguardPortraitSprite;
        progressBar.Init(ProgressbarAssets.Loaded, ProgressbarOverlayAssets.Loaded);
        // Set before ShowCorrectState, which fills the duration text by way of
        // OnHoursSliderChanged.
        durationText.PreProcess = ModifyDurationText;
        ShowCorrectState();
        new PlayGreetingVoiceAction("guards", "").Execute();
    }

    public override void OnCloseScreen() => progressBar.CleanUp();
    public override void OnLocalize() => ShowCorrectState();

    protected override void OnUpdate()
    {
        // The request for the wage starts from this call, so it waits until the screen is visible.
        if (Visible && State.WorkState) progressBar.UpdateWorking();
        base.OnUpdate();
    }

    // ---- keys belong to the view that is shown

    protected override void OnReturn()
    {
        // Return starts a watch or confirms the wage. During a watch it does nothing, so the key
        // can't open the question about giving up.
        if (selectTimeDialogue.Active) OnStartWorkClicked();
        else if (okButton.Object.Active) OnCancelWorkClicked();
    }

    public override void HandleKeyInput()
    {
        // The arrows move the slider only while hours are being chosen, one hour for each release
        // of a key.
        if (!selectTimeDialogue.Active || !InputHandler.ListenToKeys(this)) return;
        if (Input.WentUp(Key.Left)) hoursSlider.Value--;
        if (Input.WentUp(Key.Right)) hoursSlider.Value++;
    }

    // ---- controls

    public void OnHoursSliderChanged(double value)
    {
        // Cuts off fractions just as OnStartWorkClicked does, so the hours shown are the hours
        // requested. At a wage of 200 an hour, a slider at 3 shows 600.
        int hours = (int)value;
        string duration = LocaProvider.Localize(hours > 1 ? "hour_plural" : "hour_singular", hours.ToNumberString());
        durationText.SetValues(duration, "", TimeLocaHelper.LocalizeWorkTime(KestroDateTime.Now.AddHours(hours)));
        rewardText.Text = ResourceLocaHelper.LocalizeCoinsNoIcon(State.WagesPerHour * hours);
    }

    public void OnStartWorkClicked() => Send(startButton, new PlayerWorkStartRequest((int)hoursSlider.Value) { ResponseAction = OnWorkStarted });

    /// <summary>Gives up a watch, or takes note of the wage. A watch that is over is never given up: its wage is asked for again.</summary>
    public void OnCancelWorkClicked()
    {
        if (!State.WorkState)
        {
            // Clearing the flag ends the paid view; ShowCorrectState then finds no reward to
            // confirm and offers the choice of hours again.
            State.WorkFinished = false;
            ShowCorrectState();
        }
        else if (State.ActionHasEnded) progressBar.AskAgain();
        else AskToStop();
    }

    void AskToStop()
    {
        new OpenDialogAction(new()
        {
            TitelTextID = "work_dialog_title",
            ContentTextID = "work_cancel_text",
            OkTextID = "yes",
            CancelTextID = "no",
            ForceShowCancelButton = true,
            OKAction = StopWork,
        }).Execute();
    }

    public void OnToTavernButtonClicked() => new OpenTavernCommand(forceOpenTavern: false).Execute();

    /// <summary>The watch may have ended while the question was being asked.</summary>
    void StopWork()
    {
        // The state is read afresh here, since the answer to the dialog can come long after
        // AskToStop opened it.
        if (!State.WorkState) return;
        if (State.ActionHasEnded) progressBar.AskAgain();
        else Send(cancelButton, new PlayerWorkStopRequest { ResponseAction = SaveState });
    }

    void OnWorkStarted(Response response)
    {
        SaveState(response);
        // Opens the guard again to show the running watch, but only if the player is still here;
        // otherwise a late answer would pull him back from another screen.
        if (response.Success && Visible) new OpenCityGuardCommand().Execute();
    }

    static void SaveState(Response response)
    {
        if (response.Success) new SaveActionStateInPrefs().Execute();
    }

    // ---- what is shown

    void ShowCorrectState()
    {
        // An Unused status leaves the screen as it stands. With None, a finished watch with a
        // reward above 0 shows the wage and anything else the choice of hours. Working shows the
        // progress bar; Questing and Expeditions show the journey notice and the way to the
        // tavern.
        var status = State.ActionStatus;
        if (status == ActionStatus.Unused) return;
        bool isPaid = status == ActionStatus.None && State is { WorkFinished: true, WorkReward: > 0 };
        bool isChoosing = status == ActionStatus.None && !isPaid;
        bool isWorking = status == ActionStatus.Working;
        selectTimeDialogue.Active = isChoosing;
        workScreenObjects.Active = !isChoosing;
        progressBar.Object.Active = cancelButton.Object.Active = watchman.Active = isWorking;
        okButton.Object.Active = finishedTitle.Active = isPaid;
        journeyNotice.Active = buttonToTavern.Object.Active = status is ActionStatus.Questing or ActionStatus.Expeditions;
        wage.Active = isPaid || isWorking;
        // A finished watch shows the reward the state holds; a running one shows rate times hours,
        // so 4 hours at 200 promise 800.
        wageText.Text = ResourceLocaHelper.LocalizeCoinsNoIcon(isPaid ? State.WorkReward : State.WagesPerHour * State.WorkingHours);
        descriptionText.SetValues(DescribeReward());
        descriptionText.TextID = isChoosing ? "work_offer_text" : isPaid ? "work_finished_text" : isWorking ? "working_text" : "cant_work_while_questing_text";
        // The end time counts from now, and its text depends on the language, so both are
        // refreshed even though the slider hasn't moved.
        OnHoursSliderChanged(hoursSlider.Value);
    }

    string DescribeReward()
    {
        string coins = ResourceLocaHelper.LocalizeCoinsIconFirst(State.WorkReward);
        // The bonus factor gets a line of its own, and only during a gold event.
        if (!GameModel.Tavern.IsGoldEvent) return coins;
        string factor = SpecialEventProvider.GetSubEventMultiplicator(SpecialSubEvent.Gold).ToNumberString();
        return $"{coins}\n({LocaProvider.Localize("event_bonus_incl", factor)})";
    }

    /// <summary>Greys the end time, which stands in brackets behind the hours.</summary>
    static string ModifyDurationText(string text)
    {
        // Without a bracket, or with one at the very start, the text stays as it is. Otherwise all
        // before the bracket gives way to %1, the duration from OnHoursSliderChanged, and the rest
        // turns grey: behind it in landscape, smaller and on a new line in portrait.
        int bracket = text.IndexOf('(');
        if (bracket <= 0) return text;
        string grey = $"<color=#{ColorProvider.FontColors.Disabled.ToHex()}>";
        return ScreenManager.IsPortrait ? $"%1<br>{grey}<size=75%>{text[bracket..]}</color>" : $"%1 {grey}{text[bracket..]}</color>";
    }
}
