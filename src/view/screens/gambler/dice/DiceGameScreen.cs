/*
 * Leads a dice game through its states, which follow from the rolls in Tavern: no first roll is a
 * fresh start, a first roll alone allows a second throw or a claim, and a second roll ends the
 * game. OnDiceClicked and OnClaimRewardClicked send requests through Roll, whose answer starts the
 * playback in Throw or pays out in GetReward. During a throw prize is null until
 * OnAnimationFinished, so the screen does not give the result away early. UpdateState derives
 * texts, buttons and portrait from these values, whatever has changed.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Five dice, of which any may be thrown once more. The world throws them; three equal ones win what they show.</summary>
public sealed class DiceGameScreen : AGamblerScreen
{
    const float WinVolume = 0.3f, AchievementDelay = 1;

    [Bound] DiceGameComponent diceGame = null!;
    [Bound] DiceRewardView rewardFx = null!;
    [Bound] KestroButton diceButton = null!;
    [Bound] LocaText diceButtonText = null!;
    [Bound] ToolTip diceButtonToolTip = null!;
    [Bound] KestroButton claimRewardButton = null!;
    [Bound] LocaText freeThrowText = null!;
    [Bound] LocaText attemptsTexts = null!;

    /// <summary>What the dice show once they lie still.</summary>
    DicePrize? prize;

    public override ScreenType Type => ScreenType.DiceGame;

    long[]? FirstRoll => Tavern.DiceStatusFirstRoll;
    long[]? SecondRoll => Tavern.DiceStatusSecondRoll;
    /// <summary>
    /// A finished game counts as new as well; prize tells whether something from it is still to be
    /// claimed.
    /// </summary>
    bool IsNewGame => FirstRoll == null || SecondRoll != null;
    bool IsFreeRollAvailable => GameModel.Server.EstimatedServerTime > GameModel.RerollTimes.FreeDiceRoll;
    bool IsIdle => !diceGame.IsPlaying && !diceButton.Locked && !claimRewardButton.Locked;

    public override void RegisterEvents()
    {
        Follow(Tavern, UpdateState);
        Follow(GameModel.Ressources, UpdateState);
    }

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        diceGame.OnFinish = OnAnimationFinished;
        // A click may keep or release a die, which changes the number on the throw button.
        diceGame.Get<DiceGameClickArea>()!.ClickAction = UpdateState;
        diceButtonToolTip.GetValues = () => [GameModel.Ressources.HourGlassCount.ToNumberString()];
        ResetScreen();
    }

    public override void OnCloseScreen() => StopRoutines();
    public override void OnLocalize() => UpdateState();

    public void OnGotoShellGamerClicked() => new OpenShellGameCommand().Execute();

    /// <summary>
    /// The end is not reported here but in a following fixed tick, which calls OnFinish.
    /// </summary>
    protected override void OnReturn() => diceGame.SkipPlayback();

    /// <summary>Developers can throw without the world.</summary>
    public override void HandleKeyInput()
    {
        if (!Input.WentUp(Key.F4) || !(GameModel.Server.IsDev || GameModel.Server.IsTest) || !IsIdle) return;
        Tavern.ResetDiceState();
        diceGame.SimulateDiceRoll(DiceDataUtils.GetRandomDiceData(), [], skipPlayback: false);
    }

    protected override void OnUpdate()
    {
        if (Visible) UpdateFreeThrow();
        base.OnUpdate();
    }

    void ResetScreen()
    {
        long[]? roll = SecondRoll ?? FirstRoll;
        // Without a roll the dice are mere decoration. With skipPlayback OnFinish is not called,
        // so the prize is shown below; no die counts as kept afterwards.
        diceGame.SimulateDiceRoll(roll == null ? DiceDataUtils.GetRandomDiceData() : DiceDataUtils.ToLocalDiceData(roll), [], skipPlayback: true);
        ShowPrize(DicePrize.Of(roll));
    }

    // ---- throwing and claiming

    public void OnDiceClicked()
    {
        if (!IsIdle) return;
        HoldCounters();
        if (IsNewGame)
        {
            Tavern.ResetDiceState();
            diceGame.HideDice();
            // FirstRoll is read inside the lambda, after the answer, because the new roll is not
            // there yet when the request goes out.
            Roll(diceButton, new(isPaid: !IsFreeRollAvailable), () => Throw(FirstRoll, []));
        }
        else
        {
            var kept = diceGame.KeptResults;
            Tavern.DiceRewardAmount = 0;
            // Kept dice keep their value and the others become 0: a first roll of 3, 5, 3, 1, 6
            // with both threes kept is sent as 3, 0, 3, 0, 0.
            Roll(diceButton, new(DiceDataUtils.ToSecondDiceRollRequestData(FirstRoll!, kept)), () => Throw(SecondRoll, kept));
        }
        ShowPrize(null);
    }

    public void OnClaimRewardClicked()
    {
        // After a second roll the claim needs no request. After the first one that roll is sent
        // back unchanged, so no die is marked for another throw, and the reward follows the
        // answer.
        if (IsNewGame) GetReward();
        else
        {
            HoldCounters();
            Roll(claimRewardButton, new(FirstRoll!), GetReward);
        }
        UpdateState();
    }

    /// <summary>After a failure the game begins anew: the world has paid what was won, and shows dice that still lie there again for free.</summary>
    void Roll(KestroButton button, RollDiceRequest request, Action answered)
    {
        request.Ended = response =>
        {
            if (response is not { Success: true }) Tavern.ResetDiceState();
        };
        Send(button, request, response =>
        {
            if (response is { Success: true }) answered();
            else
            {
                ReleaseCounters();
                ResetScreen();
            }
        });
    }

    void Throw(long[]? roll, List<int> kept)
    {
        if (roll == null)
        {
            ReleaseCounters();
            ResetScreen();
        }
        else diceGame.SimulateDiceRoll(DiceDataUtils.ToLocalDiceDataWithoutKept(roll, kept), kept, skipPlayback: false);
        // SimulateDiceRoll has set IsPlaying by now, unless the throw has no playback; then
        // OnAnimationFinished has already run inside that call.
        UpdateState();
    }

    void OnAnimationFinished()
    {
        ShowPrize(DicePrize.Of(SecondRoll ?? FirstRoll));
        if (prize != null)
        {
            Say("dicewin");
            SoundPlayer.LoadAndPlay("sounds/misc/town_crystals", volume: WinVolume);
        }
        else if (SecondRoll != null) Say("loss");
        // A first throw has only been paid for; a prize of the second one waits for its claim.
        if (prize == null || SecondRoll == null) ReleaseCounters();
    }

    void GetReward()
    {
        // The postponed responses are handled before the backpack is read below.
        ResponsePostponement.HandlePostponedResponses(GameModel, "ownplayersave", "resources");
        var place = rewardFx.RewardImage.Rect;
        if (prize is { IsEpic: true })
            ItemSprites.LoadItem(sprite => FloatingTextManager.Create(place, sprite), GameModel.Players.Own.OwnInventory.Backpack[0].Identifier);
        else if (prize != null) FloatingTextManager.Create(place, prize.Describe(Tavern.DiceRewardAmount));
        SoundPlayer.LoadAndPlay("sounds/misc/sale");
        Tavern.ResetDiceState();
        ShowPrize(null);
        Run(CelebrateLater());
    }

    IEnumerable<Wait> CelebrateLater()
    {
        yield return Wait.RealSeconds(AchievementDelay);
        // A new throw within that second has its own hold on the counters, which this routine must
        // not end; a prize waiting for its claim keeps them held too.
        if (IsIdle && prize == null) ReleaseCounters();
    }

    // ---- what is shown

    void ShowPrize(DicePrize? shown)
    {
        prize = shown;
        UpdateState();
    }

    void UpdateState()
    {
        diceGame.AreInteractable = IsIdle && !IsNewGame;
        rewardFx.Show(prize, Tavern.DiceRewardAmount);
        UpdateText();
        UpdateButtons();
        portraitImage.Sprite = prize?.Count switch
        {
            null => Sprites.ShellGamerHappy,
            3 => Sprites.ShellGamerFrown,
            4 => Sprites.ShellGamerSeriousFrown,
            _ => Sprites.ShellGamerEyeballsPopping,
        };
    }

    void UpdateText()
    {
        gamblerText.SetValues(prize?.Describe(Tavern.DiceRewardAmount) ?? "");
        // The rolling text needs prize to be null, so a claim under way keeps the text that names
        // the prize.
        gamblerText.TextID = !IsIdle && prize == null ? "dice_rolling_text"
            : SecondRoll != null ? prize != null ? "shell_gamer_text_game_won" : "shell_gamer_text_game_lost"
            : FirstRoll != null ? prize != null ? "dice_rethrow_win_text" : "dice_rethrow_text"
            : Tavern.CanPlayDiceGame ? "dice_start_text" : "dice_limit_text";
        // The larger number keeps the display consistent if more was rolled than the limit allows:
        // with a limit of 10, 3 rolls give 7/10 and 12 rolls give 0/12.
        int most = Math.Max(Tavern.GetMaxDiceRolls(GameModel), Tavern.DiceRollToday);
        attemptsTexts.Text = $"{Math.Clamp(most - Tavern.DiceRollToday, 0, most)}/{most}";
        attemptsTexts.Color = Tavern.CanPlayDiceGame ? ColorProvider.FontColors.Default : ColorProvider.FontColors.Disabled;
    }

    void UpdateButtons()
    {
        bool glints = prize != null && Tavern.DiceRewardAmount > 0;
        claimRewardButton.Interactable = IsIdle && prize != null;
        claimRewardButton.Image!.Material = glints ? MaterialProvider.Glint : MaterialProvider.DefaultUI;

        bool hasHourglass = GameModel.Ressources.HourGlassCount > 0;
        int loose = DiceGameComponent.MaxDiceCount - diceGame.KeptResults.Count;
        string price = hasHourglass ? "<sprite=\"symbol_hourglass\" index=0>" : "<sprite=\"symbol_mushroom\" index=0>";
        diceButtonText.SetValues(IsNewGame ? price : loose.ToNumberString());
        diceButtonText.TextID = !IsNewGame ? "dice_throw_again"
            : !Tavern.CanPlayDiceGame ? "dice_limit_title"
            : IsFreeRollAvailable ? "dice_throw_free" : "dice_throw_paid";
        // A new game has to wait until the prize is claimed, and a second throw needs at least one
        // die that is not kept.
        diceButton.Interactable = IsIdle && (IsNewGame ? prize == null && Tavern.CanPlayDiceGame : loose > 0);
        // Reads the TextID chosen above, so it has to come after it.
        diceButtonToolTip.Enabled = hasHourglass && diceButtonText.TextID == "dice_throw_paid";
    }

    void UpdateFreeThrow()
    {
        bool waits = IsIdle && IsNewGame && Tavern.CanPlayDiceGame && !IsFreeRollAvailable;
        if (waits) freeThrowText.SetValues(TimeLocaHelper.LocalizeDuration(GameModel.RerollTimes.FreeDiceRoll - GameModel.Server.EstimatedServerTime,
            showMinuteZeros: false, showLeadingMinuteZero: true, showReadyText: true, allowSeconds: true));
        // A free throw becomes available by the passing of time alone, so the button is renewed
        // here when the countdown appears or vanishes, and not in every frame.
        if (waits == freeThrowText.Object.Active) return;
        freeThrowText.Object.Active = waits;
        UpdateButtons();
    }
}
