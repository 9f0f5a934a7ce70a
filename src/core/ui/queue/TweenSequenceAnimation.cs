/*
 * Adapts a tween sequence to the queue. The constructor pauses it so that it waits for its beat;
 * once played it advances without Animate, which is therefore empty.
 */
namespace KestroGames.Core.UI;

/// <summary>Plays a sequence, which stands still until its turn.</summary>
public sealed class TweenSequenceAnimation : IKestroAnimation
{
    readonly Sequence sequence;

    public TweenSequenceAnimation(Sequence sequence)
    {
        this.sequence = sequence;
        sequence.Pause();
    }

    public bool IsAnimating => sequence is { IsActive: true, IsPlaying: true };
    /// <summary>
    /// A sequence that is no longer active counts as ended, so it cannot hold up the other figures.
    /// </summary>
    public bool AnimationEnded => !sequence.IsActive || sequence.IsComplete;

    public void StartAnimation() => sequence.Play();
    /// <summary>
    /// Stopping completes the sequence rather than leaving it paused part-way.
    /// </summary>
    public void StopAnimation() => sequence.Complete();
    public void Animate() { }
    public void SetSpeedModifier(float speedModifier) => sequence.TimeScale = speedModifier;
}
