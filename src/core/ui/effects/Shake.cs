/*
 * Offsets an element from the position it had on waking, either by random jitter that weakens over
 * time or by a single bump out and back. Each offset starts from that stored position, so they do
 * not add up.
 */
namespace KestroGames.Core.UI;

/// <summary>Jitters an element around its place, or bumps it away and back.</summary>
public class Shake : Component
{
    Vector2 startPosition, moveDelta;
    float shake;
    double moveStart, moveDuration;

    public Vector2 ShakePower { get; set; } = new(5);
    /// <summary>Strength lost a second.</summary>
    public float ReductionSpeed { get; set; } = 1;

    public void StartShake(float strength = 1) => shake = strength;

    public void Move(Vector2 delta, float duration)
    {
        moveDelta = delta;
        moveDuration = duration;
        moveStart = Time.Now;
    }

    public void StopShake()
    {
        shake = 0;
        moveDuration = 0;
        Rect.AnchoredPosition = startPosition;
    }

    protected override void OnWake() => startPosition = Rect.AnchoredPosition;

    protected override void OnUpdate()
    {
        // A bump goes first, and it also ends a running shake.
        if (moveDuration > 0) Bump();
        else if (shake > 0)
        {
            Rect.AnchoredPosition = startPosition + shake * new Vector2(
                Rand.Shared.Range(-ShakePower.X, ShakePower.X), Rand.Shared.Range(-ShakePower.Y, ShakePower.Y));
            shake = MathF.Max(0, shake - ReductionSpeed * Time.SmoothDelta);
        }
    }

    void Bump()
    {
        shake = 0;
        double elapsed = Time.Now - moveStart, half = moveDuration / 2;
        // Rises to 1 at half time and falls back: in a bump of 2 seconds, 0.5 gives 0.5, 1 gives 1
        // and 1.5 gives 0.5.
        double part = Math.Clamp(elapsed <= half ? elapsed / half : 2 - elapsed / half, 0, 1);
        Rect.AnchoredPosition = startPosition + moveDelta * (float)part;
        // Puts the element exactly in place and sets the duration to 0, which ends the bump.
        if (elapsed >= moveDuration) StopShake();
    }
}
