/*
 * Sets the element's size each frame from the size it had on waking, with a sine for the width and
 * a cosine for the height.
 */
namespace KestroGames.Core.UI;

/// <summary>An element breathes, its width and height out of phase.</summary>
public class ScaleAnimation : Component
{
    Vector2 initialScale;

    public Vector2 ScaleFactor { get; set; } = new(2);
    public float ScaleSpeed { get; set; } = 1;

    protected override void OnWake() => initialScale = Rect.SizeDelta;

    protected override void OnUpdate()
    {
        var (sine, cosine) = Math.SinCos(Time.Real * ScaleSpeed);
        // Brings the waves from -1..1 to 0..1, so a factor of 2 gives one to three times the
        // initial size.
        var breath = new Vector2((float)sine, (float)cosine) * 0.5f + new Vector2(0.5f);
        Rect.SizeDelta = initialScale + breath * initialScale * ScaleFactor;
    }
}
