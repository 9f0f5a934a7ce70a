/*
 * Shows a stored character as a card to choose, arrange, star or delete. Init fills in what is
 * cheap and clears isInitialized; OnLateUpdate adds name, portrait and frame once the card
 * overlaps the viewport of its list. The Show methods derive their parts from PlayerData, the edit
 * mode and whether the character is leaving or on vacation, so after a change only those concerned
 * need to run again. Init may be called again to give the card another character. The countdowns
 * move on only as often as UpdateTimers is called from outside.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The card of a character that can be chosen. What costs time is shown only once the card has come into sight.</summary>
public sealed class CharacterSelectButton : Component, IPress, IClick, IHover
{
    const float Faded = 0.5f, PressedScale = 0.97f, PressSeconds = 0.08f, PulseSpeed = 5;

    static readonly Color greyed = new(0.5f, 0.5f, 0.5f), InactiveStarColor = new(0.3159487f, 0.4528194f, 0.4716981f);

    [Bound] Image groundImage = null!;
    [Bound] Image frameImage = null!;
    [Bound] Image levelPlate = null!;
    [Bound] PortraitComponent portraitComponent = null!;
    [Bound] SsoComponent ssoComponent = null!;
    [Bound] Image classIconImage = null!;
    [Bound] KestroText nameText = null!;
    [Bound] KestroText levelText = null!;
    [Bound] KestroText worldText = null!;
    [Bound] Image worldFlagImage = null!;
    [Bound] KestroButton characterStatus = null!;
    [Bound] SceneObject statusPlate = null!;
    [Bound] Image characterStatusIcon = null!;
    [Bound] SceneObject editButtons = null!;
    [Bound] SceneObject moveSign = null!;
    [Bound] SceneObject leavingBand = null!;
    [Bound] SceneObject leavingLock = null!;
    [Bound] LocaText deleteReminderText = null!;
    [Bound] SceneObject actionContainer = null!;
    [Bound] Image actionImage = null!;
    [Bound] KestroText actionTimerText = null!;

    Action<CharacterSelectButton>? onCharacterClicked;
    Action<PlayerData>? onDeleteClicked;
    CanvasGroup group = null!;
    Draggable draggable = null!;
    ToolTip toolTip = null!;
    /// <summary>
    /// isInitialized is false from Init until the card is first seen.
    /// </summary>
    bool isInitialized, canBeMoved, isSelected;
    /// <summary>
    /// The result of the last ShowStatus, by which a click on the status button is judged.
    /// </summary>
    PlayerAccountStatus accountStatus;

    /// <summary>What a screen with cards has to load before it opens.</summary>
    public static ContentIdentifier[] Assets =>
        [ContentIdentifierHelper.GetIdentifier(typeof(PlayerIconSprites)), ContentIdentifierHelper.GetIdentifier(typeof(FlagSprites))];

    /// <summary>The player marked or unmarked a favourite.</summary>
    public event Action<CharacterSelectButton>? OnChangeFavor;

    /// <summary>The place in the list that is shown.</summary>
    public int PlayerIndex { get; private set; }

    public PlayerData PlayerData { get; private set; } = new();

    /// <summary>The account has room for it on its world.</summary>
    public bool CanConnectCharacter { get; private set; }

    public bool IsInEditMode { get; private set; }

    /// <summary>The character that played last.</summary>
    public bool IsSelected
    {
        get => isSelected;
        set
        {
            isSelected = value;
            ShowFrame();
        }
    }

    public bool CanBeMoved
    {
        get => canBeMoved;
        set
        {
            canBeMoved = value;
            ShowEditing();
        }
    }

    static Server Server => GameModelManager.CurrentGameModel.Server;
    static Config Config => GameModelManager.CurrentGameModel.Config;
    /// <summary>
    /// A mark for deletion counts only for characters connected to an account or on the public
    /// beta; otherwise the card looks and acts as usual. Vacation follows the same rule.
    /// </summary>
    bool IsLeaving => PlayerData.IsCharacterMarkedForDeletion && (PlayerData.ConnectedToVQAccount || Server.IsPublicBeta);
    bool IsOnVacation => PlayerData.IsVacationModeActive && (PlayerData.ConnectedToVQAccount || Server.IsPublicBeta);

    public void Init(int index, PlayerData player, Action<CharacterSelectButton> onClicked, Action<PlayerData> onDelete, bool isConnectView)
    {
        // Looked up once; a later Init keeps the components found.
        group ??= Get<CanvasGroup>()!;
        draggable ??= Get<Draggable>()!;
        toolTip ??= Get<ToolTip>()!;
        PlayerIndex = index;
        PlayerData = player;
        onCharacterClicked = onClicked;
        onDeleteClicked = onDelete;
        isInitialized = false;
        // A level below 1 is treated as unknown: text and plate both stay away.
        levelText.Text = player.Level < 1 ? "" : LocaProvider.Localize("hero_level", player.Level.ToString(CultureInfo.InvariantCulture));
        levelPlate.Object.Active = player.Level >= 1;
        var characterClass = player.Class.ToClass();
        classIconImage.Object.Active = characterClass != Class.None;
        if (characterClass != Class.None)
            classIconImage.Sprite = ContentManager.GetContent<PlayerIconSprites>()?.GetClassIconSprite(characterClass, large: true);
        // Has to run before SetEditModeActive, as ShowAction asks whether a flag sprite was found,
        // and before ShowConnectable, which needs the country.
        string country = ShowWorld();
        groundImage.Picture = IsLeaving ? "herocard/ground/leaving" : $"herocard/ground/{(int)characterClass}";
        levelPlate.Picture = IsLeaving ? "herocard/level/leaving" : "herocard/level";
        leavingBand.Active = IsLeaving;
        leavingLock.Active = IsLeaving;
        classIconImage.RenderAlpha = levelText.RenderAlpha = IsLeaving ? Faded : 1;
        // Ends any arranging left from earlier use, and thereby draws status, edit buttons and
        // action for the new character.
        SetEditModeActive(false);
        toolTip.UseText = true;
        ShowConnectable(isConnectView, country);
    }

    /// <summary>The world's short name and flag.</summary>
    string ShowWorld()
    {
        string domain = PlayerData.Server;
        // The country found here stands only if the configuration has no such world and the domain
        // shows no sign of development or test.
        string name = WorldSelectLocaHelper.GetShortWorldName(PlayerData.Server, out string? country);
        if (Config.GameWorlds.GetValueOrDefault(Config.GetServerID(domain)) is { } world) country = world.c;
        else if (domain.Contains(Config.WORLDS_DEV) || domain.Contains("test")) country = Config.WORLDS_DEV;
        // On development worlds the name is tinted: yellow if it contains "test", else red if it
        // contains the development mark, else left plain.
        if (country == Config.WORLDS_DEV) name = name.Contains("test") ? name.MakeYellow() : name.Contains(Config.WORLDS_DEV) ? name.MakeRed() : name;
        worldText.Text = name;
        worldFlagImage.Sprite = ContentManager.GetContent<FlagSprites>()?.GetCountrySprite(country, noFallback: false);
        worldFlagImage.Object.Active = worldFlagImage.Sprite != null;
        return country;
    }

    void ShowConnectable(bool isConnectView, string country)
    {
        var account = SsoManager.CurrentVQAccount;
        // Read only in the connect view, so the 0 never reaches the account.
        int worldID = isConnectView ? Config.GetServerID(PlayerData.Server) : 0;
        // A character on a merged world can be connected without asking whether the account has
        // room there.
        CanConnectCharacter = isConnectView && (country == Config.WORLDS_MERGED || account.CanAddCharacterOnWorld(worldID));
        bool isBarred = isConnectView && !CanConnectCharacter;
        group.Interactable = !isBarred;
        group.Alpha = isBarred ? Faded : 1;
        groundImage.Color = frameImage.Color = levelPlate.Color = isBarred ? greyed : Color.White;
        // Beyond the ground's edge the map would shine through them.
        frameImage.RenderAlpha = levelPlate.RenderAlpha = 1 / group.Alpha;
        // Being barred goes before leaving: such a portrait is grey, not black.
        portraitComponent.SetColor(isBarred ? greyed : IsLeaving ? Color.Black : Color.White);
        // A barred card names the account's character on that world; the name is escaped, and left
        // empty if none is found.
        toolTip.ToolTipTextID = !isBarred ? PlayerSelectTooltipHelper.GetPlayerTooltip(PlayerData)
            : LocaProvider.Localize("error_multiple_characters_text", RichText.Escape(account.Characters.GetCharacterOnWorld(worldID)?.name ?? ""));
    }

    /// <summary>Arranging: cards can be carried, starred and deleted.</summary>
    public void SetEditModeActive(bool edit)
    {
        // Set first, because the calls below read it.
        IsInEditMode = edit;
        ssoComponent.UpdateView(PlayerData, showSocialOverlays: !edit);
        ShowStatus();
        ShowEditing();
        ShowAction();
    }

    void ShowEditing()
    {
        // CanBeMoved may be set before Init has fetched the components. The value is kept, and
        // SetEditModeActive applies it later.
        if (draggable == null) return;
        editButtons.Active = IsInEditMode && !IsLeaving;
        draggable.Enabled = moveSign.Active = IsInEditMode && !IsLeaving && canBeMoved;
    }

    /// <summary>
    /// Leaving goes before selected, so a leaving character that played last does not get the frame
    /// of the last one.
    /// </summary>
    void ShowFrame() => frameImage.Picture = IsLeaving ? "herocard/frame/leaving" : isSelected ? "herocard/frame/last" : "herocard/frame";

    void ShowStatus()
    {
        accountStatus = PlayerData.GetStatus();
        bool isStar = accountStatus is PlayerAccountStatus.Favorable or PlayerAccountStatus.Favorite;
        // Stars show in both modes. Warnings such as Unsaved are hidden while arranging and on the
        // public beta.
        characterStatus.Object.Active = accountStatus != PlayerAccountStatus.None && (isStar || (!Server.IsPublicBeta && !IsInEditMode));
        if (!characterStatus.Object.Active) return;
        // A star can be pressed only while arranging; a warning can be pressed whenever it shows,
        // as it leads to OfferAccount.
        characterStatus.Interactable = !isStar || IsInEditMode;
        statusPlate.Active = !isStar;
        characterStatusIcon.Sprite = accountStatus switch
        {
            PlayerAccountStatus.Unsaved => IconProvider.RedExclamationMark,
            PlayerAccountStatus.VQAccountNotConnected => IconProvider.VQAccountNotConnected,
            _ => IconProvider.Favorite,
        };
        characterStatusIcon.Color = accountStatus == PlayerAccountStatus.Favorable ? InactiveStarColor : Color.White;
    }

    // ---- what the character is doing

    void ShowAction()
    {
        // A vacation shows while time is left. For other actions a negative time means there is
        // nothing to show, while 0 still counts: the action has ended and pulses.
        actionContainer.Active = !IsInEditMode && !IsLeaving
            && (IsOnVacation ? PlayerData.VacationModeSecondsLeft > 0 : PlayerData.GetNextActionTime(UnixTimestamp.UtcSeconds) >= 0);
        // There is no room for all; the flag or the name still tells where he is.
        worldText.Object.Active = !actionContainer.Active || !IsOnVacation;
        // The flag gives way only in portrait, and only when action and world name are both shown.
        // On vacation the name is hidden instead, so the flag can stay.
        worldFlagImage.Object.Active = worldFlagImage.Sprite != null && !(actionContainer.Active && worldText.Object.Active && ScreenManager.IsPortrait);
        if (!actionContainer.Active) return;
        actionImage.Sprite = IsOnVacation ? IconProvider.VacationIcon : PlayerData.ActionType.GetIcon((float)PlayerData.ActionSecondsLeft);
        if (IsOnVacation) actionTimerText.Text = LocaProvider.Localize("on_vacation");
        UpdateTimers();
    }

    /// <summary>Countdowns. What has ended pulses.</summary>
    public void UpdateTimers()
    {
        // While arranging, ShowAction has hidden the container, and updating here could bring it
        // back.
        if (!Object.Active || IsInEditMode) return;
        if (IsLeaving)
        {
            double left = PlayerData.CharacterDeleteSecondsLeft;
            // Once the time is up the card can no longer be chosen, since Choose asks for this
            // flag.
            if (left <= 0) group.Interactable = false;
            deleteReminderText.SetValues(TimeLocaHelper.LocalizeDuration(left, showMinuteZeros: true, showReadyText: false));
        }
        else if (IsOnVacation) actionContainer.Active = PlayerData.VacationModeSecondsLeft > 0;
        else if (PlayerData.GetNextActionTime(UnixTimestamp.UtcSeconds) is >= 0 and var left)
        {
            actionTimerText.Text = TimeLocaHelper.LocalizeDuration(left, showMinuteZeros: true);
            // While time is left the alpha is 1. After that it is 0.5 + 0.5 * sin, which swings
            // between 0 and 1.
            actionImage.RenderAlpha = actionTimerText.RenderAlpha = left > 0 ? 1 : Faded + Faded * (float)Math.Sin(PulseSpeed * Time.Real);
        }
        else actionContainer.Active = false;
    }

    // ---- the costly part

    protected override void OnLateUpdate()
    {
        // Passes once for each Init, in the first late update that finds the card in sight.
        if (isInitialized || !IsVisible) return;
        isInitialized = true;
        nameText.Text = RichText.Escape(PlayerData.Name);
        ShowPortrait();
        ShowFrame();
        // Drawn again because time may have passed since Init while the card was out of sight.
        ShowAction();
    }

    bool IsVisible
    {
        get
        {
            // A card outside a scroll list counts as visible at once.
            if (Object.GetAbove<ScrollRect>() is not { } scroll) return true;
            var (bottom, top) = Reach(Rect);
            var (lowest, highest) = Reach(scroll.Viewport);
            // Two spans overlap if each begins before the other ends. In a viewport from 0 to 600
            // a card from 590 to 700 is visible, one from 600 to 710 is not. Only the height is
            // compared, not the sideways position.
            return top > lowest && bottom < highest;

            // Both rectangles are measured in screen coordinates, since their local ones have
            // different origins.
            static (float Bottom, float Top) Reach(RectTransform rect) => (rect.ToScreen(new(0, rect.Rect.Y)).Y, rect.ToScreen(new(0, rect.Rect.Top)).Y);
        }
    }

    void ShowPortrait()
    {
        // Without face data the portrait is hidden and no character is built for it.
        portraitComponent.Object.Active = PlayerData.HasFaceData;
        if (!PlayerData.HasFaceData) return;
        portraitComponent.Character = new Character
        {
            Gender = PlayerData.Gender.ToGender(),
            Race = PlayerData.Race.ToRace(),
            Class = PlayerData.Class.ToClass(),
            Portrait = new()
            {
                Beard = PlayerData.Beard, Brows = PlayerData.Brows, Ears = PlayerData.Ears, Eyes = PlayerData.Eyes, Hair = PlayerData.Hair,
                HairColor = PlayerData.HairColor,
                Mouth = PlayerData.Mouth, Nose = PlayerData.Nose, Special = PlayerData.Special, Special2 = PlayerData.Special2,
                SpecialPortrait = PlayerData.SpecialPortrait,
            },
        };
        portraitComponent.Decoration.SelectedFrame = PlayerData.Frame;
    }

    // ---- clicks

    /// <summary>A list that can scroll waits for the whole click: a press may begin a scroll.</summary>
    bool ReactOnPointerDown => Object.GetAbove<ScrollRect>() is not { Vertical: true };

    /// <summary>
    /// This and OnPointerClick ask the same question with opposite answers, so one click chooses
    /// the card once, not twice.
    /// </summary>
    public void OnPointerDown(PointerEvent e)
    {
        if (ReactOnPointerDown) Choose(e);
    }

    public void OnPointerUp(PointerEvent e) { }

    public void OnPointerClick(PointerEvent e)
    {
        if (!ReactOnPointerDown) Choose(e);
    }

    void Choose(PointerEvent e)
    {
        // Barred cards and those whose time has run out are not interactable and ignore the press,
        // as does the right button.
        if (!group.Interactable || e.PointerId == PointerEvent.Right) return;
        // Two yoyo loops: the card shrinks to 0.97 and comes back to its size.
        Rect.ScaleTo(PressedScale, PressSeconds).SetLoops(2, Loop.Yoyo);
        onCharacterClicked?.Invoke(this);
    }

    public void OnPointerEnter(PointerEvent e)
    {
        if (!IsInEditMode) CursorManager.SetHand();
    }

    public void OnPointerExit(PointerEvent e)
    {
        if (!IsInEditMode) CursorManager.SetDefault();
    }

    public void OnDeleteClicked() => onDeleteClicked?.Invoke(PlayerData);

    public void OnCharacterStatusClicked()
    {
        if (accountStatus is PlayerAccountStatus.Unsaved or PlayerAccountStatus.VQAccountNotConnected) OfferAccount();
        else if (IsInEditMode)
        {
            // Changed before ShowStatus, which works the star out anew from PlayerData; listeners
            // are told last and find the card up to date. Outside the edit mode a star does
            // nothing.
            PlayerData.IsFavorite = !PlayerData.IsFavorite;
            ShowStatus();
            OnChangeFavor?.Invoke(this);
        }
    }

    /// <summary>
    /// With an account logged in the character can be connected straight away; otherwise the player
    /// is first shown what an account is for.
    /// </summary>
    void OfferAccount()
    {
        if (SsoManager.CurrentVQAccount.IsLoggedIn) VQAccountCharacterSelectionScreen.OpenConnect(PlayerData);
        else new VQAccountShowInfoScreenAction(PopupType.UserTriggered, isNewPlayer: PlayerData.Unsaved).Execute();
    }
}
