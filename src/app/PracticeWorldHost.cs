using KestroGames.Content;
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.App;

/// <summary>Opens the practice world at its first request, off the main thread, and tells the player what is wrong with its file or its folder.</summary>
public sealed class PracticeWorldHost(Func<World> open) : IDisposable
{
    const int InsufficientStorage = 507;

    readonly Lock gate = new();
    World? world;

    /// <summary>Why the program cannot start, in the player's language; a sentence a line, for a window that breaks none.</summary>
    public static string Explain(DataTrouble trouble)
    {
        var language = Preferences.GetText("language") is { Length: > 0 } chosen ? chosen : TextFiles.DeviceLanguage;
        var text = TextFiles.Find(language, TextID(trouble, "text"))!;
        return $"{text.Replace(". ", ".\n")}\n\n{Files.Folder}";
    }

    public WebAnswer Handle(WebRequest request)
    {
        try
        {
            return Open().Handle(request);
        }
        catch (StoreFailure failure)
        {
            Log.Error($"The world cannot be stored: {failure.Message}");
            if (new Uri(request.Address).Host != BuildSettings.AccountHost) return failure.Answer;
            // The account service's refusals are numbers, and none of them means this.
            Tell(failure.Trouble);
            return WebAnswer.Of("", InsufficientStorage);
        }
    }

    public void Dispose()
    {
        lock (gate) world?.Dispose();
    }

    World Open()
    {
        lock (gate)
        {
            if (world != null) return world;
            world = open();
            world.LetterSent += letter => Main.Post(() => PracticeMail.Show(letter));
            if (world.Trouble != DataTrouble.None) Tell(world.Trouble);
            return world;
        }
    }

    public static void Tell(DataTrouble trouble) => Main.Post(() => PanelManager.Instance?.Run(ShowOverFirstScreen(trouble)));

    /// <summary>Not before the start has come to rest: every screen that it opens would close the dialog.</summary>
    static IEnumerable<Wait> ShowOverFirstScreen(DataTrouble trouble)
    {
        yield return Wait.Until(() => !SceneLoader.IsShown && ARequest.RequestCount == 0
            && ScreenManager.Instance is { IsOpening: false, CurrentScreenType: not (ScreenType.None or ScreenType.AutoLogin) });
        new OpenDialogAction(new() { TitelTextID = TextID(trouble, "title"), ContentTextID = TextID(trouble, "text") }, PopupType.Automatic).Execute();
    }

    static string TextID(DataTrouble trouble, string part) => $"data_{trouble.ToString().ToLowerInvariant()}_{part}";
}
