namespace KestroGames.Engine;

/// <summary>Finds who handles a kind of event, and tells every enabled component there.</summary>
static class Receivers
{
    /// <summary>The nearest object, here or above, that handles that kind of event.</summary>
    public static SceneObject? Above<T>(SceneObject? o) where T : class
    {
        for (; o != null; o = o.Rect.Parent?.Object)
            foreach (var component in o.Components)
                if (component is T && component.Enabled) return o;
        return null;
    }

    public static void Send<T>(SceneObject? o, Action<T> call) where T : class
    {
        if (o is not { Destroyed: false, ActiveInHierarchy: true }) return;
        foreach (var component in o.Components.ToArray())
            if (component is T handler && component.Running) Main.Guard(component, () => call(handler));
    }
}
