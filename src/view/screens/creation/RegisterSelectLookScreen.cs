/*
 * Leads a new character from its face to its first login. Opening the screen runs ShowCharacter,
 * which fills the portrait editor and the race row; from then on their callbacks copy the look
 * into Own.Character through KeepLook. The continue button either opens the name step or hands the
 * name to TryCreateAccount, which asks the world and ends in Create, Finish, a guest login or
 * Refuse. The screen leaves the pool when it closes, so what must outlast it, the opened flag and
 * the unfinished creation, is static.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The look and the name of a new character: one step in landscape, two in portrait. Its end is the beginning of the game.</summary>
public sealed class RegisterSelectLookScreen : ALoginScreen<RegisterScreenProperties>
{
    /// <summary>The races come nearer to the mirror, as far as the form leaves room.</summary>
    const float HiddenFeaturesShift = 24;

    /// <summary>
    /// While false, ShowCharacter draws a random race and look. It is static so that going from the
    /// look step to the name step keeps the face; StartAnew and Forget clear it.
    /// </summary>
    static bool screenWasOpenedBefore;

    /// <summary>The account may have this hero already, although nobody ever saw him: an answer or the login after it got lost.</summary>
    static (string Name, string World) unfinished;

    [Bound] PortraitEditComponent portraitEdit = null!;
    [Bound] RaceSelectionComponent raceSelect = null!;
    [Bound] LocaText gameWorldTitleText = null!;
    [Bound] Image gameWorldFlagImage = null!;
    [Bound] KestroText worldText = null!;
    [Bound] KestroButton gameWorldButton = null!;
    [Bound] KestroInputField nameInput = null!;
    [Bound] Image nameState = null!;
    [Bound] KestroButton continueButton = null!;
    [Bound] List<SceneObject> lookContainer = null!;
    [Bound] SceneObject nameContainer = null!;

    /// <summary>
    /// Holds a point in time, not a duration: SetGameWorldLabel subtracts the present UTC seconds
    /// from it.
    /// </summary>
    long secondsTillServerstart;
    /// <summary>
    /// The resting place, read once in OnWake. OnUpdate adds its shift to this and not to the
    /// current position, so the shift can't pile up frame by frame.
    /// </summary>
    float raceSelectX;

    public override ScreenType Type => ScreenType.RegisterSelectLookScreen;
    public override NavigationSection NavigationSection => NavigationSection.Registration;

    public override ContentIdentifier[] PreloadList => [.. base.PreloadList, ContentIdentifierHelper.GetIdentifier(typeof(FlagSprites))];

    PortraitComponent Portrait => portraitEdit.Portrait;
    Player Own => GameModel.Players.Own;
    static VQAccount Account => SsoManager.CurrentVQAccount;
    bool IsNameStep => Properties.IsPortraitNameStep;

    /// <summary>
    /// Trimmed on reading, so a field with nothing but spaces counts as empty and outer spaces
    /// never reach the world.
    /// </summary>
    public override string NameInputText { get => nameInput.Text.Trim(); set => nameInput.Text = value; }

    public override string WorldText
    {
        set
        {
            worldText.Text = value;
            gameWorldFlagImage.Sprite = ContentManager.GetContent<FlagSprites>()?.GetCountrySprite(WorldSelectScreen.GetCategory(GameModel),
                noFallback: false);
            gameWorldButton.Interactable = GameModel.Config.allow_world_selection && WorldSelectScreen.AllowWorldSelect;
        }
    }

    // ---- life

    protected override void OnWake()
    {
        raceSelectX = raceSelect.Rect.AnchoredPosition.X;
        nameInput.Validator = new NameValidator { MaxLength = nameInput.CharacterLimit };
    }

    public override void OnOpenScreen()
    {
        nameInput.SetSilently(Own.Name);
        base.OnOpenScreen();
        if (PanelManager.Instance is { } panels) panels.RegistrationMode = true;
        // These numbers must match LookStep and NameStep in RegistrationPanel.
        if (RegistrationPanel.Instance is { } panel) panel.RegistrationStep = IsNameStep ? 3 : 2;
        foreach (var part in lookContainer) part.Active = !IsNameStep;
        // Landscape shows face and name together at the look step, portrait only one of them.
        // OnContinueClicked asks the same flag, so the caption "reg_begin" goes with creating and
        // "reg_continue" with opening the name step.
        nameContainer.Active = IsNameStep || ScreenManager.IsLandscape;
        continueButton.Text!.TextID = nameContainer.Active ? "reg_begin" : "reg_continue";
        ShowCharacter();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        // Set only after opening, as ShowCharacter must still read the old value in OnOpenScreen.
        screenWasOpenedBefore = true;
        if (nameContainer.Active && NameInputText == "") nameInput.Focus();
    }

    public override void OnCloseScreen()
    {
        if (PanelManager.Instance is { } panels) panels.RegistrationMode = false;
        ScreenManager.ScreenPool.RemoveScreen(this);
    }

    protected override void UpdateWorld()
    {
        base.UpdateWorld();
        secondsTillServerstart = GameModel.Config.SecondsTillServerstart(World);
        SetGameWorldLabel();
    }

    public override void OnLocalize()
    {
        raceSelect.Describe();
        SetGameWorldLabel();
    }

    // ---- the face

    void ShowCharacter()
    {
        // Detached while the parts are filled: OnRaceChanged would roll a new face over the one
        // being shown. They are attached again at the end.
        portraitEdit.OnPortraitChanged = null;
        portraitEdit.OnGenderChanged = null;
        raceSelect.OnRaceChanged = null;
        Portrait.Character = Own.Character;
        if (Own.Character.Gender == Gender.None) Portrait.Gender = Rand.Shared.Range(0, 2) == 0 ? Gender.Female : Gender.Male;
        if (!screenWasOpenedBefore || Own.Character.Race == Race.None)
        {
            // Races are numbered from 1, one for each portrait in the row; the + 1 lets the last
            // one be drawn too.
            Portrait.Race = (Race)Rand.Shared.Range(1, raceSelect.PortraitCount + 1);
            Portrait.Randomize();
        }
        // Has to come before raceSelect gets Own.Character, so that the row sees the gender and
        // race just drawn.
        KeepLook();
        raceSelect.Character = Own.Character;
        raceSelect.UpdateRacePortraits(randomize: true);
        raceSelect.SetRace(Portrait.Race);
        portraitEdit.UpdateButtons();
        portraitEdit.OnPortraitChanged = KeepLook;
        portraitEdit.OnGenderChanged = OnGenderChanged;
        raceSelect.OnRaceChanged = OnRaceChanged;
    }

    /// <summary>The character that is being made and the face in the mirror are one.</summary>
    void KeepLook() => Own.Character = (Character)Portrait.Character!;

    /// <summary>
    /// The race is set before the features are rolled, and the result is kept last, so
    /// Own.Character gets the finished face.
    /// </summary>
    void OnRaceChanged(Race race)
    {
        Portrait.Race = race;
        portraitEdit.Randomize();
        portraitEdit.UpdateButtons();
        KeepLook();
    }

    /// <summary>
    /// Portrait.Gender is not set here; the editor that reports the change is relied on to have
    /// done so.
    /// </summary>
    void OnGenderChanged(Gender gender)
    {
        KeepLook();
        raceSelect.SetGender(gender);
    }

    // ---- name and world

    protected override void UpdateUI()
    {
        string name = NameInputText;
        Portrait.Name = Own.Character.Name = name;
        var colors = ColorProvider.FontColors;
        // A verdict holds only for the text it was given for. If "Anna" was checked and the field
        // now says "Annab", the name turns white and the icon hides.
        bool isChecked = name != "" && name == CheckedName;
        // A taken name still counts as free if the player's own unfinished creation on this world
        // holds it, matching the branches in TryCreateAccount.
        bool isFree = isChecked && (!NameExists || IsUnfinished(name) || GuestAccount.FindUnfinished(name, World) != null);
        nameInput.TextComponent.Color = !isChecked ? Color.White : isFree ? colors.Green : colors.Red;
        nameState.Object.Active = isChecked;
        nameState.Picture = isFree ? "icon/check" : "icon/notavailable";
        worldText.Color = ServerNotAvailable ? colors.RedLight : KestroButton.StandardColor;
    }

    void SetGameWorldLabel()
    {
        // With a start at 1000 and the clock at 940, 60 seconds are left and shown. At zero or
        // below, the addition disappears.
        double left = secondsTillServerstart - UnixTimestamp.UtcSeconds;
        gameWorldTitleText.Text = LocaProvider.Localize("game_world") + (left <= 0 ? ""
            : " " + $"({LocaProvider.Localize("playable_in", TimeLocaHelper.LocalizeDuration(left, showMinuteZeros: true, showReadyText: false))})".Colorize(
                "#CD1116FF"));
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (secondsTillServerstart > 0) SetGameWorldLabel();
        // With alpha 1 the row rests at raceSelectX, with 0.25 it stands 18 units further, with 0
        // the full 24.
        if (ScreenManager.IsLandscape) raceSelect.Rect.SetX(raceSelectX + HiddenFeaturesShift * (1 - portraitEdit.Alpha));
    }

    public override void OnWorldSelectClicked()
    {
        base.OnWorldSelectClicked();
        if (IsNameStep) VQAnalyticsHelper.OnboardingThirdScreenWorldSelect();
        else VQAnalyticsHelper.OnboardingSecondScreenWorldSelect();
    }

    public void OnRandomizeNameClicked() => NameInputText = RandomNameGenerator.GetRandomName();

    // ---- into the game

    public void OnContinueClicked()
    {
        if (!nameContainer.Active)
        {
            VQAnalyticsHelper.OnboardingSecondScreenContinue();
            new OpenRegisterSelectLookAction(isPortraitNameStep: true).Execute();
        }
        else if (NameInputText == "")
        {
            Complain("found_guild_error_parameter_missing_text");
            nameInput.Focus();
        }
        else TryCreateAccount(NameInputText);
    }

    /// <summary>Above the form, where it covers nothing.</summary>
    void Complain(string textID)
    {
        float aboveForm = ScreenManager.IsPortrait ? 50 : 20;
        if (FloatingTextManager.CreateLocalized(nameInput.Rect, textID) is not { } text) return;
        text.Text.Color = ColorProvider.FontColors.RedLight;
        // Taking off the field's own Y makes the height independent of where the field stands: at
        // Y -80 in landscape the text moves by 20 + 80 = 100.
        text.Move(new(0, aboveForm - nameInput.Rect.AnchoredPosition.Y));
    }

    /// <summary>
    /// A yes from the world leads to Create. A no is checked against the account's unfinished hero
    /// first, then against an unfinished guest, and only then refused. No response at all goes
    /// straight to Refuse.
    /// </summary>
    void TryCreateAccount(string name)
    {
        // Whoever does not want to wait may ask again, leave, go to another world or type on.
        var isWanted = OpeningRequests.WatchWish();
        SetBusy(true);
        Portrait.Name = name;
        KeepLook();
        AskWorld(name, response =>
        {
            if (!isWanted()) return;
            if (response is { Success: true }) Create(name);
            else if (response != null && IsUnfinished(name))
                VQAccountRequest.CharacterList(IfWanted(() => Finish(name, response)), IfWanted(() => Refuse(response)));
            else if (response != null && GuestAccount.FindUnfinished(name, World) is { } guest)
            {
                StartAnew();
                guest.Login(onStranger: () => Refuse(response));
            }
            else Refuse(response);
        });

        // The wish is asked again when the character list arrives, since the player may have
        // changed his mind between the two answers.
        Action IfWanted(Action then) => () =>
        {
            if (isWanted()) then();
        };
    }

    void Refuse(Response? response)
    {
        SetBusy(false);
        // A missing response matches neither error, so it gets the general hint and no verdict on
        // the name.
        bool taken = response?.ErrorMessage is ErrorHandling.ERROR_CHARACTER_EXISTS or ErrorHandling.ERROR_NAME_IS_NOT_AVAILABLE;
        if (taken) Judge(NameInputText, response!);
        Complain(taken ? "error_name_not_available_title" : "add_account_mode_hint_error");
    }

    bool IsUnfinished(string name) => Account.IsLoggedIn && unfinished == (name, World);

    /// <summary>
    /// Runs after the character list was fetched, so a hero whose creation answer got lost can be
    /// found here. If none fits both name and world, the name belongs to someone else and the first
    /// refusal stands.
    /// </summary>
    void Finish(string name, Response taken)
    {
        if (Account.Characters.characters.Find(hero => hero.name == name && Config.GetWorldDomain(hero.server_id) == World) is { } own) LogIn(own.id);
        else Refuse(taken);
    }

    /// <summary>The way back to the other characters is shut only as long as the player waits.</summary>
    static void SetBusy(bool busy)
    {
        RegistrationPanel.Instance?.AccountStatus.SetButtonInteractable(!busy);
        EventBus.Instance.OnIsLoading(busy, "");
        if (busy) LoadingScreen.Patience.Register(() => RegistrationPanel.Instance?.AccountStatus.SetButtonInteractable(true));
    }

    /// <param name="name">The one that the world has judged, whatever the field holds by now.</param>
    void Create(string name)
    {
        // UpdateUI writes whatever is typed into the character, so the judged name is put back
        // before anything is sent.
        Own.Character.Name = name;
        if (IsNameStep) VQAnalyticsHelper.OnboardingThirdScreenCreate();
        else VQAnalyticsHelper.OnboardingSecondScreenCreate();
        string language = BetaHelper.IsBeta ? "en" : GameModel.Settings.Language;
        if (Account.IsLoggedIn)
        {
            // Noted before the request goes out; if its answer never comes, the next try with this
            // name can still recognise it.
            unfinished = (name, World);
            new VQAccountCharacterCreateAction(Account.UserID, Own.Character, language,
                () => LogIn(Account.Characters.NewestCharacter!.id), () => SetBusy(false)).Execute();
        }
        else (GuestAccount.FindUnfinished(name, World) ?? new(name, World)).Create(Own.Character, language,
            onSuccess: StartAnew, onFailure: () => SetBusy(false));
    }

    static void LogIn(string characterID)
    {
        StartAnew();
        new VQAccountCharacterLoginAction(Account.UserID, characterID, isAutoLogin: false, new OpenTownCommand()).Execute();
    }

    /// <summary>The next character begins with a look of its own.</summary>
    static void StartAnew()
    {
        // Leaves unfinished alone, because the login that follows may fail and the name must then
        // still be known as the player's own.
        screenWasOpenedBefore = false;
        RegistrationPanel.Instance?.AccountStatus.SetButtonInteractable(true);
    }

    /// <summary>
    /// The default pair has a null name, which no text from the field can equal.
    /// </summary>
    static void Forget() => (screenWasOpenedBefore, unfinished) = (false, default);
}
