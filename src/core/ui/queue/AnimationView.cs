namespace KestroGames.Core.UI;

/// <summary>A figure with a queue of steps.</summary>
public class AnimationView : Component
{
    public AnimationQueue Queue { get; } = new();
    public RectTransform RectTransform => Rect;
}
