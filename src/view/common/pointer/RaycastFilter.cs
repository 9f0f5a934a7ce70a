namespace KestroGames.Varnquist.View.Components;

/// <summary>Narrows where an element can be clicked to a shape.</summary>
public sealed class RaycastFilter : Component, IHitFilter
{
    /// <summary>Corners as shares of the rectangle, from its lower left. Without any all of it can be clicked.</summary>
    public List<Vector2> Corners { get; set; } = [];

    public bool Lets(Vector2 screenPoint)
    {
        if (Corners.Count == 0) return true;
        if (!Rect.ToLocal(screenPoint, out var point)) return false;
        var place = (point - new Vector2(Rect.Rect.X, Rect.Rect.Y)) / Rect.Size;
        bool inside = false;
        for (int i = 0, j = Corners.Count - 1; i < Corners.Count; j = i++)
        {
            var a = Corners[i];
            var b = Corners[j];
            if (a.Y > place.Y != b.Y > place.Y && place.X < (b.X - a.X) * (place.Y - a.Y) / (b.Y - a.Y) + a.X) inside = !inside;
        }
        return inside;
    }
}
