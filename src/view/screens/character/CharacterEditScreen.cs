/*
 * Keeps a draft of the own character's looks in the portrait of the mirror and sends it on OK.
 * OnOpenScreen copies the current character in, the race and gender handlers then alter and redraw
 * only that draft, and OnOkClicked compares it with the character in the model before it sends
 * anything. The OK button's Interactable state records whether the player can pay, and is renewed
 * when the resources change.
 */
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
    public override ACommand? AfterCloseClickedAction => new OpenCharacterCommand();

    static ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(BackgroundType.Registration, 0);

    public override ContentIdentifier[] PreloadList => [Background];

    PortraitComponent Portrait => portraitEdit.Portrait;

    public override void OnOpenScreen()
    {
        backgroundImage.Sprite = ContentManager.GetContent<Sprite>(Background);
        var own = GameModel.Players.Own;
        Portrait.Character = own.Character;
        Portrait.Decoration.SelectedFrame = (int)own.ActiveFrame;
        portraitEdit.Visible = true;
        portraitEdit.UpdateVisibilityInstantly();
        portraitEdit.UpdateButtons();
        // Portrait.Character builds a new object at each read, so this is a snapshot that does not
        // follow later changes of the portrait.
        raceSelect.Character = Portrait.Character!;
        raceSelect.UpdateRacePortraits(randomize: true);
        raceSelect.SetRace(Portrait.Race);
        SetOkButtonState();
    }

    /// <summary>What is set while the screen opens is no choice of the player's.</summary>
    public override void RegisterEvents()
    {
        Follow(GameModel.Ressources, SetOkButtonState);
        portraitEdit.OnGenderChanged = OnGenderChanged;
        raceSelect.OnRaceChanged = OnRaceChanged;
        OnHiding(() => (portraitEdit.OnGenderChanged, raceSelect.OnRaceChanged) = (null, null));
    }

    void SetOkButtonState()
    {
        bool canPay = GameModel.Ressources.Mushrooms >= Price;
        string price = Price.ToNumberString();
        okButton.Interactable = canPay;
        okButtonText.Values = [[canPay ? price : price.MakeRed()]];
        okButtonText.TextID = "ok_paid_amount";
    }

    /// <summary>
    /// The mirror has already set the gender and renewed its own buttons before it calls; for the
    /// race, OnRaceChanged has to do both.
    /// </summary>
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

    protected override void OnReturn() => OnOkClicked();

    public void OnOkClicked()
    {
        // The return key comes here without touching the button, so its state has to be checked
        // again.
        if (!okButton.Interactable) return;
        // An answer that was lost has brought it already.
        if (Look(Portrait.Character!) == Look(GameModel.Players.Own.Character))
        {
            AfterCloseClickedAction!.Execute();
            return;
        }
        // The account ID goes along only with a character ID; without one, both are empty.
        string characterID = ACharacterPlayerPrefHandling.CurrentCharacterData?.VQAccountCharacterID ?? "";
        string accountID = characterID == "" ? "" : SsoManager.CurrentVQAccount.UserID;
        var leave = AfterCloseClickedAction!.IfStillHere();
        // A face that was refused stays in the mirror.
        Send(okButton, new SaveCharacterCommand(Portrait.Character!, accountID, characterID), answer =>
        {
            if (answer is { Success: true }) leave.Execute();
        });
    }

    /// <summary>
    /// Name, level and class are left out of the comparison, as this screen does not change them.
    /// </summary>
    static string Look(ICharacter character) => $"{character.Race} {character.Gender} {character.Portrait}";
}
