/*
 * Runs its optional action on starting and does no work per frame. One flag answers both
 * IsAnimating and AnimationEnded, so the step never delays the next beat.
 */
namespace KestroGames.Core.UI;

/// <summary>Occupies a figure for one beat.</summary>
public class WaitAnimation(Action? startAction = null) : IKestroAnimation
{
    bool started;

    public bool IsAnimating => started;
    public bool AnimationEnded => started;

    public virtual void StartAnimation()
    {
        started = true;
        startAction?.Invoke();
    }

    public void StopAnimation() { }
    public void Animate() { }
    public void SetSpeedModifier(float speedModifier) { }
}
