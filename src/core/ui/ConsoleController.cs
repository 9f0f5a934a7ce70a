namespace KestroGames.Core.UI;

/// <summary>The text console behind the chat: its lines, whether it is shown, and what its input line reports.</summary>
public sealed class ConsoleController
{
    const int ScrollbackSize = 150;

    readonly Queue<string> scrollback = new();
    bool hasUnreadMessage;

    public ConsoleController() => Instance = this;

    public static ConsoleController? Instance { get; private set; }

    /// <summary>The lines, oldest first.</summary>
    public string[] Log { get; private set; } = [];

    public bool IsShown { get; private set; }

    /// <summary>What stands in the input line.</summary>
    public string Input { get; private set; } = "";

    public bool HasUnreadMessage
    {
        get => !IsShown && hasUnreadMessage;
        set => hasUnreadMessage = value;
    }

    /// <summary>Null after a clear.</summary>
    public event Action<string[]?>? LogChanged;
    public event Action<bool>? VisibilityChanged;
    public event Action<string>? OnSubmitEvent;
    public event Action<string>? OnInputChangedEvent;
    public event Action? OnClearInputEvent;
    public event Action<string>? OnSetInputEvent;
    public event Action? OnChatOpenedEvent;

    public void Show()
    {
        IsShown = true;
        hasUnreadMessage = false;
        VisibilityChanged?.Invoke(true);
        OnChatOpenedEvent?.Invoke();
    }

    public void Hide()
    {
        IsShown = false;
        VisibilityChanged?.Invoke(false);
    }

    public void AppendLogLine(string line)
    {
        while (scrollback.Count >= ScrollbackSize) scrollback.Dequeue();
        scrollback.Enqueue(line);
        Log = scrollback.ToArray();
        LogChanged?.Invoke(Log);
    }

    public void Clear()
    {
        scrollback.Clear();
        LogChanged?.Invoke(null);
    }

    public void OnSubmit(string text) => OnSubmitEvent?.Invoke(text);

    public void OnInputChanged(string text)
    {
        Input = text;
        OnInputChangedEvent?.Invoke(text);
    }

    public void OnChatOpened() => OnChatOpenedEvent?.Invoke();

    public void ClearInput()
    {
        Input = "";
        OnClearInputEvent?.Invoke();
    }

    public void SetInput(string text)
    {
        Input = text;
        OnSetInputEvent?.Invoke(text);
    }

    public void SubscribeToChatOpened(Action handler) => OnChatOpenedEvent += handler;
    public void UnsubscribeToChatOpened(Action handler) => OnChatOpenedEvent -= handler;

    static void Forget() => Instance = null;
}
