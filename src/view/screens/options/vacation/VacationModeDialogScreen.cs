/*
 * Fills one dialog for three modes: OnOpenScreen reads the mode from Properties and sets texts,
 * prices and visible parts to match. In Default and Login the first press on OK only turns its
 * text into a red question, and the second one acts: Default sends the start request, Login closes
 * the dialog and logs the character in. A start that succeeded goes through OnStartKnown to Leave,
 * which opens the character selection and then this same dialog in Active mode.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Begins a holiday, tells that it has begun, or ends it. Beginning and ending take two presses.</summary>
public sealed class VacationModeDialogScreen : AVQScreen<VacationModeScreenProperties>
{
    const int Fee = Underworld.VacationModeActivationFee;

    [Bound] Image icon = null!;
    [Bound] LocaText descriptionText = null!;
    [Bound] LocaText fillLevelText = null!;
    [Bound] LocaText shortageText = null!;
    [Bound] KestroButton okButton = null!;
    [Bound] LocaText okText = null!;
    [Bound] KestroButton cancelButton = null!;

    /// <summary>
    /// Set by the first press and cleared by OnOpenScreen, so a dialog that is filled anew asks
    /// again.
    /// </summary>
    bool confirmText;

    public override ScreenType Type => ScreenType.VacationMode;
    public override ContentIdentifier[] PreloadList => [ContentManager.IdentifierHelper(typeof(VacationModeSprites))];

    long Stored => GameModel.Underworld.TimeMachineMushrooms;

    public override void OnOpenScreen()
    {
        var mode = Properties.Mode;
        bool isOffer = mode == VacationModeScreenMode.Default;
        // The store is checked for the offer alone, and exactly the fee is enough.
        bool isShort = isOffer && Stored < Fee;
        string fee = Mushrooms(Fee);
        string perDay = Mushrooms(Underworld.VacationModeDailyCosts);
        confirmText = false;
        icon.Sprite = ContentManager.GetContent<VacationModeSprites>()?.VacationIsland;
        fillLevelText.SetValues(Mushrooms(Stored));
        shortageText.SetValues(fee);
        fillLevelText.Object.Active = isOffer;
        shortageText.Object.Active = isShort;
        // News can only be acknowledged, so Active has no cancel button.
        cancelButton.Object.Active = mode != VacationModeScreenMode.Active;
        okButton.Interactable = !isShort;
        switch (mode)
        {
            case VacationModeScreenMode.Default:
                Write(descriptionText, "vacation_mode_popup_text", fee, perDay, perDay);
                Write(okText, "activate", ResourceLocaHelper.LocalizeMushrooms(Fee, hasEnoughResources: !isShort));
                break;
            case VacationModeScreenMode.Login:
                Write(descriptionText, "vacation_mode_login_popup_text", RichText.Escape(VQAccountCharacterSelectionScreen.LastClickedPlayer?.Name ?? ""));
                Write(okText, "vacation_end");
                break;
            default:
                Write(descriptionText, "vacation_mode_active_state_popup_text");
                Write(okText, "ok");
                break;
        }
    }

    public void OnOkClicked()
    {
        // Active has nothing to confirm, so a single press closes it.
        if (Properties.Mode == VacationModeScreenMode.Active) OnCloseClicked();
        else if (!confirmText) AskToConfirm();
        else if (Properties.Mode == VacationModeScreenMode.Default) Activate();
        else if (VQAccountCharacterSelectionScreen.LastClickedPlayer is { } player)
        {
            OnCloseClicked();
            new VQAccountCharacterLoginAction(SsoManager.CurrentVQAccount.UserID, player.VQAccountCharacterID).Execute();
        }
    }

    void AskToConfirm()
    {
        confirmText = true;
        okText.ShowAsItIs(LocaProvider.Localize("button_confirm").MakeRed());
    }

    void Activate()
    {
        // Must be read before sending, since the answers change the store. With 25 before and 25
        // after the poll, the holiday counts as not begun; any smaller number counts as begun.
        long before = Stored;
        okButton.Send(new VacationStartRequest(), response =>
        {
            if (response != null) OnStartKnown(response.Success);
            // Without an answer, the fee tells whether the holiday has begun.
            else okButton.Send(new PollRequest(), _ => OnStartKnown(Stored < before));
        });
    }

    /// <summary>
    /// A failed start fills the dialog again, with the present store and an unconfirmed button.
    /// After a success the end time is fetched first if an account character is known; should that
    /// fail, the player leaves all the same, only without a stored end time.
    /// </summary>
    void OnStartKnown(bool hasBegun)
    {
        // Kept now, because the character data arrives later, when another login may have replaced
        // the current model.
        string hero = GameModel.PlayerIDString;
        string session = GameModel.Server.SessionID;
        if (!hasBegun) OnOpenScreen();
        else if (GameModel.Server.VQAccountConnected && ACharacterPlayerPrefHandling.CurrentCharacterData?.VQAccountCharacterID is { } id)
            VQAccountRequest.GetCharacterData(id, () => LeaveWithEndTime(hero, session, id), () => Leave(session));
        else Leave(session);
    }

    /// <summary>If he is back in the game by now, that has ended his holiday.</summary>
    static void LeaveWithEndTime(string hero, string session, string characterID)
    {
        var model = GameModelManager.CurrentGameModel;
        var listed = SsoManager.CurrentVQAccount.Characters.GetCharacterByID(characterID);
        // Left out when the same hero plays in a new session. Hero A still in session 1, or hero B
        // in session 2, lets A's end time be stored; hero A in session 2 does not.
        if (listed != null && (model.PlayerIDString != hero || model.Server.SessionID == session)
            && PlayerPrefHandling.VQAccount.TryGetData(characterID, out var stored)) stored.VacationUntil = listed.vacation_till;
        Leave(session);
    }

    /// <summary>The news waits for the selection, whose opening would close it.</summary>
    /// <param name="session">In which the holiday began. The player may have begun another by now.</param>
    static void Leave(string session)
    {
        // A late answer must not throw the player out of a newer session.
        if (GameModelManager.CurrentGameModel.Server.SessionID != session) return;
        new OpenPlayerSelectAction(userTriggered: false).Execute();
        screenManager.Run(TellOnSelection());

        static IEnumerable<Wait> TellOnSelection()
        {
            yield return Wait.Until(() => screenManager is { IsOpening: false, CurrentScreenType: ScreenType.PlayerSelect });
            new OpenVacationModeAction(VacationModeScreenMode.Active).Execute();
        }
    }

    static string Mushrooms(long amount) => ResourceLocaHelper.LocalizeMushrooms(amount, showZero: true).NoBreak();

    static void Write(LocaText label, string textID, params string[] values)
    {
        // Assigned on every call, so that a label does not keep the values of an earlier mode.
        label.Values = [values];
        label.TextID = textID;
    }
}
