using System.Numerics;

namespace KestroGames.Engine.Tests;

/// <summary>Short ways to build small scenes from code.</summary>
static class Scene
{
    /// <summary>An empty picture that takes the pointer, placed from the lower left corner of its parent.</summary>
    public static T Box<T>(string name, RectTransform? parent, float x, float y, float width, float height) where T : Component, new()
    {
        var o = new SceneObject(name, parent ?? Main.Root.Rect);
        o.Rect.AnchorMin = o.Rect.AnchorMax = o.Rect.Pivot = Vector2.Zero;
        o.Rect.AnchoredPosition = new(x, y);
        o.Rect.SizeDelta = new(width, height);
        var painted = o.Add<Painted>();
        painted.HitTarget = true;
        return painted as T ?? o.Add<T>();
    }
}
