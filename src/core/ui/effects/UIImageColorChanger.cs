/*
 * Advances a time between 0 and 1 each frame and colors the image with the gradient at that point.
 */
namespace KestroGames.Core.UI;

/// <summary>An image runs through a gradient, over and over.</summary>
public class UIImageColorChanger : Component
{
    float time;

    public Image? Image { get; set; }
    public Gradient Gradient { get; set; } = new();
    /// <summary>Runs a second.</summary>
    public float Speed { get; set; } = 1;

    public void SetGradient(params IReadOnlyList<Color> colors)
    {
        Gradient = new();
        // Spreads the colors evenly: three lie at 0, 0.5 and 1. The maximum avoids dividing by 0
        // for a single color, which lies at 0.
        for (int i = 0; i < colors.Count; i++) Gradient.Colors.Add((i / MathF.Max(1, colors.Count - 1), colors[i]));
    }

    protected override void OnWake() => Image ??= Get<Image>();

    protected override void OnUpdate()
    {
        time = (time + Time.SmoothDelta * Speed) % 1;
        if (Image != null) Image.Color = Gradient.At(time);
    }
}
