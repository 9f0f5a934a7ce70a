using System.Diagnostics.CodeAnalysis;

namespace KestroGames.Core.Tools;

public static class SceneObjectExtensions
{
    /// <summary>Colours every image below, inactive ones too.</summary>
    public static void SetColorOfChildren(this SceneObject o, Color color)
    {
        foreach (var image in o.GetAllBelow<Image>(inactiveToo: true)) image.Color = color;
    }

    public static void SetBrightnessOfChildren(this SceneObject o, float brightness) =>
        o.SetColorOfChildren(new(brightness, brightness, brightness));

    public static T? FindInParents<T>(this SceneObject? o) where T : class => o?.GetAbove<T>();

    /// <summary>The first strictly below the object.</summary>
    public static T? GetComponentInChildrenOnly<T>(this SceneObject o, bool includeInactive = false) where T : class =>
        o.Rect.Children.Select(c => c.Object.GetBelow<T>(includeInactive)).FirstOrDefault(c => c != null);

    public static void SetLayerOfChildren(this SceneObject parent, string layer)
    {
        parent.Layer = layer;
        foreach (var child in parent.Rect.Children) child.Object.SetLayerOfChildren(layer);
    }

    /// <summary>The nearest one here or above.</summary>
    public static bool TryGetComponentInParent<T>(this SceneObject o, [NotNullWhen(true)] out T? component, bool includeInactive = false) where T : class
    {
        component = null;
        for (var rect = o.Rect; rect != null && component == null; rect = rect.Parent)
            if (includeInactive || rect.Object.Active) component = rect.Object.Get<T>();
        return component != null;
    }

    /// <summary>Somebody still holds what is gone.</summary>
    public static bool IsDestroyed([NotNullWhen(true)] this ILiving? held) => held is { Destroyed: true };

    /// <summary>Only an editor shows templates as objects; here every object belongs to a scene.</summary>
    public static bool IsTemplate(this SceneObject _) => false;
}
