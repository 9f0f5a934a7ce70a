using KestroGames.Varnquist.Stage;

namespace KestroGames.Varnquist.Preview;

/// <summary>Goes through the example states in a language, and names each text that does not fit, is too small or lacks its words, once.</summary>
static class Proofreader
{
    /// <param name="beginning">Of the screens' names; empty for all.</param>
    public static int Read(string beginning, bool portrait, string language)
    {
        StageContent.IsSketched = true;
        string folder = Files.Folder;
        var told = new HashSet<string>();
        int states = 0;
        foreach (var (_, screen, name) in States.All.Where(state => state.Screen.StartsWith(beginning, StringComparison.Ordinal)))
        {
            Statics.ForgetEverything();
            Files.Folder = Directory.CreateDirectory(Path.Combine(folder, $"{states++}")).FullName;
            Log.On = false;
            using var shown = new ShownState(screen, name, portrait, language: language);
            foreach (string finding in shown.Faults.Concat(TextReview.TooSmall()).Where(told.Add))
                Console.WriteLine($"{finding}\n  in {screen} --state \"{name}\"");
        }
        if (states == 0)
        {
            Console.Error.WriteLine($"No screen with an example state begins with \"{beginning}\"; --list names them all.");
            return 1;
        }
        Console.WriteLine($"{states} states, {told.Count} findings");
        return told.Count == 0 ? 0 : 1;
    }
}
