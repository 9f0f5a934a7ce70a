/*
 * Derives the UV offset of its raw image from the clock: Y runs from 0 to 1 and starts again, X
 * follows Sway, which LayerMover overrides to drift through instead of swinging.
 */
namespace KestroGames.Core.UI;

/// <summary>Lets a texture fall and sway.</summary>
public class SnowLayerMover : Component
{
    protected RawImage? image;

    public float XSpeed { get; set; } = 2;
    public float YSpeed { get; set; } = 0.2f;
    public float XDist { get; set; } = 0.05f;

    protected override void OnWake() => image = Get<RawImage>();

    protected override void OnUpdate()
    {
        if (image != null) image.UVRect = image.UVRect with { X = XDist * Sway(Time.Now * XSpeed), Y = (float)(Time.Now * YSpeed % 1) };
    }

    protected virtual float Sway(double time) => (float)Math.Sin(time);
}
