/*
 * Brings a rectangle to its target frame by frame: after StartAnimation, the controller calls
 * Animate while IsAnimating holds, and Move reports the arrival. Subclasses may decide for
 * themselves when to set ended.
 */
namespace KestroGames.Core.UI;

/// <summary>Moves a rectangle in a straight line.</summary>
/// <param name="speed">World units a second.</param>
public class MoveAnimation(RectTransform rectTransform, Vector3 target, int speed) : IKestroAnimation
{
    const float Arrival = 0.05f;

    bool started;

    protected bool ended;

    public bool IsAnimating => started && !ended;
    /// <summary>
    /// Unlike a WaitAnimation, this is false before the start as well as on the way.
    /// </summary>
    public bool AnimationEnded => started && ended;

    public virtual void StartAnimation() => started = true;
    public void StopAnimation() { }

    public virtual void Animate() => ended = Move();

    public void SetSpeedModifier(float speedModifier) => Log.Warning("Speed modifier not supported!");

    /// <summary>One frame of the way; true on arrival.</summary>
    protected bool Move()
    {
        var way = target - rectTransform.Position;
        float step = Time.Delta * speed;
        float distance = way.Length();
        // Never overshoots: with 10 units left and a step of 2, it goes a fifth of the way. At
        // distance 0 the target is taken directly, which avoids dividing by zero.
        var next = distance <= step ? target : rectTransform.Position + way * (step / distance);
        var left = Vector3.Abs(target - next);
        // Tested on each axis separately; a rest within the tolerance is snapped to the exact
        // target.
        bool arrived = left is { X: <= Arrival, Y: <= Arrival, Z: <= Arrival };
        rectTransform.Position = arrived ? target : next;
        return arrived;
    }
}
