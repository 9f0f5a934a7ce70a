/*
 * Fills and animates the celebration of a new level, and picks the command that follows it.
 * OnOpenScreen stores the level, sets up the portrait, texts and onlookers, and empties the
 * progress bar, which OnUpdate then fills frame by frame. After closing, AfterCloseClickedAction
 * asks NextStep, which only builds a command and runs nothing, so that asking again does no harm.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Celebrates a new level, and leads on to what it opens.</summary>
public sealed class LevelUpScreen : ASpecialScreen
{
    const int AccountReminderLevel = 10, FortressLevel = 25;

    /// <summary>So many congratulations take turns.</summary>
    const int Texts = 30;

    [Bound] PortraitComponent portrait = null!;
    [Bound] KestroText levelText = null!;
    [Bound] LocaText contentText = null!;
    [Bound] Onlookers onlookers = null!;
    [Bound] Image levelProgressImage = null!;
    [Bound] Image levelProgressGlowImage = null!;

    public override ScreenType Type => ScreenType.LevelUp;

    /// <summary>Asked for more than once while the celebration closes, so it only says what follows.</summary>
    public override ACommand? AfterCloseClickedAction => GameModel.Players.Own is { } player ? NextStep(player) : LeaveFight();

    public override void OnCloseScreen()
    {
        if (GameModel.Players.Own.Level == FortressLevel) new TrackAttributionCommand("fortress_unlock").Execute();
    }

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        Log.Info("Opening levelup");
        var player = GameModel.Players.Own;
        string level = player.Level.ToString(CultureInfo.InvariantCulture);
        PlayerPrefHandling.SetCurrentPlayerLevel(GameModel, player.Level, savePrefs: true);
        portrait.SetPlayer(player, Type);
        FitIntoWreath(isFramed: player.ActiveFrame != FrameType.None);
        levelText.Markup = level;
        contentText.SetValues(level);
        // The remainder picks the text: level 29 shows levelup_text_29, level 30 starts over with
        // levelup_text_0.
        contentText.TextID = $"levelup_text_{player.Level % Texts}";
        onlookers.Gather((int)player.Level);
        // OnUpdate adds to the bar's present fill, so it must be emptied here for the bar to start
        // anew at each opening.
        levelProgressImage.FillAmount = levelProgressGlowImage.FillAmount = 0;
        OnUpdate();
        PlayJingle();
        if (player.Level is 2 or 10)
            new TrackAttributionCommand("af_level_achieved", new Dictionary<string, string> { ["af_level"] = level }).Execute();
        VQAnalyticsHelper.LevelUpEvent(GameModel);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        float time = Time.Wave;
        // Time.Delta adds up to a full bar after about one second, and Math.Min holds it at 1 from
        // then on.
        levelProgressImage.FillAmount = levelProgressGlowImage.FillAmount = Math.Min(1, levelProgressImage.FillAmount + Time.Delta);
        levelProgressGlowImage.SetAlpha(0.5f + 0.5f * MathF.Sin(10 * time));
        // The sine swings between -1 and 1, so the text's scale runs from 0.5 to 1.5.
        float pulse = 1 + 0.5f * MathF.Sin(5 * time);
        levelText.Rect.LocalScale = new(pulse, pulse, 1);
    }

    /// <summary>The corners of a frame would lie under the wreath.</summary>
    void FitIntoWreath(bool isFramed)
    {
        portrait.Rect.LocalScale = isFramed ? new(0.76f, 0.76f, 1) : Vector3.One;
        portrait.Rect.AnchoredPosition = new(0, isFramed ? 14 : 44);
    }

    /// <summary>A building that the level opens, else the first unlock that waits, else what a guest should know.</summary>
    ACommand? NextStep(OwnPlayer player)
    {
        // These levels are matched exactly and each case returns, so the player's waiting unlocks
        // are not looked at here.
        switch (player.Level)
        {
            case FortressLevel:
                return Show(UnlockType.Fortress);
            case 66:
                return Show(UnlockType.Witch);
            case 90:
                return Rulesets.BlacksmithUnlock.OneIsFalse() ? LeaveFight() : Show(UnlockType.Blacksmith);
            case 105:
                return Restrictions.HasIdleGame(GameModel) ? Show(UnlockType.IdleGame) : LeaveFight();
        }
        if (OpenFeatureUnlockedCommand.TryCreate(player.FeatureUnlocks, GameModel, out var unlocked)) return unlocked;
        // Coming from the daily tasks' reward leads back to the tasks, and the account reminder is
        // then not considered.
        var next = Properties.SourceScreenType == ScreenType.DailyTasksReward ? new OpenFeatureAction(NavigationSection.DailyTasks) : RemindOfAccount(player);
        // With only one of the two commands, that one is returned alone, and with neither the
        // result is null; both are joined below.
        if (next == null || LeaveFight() is not { } leave) return next ?? LeaveFight();
        return new ExecuteActionAction(() =>
        {
            // The fight is left first, because the close acts on whichever screen is current, and
            // the next command may change that.
            leave.Execute();
            next.Execute();
        });
    }

    static OpenFeatureUnlockedCommand Show(UnlockType feature) => new(feature, OpenFeatureUnlockedCommand.NoIndex, PopupType.Automatic);

    /// <summary>
    /// All three conditions must hold; missing character data fails the pattern and so gives no
    /// reminder.
    /// </summary>
    ACommand? RemindOfAccount(OwnPlayer player) =>
        player.Level >= AccountReminderLevel && !GameModel.Server.VQAccountConnected && ACharacterPlayerPrefHandling.CurrentCharacterData is { Unsaved: true }
            ? new VQAccountShowInfoScreenAction(PopupType.Automatic, isNewPlayer: !SsoManager.CurrentVQAccount.IsLoggedIn) : null;

    /// <summary>A replay below the celebration is left together with it.</summary>
    static ACommand? LeaveFight() => screenManager.CurrentScreenType == ScreenType.Fight ? new CloseCurrentScreenAction() : null;
}
