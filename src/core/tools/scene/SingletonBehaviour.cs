namespace KestroGames.Core.Tools;

/// <summary>A component of which a scene has only one. A second one says so in the log and removes itself.</summary>
public abstract class SingletonBehaviour<T> : Component where T : SingletonBehaviour<T>
{
    static T? instance;

    /// <summary>None before the first has woken, and after it was destroyed or its scene was left.</summary>
    public static T? Instance => instance != null && !instance.Destroyed && IsInScene(instance.Rect) ? instance : null;

    public static bool IsInitialized => Instance != null;

    protected override void OnWake()
    {
        if (Instance is { } first && first != this)
        {
            Log.Error($"An instance ('{first.Object.Name}') of the singleton '{Object.Name}' already exists.");
            Destroy();
            return;
        }
        instance = (T)this;
    }

    static bool IsInScene(RectTransform rect)
    {
        while (rect.Parent != null) rect = rect.Parent;
        return rect == Main.Root.Rect;
    }
}
