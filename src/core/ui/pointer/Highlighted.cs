/*
 * Moves the alpha of the object's CanvasGroup a little each frame towards 1 or 0, as IsHighligthed
 * demands. At a speed of 5, a full fade takes about 0.2 seconds.
 */
namespace KestroGames.Core.UI;

/// <summary>Fades a marker in and out.</summary>
public class Highlighted : Component
{
    const float FadeSpeed = 5;

    CanvasGroup? group;

    public bool IsHighligthed { get; set; }
    public CanvasGroup? CanvasGroup => group ??= Get<CanvasGroup>();

    public Sprite? Sprite
    {
        set
        {
            if (Get<Image>() is { } image) image.Sprite = value;
        }
    }

    protected override void OnUpdate()
    {
        if (CanvasGroup is not { } shown) return;
        float goal = IsHighligthed ? 1 : 0;
        // The exact comparison works because the clamp below lands on precisely 0 or 1.
        if (shown.Alpha == goal) return;
        float step = FadeSpeed * Time.SmoothDelta;
        shown.Alpha = Math.Clamp(shown.Alpha + (IsHighligthed ? step : -step), 0, 1);
    }
}
