/*
 * Delays the end of a move: Animate sets ended only after arrival and after the rest has run out.
 */
namespace KestroGames.Core.UI;

/// <summary>Moves, then rests for a moment.</summary>
public class MoveAndWaitAnimation(RectTransform rectTransform, Vector3 target, int speed) : MoveAnimation(rectTransform, target, speed)
{
    const float Rest = 0.2f;

    float waitTime;
    bool targetReached;

    public override void StartAnimation()
    {
        base.StartAnimation();
        waitTime = Rest;
    }

    public override void Animate()
    {
        // One branch runs per frame, so the rest starts counting in the frame after arrival, and
        // ended follows one frame after it is used up.
        if (!targetReached) targetReached = Move();
        else if (waitTime > 0) waitTime -= Time.Delta;
        else ended = true;
    }
}
