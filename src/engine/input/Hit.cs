namespace KestroGames.Engine;

/// <summary>What lies under a point: the drawing order backwards, through masks, filters and groups.</summary>
static class Hit
{
    /// <summary>The topmost object under the point.</summary>
    public static SceneObject? First(Vector2 point) => Search(Main.Root.Rect, point, blocked: false, null);

    /// <summary>Everything under the point, topmost first.</summary>
    public static List<SceneObject> All(Vector2 point)
    {
        var found = new List<SceneObject>();
        Search(Main.Root.Rect, point, blocked: false, found);
        return found;
    }

    /// <summary>With a list, collects and never stops at the first one.</summary>
    /// <param name="lifted">Only on the way to this one: nothing else is hit.</param>
    static SceneObject? Search(RectTransform rect, Vector2 point, bool blocked, List<SceneObject>? all, RectTransform? lifted = null)
    {
        if (lifted == rect) lifted = null;
        var o = rect.Object;
        if (!o.Active) return null;
        bool self = false, closed = false;
        foreach (var component in o.Components)
        {
            if (component is NestedCanvas { Enabled: false }) return null;
            if (!component.Enabled) continue;
            if (component is IHitFilter && !Asks(component, point, static (c, p) => ((IHitFilter)c).Lets(p))) return null;
            switch (component)
            {
                case CanvasGroup group: blocked = !group.BlocksPointer || (blocked && !group.IgnoreParent); break;
                case Mask mask: closed |= !mask.Lets(point); break;
                case Graphic { HitTarget: true }: self |= rect.ContainsScreenPoint(point); break;
                case IHitArea: self |= Asks(component, point, static (c, p) => ((IHitArea)c).Hits(p)); break;
            }
        }
        if (lifted != null) return closed ? null : Search(NestedCanvas.Towards(lifted, rect), point, blocked, all, lifted);
        if (!closed && SearchBelow(rect, point, blocked, all) is { } hit) return hit;
        if (!self || blocked) return null;
        all?.Add(o);
        return all == null ? o : null;
    }

    static SceneObject? SearchBelow(RectTransform rect, Vector2 point, bool blocked, List<SceneObject>? all)
    {
        var lifted = NestedCanvas.LiftedOn(rect);
        for (int i = lifted.Length - 1; i >= 0; i--)
            if (Search(NestedCanvas.Towards(lifted[i], rect), point, blocked, all, lifted[i]) is { } hit) return hit;
        var children = Canvas.Sorted(rect);
        for (int i = children.Count - 1; i >= 0; i--)
            if (!NestedCanvas.IsLifted(children[i]) && Search(children[i], point, blocked, all) is { } hit) return hit;
        return null;
    }

    /// <summary>A component that fails is not hit, and the others still are.</summary>
    static bool Asks(Component component, Vector2 point, Func<Component, Vector2, bool> question)
    {
        try
        {
            return question(component, point);
        }
        catch (Exception e)
        {
            Main.Report(component, e);
            return false;
        }
    }
}
