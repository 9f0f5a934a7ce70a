/*
 * Moves a picture to a fixed goal in one of two ways: FlyTowardsTween takes a given time,
 * FlyTowards runs the routine Fly, whose speed depends on the distance left. Both begin with
 * Prepare, which resets scale and trail, and report progress and arrival through callbacks. Land
 * breaks off either kind of flight. FlyingSequence is set for tweens alone, and while it is set
 * Prepare turns down a new flight.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A picture with a trail that flies to a place, given in world units.</summary>
public sealed class FlyingImage : Component
{
    const float BorderTolerance = 0.2f, Arrived = 0.01f, SlowestStep = 0.001f;

    Image? image;
    Trail? trail;

    /// <summary>
    /// The search includes inactive objects, so the picture can be found while it is switched off.
    /// </summary>
    public Image Image => image ??= Object.GetBelow<Image>(inactiveToo: true)!;
    public Trail? Trail => trail ??= Object.GetBelow<Trail>(inactiveToo: true);
    public RectTransform RectTransform => Rect;

    /// <summary>None unless it flies by <see cref="FlyTowardsTween"/>.</summary>
    public Sequence? FlyingSequence { get; private set; }

    float DistanceTo(Vector3 goal) => Vector3.Distance(Rect.Position, goal);

    /// <summary>Arrives after so many seconds.</summary>
    /// <param name="onAnimationUpdate">Gets the whole distance and what is left of it.</param>
    public void FlyTowardsTween(Vector3 goalPosition, double duration, Action? onDone = null, Action<FlyingImage, float, float>? onAnimationUpdate = null)
    {
        if (!Prepare()) return;
        float distanceToGoal = DistanceTo(goalPosition);
        FlyingSequence = new Sequence().Append(Rect.MoveTo(goalPosition, duration))
            .OnUpdate(() => onAnimationUpdate?.Invoke(this, distanceToGoal, DistanceTo(goalPosition)))
            .OnComplete(() =>
            {
                // Cleared before onDone, so that the callback may start another flight without
                // Prepare refusing it.
                FlyingSequence = null;
                onDone?.Invoke();
            });
    }

    /// <summary>Flies slowly at both ends and fastest in the middle.</summary>
    public void FlyTowards(Vector3 goalPosition, float maxSpeed, Action? onDone = null, Action<FlyingImage, float, float>? onAnimationUpdate = null)
    {
        if (Prepare()) Run(Fly(goalPosition, maxSpeed, onDone, onAnimationUpdate));
    }

    /// <summary>For the end of a flight: shrinks the closer it comes.</summary>
    public static void ScaleDownOnMoving(FlyingImage flyingImage, float currentDistanceToGoal, float scaleDownAtDistance,
        float maxTrailWidth, float minPercentage)
    {
        if (currentDistanceToGoal > scaleDownAtDistance) return;
        // With a limit of 2 and a minimum of 0.4, a distance of 1 gives a scale of 0.7, and the
        // trail narrows to 0.7 of its full width.
        float scale = float.Lerp(minPercentage, 1, Math.Clamp(currentDistanceToGoal / scaleDownAtDistance, 0, 1));
        flyingImage.Rect.LocalScale = new(scale, scale, 1);
        if (flyingImage.Trail != null) flyingImage.Trail.Width = scale * maxTrailWidth;
    }

    /// <summary>Stops wherever it is.</summary>
    internal void Land()
    {
        // A stopped routine does not reach its last line, so a flight by FlyTowards that is cut
        // short does not call onDone.
        StopRoutines();
        FlyingSequence?.Kill();
        FlyingSequence = null;
    }

    bool Prepare()
    {
        // A refused flight drops its callbacks too, so onDone is not called for it.
        if (FlyingSequence != null) return false;
        Rect.LocalScale = Vector3.One;
        Trail?.Clear();
        Object.Active = true;
        return true;
    }

    IEnumerable<Wait> Fly(Vector3 goal, float maxSpeed, Action? onDone, Action<FlyingImage, float, float>? onAnimationUpdate)
    {
        float distance = DistanceTo(goal);
        float left = distance;
        // Guards against dividing by a distance of almost zero; such a flight skips the loop and
        // goes straight to onDone.
        var direction = distance > 1e-5f ? (goal - Rect.Position) / distance : Vector3.Zero;
        var speed = new SinusSmoothing(distance, BorderTolerance);
        while (left > Arrived)
        {
            // SlowestStep is a floor in units a second, which keeps the picture moving where the
            // smoothing yields next to nothing.
            float step = Time.Delta * MathF.Max(speed.Evaluate(left) * maxSpeed, SlowestStep);
            // The direction is fixed at the start, so a step past the goal would carry the picture
            // away from it; the last step lands exactly there instead.
            if (left <= step)
            {
                Rect.Position = goal;
                break;
            }
            Rect.Position += direction * step;
            onAnimationUpdate?.Invoke(this, distance, left);
            left = DistanceTo(goal);
            yield return Wait.Frame;
        }
        onDone?.Invoke();
    }
}
