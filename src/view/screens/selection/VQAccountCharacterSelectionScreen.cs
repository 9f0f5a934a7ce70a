/*
 * Runs the character selection with its three lists: characters of the account, those of this
 * device, and those of this device that may join the account. OnOpenScreen prepares the panels
 * beside the list, chooses a mode and calls Show, which the tabs use as well. Show sets every
 * mode-dependent part and gives the character view its cards and click handlers. A click sets
 * server and LastClickedPlayer before it starts a login, a connection or a removal. While the list
 * is being arranged such clicks are ignored, and LeaveManageMode stores the new order.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Where the player picks the character to play: those of the account, or those of this device.</summary>
public sealed class VQAccountCharacterSelectionScreen : AVQScreen<NullScreenProperties>
{
    [Bound] Image backgroundImage = null!;
    [Bound] SceneObject accountShelf = null!;
    [Bound] RectTransform mapPanel = null!;
    [Bound] RectTransform titleRibbon = null!;
    [Bound] SceneObject vqaccountNotLoggedInInfo = null!;
    [Bound] AccountStatusBar accountStatus = null!;
    [Bound] KestroButton accountButton = null!;
    [Bound] Image accountButtonIcon = null!;
    [Bound] KestroButton localButton = null!;
    [Bound] Image localButtonIcon = null!;
    [Bound] SceneObject accountNote = null!;
    [Bound] LocaText textLabel = null!;
    [Bound] SceneObject tabs = null!;
    [Bound] LocaText titleLabel = null!;
    [Bound] VQAccountCharacterView characterView = null!;
    [Bound] Image deviceNote = null!;
    [Bound] LocaText notConnectCharactersText = null!;
    [Bound] InfoBubble newCharacterHint = null!;
    [Bound] InfoBubble bringCharacterHint = null!;
    [Bound] InfoBubble toAccountHint = null!;
    [Bound] KestroButton newCharacterButton = null!;
    [Bound] Image newCharacterPlus = null!;
    [Bound] KestroButton manageButton = null!;
    [Bound] KestroButton connectCharactersButton = null!;
    [Bound] KestroButton importCharactersButton = null!;
    [Bound] KestroButton backButton = null!;
    [Bound] PlayerSelectPreRegInfo preRegInfoPanel = null!;
    [Bound] TwitchLiveStatus twitchLiveStatus = null!;
    [Bound] CharacterSelectSurveyInfo surveyInfo = null!;

    /// <summary>In portrait, what stands below the list takes its room from it.</summary>
    const float PanelHeight = 132;

    /// <summary>What the button of the survey takes from the new worlds beside it.</summary>
    const float SurveyWidth = 279;

    /// <summary>In portrait, how far the panel with the map reaches down: to the account's bar, or to the menu.</summary>
    const float AboveAccount = 150, AboveMenu = 14;

    /// <summary>With an account's name in it, the title takes the place of the tabs.</summary>
    const float LongTitle = 1080;

    /// <summary>
    /// The icon of the tab that is not chosen is drawn half transparent.
    /// </summary>
    const float InactiveIconAlpha = 0.5f;

    /// <summary>
    /// Preference key. Its presence alone is tested, whatever its value, so writing it once
    /// silences the hint about the menus.
    /// </summary>
    const string SeenMenuChoice = "seenMenuChoice";

    /// <summary>
    /// Built when first needed, then restarted and paused rather than built again.
    /// </summary>
    Sequence? plusPulse;
    /// <summary>
    /// Survives closing, so whoever comes back finds the list he left, unless ChooseMode has a
    /// reason for another.
    /// </summary>
    CharacterSelectionScreenMode currentMode;
    /// <summary>
    /// wasScreenOpened becomes true at the end of the first opening and stays so. It tells a first
    /// visit from a return, which decides on the pop-ups.
    /// </summary>
    bool isManaging, wasScreenOpened;
    /// <summary>
    /// The title's width as laid out. It is measured once, before Show first changes it, or else
    /// the long width could be taken for the usual one.
    /// </summary>
    float? usualTitle;

    /// <summary>The character that the player last wanted to log in, connect or delete.</summary>
    public static PlayerData? LastClickedPlayer { get; set; }

    public override ScreenType Type => ScreenType.PlayerSelect;
    public override NavigationSection NavigationSection => NavigationSection.AccountLoginAndCharSelection;
    public override bool AllowsShowingQueuedPopups => false;

    /// <summary>
    /// The conditions match those under which the screen uses the assets: the background in
    /// landscape, the sprites for new worlds if there are any, those of the survey while one is
    /// open.
    /// </summary>
    public override ContentIdentifier[] PreloadList =>
    [
        .. ScreenManager.IsLandscape ? [Background] : Array.Empty<ContentIdentifier>(),
        .. CharacterSelectButton.Assets,
        .. Config.GameWorldsPreRegister.Count + Config.GameWorldsRecentlyStarted.Count > 0
            ? [ContentIdentifierHelper.GetPreRegistrationInfoSprites()]
            : Array.Empty<ContentIdentifier>(),
        ContentIdentifierHelper.GetTwitchBackgroundSprites(),
        .. Surveys.IsOpenSurveyAvailable() ? [CharacterSelectSurveyInfo.SurveyInfoSpritesIdentifier] : Array.Empty<ContentIdentifier>(),
    ];

    static ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(BackgroundType.Registration, 0);

    static IReadOnlyList<PlayerData> LocalCharacters => PlayerPrefHandling.Local.GetCharacters();
    static IReadOnlyList<PlayerData> AccountCharacters => PlayerPrefHandling.VQAccount.GetCharacters();
    static VQAccount Account => SsoManager.CurrentVQAccount;
    Server Server => GameModel.Server;
    Config Config => GameModel.Config;

    /// <summary>Cards can be carried, starred and deleted.</summary>
    public bool IsManaging
    {
        get => isManaging;
        // Setting false stores nothing, so what was arranged is lost. To keep it, go through
        // LeaveManageMode.
        set
        {
            isManaging = value;
            if (manageButton.Text != null) manageButton.Text.TextID = value ? "finish_arrangement" : "arrange_accounts";
            characterView.SetEditMode(value);
            // One value for both: while arranging, the button for a new character is locked and
            // its tooltip is off.
            newCharacterButton.Interactable = newCharacterButton.Get<ToolTip>()!.Enabled = !value;
        }
    }

    public override void DoPreloadAssets()
    {
        PortraitComponent.PreloadAssetBundles();
        base.DoPreloadAssets();
    }

    public override void RegisterEvents()
    {
        characterView.RegisterEvents();
        // In portrait neither survey nor sign takes part in the layout. UnregisterEvents has the
        // same condition, and the two must stay alike so that each handler added is also removed.
        if (ScreenManager.IsPortrait) return;
        surveyInfo.RegisterEvents();
        preRegInfoPanel.OnActiveChanged += UpdateSurveyInfoPosition;
        twitchLiveStatus.OnViewActiveChanged += UpdateSurveyInfoPosition;
    }

    public override void UnregisterEvents()
    {
        characterView.UnregisterEvents();
        if (ScreenManager.IsPortrait) return;
        surveyInfo.UnregisterEvents();
        preRegInfoPanel.OnActiveChanged -= UpdateSurveyInfoPosition;
        twitchLiveStatus.OnViewActiveChanged -= UpdateSurveyInfoPosition;
    }

    /// <summary>
    /// The order matters. Worlds are updated before SetupInfos reads them, and the panel for new
    /// worlds is set up before Show, which makes room for it if it is active. TryOpenPopup needs
    /// the chosen mode and the old value of wasScreenOpened, so that flag is set last.
    /// </summary>
    public override void OnOpenScreen()
    {
        if (ScreenManager.IsLandscape) backgroundImage.Sprite = ContentManager.GetContent<Sprite>(Background);
        accountStatus.SetAccountSate(OnSignedOut);
        IsManaging = false;
        Config.UpdateWorlds();
        SetupInfos();
        Show(ChooseMode());
        SoundPlayer.StopVoice();
        TryOpenPopup();
        wasScreenOpened = true;
    }

    void OnSignedOut()
    {
        // Without an account another list and other buttons are due, so the whole opening is run
        // again, but not for a screen that is no longer visible.
        if (Visible) OnOpenScreen();
    }

    public override void OnLocalize()
    {
        // Draws bar and list again in the current mode. OnRefocusScreen uses this too, so it has
        // to pick up a changed account as well as a changed language.
        accountStatus.SetAccountSate(OnSignedOut);
        Show(currentMode);
    }

    public override void OnCloseScreen()
    {
        // Closing keeps the new order, unlike losing the focus, which drops it.
        LeaveManageMode();
        // The next opening may renew a refused streaming token once more.
        twitchLiveStatus.RetryCounter = 0;
    }

    /// <summary>The account may be another one by now.</summary>
    public override void OnRefocusScreen() => OnLocalize();

    /// <summary>What was arranged and not finished is forgotten.</summary>
    public override void OnUnfocusScreen() => IsManaging = false;

    /// <summary>Escape first ends the arranging, and keeps what was arranged.</summary>
    public override bool StopScreenClosing
    {
        // Reading this has an effect: it stores the order and ends the arranging. The first
        // reading gives true and holds the screen open, the next gives false and lets it close.
        get
        {
            if (!IsManaging) return false;
            LeaveManageMode();
            return true;
        }
    }

    protected override void OnUpdate() => characterView.UpdateTimers();

    // ---- beside the lists

    void SetupInfos()
    {
        preRegInfoPanel.Setup(Config);
        SetupTwitch();
        if (ScreenManager.IsPortrait) return;
        surveyInfo.Setup();
        // Needed although the panels report their changes. Those reports may come before the
        // survey was set up, and a panel that did not change sends none.
        UpdateSurveyInfoPosition();
    }

    public void SetupTwitch() => twitchLiveStatus.GetVQTwitchLiveStatus(GameModel);

    /// <summary>The survey makes room for news of the worlds.</summary>
    void UpdateSurveyInfoPosition()
    {
        if (preRegInfoPanel.IsActive || twitchLiveStatus.IsViewActive) surveyInfo.SetIndentedPosition();
        else surveyInfo.SetMiddlePosition();
        // A right offset of -279 pulls the panel's edge in by the width of the survey button. With
        // 0 it takes the full width.
        preRegInfoPanel.Rect.OffsetMax = preRegInfoPanel.Rect.OffsetMax with { X = surveyInfo.Object.Active ? -SurveyWidth : 0 };
    }

    // ---- the lists

    CharacterSelectionScreenMode ChooseMode()
    {
        // Signed out, it is the device's list. Signed in, the account's list comes up after a
        // sign-in or registration, on the first visit, or when the last local character has left
        // the connect list. Otherwise the mode stays.
        if (!Account.IsLoggedIn) return CharacterSelectionScreenMode.Local;
        bool comesFromSignIn = screenManager.PreviousScreenType is ScreenType.VQAccountLogin or ScreenType.VQAccountRegistration;
        bool everybodyJoined = currentMode == CharacterSelectionScreenMode.Connect && LocalCharacters.Count == 0;
        return comesFromSignIn || everybodyJoined || currentMode == CharacterSelectionScreenMode.None ? CharacterSelectionScreenMode.Account : currentMode;
    }

    void Show(CharacterSelectionScreenMode mode)
    {
        // Has to come before currentMode changes, since the moved cards belong to the list that is
        // being left.
        LeaveManageMode();
        currentMode = mode;
        bool isAccount = mode == CharacterSelectionScreenMode.Account;
        bool isConnect = mode == CharacterSelectionScreenMode.Connect;
        // The account's tab can be opened without signing in. It is then empty, whatever is stored
        // of its characters.
        var characters = isAccount ? Account.IsLoggedIn ? AccountCharacters : [] : LocalCharacters;
        tabs.Active = !isConnect;
        accountStatus.Object.Active = isAccount;
        usualTitle ??= titleRibbon.Size.X;
        titleRibbon.SetSize(0, isConnect ? LongTitle : usualTitle.Value);
        if (ScreenManager.IsPortrait)
        {
            // The shelf of the account's bar needs room in portrait, so the map panel ends higher
            // there, at 150 instead of 14.
            accountShelf.Active = isAccount;
            mapPanel.OffsetMin = mapPanel.OffsetMin with { Y = isAccount ? AboveAccount : AboveMenu };
        }
        Choose(accountButton, accountButtonIcon, isAccount);
        Choose(localButton, localButtonIcon, !isAccount);
        // The account's name is chosen by a player and is escaped, so that signs in it are not
        // read as markup. Other titles take no values.
        titleLabel.Values = isConnect ? [[RichText.Escape(Account.AccountName)]] : null;
        titleLabel.TextID = isConnect ? "vqa_connect_characters_title" : "navigation_button_logout";

        // New characters are offered in one tab: the account's when signed in, the device's when
        // signed out.
        newCharacterButton.Object.Active = isAccount == Account.IsLoggedIn && !isConnect;
        manageButton.Object.Active = !isConnect;
        manageButton.Interactable = characters.Count > 0;
        connectCharactersButton.Object.Active = isAccount;
        connectCharactersButton.Interactable = Account.IsLoggedIn && LocalCharacters.Count > 0;
        importCharactersButton.Object.Active = mode == CharacterSelectionScreenMode.Local;
        backButton.Object.Active = isConnect;

        // The tooltip belongs to one case of the locked button: signed in, but with no character
        // on this device to connect.
        connectCharactersButton.Get<ToolTip>()!.Enabled = Account.IsLoggedIn && LocalCharacters.Count == 0;
        // Must follow the lines above, because ShowAdvice reads whether the button for a new
        // character is active.
        ShowAdvice(mode, isEmpty: characters.Count == 0);
        // Connecting lists the characters of this device, so it shares their handler for deletion.
        // Arranging has ended at the top of this method, so isManaging is false here.
        characterView.ShowCharacters(mode, characters, isAccount ? OnAccountCharacterClicked : isConnect ? OnConnectCharacterClicked : OnLocalCharacterClicked,
            isAccount ? OnDeleteAccountCharacterClicked : OnDeleteLocalCharacterClicked, isManaging);
    }

    /// <summary>An empty list points to the ways to fill it.</summary>
    void ShowAdvice(CharacterSelectionScreenMode mode, bool isEmpty)
    {
        bool isAccount = mode == CharacterSelectionScreenMode.Account;
        bool isLocal = mode == CharacterSelectionScreenMode.Local;
        vqaccountNotLoggedInInfo.Active = isAccount && !Account.IsLoggedIn;
        accountNote.Active = !isAccount && Account.IsLoggedIn;
        textLabel.TextID = isLocal ? "vqa_device_characters_text" : "vqa_connect_characters_text";
        // Both parts are needed: with the list empty but the button hidden, as when connecting,
        // the hint would point at nothing.
        bool isInvited = isEmpty && newCharacterButton.Object.Active;
        Tell(newCharacterHint, "hint_new_character", isInvited);
        PulsePlus(isInvited);
        Tell(toAccountHint, "hint_to_vqa_character", isEmpty && isLocal && Account.IsLoggedIn);
        // The same bubble serves two buttons. In the account's tab it speaks of connecting and
        // needs a sign-in, in the device's tab it speaks of importing.
        Tell(bringCharacterHint, isAccount ? "hint_connect_character" : "hint_import_character", isEmpty && (isLocal || (isAccount && Account.IsLoggedIn)));
        // The space between icon and word does not break, so both stay on one line.
        notConnectCharactersText.SetValues($"{VQAccount.IconVQAccount}\u00A0{LocaProvider.Localize("hero_tab_account")}");
        deviceNote.Object.Active = isLocal && !isEmpty;
        // The list gets extra length for the note below its last card, or 0 when the note is
        // hidden.
        characterView.SetEnd(deviceNote.Object.Active ? deviceNote.Rect.Size.Y : 0);
        if (ScreenManager.IsPortrait) characterView.SetFoot(preRegInfoPanel.IsActive ? PanelHeight : 0);

        static void Tell(InfoBubble bubble, string textID, bool isDue)
        {
            bubble.Object.Active = isDue;
            // A bubble is set up only when it is due, with the place and direction it already has
            // in the layout, so just the text changes.
            if (isDue) bubble.Setup(bubble.Rect.AnchoredPosition, bubble.Orientation, textID);
        }
    }

    /// <summary>Whoever has nobody to choose is led to the stage.</summary>
    void PulsePlus(bool pulses)
    {
        // Restart begins with the two seconds of rest, however far the last pulse had come.
        if (pulses) (plusPulse ??= BuildPulse(newCharacterPlus.Rect)).Restart();
        else plusPulse?.Pause();
        // A pause may stop the sign in mid-beat at up to 1.2 times its size, so it is set back by
        // hand.
        newCharacterPlus.Rect.LocalScale = Vector3.One;
    }

    static Sequence BuildPulse(RectTransform sign)
    {
        // A beat lasts 0.3 + 0.2 + 0.4 + 0.2 = 1.1 seconds. Three of them after 2 seconds of rest
        // make a round of 5.3 seconds, repeated until paused.
        var beat = new Sequence().Append(sign.ScaleTo(1.2f, 0.3)).Interval(0.2).Append(sign.ScaleTo(1, 0.4)).Interval(0.2).SetLoops(3);
        return new Sequence().Interval(2).Append(beat).SetLoops(-1).SetTarget(sign);
    }

    static void Choose(KestroButton tab, Image icon, bool isChosen)
    {
        icon.Color = Color.White.WithAlpha(isChosen ? 1 : InactiveIconAlpha);
        // The tab must have an image, while its text may be missing and is checked for.
        tab.Image!.Picture = isChosen ? "panel/tab/chosen" : "panel/tab";
        if (tab.Text != null) tab.Text.Color = isChosen ? TabController.ActiveTabTextColor : TabController.InActiveTabTextColor;
    }

    public void OnCharactersAccountTabClicked() => Show(CharacterSelectionScreenMode.Account);
    public void OnCharactersLocalTabClicked() => Show(CharacterSelectionScreenMode.Local);
    public void OnAddCharactersToAccountTabClicked() => Show(CharacterSelectionScreenMode.Connect);

    public void OnSignInClicked() => accountStatus.OnLoginLogoutButton();

    public void OnManageClicked()
    {
        // The same button starts the arranging and finishes it. Finishing this way stores the new
        // order.
        if (IsManaging) LeaveManageMode();
        else IsManaging = true;
    }

    void LeaveManageMode()
    {
        if (!IsManaging) return;
        // Done while the view is still in edit mode, since the next line ends it. The mode tells
        // the view which list was arranged.
        characterView.HandleMovedCharacters(currentMode);
        IsManaging = false;
    }

    // ---- what the player chose

    public void OnNewCharacterClicked() => new RegisterNewPlayerCommand("playerSelect:onRegisterNewPlayerClicked").Execute();

    public void OnImportCharacterClicked()
    {
        // An import starts from no particular character, so an earlier click must not be taken for
        // the choice.
        LastClickedPlayer = null;
        Server.ClearOldGameWorldInfos();
        new OpenScreenAction<LoginScreenProperties>(ScreenType.CharacterImport, new() { LocalPlayerData = LocalCharacters }).Execute();
    }

    /// <summary>
    /// Clicks do nothing while cards are arranged or a login is already running. A card may also
    /// outlast its character, so he must still be in the current list.
    /// </summary>
    bool IsIgnored(CharacterSelectButton card, IReadOnlyList<PlayerData> characters) =>
        IsManaging || GameEntry.IsUnderWay() || !characters.Contains(card.PlayerData);

    void OnLocalCharacterClicked(CharacterSelectButton card)
    {
        if (IsIgnored(card, LocalCharacters)) return;
        var player = LastClickedPlayer = card.PlayerData;
        // Whoever is still in the game is logged out before the server is changed for the new
        // character. The screens stay open, as this one is in use.
        if (GameModel.IsLoggedIntoCharacter()) new LogoutCommand("playerSelect:onPlayerClicked") { CloseScreens = false }.Execute();
        CharacterWorld.Visit(player);
        // The offer to connect the character to an account waits until the game has been entered.
        LogIn(player, new LoginCommand(player.Name, player.Password, sso: player.SSO, onEntered: () => VQAccountOpenCharacterConnectAction.TryOffer()));
    }

    void OnAccountCharacterClicked(CharacterSelectButton card)
    {
        if (IsIgnored(card, AccountCharacters)) return;
        var player = LastClickedPlayer = card.PlayerData;
        // Set before the branch, because both the vacation dialog and the login work on the
        // current server.
        Server.SetCurrentServerDomain(player.Server);
        // A character on vacation is not logged in here. The dialog opens in its login mode
        // instead, and the notice of a merge is passed over.
        if (player.IsVacationModeActive) new OpenVacationModeAction(VacationModeScreenMode.Login).Execute();
        else LogIn(player, new VQAccountCharacterLoginAction(Account.UserID, player.VQAccountCharacterID));
    }

    void OnConnectCharacterClicked(CharacterSelectButton card)
    {
        // Whether he may join is decided by the card, so this handler does not use IsIgnored.
        if (!card.CanConnectCharacter) return;
        OpenConnect(card.PlayerData);
    }

    /// <summary>Offers a character of this device to the account.</summary>
    public static void OpenConnect(PlayerData player)
    {
        LastClickedPlayer = player;
        CharacterWorld.Visit(player);
        // A filled SSO marks a character who signs in through another service. Closing the dialog
        // leads back to the selection.
        new OpenScreenAction<VQAccountCharacterConnectScreenProperties>(ScreenType.VQAccountCharacterConnect,
            new() { IsSSOCharacter = player.SSO != "", SelectedCharacter = player, OpenCharacterSelectionOnClose = true }).Execute();
    }

    /// <summary>Before a merge the player is told when it comes.</summary>
    static void LogIn(PlayerData player, AUIAction login)
    {
        // The login arrives prepared but not started. It runs at once if the world is unknown or
        // no merge is coming, otherwise the dialog starts it.
        if (CharacterWorld.Find(player) is not { WillBeMerged: true } world)
        {
            login.Execute();
            return;
        }
        // OK and close both log in, so the notice delays the login but cannot call it off.
        new OpenDialogAction(new()
        {
            TitelTextID = "merge_info_title",
            ContentTextID = "merge_info_text",
            ContentTextValues = [world.m.ToLocalTime().ToString(LocaProvider.CurrentCultureInfo)],
            OKAction = login.Execute,
            CloseAction = login.Execute,
        }, PopupType.Automatic).Execute();
    }

    void OnDeleteLocalCharacterClicked(PlayerData character) => OpenRemoval(ScreenType.RemoveLocalCharacterDialog, character);
    void OnDeleteAccountCharacterClicked(PlayerData character) => OpenRemoval(ScreenType.RemoveAccountCharacterDialog, character);

    static void OpenRemoval(ScreenType dialog, PlayerData character)
    {
        // Both kinds of removal pass through here, so the character is remembered before either
        // dialog opens.
        LastClickedPlayer = character;
        new OpenDialogAction<RemoveCharacterScreenProperties>(dialog, new() { SelectedCharacter = character }).Execute();
    }

    // ---- news for those who come back

    void TryOpenPopup()
    {
        // The news of a holiday that has just begun goes first.
        if (screenManager.IsOpen(ScreenType.VacationMode)) return;
        // At most one of three is shown. The account is advertised on a first visit without
        // sign-in, if the configuration wants it. The survey hint is for later visits, for those
        // who have dealt with the menu hint, and for a device with neither a stored auto-login
        // choice nor characters. The rest hear of the menus.
        if (!Account.IsLoggedIn && !wasScreenOpened && currentMode == CharacterSelectionScreenMode.Local && Config.show_vqa_ad)
            new VQAccountShowInfoScreenAction(PopupType.Automatic, isNewPlayer: LocalCharacters.Count > 0).Execute();
        else if (wasScreenOpened || Preferences.Has(SeenMenuChoice)
            || (!Preferences.Has(VQAccount.AutoLoginPrefKey) && LocalCharacters.Count == 0))
            new OpenSurveyHintAction().TryExecute();
        else TellOfMenus();
    }

    /// <summary>There is more than one menu to choose from.</summary>
    static void TellOfMenus() => new OpenDialogAction(new()
    {
        TitelTextID = "menu_change_title",
        ContentTextID = "menu_change_text",
        ContentTextValues = ["<line-height=150%>"],
        OkTextID = "options_title",
        ToggleTextID = "tip_never_show_again",
        OKWithToggleAction = isEnough =>
        {
            // Stored before the options open. Closing the dialog stores the toggle too, so the
            // player's wish counts either way.
            RememberMenus(isEnough);
            new OpenOptionsCommand(OptionScreenTab.Settings, SettingsTab.Display).Execute();
        },
        CloseWithToogleAction = RememberMenus,
    }, PopupType.Automatic, hideChat: false).Execute();

    static void RememberMenus(bool isEnough)
    {
        // Without the tick nothing is written, and the hint may come again on another first visit.
        if (!isEnough) return;
        Preferences.SetInt(SeenMenuChoice, 1);
        Preferences.Save();
    }

    /// <summary>
    /// The field is static and outlives the screen, so it has to be cleared explicitly.
    /// </summary>
    public static void Forget() => LastClickedPlayer = null;
}
