namespace KestroGames.Varnquist.View.Screens;

/// <summary>Gives the own character another race, gender and face, for a mushroom. Nothing has changed until the server agrees.</summary>
public sealed class CharacterEditScreen : AVQScreen<NullScreenProperties>
{
    const int Price = 1;

    [Bound] Image backgroundImage = null!;
    [Bound] KestroButton okButton = null!;
    [Bound] LocaText okButtonText = null!;
    [Bound] PortraitEditComponent portraitEdit = null!;
    [Bound] RaceSelectionComponent raceSelect = null!;

    public override ScreenType Type => ScreenType.CharacterEdit;
    public override ACommand? AfterCloseClickedAction => new ExecuteActionAction(() => Features.Return(NavigationSection.OwnCharacter));

    static ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(BackgroundType.Registration, 0);

    public override ContentIdentifier[] PreloadList => [Background];

    PortraitComponent Portrait => portraitEdit.Portrait;

    public override void OnCloseScreen() { }
    public override void OnRefocusScreen() { }

    public override void OnOpenScreen()
    {
        backgroundImage.Sprite = ContentManager.GetContent<Sprite>(Background);
        var own = GameModel!.Players.Own;
        Portrait.Character = own.Character;
        Portrait.SelectedFrame = (int)own.ActiveFrame;
        portraitEdit.Visible = true;
        portraitEdit.UpdateVisibilityInstantly();
        portraitEdit.UpdateButtons();
        raceSelect.Character = Portrait.Character!;
        raceSelect.UpdateRacePortraits(randomize: true);
        raceSelect.SetRace(Portrait.Race);
        SetOkButtonState();
    }

    public override void RegisterEvents()
    {
        portraitEdit.OnGenderChanged = OnGenderChanged;
        raceSelect.OnRaceChanged = OnRaceChanged;
        GameModel?.Ressources.Register(SetOkButtonState);
    }

    public override void UnregisterEvents()
    {
        portraitEdit.OnGenderChanged = null;
        raceSelect.OnRaceChanged = null;
        GameModel?.Ressources.Unregister(SetOkButtonState);
    }

    void SetOkButtonState()
    {
        bool canPay = GameModel!.Ressources.Mushrooms >= Price;
        string price = Price.ToNumberString();
        okButton.Interactable = canPay;
        okButtonText.Values = [[canPay ? price : price.MakeRed()]];
        okButtonText.TextID = "ok_paid_amount";
    }

    void OnGenderChanged(Gender gender)
    {
        raceSelect.SetGender(gender);
        portraitEdit.Randomize();
    }

    void OnRaceChanged(Race race)
    {
        Portrait.Race = race;
        portraitEdit.Randomize();
        portraitEdit.UpdateButtons();
    }

    public override void OnLocalize() => raceSelect.Describe();

    protected override void OnUpdate() => HandleInput();

    public override void HandleKeyInput()
    {
        if (InputHandler.ListenToKeys(this) && Input.WentUp(Key.Return) && !KeyInputHandler.AltHeld) OnOkClicked();
    }

    public void OnOkClicked()
    {
        if (!okButton.Interactable) return;
        okButton.Interactable = false;
        string characterID = ACharacterPlayerPrefHandling.CurrentCharacterData?.VQAccountCharacterID ?? "";
        new SaveCharacterCommand(Portrait.Character!, characterID == "" ? "" : SsoManager.CurrentVQAccount.UserID,
            characterID)
        { OnDecided = OnDecided }.Execute();
    }

    /// <summary>A face that was refused stays in the mirror.</summary>
    void OnDecided(bool saved)
    {
        if (!Visible) return;
        if (saved) OnCloseClicked();
        else SetOkButtonState();
    }
}
