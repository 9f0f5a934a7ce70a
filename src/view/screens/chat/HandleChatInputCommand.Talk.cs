/*
 * Holds the chat commands for talking: help, guild messages, whispers, friends, emotes and the
 * console itself. Whispers and guild messages are also reached without a command, from DoExecute,
 * which ignores their result; that is why both clear the input line themselves. The other words
 * leave the clearing to TryHandleCommand, by returning true.
 */
namespace KestroGames.Varnquist.View.UIActions;

partial class HandleChatInputCommand
{
    /// <summary>
    /// Endings of text ids, not a list of commands: each is appended to "chat_command_help_" and
    /// localized.
    /// </summary>
    static readonly string[] help = ["gold", "mushrooms", "me", "friend", "unfriend", "ignore", "unignore", "pm", "emotes"];

    static readonly string[] advancedHelp =
    [
        "/clear - clear chat history", "/pid - quickly show player id", "/gid - quickly show guild id", "/coa [\"coa string\"] - get / set coat of arms",
        "/ver - display version info", "/redgreen [1|0] - red/green accessibility mode", "/time - show server date and time",
        "/mushroomspaid - show the amount of bought mushrooms", "/mushroomsfree - show the amount of gained mushrooms",
    ];

    /// <summary>
    /// "me" sends the whole input, because ChatText recognizes an action by the leading "/me ". "w"
    /// cuts off the three characters of "/w ", so "/w Bob hi" becomes "Bob hi". "unfriend" and
    /// "unignore" set the same neutral status and differ only in their answers.
    /// </summary>
    static IEnumerable<(string, Word)> Talk =>
    [
        ("help", line => line.parameter == "advanced" ? ShowAdvancedHelp() : ShowHelp()),
        ("advanced", _ => ShowAdvancedHelp()),
        ("me", line => line.SendGuildChatMessage(line.input)),
        ("w", line => line.SendWhisperMessage(line.input.Length > 3 ? line.input[3..] : "")),
        ("friend", line => line.Befriend(FriendStatus.Friend, "{0} added to friends.", "Failed to add \"{0}\" as friend (invalid name?)")),
        ("unfriend", line => line.Befriend(FriendStatus.Neutral, "{0} removed from friends.", "Failed to remove \"{0}\" from friends (invalid name?)")),
        ("ignore", line => line.Befriend(FriendStatus.Ignore, "{0} will now be ignored.", "Failed to ignore \"{0}\" (invalid name?)")),
        ("unignore", line => line.Befriend(FriendStatus.Neutral, "{0} will no longer be ignored.", "Failed to unignore \"{0}\" as friend (invalid name?)")),
        ("emotes", _ => ShowEmotes()),
        ("clear", _ =>
        {
            Console?.Clear();
            return true;
        }),
        ("close", _ =>
        {
            Console?.Hide();
            return true;
        }),
    ];

    static bool ShowHelp()
    {
        Heading(LocaProvider.Localize("chat_command_help_heading"));
        // Info splits a text at its line breaks, so one topic may fill several lines of the log.
        foreach (string topic in help) Info(LocaProvider.Localize("chat_command_help_" + topic));
        Info("/help advanced - advanced commands");
        return Info("");
    }

    static bool ShowAdvancedHelp()
    {
        Heading("Advanced commands:");
        foreach (string line in advancedHelp) Info(line);
        return true;
    }

    /// <summary>
    /// Emotes without a keyword are left out, since the first keyword is shown beside the face.
    /// Without a provider the list is empty, and an empty line is written.
    /// </summary>
    static bool ShowEmotes() =>
        Msg(string.Concat(EmoteProvider.Instance?.Emotes.Where(emote => emote.Keywords.Count > 0)
            .Select(emote => GetEmoteCommandString(emote.SymbolString, emote.Keywords[0])) ?? []));

    static string GetEmoteCommandString(string symbol, string code) =>
        $"{ChatText.Enlarged(symbol)}  {code.Colorize(ColorProvider.FontColors.Default)}<br><br>";

    bool Befriend(FriendStatus status, string success, string failure)
    {
        // The answer comes later through one of the two callbacks, so the line is cleared whatever
        // the outcome. The command gets the name without quotation marks; the answers show the
        // parameter escaped, because they are markup.
        new SetFriendStatusCommand(status, Text, () => Success(string.Format(CultureInfo.InvariantCulture, success, Parameter)),
            () => Error(string.Format(CultureInfo.InvariantCulture, failure, Parameter))).Execute();
        return true;
    }

    /// <param name="message">A name, a blank and the text. Without either nothing happens, and the player can go on typing.</param>
    bool SendWhisperMessage(string message)
    {
        int blank = message.IndexOf(' ');
        // Covers both a missing blank (-1) and a message that begins with one (0), where there is
        // no name.
        if (blank < 1) return false;
        // A blank ends the name, so names containing one are typed with "_": "Sir_Bob hi" goes to
        // "Sir Bob", and "#" stands for a real underscore.
        string name = ChatText.DecodeSpaces(message[..blank].Trim());
        string text = message[blank..].Trim();
        // The name is trimmed again because decoding can create blanks: "_" alone turns into a
        // single space.
        if (name.Trim() == "" || text == "") return false;
        GameModel.Chat.AddAutoCompleteName(name);
        new SendWhisperMessageCommand(name, text).Execute();
        // Shows the player his own whisper, with "@" before the recipient's name.
        EventBus.Instance.OnWhisperMessage(TimeLocaHelper.LocalizeChatTime(KestroDateTime.Now), WhisperStart + name, text);
        Console?.ClearInput();
        return true;
    }

    bool SendGuildChatMessage(string text)
    {
        // Comes before the guild check, so a message without a guild is cleared as well.
        Console?.ClearInput();
        if (!GameModel.Guilds.HasOwnGuild) return Error(LocaProvider.Localize("error_no_guild_chat"));
        new SendGuildChatMessageCommand(text).Execute();
        return true;
    }
}
