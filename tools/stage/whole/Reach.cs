namespace KestroGames.Varnquist.Stage;

/// <summary>What the pointer can get at just now.</summary>
static class Reach
{
    /// <summary>Everything that answers a press, also where it cannot be reached.</summary>
    public static IEnumerable<SceneObject> Pressable => Having(component => component is IClick or IPress);

    public static IEnumerable<SceneObject> Having(Func<Component, bool> what) =>
        Main.Root.GetAllBelow<Component>().Where(component => component.Running && what(component)).Select(component => component.Object).Distinct();

    /// <summary>Whether a press on its middle would arrive there.</summary>
    public static bool Has(SceneObject target)
    {
        var point = Middle(target);
        if (Vector2.Clamp(point, Vector2.Zero, Device.WindowSize) != point) return false;
        for (var above = Pointer.HitsAt(point).FirstOrDefault(); above != null; above = above.Rect.Parent?.Object)
            if (above == target) return true;
        return false;
    }

    /// <summary>Moves the list that holds it, as a player would, so that it can be pressed.</summary>
    public static void ScrollTo(SceneObject target)
    {
        if (target.GetAbove<ScrollRect>() is not { Content.Parent: { } frame } list) return;
        if (!frame.ToLocal(Middle(list.Viewport.Object), out var wanted) || !frame.ToLocal(Middle(target), out var now)) return;
        list.Content.AnchoredPosition += (wanted - now) * new Vector2(list.Horizontal ? 1 : 0, list.Vertical ? 1 : 0);
    }

    public static Vector2 Middle(SceneObject target) => target.Rect.ToScreen(target.Rect.Rect.Center);
}
