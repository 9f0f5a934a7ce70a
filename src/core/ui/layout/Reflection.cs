namespace KestroGames.Core.UI;

/// <summary>
/// On a painted ground. Where the screen reaches beyond its upper or lower edge, as beside the chat, or the mask around it beyond its sides, as in
/// a wide window, the ground goes on, mirrored and in the shade.
/// </summary>
public sealed class Reflection : Component
{
    static readonly Color deepShade = new(0.5f, 0.46f, 0.46f), lightShade = new(0.8f, 0.77f, 0.77f);

    Image? above, below, left, right;

    /// <summary>Above and below stand other parts of the same ground.</summary>
    public bool OnlySides { get; set; }

    protected override void OnLateUpdate()
    {
        var own = Rect.Rect;
        if (!OnlySides && Object.GetAbove<AScreen>()?.Rect is { } screen)
        {
            Show(ref above, new(0, 1), EdgeOf(screen, new(0, 1)).Y > own.Top + 1);
            Show(ref below, new(0, -1), EdgeOf(screen, new(0, -1)).Y < own.Y - 1);
        }
        // Without a mask it would cover what lies beside it.
        if (Object.GetAbove<Mask>()?.Rect is { } mask)
        {
            Show(ref left, new(-1, 0), EdgeOf(mask, new(-1, 0)).X < own.X - 1);
            Show(ref right, new(1, 0), EdgeOf(mask, new(1, 0)).X > own.Right + 1);
        }
    }

    /// <summary>The middle of the area's edge in a direction, as seen from the ground.</summary>
    Vector2 EdgeOf(RectTransform area, Vector2 direction)
    {
        Rect.ToLocal(area.ToScreen(area.Rect.Center + direction * area.Size / 2), out var edge);
        return edge;
    }

    void Show(ref Image? part, Vector2 direction, bool isSeen)
    {
        if (part == null && !isSeen) return;
        part ??= Make(direction);
        part.Object.Active = isSeen;
        part.Sprite = Get<Image>()!.Sprite;
        part.Rect.SizeDelta = Rect.Size * Vector2.Abs(direction);
    }

    /// <summary>Turned over around the edge that both share.</summary>
    Image Make(Vector2 direction)
    {
        var part = new SceneObject("reflection", Rect).Add<Image>();
        var along = Vector2.One - Vector2.Abs(direction);
        var edge = (Vector2.One + direction) / 2;
        part.Rect.AnchorMin = edge - along / 2;
        part.Rect.AnchorMax = edge + along / 2;
        part.Rect.Pivot = edge;
        // Between two edges that only touch, a line of what lies behind would shine through.
        part.Rect.AnchoredPosition = -direction;
        part.Rect.LocalScale = new(1 - 2 * MathF.Abs(direction.X), 1 - 2 * MathF.Abs(direction.Y), 1);
        part.Color = direction.X == 0 ? deepShade : lightShade;
        // Under whatever else stands on the ground.
        part.Rect.SetAsFirst();
        return part;
    }
}
