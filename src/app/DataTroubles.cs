using KestroGames.Content;

namespace KestroGames.Varnquist.App;

/// <summary>Tells the player what is wrong with the saved game or its folder, before the start and while he plays.</summary>
public static class DataTroubles
{
    /// <summary>Why the program cannot start, in the player's language; a sentence a line, for a window that breaks none.</summary>
    public static string Explain(DataTrouble trouble)
    {
        string language = Preferences.GetText("language") is { Length: > 0 } chosen ? chosen : TextFiles.DeviceLanguage;
        string text = TextFiles.Find(language, OpenDataTroubleDialog.TextID(trouble))!;
        return $"{text.Replace(". ", ".\n")}\n\n{Files.Folder}";
    }

    /// <summary>From any thread.</summary>
    public static void Tell(DataTrouble trouble) => Main.Post(() => PanelManager.Instance?.Run(ShowOverFirstScreen(trouble)));

    /// <summary>Not before the start has come to rest: every screen that it opens would close the dialog.</summary>
    static IEnumerable<Wait> ShowOverFirstScreen(DataTrouble trouble)
    {
        yield return Wait.Until(() => !SceneLoader.IsShown && ARequest.RequestCount == 0
            && ScreenManager.Instance is { IsOpening: false, CurrentScreenType: not (ScreenType.None or ScreenType.AutoLogin) });
        new OpenDataTroubleDialog(trouble).Execute();
    }
}
