namespace KestroGames.Varnquist.View.Screens;

/// <summary>Base of every screen and dialog of the game.</summary>
public abstract class AVQScreen<T> : AScreen<T>, INavigationSectionHolder where T : class, IScreenProperties
{
    const int KeysIgnoredAfterOpening = 3;

    public bool AutoPlayAmbientSound { get; set; } = true;

    public GameModel GameModel => Model as GameModel ?? GameModelManager.CurrentGameModel;

    public virtual NavigationSection NavigationSection => NavigationSection.None;

    /// <summary>Name of the looping background sound; empty is silence.</summary>
    public virtual string AmbientSound => "";
    public virtual float AmbientVolumeFactor => 1;

    // ---- keys

    protected virtual ReturnKey ReturnKey => ReturnKey.Released;

    /// <summary>Return is the keyboard's OK. Only the screen on top hears of it.</summary>
    protected virtual void OnReturn() { }

    /// <summary>Reacts to the other keys of this frame, after asking <see cref="InputHandler.ListenToKeys"/>.</summary>
    public virtual void HandleKeyInput() { }

    /// <summary>A screen with its own <see cref="OnUpdate"/> calls this there.</summary>
    public void HandleInput()
    {
        if (!Visible) return;
        if (InputHandler.TakesReturn(this, ReturnKey)) OnReturn();
        else HandleKeyInput();
    }

    protected override void OnUpdate() => HandleInput();

    /// <summary>Screens with shortcuts call this first and then bind them.</summary>
    public override void SetKeyMappings()
    {
        InputHandler.IgnoreKeysTimer = KeysIgnoredAfterOpening;
        KeyInputHandler.GameModel = GameModel;
        KeyInputHandler.ClearScreenKeys();
        if (!GameModel.Server.AllowsGameplay) KeyInputHandler.ClearGeneralKeys();
        else GeneralKeys.Bind(GameModel);
    }

    /// <summary>Searches on Return, or upright as soon as the field is left, until the screen is hidden.</summary>
    protected void FollowSearch(KestroInputField field, Action search)
    {
        var typed = ScreenManager.IsPortrait ? field.EndEdited : field.Submitted;
        typed.AddListener(OnTyped);
        OnHiding(() => typed.RemoveListener(OnTyped));

        void OnTyped(string text) => search();
    }

    /// <summary>Closes this dialog as its close button does, but nothing else, whatever lies open beside it. An answer may close it only so.</summary>
    public void CloseDialog()
    {
        if (screenManager.CurrentDialog != this) return;
        screenManager.CloseCurrentDialog(callRefocus: true, isOpeningNewDialog: false);
        if (Visible) return;
        AfterCloseClickedAction?.Execute();
        OnClosePanels();
    }

    // ---- requests

    /// <summary>
    /// Sends a command from a button. Until the request has ended, in whatever way, the button is locked and the named messages are held back.
    /// </summary>
    /// <param name="ended">Gets the answer, or null where none came, if the screen has not been left since. The held messages follow it.</param>
    protected void Send(Selectable button, ACommand command, Action<Response?>? ended = null, params string[] holding)
    {
        var release = Hold(holding);
        var isStillOpen = WatchOpening();
        bool isUnderWay = button.Send(command, response =>
        {
            if (isStillOpen()) Main.Guard(this, () => ended?.Invoke(response));
            release();
        });
        if (!isUnderWay) release();
    }

    /// <summary>Tells later whether the screen has been neither left nor opened anew since.</summary>
    protected Func<bool> WatchOpening()
    {
        int opening = Opening;
        return () => Visible && opening == Opening;
    }

    /// <summary>The same for a call to the account service, or whatever else has no command of its own.</summary>
    protected void Send(Selectable button, Action command) => Send(button, new ExecuteActionAction(command));

    /// <summary>Keeps messages from the model, as while an animation leads up to a result.</summary>
    /// <returns>What hands them over. Hiding the screen does so too.</returns>
    protected Action Hold(params string[] messageTypes)
    {
        var postponed = GameModel.PostponedResponses;
        var held = new Queue<string>(messageTypes.Where(type => !postponed.IsPostponed(type)));
        foreach (string type in held) postponed.AddPostponedMessageType(type);
        if (held.Count > 0) OnHiding(Release);
        return Release;

        void Release()
        {
            while (held.TryDequeue(out string? type)) postponed.RemovePostponedMessageType(type, handlePostponedMessages: true);
        }
    }

    // ---- sound and navigation

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (!IsDialog && AutoPlayAmbientSound) PlayAmbientSound();
    }

    public void PlayAmbientSound()
    {
        // Some dungeons answer with another loop each time.
        string sound = AmbientSound;
        if (sound == "") SoundPlayer.StopAmbient();
        else SoundPlayer.LoadAndPlayAmbient($"sounds/ambient/{sound}/{sound}", AmbientVolumeFactor);
    }

    public override void UpdateNavigation()
    {
        if (IsSubscreen || PanelManager.Instance is not { } panels) return;
        var dialog = screenManager.CurrentDialog;
        bool dialogHasPlace = dialog is INavigationSectionHolder { NavigationSection: not NavigationSection.None } && dialog.Type != Type;
        if (!dialogHasPlace && panels.NavigationPanel is { } navigation) navigation.CurrentNavSection = NavigationSection;
        if (!ScreenManager.IsPortrait || (dialog != null && dialog.Type != Type) || panels.FramePanel is not { } frame) return;
        bool selecting = screenManager.CurrentScreenType == ScreenType.PlayerSelect || screenManager.CurrentDialogType == ScreenType.PlayerSelect;
        frame.NotAvailableTooltipEnabled = !selecting && GameModel.Server is { IsConnected: true, AllowsGameplay: false };
    }
}
