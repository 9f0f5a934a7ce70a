namespace KestroGames.Varnquist.View.Panels;

/// <summary>
/// The layer on which the practice services stand in for what lies outside the game: letters, sign-ins, stores. It lies above dialogs and the
/// loading cover, stays when the game is hidden, and lets no key through. A new page lies over those that are open.
/// </summary>
public sealed class PracticeSheet : SingletonBehaviour<PracticeSheet>
{
    readonly List<(SceneObject Page, Action Escape, Action? Return)> pages = [];

    /// <summary>Where Return went down. A press that began before a page came up is no answer to it.</summary>
    SceneObject? returnPage;

    /// <summary>The key that closed a page is not for the game either.</summary>
    int closedInFrame = -1;

    /// <summary>The page that the player sees; none while the sheet is empty.</summary>
    public static SceneObject? Top => Instance?.pages.LastOrDefault().Page;

    public static bool TakesKeys => Instance is { } sheet && (sheet.pages.Count > 0 || sheet.closedInFrame == Time.Frame);

    /// <summary>Asks a question. Title and text are ready to be shown. The first choice is the main one, which Return takes; Escape takes the last.</summary>
    public static void Show(string title, string text, params PracticeChoice[] choices)
    {
        PracticeQuestion? question = null;
        question = Open<PracticeQuestion>("PracticeQuestion", () => question!.Choose(choices[^1]), () => question!.Choose(choices[0]));
        question.Ask(title, text, choices);
    }

    /// <summary>Lays a page of a service's own on the sheet: a template whose root is a "PracticePage" with the class <typeparamref name="T"/>.</summary>
    /// <param name="onEscape">None just closes the page.</param>
    public static T Open<T>(string template, Action? onEscape = null, Action? onReturn = null) where T : Component
    {
        Input.Selected = null;
        ToolTip.CloseAll();
        var page = Templates.Open(template, Instance!.Rect)!.Get<T>()!;
        Instance.pages.Add((page.Object, onEscape ?? (() => Close(page)), onReturn));
        return page;
    }

    public static void Close(Component page)
    {
        if (Instance is not { } sheet || sheet.pages.RemoveAll(open => open.Page == page.Object) == 0) return;
        sheet.closedInFrame = Time.Frame;
        page.Object.Active = false;
        page.Object.Destroy();
    }

    protected override void OnUpdate()
    {
        if (pages.Count == 0) return;
        var (page, escape, confirm) = pages[^1];
        if (Input.WentDown(Key.Return)) returnPage = page;
        if (Input.WentUp(Key.Escape)) escape();
        else if (Input.WentUp(Key.Return) && returnPage == page) confirm?.Invoke();
    }
}
