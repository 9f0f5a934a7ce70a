namespace KestroGames.Core.UI;

/// <summary>
/// On a painted ground. Where the screen reaches beyond its upper or lower edge, as beside the chat, the ground goes on, mirrored and in the shade.
/// </summary>
public sealed class Reflection : Component
{
    static readonly Color shade = new(0.5f, 0.46f, 0.46f);

    Image? above, below;

    protected override void OnLateUpdate()
    {
        if (Object.GetAbove<AScreen>()?.Rect is not { } screen) return;
        Rect.ToLocal(screen.ToScreen(new(0, screen.Rect.Top)), out var top);
        Rect.ToLocal(screen.ToScreen(new(0, screen.Rect.Y)), out var foot);
        Show(ref above, edge: 1, top.Y > Rect.Rect.Top + 1);
        Show(ref below, edge: 0, foot.Y < Rect.Rect.Y - 1);
    }

    void Show(ref Image? part, float edge, bool isSeen)
    {
        if (part == null && !isSeen) return;
        part ??= Make(edge);
        part.Object.Active = isSeen;
        part.Sprite = Get<Image>()!.Sprite;
        part.Rect.SizeDelta = new(0, Rect.Size.Y);
    }

    /// <summary>Turned over around the edge that both share.</summary>
    Image Make(float edge)
    {
        var part = new SceneObject("reflection", Rect).Add<Image>();
        (part.Rect.AnchorMin, part.Rect.AnchorMax, part.Rect.Pivot) = (new(0, edge), new(1, edge), new(0.5f, edge));
        part.Rect.LocalScale = new(1, -1, 1);
        part.Color = shade;
        // Under whatever else stands on the ground.
        part.Rect.SetAsFirst();
        return part;
    }
}
