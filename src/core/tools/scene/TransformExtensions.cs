/*
 * Counts, visits and destroys direct children. Both walks allow for children that leave the list
 * on the way: ForEach runs over a copy, and Destroy goes from the last index to the first, so a
 * removal shifts no child that is still to be looked at.
 */
namespace KestroGames.Core.Tools;

/// <summary>The direct children of an object.</summary>
public static class TransformExtensions
{
    /// <summary>Those that are active themselves.</summary>
    public static int ActiveChildCount(this RectTransform transform) => transform.Children.Count(c => c.Object.Active);

    public static void DestroyChildren(this RectTransform root) => Destroy(root, inactiveToo: true);
    public static void DestroyActiveChildren(this RectTransform root) => Destroy(root, inactiveToo: false);

    public static void ForEach(this RectTransform transform, Action<RectTransform> action)
    {
        foreach (var child in transform.Children.ToArray()) action(child);
    }

    static void Destroy(RectTransform root, bool inactiveToo)
    {
        for (int i = root.Children.Count - 1; i >= 0; i--)
            if (inactiveToo || root.Children[i].Object.Active) root.Children[i].Object.Destroy();
    }
}
