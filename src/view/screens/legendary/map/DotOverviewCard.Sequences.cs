/*
 * Supplies the moving parts of a card as routines, which DotOverview puts in order and waits for.
 * A victory uses the bar, the skull, the mark and the stone on the beaten card, then the door and
 * the icons on the next. A death uses the bar alone.
 */
namespace KestroGames.Varnquist.View.Components;

// What a card plays when its floor is won, lost on or opened.
partial class DotOverviewCard
{
    const float Volume = 0.8f, PulseSeconds = 0.25f, SmallPulse = 1.2f, LargePulse = 1.5f, DoorGone = 2;

    /// <summary>
    /// The target is passed as the second fill, so the faint bar marks the goal while the main one
    /// catches up.
    /// </summary>
    public IEnumerable<Wait> AnimateBar(float duration, float start, float end) => Stepper.Over(duration, share => SetBar(float.Lerp(start, end, share), end));

    public IEnumerable<Wait> AnimateSkull(float duration)
    {
        yield return Wait.For(Run(Stepper.Over(duration, share => Fade(barSkull, share))));
        DotSounds.Play("map/map_impact", Volume);
        yield return Wait.For(Run(DotAnimations.Scale(barSkull.Rect, Vector3.One, new(SmallPulse), Vector3.One, PulseSeconds)));
    }

    /// <summary>
    /// Has no yield of its own, so the mark is switched on at the call and not at the first step of
    /// the animation.
    /// </summary>
    public IEnumerable<Wait> AnimateMark(float duration)
    {
        ShowFinished(true);
        return DotAnimations.Scale(checkMark, Vector3.Zero, new(SmallPulse), Vector3.One, duration);
    }

    public IEnumerable<Wait> PresentStone(Dungeons dungeons, float duration)
    {
        // Read from the run again, because the card was set to None while its gem was hidden.
        var gem = dungeons.GemsOfFate.ElementAtOrDefault(CardIndex).Type;
        SetGemOfFate(gem);
        return gemOfFate.Present(gem, LargePulse, duration);
    }

    /// <summary>The bars come towards the player and are gone.</summary>
    public IEnumerable<Wait> AnimateDoor(float duration)
    {
        // SetCards may already have opened the door, so it is shown and closed again first.
        SetDoor(isOpen: false);
        DotSounds.Play("map/map_unlocknewarea", Volume);
        foreach (float share in Stepper.Shares(duration))
        {
            Fade(door, share);
            // Halfway through, the door is half faded and 1.5 times its size.
            door.Rect.LocalScale = new(float.Lerp(1, DoorGone, share));
            yield return Stepper.Pause;
        }
        SetDoor(isOpen: true);
        // The door is hidden by now, so its size can go back to 1 unseen, ready for later use.
        ResetScales();
    }

    public IEnumerable<Wait> AnimateIcons()
    {
        foreach (var item in new[] { merchants, mishap }.Where(item => item.Object.Active))
        {
            Run(DotAnimations.Scale(item.SocketRect, Vector3.One, new(LargePulse), Vector3.One, PulseSeconds));
            // Half a pulse, so the second sign starts 0.125 seconds after the first and they
            // overlap.
            yield return Wait.Seconds(PulseSeconds / 2);
        }
    }
}
