/*
 * Shows the own character's portrait, level, status mark and resources, and opens the matching
 * features on a click. Two flags, one for being in the game and one for registration, decide
 * between character, title and neither. OnNavigationEnabled switches the whole display on or off
 * and then fills it; after that the handlers from RegisterEvents refresh it whenever the player or
 * the resources change. Either handler hides everything again once the server is no longer
 * connected.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>The own character while playing: face, level and experience, what endangers it, and its resources.</summary>
public sealed class HUDPanel : APanel
{
    [Bound] HUDResources hudResources = null!;
    [Bound] KestroButton characterButton = null!;
    [Bound] Mask portraitSky = null!;
    [Bound] Mask portraitWindow = null!;
    [Bound] PortraitComponent portrait = null!;
    [Bound] SceneObject levelGroup = null!;
    [Bound] KestroText nameText = null!;
    [Bound] KestroText levelText = null!;
    [Bound] Slider levelXpSlider = null!;
    [Bound] KestroText xpText = null!;
    [Bound] Image specialCharacterIcon = null!;
    [Bound] KestroButton characterStatusButton = null!;
    [Bound] Image characterStatusIcon = null!;
    [Bound] SceneObject character = null!;
    [Bound] RectTransform levelBadge = null!;
    [Bound] SceneObject crest = null!;
    [Bound] SceneObject title = null!;
    [Bound] KestroButton mailButton = null!;
    [Bound] SceneObject cornerButtons = null!;

    /// <summary>
    /// Set by HUDVisible and OnRegistrationMode, which may come in either order;
    /// ShowCharacterOrTitle works out the result from both.
    /// </summary>
    bool inGame, registering;
    /// <summary>
    /// The window's shape as it was before ShowRing first replaced it; without it the round mask
    /// could not be brought back.
    /// </summary>
    Sprite? round;

    public HUDResources HUDResources => hudResources;

    ToolTip CharacterInfoTooltip => characterButton.Get<ToolTip>()!;

    public override bool OpensWithScene => true;

    /// <summary>Model changes show the face again; counters and buttons come back only here.</summary>
    public bool HUDVisible
    {
        set
        {
            // Has to be set before the next call, which reads it.
            inGame = value;
            ShowCharacterOrTitle();
            hudResources.ToogleVisibility(value);
            // Being in the game is not enough: while the world does not allow gameplay, mail and
            // character stay locked.
            mailButton.Interactable = characterButton.Interactable = value && GameModel.Server.AllowsGameplay;
            hudResources.SetDealerButtonInteractive(value);
            // Runs before the status button is hidden below, because the setter passes over an
            // inactive button.
            UnsavedCharacterButtonInteractable = true;
            CharacterInfoTooltip.Enabled = value;
            if (value) return;
            portrait.SetPlayer(null, ScreenType.None);
            foreach (var part in (SceneObject[])[portrait.Object, levelGroup, characterStatusButton.Object, specialCharacterIcon.Object]) part.Active = false;
        }
    }

    public bool UnsavedCharacterButtonInteractable
    {
        set
        {
            // A hidden button keeps its state, so whoever shows it must activate it first and set
            // this afterwards, as ShowStatus does.
            if (!characterStatusButton.Object.Active) return;
            characterStatusButton.Get<HighlightedImage>()!.DisableHighlighting = !value;
            characterStatusButton.Interactable = value;
        }
    }

    /// <summary>The face hangs down into the column of the menu. Where the screens begin right below it, it keeps to the bar.</summary>
    public void SetBesideMenu(bool hasColumn)
    {
        const float small = 0.6f, readable = 1.4f, lift = 16;
        character.Rect.LocalScale = new(hasColumn ? 1 : small);
        levelBadge.LocalScale = new(hasColumn ? 1 : readable);
        // Scales are set outright, but the position moves from where it stands, by 16 down or up.
        // A second call with the same value would move it 16 further, so one call per layout is
        // expected.
        character.Rect.AnchoredPosition += new Vector2(0, hasColumn ? -lift : lift);
    }

    public override void OnNavigationEnabled(bool enabled, bool allowed)
    {
        // Comes before the refresh, which may take it back: OnPlayerModelChanged hides the display
        // again if the connection is gone or a renaming after a merge is outstanding.
        HUDVisible = enabled;
        if (!enabled) return;
        OnPlayerModelChanged();
        OnRessourcesChanged();
    }

    public override void OnRegistrationMode(bool on)
    {
        registering = on;
        // Upright, these buttons make way during registration; in landscape they stay.
        cornerButtons.Active = !on || ScreenManager.IsLandscape;
        mailButton.Object.Active = !on;
        ShowCharacterOrTitle();
    }

    /// <summary>Whoever is made right now comes into the game before the town stands there.</summary>
    void ShowCharacterOrTitle()
    {
        // In the game and not registering shows the character, neither of the two shows crest and
        // title, and registering hides both, whatever the other flag says.
        character.Active = levelGroup.Active = inGame && !registering;
        hudResources.Object.Active = !registering;
        crest.Active = title.Active = !inGame && !registering;
    }

    public override void RegisterEvents()
    {
        GameModel.Players.Own.Register(OnPlayerModelChanged);
        GameModel.Ressources.Register(OnRessourcesChanged);
        EventBus.Instance.OnPreLogoutEvent += OnPreLogout;
    }

    /// <summary>
    /// Must mirror RegisterEvents. The GameModel setter of the base calls it before it takes the
    /// new model, so the handlers come off the old one; it also runs when the panel is destroyed.
    /// </summary>
    public override void UnregisterEvents()
    {
        GameModel.Players.Own.Unregister(OnPlayerModelChanged);
        GameModel.Ressources.Unregister(OnRessourcesChanged);
        EventBus.Instance.OnPreLogoutEvent -= OnPreLogout;
    }

    public override void Localize()
    {
        base.Localize();
        if (!inGame || GameModel.Players.Own is not { ID: > 0 } player) return;
        // Numbers are written in another way too.
        SetCharacterTooltip(player);
        ShowLevel(player);
        OnRessourcesChanged();
    }

    public void OnPlayerModelChanged()
    {
        // A character or guild that must still be renamed after a merge counts like a lost
        // connection: nothing of it is shown.
        if (GameModel is not { Server.IsConnected: true, Players.Own: { CharacterRenamedAfterMerge: false, GuildRenamedAfterMerge: false } player } model)
        {
            HUDVisible = false;
            return;
        }
        portrait.SetPlayer(player, ScreenType.None);
        portrait.Object.Active = true;
        ShowRing(player.ActiveFrame == FrameType.None);
        ShowLevel(player);
        SetCharacterTooltip(player);
        ShowStatus(model);
        ShowSpecialBadge(player.SpecialFlags);
        hudResources.SetSaleIndicator(model.Tavern.IsAnySale);
    }

    /// <summary>A frame of the player's own takes the place of the round one.</summary>
    void ShowRing(bool isRound)
    {
        const float squareScale = 1.12f, insideFrame = 0.13f;
        // Kept on the first call only, while the window still has its own shape; later the mask
        // may hold null.
        round ??= portraitWindow.Shape;
        foreach (var mask in (Mask[])[portraitSky, portraitWindow])
        {
            mask.Shape = isRound ? round : null;
            mask.Rect.LocalScale = new(isRound ? 1 : squareScale);
        }
        // With a frame the sky's anchors run from 0.13 to 0.87, which leaves 74 percent of the
        // parent in each direction; round, it fills the parent.
        float edge = isRound ? 0 : insideFrame;
        portraitSky.Rect.AnchorMin = new(edge);
        portraitSky.Rect.AnchorMax = new(1 - edge);
        // Made transparent rather than deactivated, since the button must go on taking clicks and
        // carrying the tooltip.
        characterButton.Image?.SetAlpha(isRound ? 1 : 0);
    }

    void ShowLevel(Player player)
    {
        nameText.Text = RichText.Escape(player.Name);
        levelText.Text = player.Level.ToNumberString();
        // The range comes before the value, so that after a level-up the new experience is not
        // measured against the old maximum. Listeners are not told, as no player moved the slider.
        levelXpSlider.Max = player.XPNext;
        levelXpSlider.Set(player.XP, notify: false);
        xpText.Text = $"{player.XP.ToNumberString()} / {player.XPNext.ToNumberString()}";
        levelGroup.Active = !registering;
    }

    void SetCharacterTooltip(Player player)
    {
        string name = RichText.Escape(player.Name).MakeWhite();
        string guild = player.GuildName == "" ? "" : $" ({RichText.Escape(player.GuildName)})";
        // Name and guild are fixed here, while experience, class and language are read each time
        // the text is asked for. A new name or guild therefore needs another call, which every
        // player change makes.
        CharacterInfoTooltip.GetText = () => name + guild + VQRichTextHelper.Break + LocaProvider.Localize("exp_bar_popup",
            player.XP.ToNumberString(), player.XPNext.ToNumberString(), CharacterLocaHelper.LocalizeClassName(player.Class));
    }

    void ShowSpecialBadge(PlayerSpecialFlags flags)
    {
        // Someone with both flags gets the creator's picture, as only one badge fits.
        string picture = flags.HasFlag(PlayerSpecialFlags.OfficalCreator) ? "icon/officialcontentcreator"
            : flags.HasFlag(PlayerSpecialFlags.DiscordModerator) ? "icon/discordmoderator" : "";
        specialCharacterIcon.Picture = picture;
        specialCharacterIcon.Object.Active = picture != "";
    }

    /// <summary>A character that could be lost is marked, and so is one that no account holds.</summary>
    void ShowStatus(GameModel model)
    {
        var server = model.Server;
        bool unsaved = model.IsUnsaved();
        bool safe = model.HasLocalCharacterSso() || server.EmailValid == EmailValidationState.Validated
            || server.SSOValidated is ValidationState.Validated or ValidationState.ConnectedNoMail;
        // Unsaved always gives the red mark. A saved character gets it only with neither a
        // validated sign-in or mail nor a connected account. With a validated mail but no
        // connected account it gets the milder hint below; that hint also appears if the character
        // is connected but nobody is logged in to the account.
        if (unsaved || (!safe && !server.VQAccountConnected))
            Show("icon/redexclamationmark", unsaved ? "character_not_saved_yet" : "validation_resend_popup_title");
        else if (SsoManager.CurrentVQAccount.IsLoggedIn && server.VQAccountConnected) characterStatusButton.Object.Active = false;
        else Show("icon/vqaccountnotconnected", "vqa_connect_character_hint");

        void Show(string picture, string textID)
        {
            characterStatusIcon.Picture = picture;
            // Activated before the setter below, which would otherwise do nothing.
            characterStatusButton.Object.Active = true;
            characterStatusButton.Get<ToolTip>()!.ToolTipTextID = textID;
            UnsavedCharacterButtonInteractable = true;
        }
    }

    /// <summary>
    /// Handles changes of the resources alone, and is also called directly after login and on a
    /// language change, when no event need come.
    /// </summary>
    void OnRessourcesChanged()
    {
        if (GameModel is { Server.IsConnected: true } model) hudResources.UpdateResources(model.Ressources);
        else HUDVisible = false;
    }

    void OnPreLogout(Player player) => specialCharacterIcon.Object.Active = false;

    // ---- clicks

    public void OnCharacterClicked() => new OpenCharacterCommand().Execute();
    public void OnAddMushroomsClicked() => Features.Open(NavigationSection.Dealer);
    public void OnOptionsClicked() => Features.Open(NavigationSection.Options);
    public void OnMailClicked() => Features.Open(NavigationSection.Mail);

    /// <summary>In the middle of a dungeon run the town comes first.</summary>
    public void OnSaveCharacterClicked()
    {
        // Without a screen manager the comparison is false, and saving starts at once. Otherwise a
        // screen that forbids account dialogs is left first, and SaveCharacter is handed on to run
        // after the town has opened.
        if (ScreenManager.Instance?.CurrentScreenType.DoesNotAllowAccountManagementDialogs() == true)
            new OpenTownCommand(afterOpenAction: SaveCharacter).Execute();
        else SaveCharacter();
    }

    void SaveCharacter()
    {
        // Connecting needs a logged-in account; without one the player first gets the information
        // screen, which is told whether the character is still unsaved.
        if (SsoManager.CurrentVQAccount.IsLoggedIn)
            new VQAccountOpenCharacterConnectAction(automaticOpen: false, openCharacterSelectionOnClose: false).Execute();
        else new VQAccountShowInfoScreenAction(PopupType.UserTriggered, isNewPlayer: GameModel.IsUnsaved()).Execute();
    }
}
