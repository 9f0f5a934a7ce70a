namespace KestroGames.Varnquist.View.Components;

/// <summary>Lets a building's picture beat: two quick swells about its foot, then a rest.</summary>
public sealed class Heartbeat : Component
{
    const float Seconds = 1.2f, SwellSeconds = 0.22f, Swell = 0.025f;

    RectTransform picture = null!;

    protected override void OnWake() => picture = Object.GetBelow<HighlightedImage>()!.Rect;

    protected override void OnUpdate()
    {
        float swells = (float)(Time.Now % Seconds) / SwellSeconds;
        picture.LocalScale = new(swells < 2 ? 1 + Swell * MathF.Abs(MathF.Sin(swells * MathF.PI)) : 1);
    }
}
