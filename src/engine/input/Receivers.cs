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

    /// <summary>Whether an object handles any event of the pointer itself.</summary>
    public static bool Answers(SceneObject o)
    {
        for (int i = 0; i < o.Components.Count; i++)
            if (o.Components[i] is IHover or IPress or IClick or IDrag or IDrop or IWheel) return true;
        return false;
    }

    public static void Send<T>(SceneObject? o, Action<T> call) where T : class
    {
        if (o is not { Destroyed: false, ActiveInHierarchy: true }) return;
        foreach (var component in o.Components.ToArray())
            if (component is T handler && component.Running) Main.Guard(component, () => call(handler));
    }
}
