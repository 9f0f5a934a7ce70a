/*
 * Connects the chat model and the event bus with a text console. Incoming lines are formatted,
 * appended to the console and, depending on the settings, marked unread or announced by a sound.
 * Typed input runs through OnInputChanged, which suggests a known name after "@", and OnSubmit,
 * which either completes that name or hands the line to a command. Console and View must be set
 * before events are registered, and each register method has its counterpart that removes the same
 * handlers.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>Makes the text console the guild's chat, with whispers: writes what arrives, and passes on what the player types.</summary>
public sealed class ChatPanel : APanel
{
    const int ShortestCompleted = 3;

    [Bound] RichText autoCompleteText = null!;
    [Bound] KestroInputField inputField = null!;

    /// <summary>Loaded at the start.</summary>
    public static AudioClip? ChatSound { get; set; }

    public ConsoleController Console { get; set; } = null!;
    public ConsoleView View { get; set; } = null!;

    /// <summary>The name that the player may mean, with its "@".</summary>
    string Suggestion
    {
        get => autoCompleteText.Markup;
        set => autoCompleteText.Markup = value;
    }

    // ---- what the panel follows

    public void RegisterInputEvents()
    {
        Console.OnClearInputEvent += OnClearInput;
        Console.OnSetInputEvent += OnSetInput;
    }

    public void UnregisterInputEvents()
    {
        Console.OnClearInputEvent -= OnClearInput;
        Console.OnSetInputEvent -= OnSetInput;
    }

    public override void RegisterEvents()
    {
        EventBus.Instance.OnChatMessagesReceivedEvent += OnMessagesReceived;
        EventBus.Instance.OnPlayerSwitchedEvent += OnPlayerChanged;
        EventBus.Instance.OnWhisperMessageEvent += OnWhisperMessage;
    }

    public override void UnregisterEvents()
    {
        EventBus.Instance.OnChatMessagesReceivedEvent -= OnMessagesReceived;
        EventBus.Instance.OnPlayerSwitchedEvent -= OnPlayerChanged;
        EventBus.Instance.OnWhisperMessageEvent -= OnWhisperMessage;
    }

    public override void OnNavigationEnabled(bool enabled, bool allowed) => View.IsToggleButtonVisible = allowed;

    /// <summary>The chat's own button in the menu also puts it away.</summary>
    public void OpenChat()
    {
        if (View.IsVisible) Console.Hide();
        else new OpenChatCommand().Execute();
    }

    void OnPlayerChanged(Player? player)
    {
        Suggestion = "";
        View.IsToggleButtonVisible = GameModel.Server.AllowsGameplay;
        // With a guild of his own the player keeps the lines that are there; the rest is for
        // players without a guild and for no player at all.
        if (player != null && GameModel.Guilds.HasOwnGuild) return;
        Console.Clear();
        if (player == null)
        {
            // The next hero would say it under his own name.
            View.ForgetInput();
            Console.Hide();
            return;
        }
        Console.AppendLogLine(LocaProvider.Localize("error_no_guild_chat"));
        // Without a guild the chat still carries whispers, so those that were held back are
        // handled now, after the console has been cleared.
        GameModel.PostponedResponses.RemovePostponedMessageType(GameEntry.Whispers, handlePostponedMessages: true);
    }

    // ---- what arrives

    /// <summary>The newest line comes first in the history, and last in the chat.</summary>
    void OnMessagesReceived(bool isInitialChatHistory, int newChatLines)
    {
        bool any = false;
        // With a history of c, b, a and two new lines, Take yields c, b and Reverse writes b
        // before c.
        foreach (string line in GameModel.Chat.ChatHistory.Take(newChatLines).Reverse())
        {
            if (line == "") continue;
            // A leading "#" marks guild news, which counts as unread only at the wider alert
            // level.
            bool isNews = line.StartsWith('#');
            if (isNews) AddSpecialLine(line);
            else AddChatLine(line);
            any = true;
            if (!isInitialChatHistory) MarkUnread(isNews ? ChatAlertLevel.AllMessages : ChatAlertLevel.ChatMessages);
        }
        // One sound for the whole batch, and none for the history loaded at the start or for a
        // batch of empty lines.
        if (any && !isInitialChatHistory) PlaySound();
    }

    void OnWhisperMessage(string timeStamp, string playerName, string messageContent)
    {
        // Without a time stamp the content is a special line, not a whisper: it is written like
        // guild news and makes no sound.
        if (timeStamp == "")
        {
            AddSpecialLine(messageContent);
            MarkUnread(ChatAlertLevel.AllMessages);
            return;
        }
        Console.AppendLogLine(ChatText.Whisper(timeStamp, playerName, messageContent));
        PlaySound();
    }

    public void AddChatLine(string msg)
    {
        // A line that cannot be split into time, sender and text is still shown, but adds no name
        // for completion.
        if (!ChatResponseHandler.SplitChatMessage(msg, out string time, out string sender, out string text))
        {
            Console.AppendLogLine(ChatText.Readable(msg));
            return;
        }
        GameModel.Chat.AddAutoCompleteName(sender);
        Console.AppendLogLine(ChatText.GuildLine(time, sender, text));
    }

    public void AddSpecialLine(string msg)
    {
        // News that GuildNews cannot write, for which it returns null, appears in its raw form.
        if (msg != "") Console.AppendLogLine(GuildNews.Write(msg, GameModel.Server) ?? msg);
    }

    void MarkUnread(ChatAlertLevel least)
    {
        // The comparison relies on the order of the alert levels: a setting covers its own level
        // and the lower ones.
        if (!View.IsVisible && GameModel.Settings.ChatAlertSettings >= least) Console.HasUnreadMessage = true;
    }

    void PlaySound()
    {
        if (GameModel.Settings.ChatSound && ChatSound != null) SoundPlayer.PlaySingleInstance(ChatSound);
    }

    // ---- what the player types

    public void OnInputChanged(string input)
    {
        string? name = null;
        if (IsNameOnly(input) && input.Length >= ShortestCompleted)
        {
            // The name is compared without its "@" and with its spaces decoded, since the input
            // holds them in encoded form.
            string typed = ChatText.DecodeSpaces(input[1..]).ToLowerInvariant();
            // If several names fit, the one latest in the list wins.
            name = GameModel.Chat.ChatAutoCompleteNames.LastOrDefault(known => known.HasPrefix(typed));
        }
        // Spaces are encoded because a plain one would end the name for IsNameOnly.
        Suggestion = name == null ? "" : "@" + ChatText.EncodeSpaces(name);
    }

    /// <summary>With a name suggested, the first Return only completes it.</summary>
    public void OnSubmit(string input)
    {
        // The space added at the end makes IsNameOnly false, so the next Return sends the line.
        if (IsNameOnly(input) && Suggestion != "") Console.SetInput(Suggestion + " ");
        else new HandleChatInputCommand(input).Execute();
    }

    void OnClearInput() => SetLine("");

    void OnSetInput(string input)
    {
        SetLine(input);
        inputField.MoveCaretToEnd();
    }

    void SetLine(string text)
    {
        inputField.Text = text;
        // Cleared after the text is set, so that no suggestion for the earlier input remains to be
        // completed by Return.
        Suggestion = "";
    }

    static bool IsNameOnly(string input) => input.StartsWith('@') && !input.Contains(' ');

    static void Forget() => ChatSound = null;
}
