/*
 * Works out where the content of a scroll view has to stand to show a child. GetContentScrollGoal
 * rebuilds the layout before it reads sizes and places, then has Goal treat each scrollable axis
 * by itself; it moves nothing, so the caller applies the result.
 */
namespace KestroGames.Core.Tools;

public static class ScrollRectExtension
{
    public enum ScrollAlignment { None, Center, Top }

    public static void ToTop(this ScrollRect scrollRect) => scrollRect.NormalizedPosition = scrollRect.NormalizedPosition with { Y = 1 };

    /// <summary>The content's position that brings a child into view.</summary>
    public static Vector2 GetContentScrollGoal(this ScrollRect scrollRect, RectTransform child, Vector2 distance, ScrollAlignment alignment)
    {
        if (alignment == ScrollAlignment.None) return Vector2.Zero;
        Layout.RebuildAll();
        Vector2 content = scrollRect.Content.Size, view = scrollRect.Viewport.Size;
        var place = InContent(scrollRect.Content, child);
        if (alignment == ScrollAlignment.Top) place.Y -= view.Y / 2;
        return new(
            scrollRect.Horizontal ? Goal(place.X, distance.X, content.X, view.X) : 0,
            scrollRect.Vertical ? Goal(place.Y, distance.Y, content.Y, view.Y) : 0);
    }

    static float Goal(float place, float distance, float content, float view)
    {
        // With content 1000, view 200, place -500 and no distance, room is 800, part is (500 -
        // 100) / 800 = 0.5 and the goal is 400.
        float edge = view / 2;
        float room = content - 2 * edge;
        // Content exactly as large as the view would lead to a division by zero below.
        if (room == 0) return 0;
        float way = distance + place > content - edge ? -distance : distance;
        float part = Math.Clamp((Math.Abs(place) + way - edge) / room, 0, 1);
        return (place > 0 ? -1 : 1) * room * part;
    }

    static Vector2 InContent(RectTransform content, RectTransform child) =>
        content.ToLocal(child.ToScreen(Vector2.Zero), out var place) ? place : Vector2.Zero;
}
