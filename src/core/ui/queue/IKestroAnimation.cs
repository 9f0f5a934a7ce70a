namespace KestroGames.Core.UI;

/// <summary>One step of an <see cref="AnimationQueue"/>.</summary>
public interface IKestroAnimation
{
    bool IsAnimating { get; }
    bool AnimationEnded { get; }
    void StartAnimation();
    void StopAnimation();
    /// <summary>One frame of work.</summary>
    void Animate();
    void SetSpeedModifier(float speedModifier);
}
