namespace KestroGames.Core.UI;

/// <summary>Enlarges the pictures that lie in it until they reach all of its edges, whatever shape the window has. Each grows around its pivot.</summary>
public sealed class Backdrop : Component
{
    protected override void OnRectChanged()
    {
        var area = Rect.Rect;
        foreach (var picture in Rect.Children)
        {
            var (pivot, own) = (picture.LocalPosition, picture.Rect);
            float scale = MathF.Max(
                MathF.Max(Reach(area.X - pivot.X, own.X), Reach(area.Right - pivot.X, own.Right)),
                MathF.Max(Reach(area.Y - pivot.Y, own.Y), Reach(area.Top - pivot.Y, own.Top)));
            picture.LocalScale = new(scale, scale, 1);
        }
    }

    /// <summary>How many times a side must lie farther from the pivot to reach the edge.</summary>
    static float Reach(float edge, float side) => side == 0 ? 1 : MathF.Max(1, edge / side);
}
