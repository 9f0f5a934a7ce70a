namespace KestroGames.Varnquist.View.Panels;

/// <summary>
/// Leads a new player through a feature in small steps. It lies over everything, lifts a copy of the element to press out of the shade
/// and lets nothing else be pressed.
/// </summary>
public sealed class FtaPanel : APanel
{
    /// <summary>Seconds in which nobody can have read the first words.</summary>
    const double SurpriseSeconds = 0.5;

    /// <summary>Seconds without a word in the chat, and then without the chat, before the panel comes.</summary>
    const double QuietSeconds = 0.5;

    [Bound] CanvasGroup canvasGroup = null!;
    [Bound] SceneObject shade = null!;
    [Bound] RectTransform highlightContainer = null!;
    [Bound] FtaSpeaker speaker = null!;
    [Bound] FtaPointer pointer = null!;
    [Bound] FtaClickArea clickArea = null!;
    [Bound] ContinueHint continueHint = null!;

    FtaConfig? currentConfig;
    Tween? delayedContinue;
    double openedAt, chattedAt;
    bool waitsForChat;

    public static FtaPanel? Instance => PanelManager.Instance?.Panel<FtaPanel>();
    public static ContentIdentifier[] PreloadList => [ContentIdentifierHelper.GetIdentifier(typeof(FtaSprites))];

    public FtaPanelProperties? Properties { get; set; }
    public FtaType FtaType => Properties?.FtaType ?? FtaType.None;
    public int StepIndex { get; private set; }
    public FtaStep? CurrentStep => currentConfig?.Steps.ElementAtOrDefault(StepIndex);

    /// <summary>The element to press, if the step has one.</summary>
    public SceneObject? CurrentClickable { get; private set; }

    /// <summary>What the speaker only shows, if the step shows anything.</summary>
    public SceneObject? CurrentHighlight { get; private set; }

    /// <summary>Stays on its step, unseen, while the player looks at what he has opened.</summary>
    public bool Hidden { get; private set; }

    public bool IsShown => Object.Active && !Hidden;

    /// <summary>A tap was still meant for what the panel now covers, such as a fight that ended.</summary>
    public bool HasJustOpened => Time.Real - openedAt < SurpriseSeconds;

    /// <summary>The panel would cover the line that the player writes, and beside the chat the elements have another place.</summary>
    static bool IsChatOpen => PanelManager.Instance?.ChatPanel?.View is { } chat && (chat.IsVisible || chat.WidthInView > 0);

    /// <summary>Something that the step is not about wants an answer, such as an error.</summary>
    bool IsInterrupted => !Hidden && ScreenManager.Instance?.CurrentDialogType != CurrentStep?.Dialog;

    public static void CloseIfOpen()
    {
        if (Instance is { Object.Active: true } panel) panel.ClosePanel();
    }

    public override void OpenPanel()
    {
        currentConfig = FtaTutorialConfigList.GetConfig(FtaType);
        StepIndex = Properties?.StepIndex ?? 0;
        if (CurrentStep == null)
        {
            Log.Error($"{FtaType}-Tutorial has to be aborted: "
                + (currentConfig == null ? "Config does not exist." : $"Step-Index {StepIndex} is out of bounds."));
            ClosePanel();
            return;
        }
        Object.Active = true;
        openedAt = Time.Real;
        CleanUp();
        ShowCurrentStep();
    }

    public override void ClosePanel()
    {
        CleanUp();
        Object.Active = false;
    }

    protected override void OnEnabled() => ScreenManager.Instance?.ScreenClosing += OnScreenClosing;

    protected override void OnDisabled()
    {
        ScreenManager.Instance?.ScreenClosing -= OnScreenClosing;
        InputHandler.BlockKeyInputs = false;
    }

    protected override void OnLateUpdate()
    {
        if (waitsForChat) AwaitChat();
        else if (IsInterrupted && CurrentStep is not { Dialog: ScreenType.None }) ClosePanel();
        else UpdateVisibility();
    }

    /// <summary>Wide the chat may stand open for hours, and makes way once nobody writes in it.</summary>
    void AwaitChat()
    {
        if (KestroInputField.ActiveInputField != null || (ScreenManager.IsPortrait && IsChatOpen)) chattedAt = Time.Real;
        // The player may just have decided what the step is about.
        if (Time.Real - chattedAt < QuietSeconds || ARequest.Requests.Any(request => request is not PollRequest)) return;
        if (IsChatOpen)
        {
            ConsoleController.Instance?.Hide();
            chattedAt = Time.Real;
            return;
        }
        openedAt = Time.Real;
        ShowCurrentStep();
    }

    /// <summary>Keys work where the panel is out of sight: Escape must close what the player has opened.</summary>
    void UpdateVisibility()
    {
        bool isSeen = !Hidden && !IsInterrupted;
        canvasGroup.Alpha = isSeen ? 1 : 0;
        canvasGroup.BlocksPointer = InputHandler.BlockKeyInputs = isSeen;
    }

    // ---- a step

    void ShowCurrentStep()
    {
        Hidden = waitsForChat = IsChatOpen;
        if (waitsForChat)
        {
            UpdateVisibility();
            return;
        }
        if (CurrentStep is not { } step || !TryLift(step))
        {
            ClosePanel();
            return;
        }
        var positions = step.GetPositions(ScreenManager.IsPortrait);
        shade.Active = step.Dialog == ScreenType.None && highlightContainer.Children.Count > 0;
        speaker.Show(step, positions.BrannockOffset, text => FtaHelper.SetValues(FtaType, StepIndex, text), waitsForTap: CurrentClickable == null);
        clickArea.Setup(CurrentClickable?.Rect ?? Rect);
        if (CurrentClickable != null) pointer.PointAt(clickArea.Rect, positions);
        else
        {
            continueHint.RectTransform.AnchoredPosition = positions.ContinueHintOffset;
            continueHint.StartAnimation();
        }
        UpdateVisibility();
    }

    /// <summary>False when the element to press is not there.</summary>
    bool TryLift(FtaStep step)
    {
        string clickable = step.GetClickableTag(ScreenManager.IsPortrait);
        if (step.HighlightedTag != "" && step.HighlightedTag != clickable) CurrentHighlight = Lift(step.HighlightedTag);
        if (clickable == "") return true;
        CurrentClickable = Lift(clickable);
        return CurrentClickable != null;
    }

    /// <summary>Puts a copy of an element over the shade, and returns the element itself.</summary>
    SceneObject? Lift(string tag)
    {
        if (FindTagged(ScreenManager.ScreenContainer, tag) is not { } source)
        {
            Log.Warning($"{FtaType}-Tutorial cannot highlight element: No element with tag {tag} found.");
            return null;
        }
        Layout.RebuildAll();
        var copy = Templates.Instantiate(source, source.Rect.Parent);
        // Some screens enlarge their picture to fill a higher window.
        float scale = WidthOnScreen(source.Rect.Parent!) / WidthOnScreen(highlightContainer);
        copy.Rect.SetParent(highlightContainer);
        copy.Rect.LocalScale *= new Vector3(scale, scale, 1);
        foreach (var (original, copied) in source.GetAllBelow<LocaText>().Zip(copy.GetAllBelow<LocaText>()))
        {
            copied.TextID = "";
            copied.Text = original.Text;
        }
        return source;

        static float WidthOnScreen(RectTransform rect) => Vector2.Distance(rect.ToScreen(Vector2.Zero), rect.ToScreen(Vector2.UnitX));
    }

    static SceneObject? FindTagged(RectTransform parent, string tag) => parent.Children.Where(child => child.Object.Active)
        .Select(child => child.Object.Tag == tag ? child.Object : FindTagged(child, tag)).FirstOrDefault(found => found != null);

    void CleanUp()
    {
        foreach (var copy in highlightContainer.Children.ToArray()) copy.Object.Destroy();
        CurrentClickable = CurrentHighlight = null;
        delayedContinue?.Kill();
        delayedContinue = null;
        pointer.Object.Active = false;
        continueHint.Pause();
    }

    // ---- going on

    /// <summary>After a tap, a press on the element, or word from a screen.</summary>
    public void OnContinueInteraction()
    {
        if (!Object.Active || delayedContinue != null || CurrentStep is not { } step) return;
        if (step.ContinueDelay > 0) delayedContinue = Tween.Delayed(step.ContinueDelay, Continue);
        else Continue();
    }

    void Continue()
    {
        CleanUp();
        switch (CurrentStep?.ContinueAction)
        {
            case FtaContinueActions.Hide or FtaContinueActions.HideContinueOnCloseDialog when !Hidden:
                Hidden = true;
                UpdateVisibility();
                break;
            case FtaContinueActions.Close:
                ClosePanel();
                break;
            default:
                StepIndex++;
                ShowCurrentStep();
                break;
        }
    }

    void OnScreenClosing(ScreenType type, bool isDialog)
    {
        if (!isDialog)
        {
            if (!clickArea.CurrentlyClicked) ClosePanel();
        }
        else if (CurrentStep is { } step && !waitsForChat && ScreenManager.Instance is { IsOpening: false }
            && (step.ContinueOnCloseDialog || (Hidden && step.ContinueAction == FtaContinueActions.HideContinueOnCloseDialog))) Continue();
    }
}
