namespace KestroGames.Core.UI;

/// <summary>Holds exactly one current screen and at most one current dialog, and opens and closes them.</summary>
public sealed class ScreenManager : Component
{
    static ScreenManager? instance;

    [Bound] CanvasGroup? mainScreenCanvasGroup;
    [Bound] RectTransform screenContainer = null!;
    [Bound] CanvasGroup? fadeOverBlackCanvas;
    [Bound] CanvasGroup? uiCanvasGroup;
    [Bound] CanvasGroup? tooltipCanvasGroup;
    [Bound] Image? brightnessOverlay;
    [Bound] VideoPlayerUI? videoPlayerUI;
    [Bound] ServerStartOverlay? serverStartOverlay;

    readonly ScreenPool screenPool = new();
    ScreenType openingScreen;
    bool isLoading;

    /// <summary>None outside the game scene.</summary>
    public static ScreenManager? Instance => instance.Alive();

    /// <summary>Layout of the whole client; set before anything opens.</summary>
    public static ScreenManagerMode Mode { get; set; }
    public static bool IsPortrait => Mode == ScreenManagerMode.Portrait;
    public static bool IsLandscape => Mode == ScreenManagerMode.Landscape;
    public static RectTransform ScreenContainer => Instance!.screenContainer;
    public static ScreenPool ScreenPool => Instance!.screenPool;

    /// <summary>Source of every screen's model.</summary>
    public static Func<IGameModel?>? GetModelFunc { get; set; }
    /// <summary>Closes menus before every open.</summary>
    public static Action? CleanupAction { get; set; }
    /// <summary>What the close button of every screen runs.</summary>
    public static Action? CloseAction { get; set; }

    public VideoPlayerUI? VideoPlayerUI => videoPlayerUI;
    public ServerStartOverlay? ServerStartOverlay => serverStartOverlay;

    public AScreen? CurrentScreen { get; private set; }
    public AScreen? PreviousScreen { get; private set; }
    public AScreen? CurrentDialog { get; private set; }
    public AScreen? PreviousDialog { get; private set; }
    public ScreenType CurrentScreenType => CurrentScreen?.Type ?? ScreenType.None;
    public ScreenType PreviousScreenType => PreviousScreen?.Type ?? ScreenType.None;
    public ScreenType CurrentDialogType => CurrentDialog?.Type ?? ScreenType.None;
    public ScreenType PreviousDialogType => PreviousDialog?.Type ?? ScreenType.None;

    /// <summary>Popups that wait, the next one first.</summary>
    public List<PopupQueueEntry> PopupQueue { get; } = [];

    public ScreenTransitionManager Transition { get; private set; } = null!;

    /// <summary>The type of the screen that closes, and whether it was a dialog.</summary>
    public event Action<ScreenType, bool>? ScreenClosing;

    /// <summary>An open call is under way.</summary>
    public bool IsOpening => openingScreen != ScreenType.None;
    public ScreenType OpeningScreen => openingScreen;

    /// <summary>A screen or dialog waits for its data or assets. Until it is there, a second click must not hit what lies below.</summary>
    public bool IsLoading
    {
        get => isLoading;
        internal set
        {
            isLoading = value;
            if (mainScreenCanvasGroup != null) mainScreenCanvasGroup.BlocksPointer = !value;
        }
    }

    /// <summary>1 is the full picture.</summary>
    public float Brightness
    {
        get => 1 - (brightnessOverlay?.Color.A ?? 0);
        set
        {
            if (brightnessOverlay == null) return;
            brightnessOverlay.SetAlpha(1 - value);
            brightnessOverlay.Object.Active = value < 1;
        }
    }

    protected override void OnWake()
    {
        instance = this;
        Transition = new(fadeOverBlackCanvas);
    }

    protected override void OnUpdate() => Transition.Step();

    // ---- screens

    public AScreen<T>? OpenScreen<T>(ScreenType type, T properties, bool hideChat = true, ScreenPosition position = ScreenPosition.Default)
        where T : class, IScreenProperties
    {
        if (IsPortrait) position = AScreen.GetPortraitScreenPosition(position);
        Cleanup(hideChat, stopVoice: true);
        return Opening(type, () =>
        {
            if (LastSeenScreen is { } seen && seen.Type != type && !SurvivesScreenChange(CurrentDialog))
                CloseCurrentDialog(callRefocus: false, isOpeningNewDialog: true);
            // Asked again: the dialog may have led to another screen as it closed.
            var left = CurrentScreen;
            PreviousScreen = LastSeenScreen;
            if (PreviousScreen?.Type == type) PreviousScreen.CloseSubscreens();
            var screen = (PreviousScreen?.Type == type ? PreviousScreen : screenPool.GetScreen(type, screenContainer, position)) as AScreen<T>;
            if (screen == null)
            {
                Log.Error($"Could not open screen of type {type}");
                return null;
            }
            ScreenHelper.PrepareScreen(screen);
            if (!screen.CanOpen) return screen;
            IsLoading = true;
            if (left != null && left != screen) ScreenHelper.Abandon(left);
            ScreenHelper.UnfocusScreen(left);
            CurrentScreen = screen;
            screen.Take(properties);
            screen.PopupType = PopupType.None;
            screen.IsSubscreen = false;
            ScreenHelper.SetUpScreen(screen, position);
            return screen;
        });
    }

    /// <summary>A screen that still waits for its data was never seen: the one before it is what the player leaves.</summary>
    AScreen? LastSeenScreen => CurrentScreen is { Visible: false } && PreviousScreen is { Visible: true } ? PreviousScreen : CurrentScreen;

    public void CloseCurrentScreen()
    {
        if (CurrentScreen is not { CanClose: true } screen) return;
        IsLoading = false;
        ScreenHelper.CloseScreen(screen);
        if (CurrentScreen == screen) CurrentScreen = null;
    }

    /// <summary>The current screen when it has that type, else, if asked, its subscreen of that type.</summary>
    public T? GetScreen<T>(ScreenType type, bool searchInSubscreens = false) where T : class =>
        CurrentScreenType == type ? CurrentScreen as T : searchInSubscreens ? CurrentScreen?.GetSubScreen<T>(type) : null;

    public bool IsOpen(ScreenType type) => CurrentScreen?.Type == type || CurrentDialog?.Type == type;

    static bool SurvivesScreenChange(AScreen? dialog) =>
        dialog is null or { PopupType: PopupType.Queueable } or { Type: ScreenType.FeatureUnlock or ScreenType.LevelUp or ScreenType.Reward };

    // ---- dialogs

    public AScreen<T>? OpenDialog<T>(ScreenType type, T properties, PopupType popupType, bool hideChat = true, bool stopVoice = true)
        where T : class, IScreenProperties => Opening(type, () =>
    {
        PreviousDialog = CurrentDialog;
        Cleanup(hideChat, stopVoice);
        var dialog = GetDialogue(type, properties);
        if (dialog == null)
        {
            Log.Error($"Could not open dialog of type {type}");
            return null;
        }
        if (PreviousDialog == dialog) dialog.OnReplaced();
        else if (PreviousDialog != null) CloseCurrentDialog(callRefocus: true, isOpeningNewDialog: true);
        ScreenHelper.PrepareScreen(dialog);
        if (!dialog.CanOpen) return dialog;
        IsLoading = true;
        ScreenHelper.UnfocusScreen(PreviousDialog);
        ScreenHelper.UnfocusScreen(CurrentScreen);
        CurrentDialog = dialog;
        dialog.Take(properties);
        dialog.IsSubscreen = false;
        dialog.PopupType = popupType;
        ScreenHelper.SetUpScreen(dialog, ScreenPosition.Default);
        return dialog;
    });

    /// <summary>Opens a dialog now or, if it is queueable, when its turn comes; then the result is none.</summary>
    public AScreen<T>? OpenOrQueueDialog<T>(ScreenType dialogType, T properties, PopupType popupType, bool hideChat = true, bool stopVoice = true)
        where T : class, IScreenProperties
    {
        if (popupType == PopupType.None)
        {
            Log.Warning($"PopupType of a dialog should never be {PopupType.None}. PopupType for {dialogType} will be converted to {PopupType.Automatic}");
            popupType = PopupType.Automatic;
        }
        if (popupType != PopupType.Queueable) return OpenDialog(dialogType, properties, popupType, hideChat, stopVoice);
        PopupQueue.Add(new(dialogType, popupType, () =>
            OpenDialog(dialogType, properties, popupType, hideChat, stopVoice) is { } dialog && CurrentDialog == dialog));
        TryOpenNextPopup(false);
        return null;
    }

    /// <summary>The instance that a dialog of that type would use. One that must stay open keeps its own, and the other lies over it.</summary>
    public AScreen<T>? GetDialogue<T>(ScreenType type, T properties) where T : class, IScreenProperties
    {
        if (PreviousDialogType == type && PreviousDialog is not { Visible: true, CanClose: false }) return PreviousDialog as AScreen<T>;
        // One that was about something else may still await an answer, which must not meet this one.
        while (screenPool.FindScreen(type, ScreenPosition.Default) is AScreen<T> { IsDialog: true } closed && !Equals(closed.Properties, properties))
            screenPool.RemoveScreen(closed);
        return screenPool.GetScreen(type, screenContainer, ScreenPosition.Default) as AScreen<T>;
    }

    public void CloseCurrentDialog(bool callRefocus, bool isOpeningNewDialog)
    {
        if (CurrentDialog is not { CanClose: true } dialog) return;
        if (dialog.StopVoiceOnClose) SoundPlayer.StopVoice();
        if (dialog.PopupType == PopupType.Queueable && !isOpeningNewDialog && PopupQueue.Count > 0) PopupQueue.RemoveAt(0);
        // What a dialog does as it closes may open something else, which must find it gone, or it would close it once more.
        PreviousDialog = dialog;
        IsLoading = false;
        CurrentDialog = null;
        var covered = CurrentScreen;
        ScreenHelper.CloseScreen(dialog);
        if (CurrentDialog != null) return;
        if (FindOpenDialog() is { } other)
        {
            CurrentDialog = other;
            other.OnRefocusScreen();
            return;
        }
        if (isOpeningNewDialog || IsOpening || CurrentScreen != covered || dialog.AfterCloseClickedAction != null || TryOpenNextPopup(false)) return;
        if (callRefocus) ScreenHelper.RefocusScreen(CurrentScreen);
    }

    AScreen? FindOpenDialog() =>
        screenContainer.Children.Select(c => c.Object.Get<AScreen>()).FirstOrDefault(s => s is { Visible: true, IsDialog: true });

    /// <summary>A dialog became visible without being the current one.</summary>
    internal void BecomeCurrentDialog(AScreen dialog)
    {
        if (CurrentDialog == dialog) return;
        if (CurrentDialog is { } other)
        {
            Log.Error($"Inconsistent dialog state. Trying to open {dialog.Type} but {other.Type} is already opened!");
            other.Visible = false;
        }
        CurrentDialog = dialog;
    }

    // ---- the queue

    /// <summary>Starts the next waiting popup if the situation allows one. One that refuses to open is dropped.</summary>
    /// <param name="overrideScreenPreference">Also over a screen that wants no popups.</param>
    public bool TryOpenNextPopup(bool overrideScreenPreference)
    {
        while (PopupQueue.Count > 0 && CanOpenQueueablePopup(overrideScreenPreference))
        {
            var next = PopupQueue[0];
            if (next.Show()) return true;
            PopupQueue.Remove(next);
        }
        return false;
    }

    public bool CanOpenQueueablePopup(bool hasScreenPermission) =>
        CurrentDialog is null or { PopupType: PopupType.UserTriggered }
        && CurrentScreen != null
        && (hasScreenPermission || CurrentScreen.AllowsShowingQueuedPopups);

    // ---- everything else

    /// <summary>What must be gone before something opens.</summary>
    public void Cleanup(bool hideChat, bool stopVoice)
    {
        // Nobody is cut off in the middle of a word, or the rest of it would act as shortcuts. Upright the new lies below the chat, and waits for him.
        if (hideChat && KestroInputField.ActiveInputField == null) ConsoleController.Instance?.Hide();
        if (stopVoice) SoundPlayer.StopVoice();
        foreach (var dragged in (screenContainer.Parent?.Children ?? []).Where(c => c.Object.Name == "dragAndDropGO").ToArray())
            dragged.Object.Destroy();
        CleanupAction?.Invoke();
    }

    /// <summary>After a change of the language. Rows of lists get their texts from whoever fills them.</summary>
    public void Localize()
    {
        foreach (var screen in screenPool.InstantiatedScreens.Where(s => s.Visible).ToArray())
        {
            screen.Localize();
            foreach (var list in screen.Object.GetAllBelow<KestroScrollList>()) list.ForceUpdateList();
        }
    }

    public void PlayerLogout()
    {
        foreach (var screen in screenPool.InstantiatedScreens.ToArray()) screen.OnPlayerLogout();
        PopupQueue.Clear();
    }

    public void UnregisterScreenManager() => screenPool.Clear();

    /// <summary>Runs an action after some seconds of real time.</summary>
    public void DoDelayed(float delay, Action action)
    {
        Run(Steps());
        IEnumerable<Wait> Steps()
        {
            yield return Wait.RealSeconds(delay);
            action();
        }
    }

    public void OnScreenClosing(ScreenType type, bool isDialog) => ScreenClosing?.Invoke(type, isDialog);

    /// <summary>Hides or shows everything, for videos.</summary>
    public void SetCanvasGroupsAlpha(float value)
    {
        foreach (var group in new[] { mainScreenCanvasGroup, uiCanvasGroup, tooltipCanvasGroup })
            if (group != null) group.Alpha = value;
    }

    AScreen<T>? Opening<T>(ScreenType type, Func<AScreen<T>?> open) where T : class, IScreenProperties
    {
        var outer = openingScreen;
        openingScreen = type;
        try
        {
            return open();
        }
        finally
        {
            openingScreen = outer;
        }
    }

    static void Forget()
    {
        instance = null;
        Mode = ScreenManagerMode.Default;
        GetModelFunc = null;
        CleanupAction = null;
        CloseAction = null;
    }
}
