/*
 * Ends by the clock alone: StartAnimation notes the real time and the properties compare against
 * it, so Animate has nothing to do. A startTime of 0 means not running, which counts as ended.
 */
namespace KestroGames.Core.UI;

/// <summary>Lets some real time pass.</summary>
public class DelayAnimation(float delay, Action? startAction = null) : IKestroAnimation
{
    double startTime;
    float speedModifier = 1;

    public bool IsAnimating => startTime > 0 && !IsOver;
    public bool AnimationEnded => startTime <= 0 || IsOver;

    /// <summary>
    /// Computed anew on each query, so a modifier also affects a running delay: 2 seconds at
    /// modifier 4 end after 0.5.
    /// </summary>
    bool IsOver => Time.Real - startTime >= delay / speedModifier;

    public void StartAnimation()
    {
        startTime = Time.Real;
        startAction?.Invoke();
    }

    public void StopAnimation() => startTime = 0;
    public void Animate() { }
    public void SetSpeedModifier(float speedModifier) => this.speedModifier = speedModifier;
}
