namespace KestroGames.Core.UI;

/// <summary>
/// Enlarges what lies in it until it reaches all of its edges, whatever shape the window has.
/// Everything grows around its pivot, and is never smaller than in the template.
/// </summary>
public sealed class Backdrop : Component
{
    /// <summary>Edges that meet exactly would let a line of what lies behind shine through.</summary>
    const float Over = 2;

    (RectTransform Rect, float Scale)[]? pictures;

    protected override void OnRectChanged()
    {
        pictures ??= [.. Rect.Children.Select(picture => (picture, picture.LocalScale.X))];
        var area = Rect.Rect;
        foreach (var (picture, least) in pictures)
        {
            var pivot = picture.LocalPosition;
            var own = picture.Rect;
            float scale = MathF.Max(least, MathF.Max(
                MathF.Max(Reach(area.X - Over - pivot.X, own.X), Reach(area.Right + Over - pivot.X, own.Right)),
                MathF.Max(Reach(area.Y - Over - pivot.Y, own.Y), Reach(area.Top + Over - pivot.Y, own.Top))));
            picture.LocalScale = new(scale, scale, 1);
        }
    }

    /// <summary>How many times farther from the pivot a side must lie to reach the edge.</summary>
    static float Reach(float edge, float side) => side == 0 ? 0 : edge / side;
}
