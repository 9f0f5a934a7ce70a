namespace KestroGames.Core.UI;

/// <summary>The steps of one figure.</summary>
public sealed class AnimationQueue
{
    readonly Queue<IKestroAnimation> animations = [];

    public IKestroAnimation? Current { get; private set; }

    /// <summary>Never holds the other figures back.</summary>
    public bool DontWaitForFinish { get; set; }

    public int AnimationCount => animations.Count;
    public bool AllTerminated => DontWaitForFinish || (Current == null && animations.Count == 0);
    public bool Ready => DontWaitForFinish || Current is null or { AnimationEnded: true };

    /// <summary>For the steps that wait, not for the running one.</summary>
    public float SpeedModifier
    {
        set
        {
            foreach (var animation in animations) animation.SetSpeedModifier(value);
        }
    }

    public void AddAnimation(IKestroAnimation animation) => animations.Enqueue(animation);

    public IKestroAnimation? NextAnimation() => Current = animations.TryDequeue(out var next) ? next : null;

    public void ClearAnimations()
    {
        Current?.StopAnimation();
        Current = null;
        animations.Clear();
    }
}
