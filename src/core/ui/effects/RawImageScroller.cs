/*
 * Shifts the UV rectangle of its raw image each frame by speed and elapsed time, and does nothing
 * without an image.
 */
namespace KestroGames.Core.UI;

/// <summary>A texture runs through its image.</summary>
public class RawImageScroller : Component
{
    RawImage? image;

    /// <summary>Textures a second.</summary>
    public float XSpeed { get; set; } = 0.2f;
    public float YSpeed { get; set; }

    protected override void OnWake() => image = Get<RawImage>();

    protected override void OnUpdate()
    {
        if (image == null) return;
        var shown = image.UVRect;
        image.UVRect = shown with { X = Wrapped(shown.X + Time.Delta * XSpeed), Y = Wrapped(shown.Y + Time.Delta * YSpeed) };
    }

    /// <summary>
    /// Takes off one whole texture, so 1.1 becomes 0.1 and -1.1 becomes -0.1, which keeps the
    /// offset small.
    /// </summary>
    static float Wrapped(float offset) => offset > 1 ? offset - 1 : offset < -1 ? offset + 1 : offset;
}
