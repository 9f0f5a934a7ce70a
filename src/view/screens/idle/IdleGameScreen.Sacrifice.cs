/*
 * Handles the sacrifice of the running game and the change to the finished one. A second click
 * within three seconds sends the request; a finished state or the achievement then leads through
 * ToggleCompletedScreen to the completed view and, after a fresh win, to FadeOut. The achievement
 * message is held back from the request until the fade ends. ResetState undoes all of this and
 * must run whenever the screen starts or stops.
 */
namespace KestroGames.Varnquist.View.Screens;

// The sacrifice, and the end of the game that the last one brings.
partial class IdleGameScreen
{
    const string AchievementMessage = "achievement";
    const double ConfirmSeconds = 3, FadeOutDuration = 2, PauseBeforeAchievement = 2;

    [Bound] KestroButton prestigeButton = null!;
    [Bound] LocaText prestigeButtonText = null!;
    [Bound] CanvasGroup runningIdleGameCanvasGroup = null!;
    [Bound] IdleGameCompletedView completedView = null!;

    /// <summary>In real time: until then a second click sacrifices.</summary>
    double confirmModeEnd;

    /// <summary>The next showing of a finished game plays the win sequence.</summary>
    bool doRolloutOnOpen = true;

    Routine? fadeOut;

    bool InPrestigeConfirmMode => Time.Real < confirmModeEnd;
    bool IsFadingOut => fadeOut is { Ended: false };

    public override void OnPlayerLogout()
    {
        // ResetState raises this flag only for an unfinished game, so a logout sets it itself.
        doRolloutOnOpen = true;
        ResetState();
    }

    public void OnPrestigeClicked()
    {
        if (InPrestigeConfirmMode) SendPrestigeRequest();
        else confirmModeEnd = Time.Real + ConfirmSeconds;
    }

    void ShowPrestigeButton()
    {
        string runes = ResourceLocaHelper.LocalizeRunesIconFirst(Manager.RunesGainedWhenUpgradingNow).MakeWhite();
        prestigeButton.Interactable = !State.IsFinished && Manager.RunesGainedWhenUpgradingNow > 0;
        prestigeButtonText.ShowAsItIs(
            InPrestigeConfirmMode ? $"{LocaProvider.Localize("button_confirm").MakeRed()}\n{runes}" : LocaProvider.Localize("idle_game_sacrifice", runes));
    }

    /// <summary>The achievement for the last sacrifice waits for the end of the win sequence. If that one is refused, the player is not troubled.</summary>
    void SendPrestigeRequest()
    {
        // One confirmation is good for one request.
        confirmModeEnd = 0;
        bool completes = State.NextSacrificeWillReachMax && !IsFadingOut;
        // Held before sending, so that the message is already barred when the answer comes.
        if (completes) HoldAchievement();
        var request = new IdlePrestigeRequest(useCoins: false) { SuccessAction = () => SoundPlayer.LoadAndPlay("sounds/misc/dungeon_gate") };
        request.ResponseAction = response =>
        {
            // Errors are kept quiet only for the completing sacrifice or while the completed view
            // is open; others go the usual way.
            if (response.Success || (!completes && !completedView.Object.Active)) return;
            response.ErrorHandled = true;
            Log.Warning($"Supressed idle game prestiege request server error: {response.ErrorMessage}");
        };
        Send(prestigeButton, request, _ =>
        {
            // If the win sequence has begun by now, FadeOut releases the message at its end.
            if (!IsFadingOut) ReleaseAchievement();
        });
    }

    void OnAchievementUnlocked(int id)
    {
        if (id != (int)AchievementType.IdleGameRuneEmperor || IsFadingOut) return;
        doRolloutOnOpen = true;
        ToggleCompletedScreen(isCompleted: true);
    }

    void ToggleCompletedScreen(bool isCompleted)
    {
        // A change of the game during the fade must not hide the ledger early or restart anything.
        if (IsFadingOut) return;
        bool hasJustWon = isCompleted && doRolloutOnOpen;
        // After a fresh win the running game stays visible while the completed view opens, so that
        // there is something to fade out.
        SetRunningGameComponents(isCompleted, isVisible: !isCompleted || (hasJustWon && !completedView.Object.Active));
        if (isCompleted) SetupCompletedScreen(hasJustWon);
        else completedView.Object.Active = false;
    }

    void SetRunningGameComponents(bool isCompleted, bool isVisible)
    {
        runningIdleGameCanvasGroup.BlocksPointer = !isCompleted;
        runningIdleGameCanvasGroup.Object.Active = isVisible;
    }

    void SetupCompletedScreen(bool hasJustWon)
    {
        // Cleared at the first showing, so later changes of the finished game do not count as a
        // new win.
        doRolloutOnOpen = false;
        completedView.Open(Manager, materialPools, showWinAnimation: hasJustWon);
        if (!hasJustWon) return;
        PlayAmbientSound();
        fadeOut = Run(FadeOut());
    }

    IEnumerable<Wait> FadeOut()
    {
        HoldAchievement();
        // The tween carries this screen as its target, by which ResetState can kill it. Two
        // seconds of fade and two of pause pass before the release.
        yield return Wait.For(runningIdleGameCanvasGroup.AlphaTo(0, FadeOutDuration).SetEase(Ease.Linear).SetTarget(this));
        SetRunningGameComponents(isCompleted: true, isVisible: false);
        yield return Wait.Seconds(PauseBeforeAchievement);
        // Still within the sequence, so that the achievement does not start it again.
        ReleaseAchievement();
    }

    void ResetState()
    {
        // A stopped sequence never reaches its own release, and a killed tween leaves the alpha
        // where it was, so both are put right below.
        fadeOut?.Stop();
        Tween.KillAll(this);
        completedView.Object.Active = false;
        runningIdleGameCanvasGroup.Alpha = 1;
        doRolloutOnOpen |= !State.IsFinished;
        ReleaseAchievement();
    }

    void HoldAchievement() => GameModel.PostponedResponses.AddPostponedMessageType(AchievementMessage);

    void ReleaseAchievement() => GameModel.PostponedResponses.RemovePostponedMessageType(AchievementMessage, handlePostponedMessages: true);
}
