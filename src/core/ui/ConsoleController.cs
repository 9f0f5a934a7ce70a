namespace KestroGames.Core.UI;

/// <summary>The text console behind the chat: its lines, whether it is shown, and what its input line reports.
/// It can run commands of its own, but the game answers everything that is typed in the chat.</summary>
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

    /// <summary>What arrives while the console is shown has been read.</summary>
    public bool HasUnreadMessage
    {
        get => !IsShown && hasUnreadMessage;
        set => hasUnreadMessage = value && !IsShown;
    }

    /// <summary>By their word in lower case.</summary>
    public Dictionary<string, CommandRegistration> Commands { get; } = [];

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

    // ---- lines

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

    // ---- the input line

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

    // ---- commands

    public void RunCommandString(string commandString)
    {
        string shown = RichText.Escape(commandString);
        AppendLogLine("$ " + shown);
        if (ParseArguments(commandString) is not [var word, .. var args])
        {
            AppendLogLine($"Unable to process command '{shown}'");
            return;
        }
        RunCommand(word, args);
    }

    public void RunCommand(string command, string[] args)
    {
        string shown = RichText.Escape(command);
        if (!Commands.TryGetValue(command.ToLowerInvariant(), out var registration)) AppendLogLine($"Unknown command '{shown}', type 'help' for list.");
        else if (registration.Handler is { } handle) handle(args);
        else AppendLogLine($"Unable to process command '{shown}', handler was null.");
    }

    /// <summary>Words, divided by blanks. What stands in quotes is one word, and so is all that follows a quote that never ends.</summary>
    public static string[] ParseArguments(string commandString) =>
        string.Concat(commandString.Split('"').Select((part, i) => i % 2 == 0 ? part.Replace(' ', '\n') : part))
            .Split('\n', StringSplitOptions.RemoveEmptyEntries);

    static void Forget() => Instance = null;
}
