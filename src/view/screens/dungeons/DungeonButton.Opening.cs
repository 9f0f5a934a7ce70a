/*
 * Animates the opening lock as a routine of timed waits: Open steps through the phases, and
 * LiftLock turns a share from 0 to 1 into scale and height. Setting State swaps the picture but
 * also resets angle and scale, so each pose has to be applied after it.
 */
namespace KestroGames.Varnquist.View.Screens;

// How a key opens the lock: it rattles, grows and rises, springs open, and sinks back.
partial class DungeonButton
{
    const float LockSeconds = 0.3f, LockRise = 30, RattlingScale = 2, SprungScale = 2.5f, Rattle = 20;

    public void StartOpeningAnimation(Action onDone) => Run(Open(onDone));

    IEnumerable<Wait> Open(Action onDone)
    {
        rayImage.Object.Active = true;
        State = DungeonState.Closed;
        foreach (float elapsed in Frames.During(LockSeconds))
        {
            StateRect.LocalAngles = new(0, 0, MathF.Sin(elapsed * 20) * MathF.Cos(elapsed * 1.5f) * Rattle);
            LiftLock(elapsed / LockSeconds, RattlingScale);
            yield return Wait.Frame;
        }
        State = DungeonState.Opening;
        LiftLock(1, SprungScale);
        yield return Wait.Seconds(0.1);
        foreach (float elapsed in Frames.During(LockSeconds))
        {
            LiftLock(1 - elapsed / LockSeconds, SprungScale);
            yield return Wait.Frame;
        }
        PutLockBack();
        yield return Wait.Seconds(0.2);
        onDone();
    }

    /// <summary>
    /// With topScale 2, a share of 0.5 gives scale 1.5 and a height of 30 * sin(π/4), about 21;
    /// share 0 is the resting pose.
    /// </summary>
    void LiftLock(float share, float topScale)
    {
        StateRect.LocalScale = new(float.Lerp(1, topScale, share));
        StateRect.AnchoredPosition = new(0, LockRise * MathF.Sin(share * MathF.PI / 2));
    }

    void PutLockBack() => LiftLock(0, 1);
}
