namespace KestroGames.Varnquist.App;

/// <summary>The words of the command line. Those that are not taken here reach the game as its <see cref="AppParameters"/>.</summary>
public static class StartOptions
{
    const int WrongUse = 2;

    /// <param name="Value">What follows the sign "="; empty for a switch.</param>
    /// <param name="Purpose">Empty for one that only our own tools use.</param>
    sealed record Option(string Name, string Value = "", string Purpose = "", Action<string>? Take = null)
    {
        public string Usage => Value == "" ? $"--{Name}" : $"--{Name}={Value}";
    }

    static readonly Option[] options =
    [
        new("data", "FOLDER", "keeps heroes and preferences in another folder", folder => Files.Folder = Path.GetFullPath(folder)),
        new("settings", "FILE", "takes hosts and keys from a JSON file, to play on other servers", BuildSettings.Load),
        new("phone", "", "shows the portrait layout", _ => Device.IsPhone = true),
        new("sd", "", "loads small pictures"),
        new("hd", "", "loads large pictures"),
        new("clearcache", "", "forgets downloaded content"),
        new("allow_world_selection", "0", "offers new heroes no choice of worlds"),
        new("cid", "ID", "names the campaign that brought the player"),
        new("log", "", "prints what the program does"),
        new("debugmenu", "", "lets F2 show the developers' panel"),
        new("debugraycasts", "", "logs what lies under the pointer while that panel is shown"),
        new("nopoll", "", "does not ask the server for news by itself"),
        new("voicerate", "NUMBER", "changes how often voices are heard"),
        new("betalang", "", "loads the texts of the beta"),
        new("cdnlang", "VERSION", "loads that version of the texts"),
        new("help", "", "prints this list"),
        new(StartClock.UntilClick[2..]),
        new(StartClock.UntilSplashGone[2..]),
    ];

    /// <summary>Whether the log is printed.</summary>
    public static bool IsDeveloperSetup => AppParameters.HasParam("log") || Preferences.GetInt("debugmenu") == 1;

    /// <summary>Null when the game may start; else all is said, and this is the exit code.</summary>
    public static int? Read(string[] words, TextWriter output, TextWriter errors)
    {
        Device.Arguments = words;
        if (words.Contains("--help") || words.Contains("-h"))
        {
            output.WriteLine("Varnquist [OPTION]...");
            foreach (var option in options.Where(option => option.Purpose != "")) output.WriteLine($"  {option.Usage,-28}{option.Purpose}");
            return 0;
        }
        if (words.Where(word => word.HasPrefix("--")).Select(Take).FirstOrDefault(fault => fault != null) is not { } first) return null;
        errors.WriteLine($"Varnquist: {first}");
        return WrongUse;
    }

    /// <summary>What is wrong with the word, if anything.</summary>
    static string? Take(string word)
    {
        string[] parts = word[2..].Split('=', 2);
        string value = parts.ElementAtOrDefault(1) ?? "";
        if (Array.Find(options, known => known.Name.Equals(parts[0], StringComparison.OrdinalIgnoreCase)) is not { } option)
            return $"there is no option --{parts[0]}; --help lists them all.";
        if (option.Value != "" && value == "") return $"a value is missing: {option.Usage}";
        try
        {
            option.Take?.Invoke(value);
            return null;
        }
        catch (InvalidDataException e)
        {
            return e.Message;
        }
    }
}
