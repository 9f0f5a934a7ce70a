/*
 * Shortcuts for scene objects and their transforms, without state of their own. Recolouring and
 * layer changes reach the whole branch, while counting and destroying look at the direct children
 * only. The tree itself is read live through Children, GetAbove and GetBelow.
 */
namespace KestroGames.Core.Tools;

public static class SceneObjectExtensions
{
    /// <summary>Colours every image below, inactive ones too.</summary>
    public static void SetColorOfChildren(this SceneObject o, Color color)
    {
        foreach (var image in o.GetAllBelow<Image>(inactiveToo: true)) image.Color = color;
    }

    /// <summary>
    /// Uses one number for red, green and blue alike, so the result is a shade of grey: 0 is black,
    /// 1 is white.
    /// </summary>
    public static void SetBrightnessOfChildren(this SceneObject o, float brightness) =>
        o.SetColorOfChildren(new(brightness, brightness, brightness));

    /// <summary>
    /// A null object gives null, so callers can chain this without a check.
    /// </summary>
    public static T? FindInParents<T>(this SceneObject? o) where T : class => o?.GetAbove<T>();

    /// <summary>The first strictly below the object.</summary>
    public static T? GetComponentInChildrenOnly<T>(this SceneObject o, bool includeInactive = false) where T : class =>
        o.Rect.Children.Select(c => c.Object.GetBelow<T>(includeInactive)).FirstOrDefault(c => c != null);

    public static void SetLayerOfChildren(this SceneObject parent, string layer)
    {
        // The parent changes too, despite the name; the recursion relies on this, since each child
        // sets its own layer here.
        parent.Layer = layer;
        foreach (var child in parent.Rect.Children) child.Object.SetLayerOfChildren(layer);
    }

    public static int ActiveChildCount(this RectTransform rect) => rect.Children.Count(c => c.Object.Active);

    public static void DestroyChildren(this RectTransform root)
    {
        // Runs from the last index down, so that a child leaving the list does not shift those
        // still to be visited.
        for (int i = root.Children.Count - 1; i >= 0; i--) root.Children[i].Object.Destroy();
    }

    public static void DestroyActiveChildren(this RectTransform root)
    {
        for (int i = root.Children.Count - 1; i >= 0; i--)
            if (root.Children[i].Object.Active) root.Children[i].Object.Destroy();
    }

    public static bool HasFocus(this Selectable selectable) => Input.Selected == selectable.Object;
}
