using System.Text;
using System.Text.RegularExpressions;

namespace KestroGames.Core.UI;

/// <summary>
/// The window of the text console: its lines, and the line to type in. In landscape it slides in from the side, upright it covers the screen.
/// </summary>
public sealed partial class ConsoleView : Component
{
    const int InputHistorySize = 30;

    /// <summary>Widths a second.</summary>
    const float SlideSpeed = 5;

    [Bound] RectTransform chatWindowTransform = null!;
    [Bound] SceneObject viewContainer = null!;
    [Bound] RichText logTextArea = null!;
    [Bound] KestroInputField inputField = null!;
    [Bound] SceneObject toggleButton = null!;
    [Bound] RectTransform arrowFlippable = null!;

    readonly List<string> inputHistory = [];
    int inputHistoryPosition;
    bool isVisible, inputFieldWasFocused;

    /// <summary>Set before the view starts.</summary>
    public ConsoleController? Console { get; set; }

    public bool IsToggleButtonVisible { set => toggleButton.Active = value; }
    public string InputText { get => inputField.Text; set => inputField.Text = value; }

    /// <summary>Units in this frame.</summary>
    public float ScrollSpeed => Width * SlideSpeed * Time.SmoothDelta;

    public bool IsVisible
    {
        get => isVisible;
        set
        {
            bool isNew = isVisible != value;
            isVisible = value;
            arrowFlippable.LocalScale = new(value ? -1 : 1, 1, 1);
            if (value) viewContainer.Active = true;
            if (ScreenManager.IsPortrait && isNew) Cover(value);
            if (value) FocusInputDelayed();
            // What was typed in a window that is gone belongs to nobody.
            else if (inputField.IsFocused) Input.Selected = null;
        }
    }

    float Width => viewContainer.Rect.Size.X;

    /// <summary>How far the window has slid in. Upright it does not slide.</summary>
    public float WidthInView => ScreenManager.IsPortrait ? 0 : -chatWindowTransform.AnchoredPosition.X;

    /// <summary>Whether the open window hides that place.</summary>
    public bool Covers(RectTransform place) => isVisible && chatWindowTransform.ContainsScreenPoint(place.ToScreen(Vector2.Zero));

    public void OnVisibilityClicked() => ToggleVisibility();

    public void ToggleVisibility()
    {
        if (isVisible) Console?.Hide();
        else Console?.Show();
    }

    /// <summary>Lets the console itself run what was typed. The chat answers through <see cref="ConsoleController.OnSubmitEvent"/> instead.</summary>
    public void RunCommand()
    {
        Console?.RunCommandString(InputText);
        InputText = "";
    }

    /// <param name="returnUsed">On desktops nothing else sends a line: an edit also ends with a click elsewhere.</param>
    public void OnSubmit(bool returnUsed)
    {
        string text = InputText;
        if (text == "" && returnUsed) FocusInputDelayed();
        if (text == "" || (!returnUsed && !DeviceInfo.IsMobile)) return;
        inputHistory.Add(text);
        if (inputHistory.Count > InputHistorySize) inputHistory.RemoveAt(0);
        inputHistoryPosition = inputHistory.Count;
        // The line is written: what it opens may take the chat's place.
        Input.Selected = null;
        Console?.OnSubmit(text);
        FocusInputDelayed();
    }

    /// <summary>Empties the input line, and leaves nothing in it to leaf back to.</summary>
    public void ForgetInput()
    {
        Console?.ClearInput();
        inputHistory.Clear();
    }

    /// <summary>On phones no keyboard pops up by itself. Whoever just pressed a key has a real one and types on.</summary>
    public void FocusInputDelayed()
    {
        if (!DeviceInfo.IsMobile || Input.UsesKeys) Run(FocusInput());
    }

    protected override void OnStart()
    {
        inputField.Submitted.AddListener(_ => OnSubmit(returnUsed: false));
        if (Console is not { } console)
        {
            Log.Error("The console must be set before its view starts.");
            return;
        }
        inputField.Changed.AddListener(console.OnInputChanged);
        console.VisibilityChanged += OnVisibilityChanged;
        console.LogChanged += OnLogChanged;
        console.OnSetInputEvent += OnSetInput;
        OnLogChanged(console.Log);
    }

    protected override void OnDestroyed()
    {
        if (Console is not { } console) return;
        console.VisibilityChanged -= OnVisibilityChanged;
        console.LogChanged -= OnLogChanged;
        console.OnSetInputEvent -= OnSetInput;
    }

    protected override void OnUpdate()
    {
        if (!ScreenManager.IsPortrait) Slide();
        if (!isVisible) return;
        // A phone's own keyboard ends the edit, which sends the line already.
        if (inputFieldWasFocused && !DeviceInfo.IsMobile && Input.WentDown(Key.Return) && !Input.Held(Key.LeftAlt) && !Input.Held(Key.RightAlt))
            OnSubmit(returnUsed: true);
        if (inputFieldWasFocused && inputHistory.Count > 0) LeafThroughHistory();
        inputFieldWasFocused = inputField.IsFocused;
    }

    void LeafThroughHistory()
    {
        if (Input.WentDown(Key.Up)) inputHistoryPosition = inputHistoryPosition > 0 ? inputHistoryPosition - 1 : inputHistory.Count - 1;
        else if (Input.WentDown(Key.Down)) inputHistoryPosition = inputHistoryPosition + 1 < inputHistory.Count ? inputHistoryPosition + 1 : 0;
        else return;
        InputText = inputHistory[inputHistoryPosition];
        FocusInputDelayed();
    }

    void Slide()
    {
        float x = chatWindowTransform.AnchoredPosition.X, goal = isVisible ? -Width : 0;
        if (x == goal)
        {
            if (!isVisible && viewContainer.Active) viewContainer.Active = false;
            return;
        }
        x = isVisible ? Math.Max(goal, x - ScrollSpeed) : Math.Min(goal, x + ScrollSpeed);
        chatWindowTransform.AnchoredPosition = new(x, chatWindowTransform.AnchoredPosition.Y);
    }

    /// <summary>Upright the window lies over the whole screen; the town stops moving below it.</summary>
    void Cover(bool cover)
    {
        chatWindowTransform.Object.Active = cover;
        if (ScreenManager.Instance?.CurrentScreen is not { Type: ScreenType.Town } town) return;
        if (cover) town.OnUnfocusScreen();
        else town.OnRefocusScreen();
    }

    void OnVisibilityChanged(bool visible) => IsVisible = visible;
    void OnSetInput(string text) => FocusInputDelayed();
    void OnLogChanged(string[]? log) => logTextArea.Markup = log == null ? "" : string.Join('\n', log.Select(ReadCodePoints));

    IEnumerable<Wait> FocusInput()
    {
        yield return Wait.FrameEnd;
        inputField.FocusInstantly();
    }

    /// <summary>Turns "\U0001F600" into what it means. Plain letters and signs stay as written: players' texts must not become markup this way.</summary>
    static string ReadCodePoints(string line) => CodePoint().Replace(line, written =>
    {
        uint number = uint.Parse(written.ValueSpan[2..], NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        return Rune.TryCreate(number, out var character) && !character.IsAscii ? character.ToString() : written.Value;
    });

    [GeneratedRegex(@"\\U[0-9A-Fa-f]{8}")]
    private static partial Regex CodePoint();
}
