namespace KestroGames.Core.UI;

/// <summary>
/// Every screen made so far. A hidden one of the same type and position is used again before a new one is made, but for dialogs about another thing.
/// </summary>
public sealed class ScreenPool
{
    /// <summary>Builds a screen from its template, inactive, below a container.</summary>
    public static Func<ScreenType, RectTransform, SceneObject?> Template { get; set; } = FromTemplate;

    public List<AScreen> InstantiatedScreens { get; } = [];

    public AScreen? GetScreen(ScreenType type, RectTransform container, ScreenPosition position)
    {
        if (FindScreen(type, position) is { } found) return found;
        var made = InstantiateScreen(type, container);
        if (made != null) InstantiatedScreens.Add(made);
        return made;
    }

    public AScreen? FindScreen(ScreenType type, ScreenPosition position) =>
        InstantiatedScreens.Find(s => s.Type == type && s.Position == position && !s.Visible);

    public AScreen? InstantiateScreen(ScreenType type, RectTransform container) => Template(type, container)?.Get<AScreen>();

    public void RemoveScreen(AScreen? screen)
    {
        if (screen == null) return;
        screen.StopListening();
        screen.Object.Destroy();
        InstantiatedScreens.Remove(screen);
    }

    public void Clear()
    {
        foreach (var screen in InstantiatedScreens.ToArray()) RemoveScreen(screen);
    }

    /// <summary>Closes main screens that are visible though nobody knows why.</summary>
    public void CheckIntegrity()
    {
        var manager = ScreenManager.Instance!;
        var main = InstantiatedScreens.FindAll(s => s is { Visible: true, IsSubscreen: false, IsDialog: false });
        var strays = main.FindAll(s => s != manager.CurrentScreen && s != manager.PreviousScreen);
        if (strays.Count == 0) return;
        Log.Info($"ScreenPool: Invalid State, bad active screens = {strays.Count}");
        Log.Info($"ScreenPool: Transition State: {manager.Transition.Current}, progress: {manager.Transition.Progress}");
        foreach (var screen in main)
        {
            if (screen == manager.CurrentScreen) Log.Info($"ScreenPool: ({screen.Type} - CURRENT)");
            else if (screen == manager.PreviousScreen) Log.Info($"ScreenPool: ({screen.Type} - PREVIOUS)");
            else
            {
                Log.Info($"ScreenPool: {screen.Type} - unexpected! Closing...");
                ScreenHelper.CloseScreen(screen);
            }
        }
    }

    static SceneObject? FromTemplate(ScreenType type, RectTransform container) => Templates.Open(type.ToString(), container, active: false);

    static void Forget() => Template = FromTemplate;
}
