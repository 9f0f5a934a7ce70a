namespace KestroGames.Varnquist.View.UIActions;

/// <summary>What becomes of a line that the player sent off in the chat: a command, a whisper, or something for the guild to hear.</summary>
public sealed partial class HandleChatInputCommand(string input) : AUIAction
{
    const string CommandStart = "/", WhisperStart = "@";

    /// <summary>True when the input line is done with.</summary>
    delegate bool Word(HandleChatInputCommand line);

    static readonly Dictionary<string, Word> words = new IEnumerable<(string Word, Word Run)>[] { Talk, Play, Facts, Choices, Tools, Developers }
        .SelectMany(table => table).ToDictionary(entry => entry.Word, entry => entry.Run);

    readonly string input = input;

    /// <summary>Everything behind the command's word.</summary>
    string parameter = "";
    string[] arguments = [""];

    static ConsoleController? Console => ConsoleController.Instance;

    protected override void DoExecute()
    {
        if (TryHandleCommand()) return;
        if (input.HasPrefix(WhisperStart)) SendWhisperMessage(input[WhisperStart.Length..]);
        else SendGuildChatMessage(input);
    }

    /// <summary>True for every line that begins like a command, known or not.</summary>
    bool TryHandleCommand()
    {
        if (!input.HasPrefix(CommandStart)) return false;
        int blank = input.IndexOf(' ');
        string word = blank < 2 ? input[1..] : input[1..blank];
        if (blank >= 2)
        {
            parameter = input[(blank + 1)..].Trim();
            arguments = parameter.Split(' ');
        }
        if (!words.TryGetValue(word, out var run)) run = NotAvailable;
        if (run(this)) Console?.ClearInput();
        return true;
    }

    static bool NotAvailable(HandleChatInputCommand line) => line.Error($"Command \"{line.Input}\" is not available. Use \"/help\" for a list!");

    // ---- answers

    /// <summary>Shown again, the player's own words are no markup either.</summary>
    string Input => RichText.Escape(input);
    string Parameter => RichText.Escape(parameter);

    static bool Msg(string text)
    {
        Console?.AppendLogLine(text);
        return true;
    }

    static bool Success(string text) => Msg($"<color=#55FF00>{text}</color>");

    bool Error(string text)
    {
        ChatErrors.Write(text);
        return true;
    }

    /// <summary>The input line stays, so that it can be mended.</summary>
    bool Refuse(string text) => !Error(text);

    static bool Info(string text)
    {
        foreach (string line in text.Split('\n')) Msg($"<color=#BFE7FB>{line.Replace("\\n", "").Trim()}</color>");
        return true;
    }

    static bool Heading(string text)
    {
        Msg("");
        return Msg($"<color=#77B9D9><uppercase><b><u>{text}</u></b></uppercase></color>");
    }

    // ---- parameters

    static string ToStringParam(string text) => text.Replace("\"", "");
    static int ToIntParam(string text) => int.TryParse(ToStringParam(text), CultureInfo.InvariantCulture, out int number) ? number : 0;
    static long ToLongParam(string text) => long.TryParse(ToStringParam(text), CultureInfo.InvariantCulture, out long number) ? number : 0;
    static bool ToBoolParam(string text) => ToStringParam(text) is "1" or "on";

    string Text => ToStringParam(parameter);
    int Number => ToIntParam(parameter);
    bool IsOn => ToBoolParam(parameter);
}
