/*
 * Runs one lift or drop of a cup as a step in its queue: starting it makes the cup's animator
 * jump, and the step has ended once HasArrived reports that the matching resting state has played
 * out.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The step in which a cup is lifted or put down.</summary>
sealed class CupAnimation(ShellCup cup, bool up, bool playSound) : IKestroAnimation
{
    public bool IsAnimating => !AnimationEnded;
    public bool AnimationEnded => cup.HasArrived(up);

    public void StartAnimation()
    {
        cup.Begin(up);
        if (playSound) SoundPlayer.LoadAndPlay(up ? "sounds/shellgamer/cup_up" : "sounds/shellgamer/cup_down", singleInstance: true);
    }

    public void StopAnimation() { }
    public void Animate() { }
    public void SetSpeedModifier(float speedModifier) => cup.Animator?.Speed = speedModifier;
}
