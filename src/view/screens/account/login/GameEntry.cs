namespace KestroGames.Varnquist.View.UIActions;

/// <summary>What every login is followed by, until the town is open.</summary>
static class GameEntry
{
    public const string Whispers = "chatwhisper", Achievements = "achievement";

    static GameModel Model => GameModelManager.CurrentGameModel;

    /// <summary>What waits during a login. Achievements are shown over the town; the chat takes the whispers when it follows the new character.</summary>
    public static IReadOnlyList<string> HeldBack { get; } = [Whispers, Achievements];

    /// <summary>A second session would end the first one. Who tries again sees that he is still waiting.</summary>
    public static bool IsUnderWay()
    {
        if (!ARequest.IsRequestInProgress("AccountLogin") && !ARequest.IsRequestInProgress("VQAccountCharLogin")) return false;
        EventBus.Instance.OnIsLoading(true, "");
        return true;
    }

    /// <summary>Sends a login. Once the player has lost his patience it ends without an answer, so that none lands under what he does next.</summary>
    public static void Send(ARequest login, CancellationToken patience)
    {
        login.Execute();
        var watch = patience.Register(() => login.Abort(ignoreResult: true));
        login.Ended += _ => watch.Unregister();
    }

    public static void ReportAttempt() => VQAnalytics.NewDesignEvent(AnalyticsConstants.login_attempt, (float)Time.Real);

    public static void Prepare()
    {
        PanelManager.Instance?.RegisterLoginDependentPanelEvents();
        VQAnalytics.EndSession();
    }

    public static void GiveUp() => PanelManager.Instance?.UnregisterLoginDependentPanelEvents();

    /// <summary>Refusals of the account service reach only the sender of a command: it has to tell the player.</summary>
    public static void Tell(Response response)
    {
        if (response.ErrorMessage != "" && !response.ErrorHandled) ErrorHandling.HandleError(Model, response);
        response.ErrorHandled = true;
    }

    /// <param name="savePlayer">Keeps the character on the device.</param>
    /// <param name="onEntered">Runs once the town is open, whatever had to be settled before.</param>
    /// <param name="followCommand">Goes on after a character of an account was renamed.</param>
    public static void Run(Action savePlayer, Action onEntered, ACommand<GameModel>? followCommand = null)
    {
        var own = Model.Players.Own;
        if (own.CharacterRenamedAfterMerge || own.GuildRenamedAfterMerge)
        {
            Model.Server.IsConnected = true;
            new CheckRenameStatusCommand(() => Run(savePlayer, onEntered, followCommand), followCommand).Execute();
            return;
        }
        if (ScreenManager.IsPortrait) PanelManager.Instance?.FramePanel?.SetNavigationButtonActive(true);
        savePlayer();
        Remember();
        WorldSelectLocaHelper.SetCurrentWorldNameValues(Model);
        if (ScreenManager.ScreenPool.FindScreen(ScreenType.Album, ScreenPosition.Default) is { } album) ScreenManager.ScreenPool.RemoveScreen(album);
        PrepareServices();
        DebugPanel.Instance?.UpdateVisibilities();
        Report();
        OpenTown();
        onEntered();
        AskForNews();
    }

    static void Remember()
    {
        PlayerPrefHandling.SetCurrentPlayerLevel(Model, Model.Players.Own.Level, savePrefs: false);
        ACharacterPlayerPrefHandling.LastSessionPlayer = Model.Players.Own.Name;
        ACharacterPlayerPrefHandling.LastSessionServer = Model.Server.CurrentServerDomain;
        PlayerPrefHandling.SetCurrentPlayerLastLoginTimeStamp(Model, UnixTimestamp.UtcSeconds, savePrefs: true);
    }

    static void PrepareServices()
    {
        new SetUpMobilePaymentCommand().Execute();
        RewardedVideoManager.TrySetUserID(Model, assumeLoggedIn: true);
        OfferWallManager.TrySetUserID(Model, assumeLoggedIn: true);
        NotificationManager.RequestSettings();
        new GetSupportDeskTokenRequest
        {
            ResponseAction = response =>
            {
                if (!response.Success) return;
                var own = Model.Players.Own;
                string world = Model.Server.CurrentServerDomain;
                SupportDeskManager.SetUserInfo(own.Name, own.ID, Config.GetServerID(world), world, own.SupportDeskToken);
                SupportDeskManager.LoginUser();
            },
        }.Execute();
    }

    static void Report()
    {
        var own = Model.Players.Own;
        var settings = Model.Settings;
        VQAnalyticsHelper.SetPlayerClass(own.Class);
        VQAnalyticsHelper.SetPlayerLevelRange(own.Level);
        VQAnalytics.SetCustomId(Model.PlayerIDString);
        VQAnalytics.StartSession();
        VQAnalytics.NewDesignEvent(AnalyticsConstants.login_success, (float)Time.Real);
        VQAnalytics.NewDesignEvent(settings.SdGraphics ? AnalyticsConstants.settings_sd : AnalyticsConstants.settings_hd, TrackingFrequencyType.GameSession);
        VQAnalyticsHelper.TrackUsedMenu(own.Level, settings.SelectedMenuLayout);
        VQAnalytics.NewDesignEvent(settings.ForceLandscape ? AnalyticsConstants.settings_landscape_mode : AnalyticsConstants.settings_portrait_mode);
    }

    static void OpenTown()
    {
        Model.Server.IsConnected = true;
        EventBus.Instance.OnPlayerSwitched(Model.Players.Own);
        EventBus.Instance.OnIsLoading(false, "");
        if (!BetaHelper.IsBeta) new SyncClientLanguageCommand().Execute();
        new OpenTownCommand().Execute();
        Model.PostponedResponses.RemovePostponedMessageType(Achievements, handlePostponedMessages: true);
    }

    static void AskForNews()
    {
        var own = Model.Players.Own;
        if (Model.Settings.MasterVolume > 0) WeaponSounds.Preload();
        SpriteProvider.PreloadRuneSprites();
        Model.Payment.StarterPackSeen = PlayerPrefHandling.GetCurrentPlayerStarterPackSeen(Model);
        if (own.HasScrapbookLibrary && Model.Dungeons.DungeonType != 0) new PlayerPollScrapbookRequest().Execute();
        if (Restrictions.HasIdleGame(Model)) Model.ArenaManager.MerchantOfferSeen = PlayerPrefHandling.GetCurrentPlayerMerchantSeen(Model);
        new CheckTestServerStatusCommand().Execute();
        Model.Ranking.Hero.UpdatePlayerRank(own.Name, null, out _);
        if (own.GuildName != "") Model.Ranking.Guild.UpdatePlayerRank(own.GuildName, null, out _);
        else Model.Ranking.Guild.TryGetRank(0, null, out _);
    }
}
