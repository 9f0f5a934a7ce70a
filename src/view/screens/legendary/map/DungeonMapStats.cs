/*
 * Shows six numbers of a run, either at once or counting up from the previous values. Init must
 * come first, as it stops an old count and clears the sound state. Both ways of showing go through
 * the private Show, which writes the numbers for a share from 0 to 1 and reports whether a text
 * changed. Such a change makes SetStatsAnimated ask for a tick, and the first tick played sets
 * didCount, which CountEndFx reads to decide whether the numbers jump.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What a run has brought so far. It can count up from what the last attempt had, with a ticking that grows deeper.</summary>
public sealed class DungeonMapStats : Component
{
    const float TickPause = 0.07f, TickVolume = 0.6f, FirstPitch = 1.9f, PulseSeconds = 0.2f;

    /// <summary>
    /// Stretches the height only.
    /// </summary>
    static readonly Vector3 stretched = new(1, 1.4f, 1);

    [Bound] AudioSource audioSource = null!;
    [Bound] Image panelImage = null!;
    [Bound] KestroText itemsText = null!;
    [Bound] KestroText epicsText = null!;
    [Bound] KestroText keysText = null!;
    [Bound] KestroText goldText = null!;
    [Bound] KestroText roomText = null!;
    [Bound] KestroText deathsText = null!;
    [Bound] ToolTip roomToolTip = null!;

    bool didCount;
    /// <summary>
    /// Real time of the last tick; Init sets it to now, so the first tick also keeps the pause.
    /// </summary>
    double lastCountSound;

    /// <summary>What a screen has to load for it.</summary>
    public static ContentIdentifier[] Content => [DungeonMapAssetHelper.UISpriteIdentifier, CountSound];

    static ContentIdentifier CountSound => ContentIdentifierHelper.GetSound("sounds/start/wheel_step");

    KestroText[] Texts => [itemsText, epicsText, keysText, goldText, roomText, deathsText];

    public void Init(int currentRoom)
    {
        StopRoutines();
        didCount = false;
        lastCountSound = Time.Real;
        // Keeps the room passed to Init, so the tooltip names the end room even while the counter
        // is still running.
        roomToolTip.GetValues = () => [currentRoom.ToNumberString()];
        panelImage.Sprite = ContentManager.GetContent<Sprite>(DungeonMapAssetHelper.UISpriteIdentifier);
        // A jump that was cut short would otherwise leave the numbers stretched.
        foreach (var text in Texts) text.Rect.LocalScale = Vector3.One;
    }

    /// <summary>
    /// At share 1 only the final values count, so the start room plays no part.
    /// </summary>
    public void SetStatsInstant(Dungeons run, int currentRoom) => Show(run, currentRoom, currentRoom, startFromZero: false, share: 1);

    public IEnumerable<Wait> SetStatsAnimated(Dungeons run, float duration, float startDelay, int startRoom, int endRoom, bool startFromZero)
    {
        // Writes the starting numbers before the delay, so that the final ones are not seen too
        // early.
        Show(run, startRoom, endRoom, startFromZero, share: 0);
        yield return Wait.Seconds(startDelay);
        foreach (float share in Stepper.Shares(duration))
        {
            if (Show(run, startRoom, endRoom, startFromZero, share)) PlayTickersound(share);
            yield return Stepper.Pause;
        }
    }

    /// <summary>After a while, lets the numbers jump if anything was counted.</summary>
    public IEnumerable<Wait> CountEndFx(float duration)
    {
        yield return Wait.Seconds(duration);
        // A run that brought nothing new has played no tick and gets no jump.
        if (!didCount) yield break;
        foreach (var text in Texts) Run(DotAnimations.Scale(text.Rect, Vector3.One, stretched, PulseSeconds));
    }

    /// <summary>Writes the numbers as they are at a share of the count, and says whether one of them has changed.</summary>
    bool Show(Dungeons run, int startRoom, int endRoom, bool startFromZero, float share)
    {
        // Texts are compared rather than values, so a step too small to be seen makes no sound.
        string[] before = [.. Texts.Select(text => text.Text)];
        Count(itemsText, run.RunItemsFoundPrev, run.RunItemsFound);
        Count(epicsText, run.RunEpicsFoundPrev, run.RunEpicsFound);
        Count(keysText, run.RunKeysFoundPrev, run.RunKeysFound);
        // Converted to gold before counting, so the number moves in whole gold.
        Count(goldText, run.RunGoldFoundPrev / Resources.CoinsPerGold, run.RunGoldFound / Resources.CoinsPerGold);
        Count(deathsText, run.RunAttemptsPrev, run.Attempts);
        // The room always counts from startRoom, even with startFromZero.
        DotTools.SetRoomCounter(roomText, (int)Between(startRoom, endRoom), run.RoomsTotal);
        return !before.SequenceEqual(Texts.Select(text => text.Text));

        void Count(KestroText text, long previous, long now) => text.Text = Between(startFromZero ? 0 : previous, now).ToNumberString();

        // The share is rounded down: from 10 to 20 at 0.25 gives 12. The end value is returned as
        // it is, so rounding cannot leave the count one short.
        long Between(long from, long to) => share >= 1 ? to : (long)double.Lerp(from, to, share);
    }

    void PlayTickersound(float share)
    {
        // Numbers can change in each frame, so ticks closer than 0.07 seconds are dropped.
        if (Time.Real - lastCountSound <= TickPause) return;
        audioSource.Stop();
        // The pitch falls with the share, from 1.9 at the start to 0.9 at the end.
        SoundPlayer.Play(audioSource, ContentManager.GetContent<AudioClip>(CountSound), SoundType.Effect, TickVolume, FirstPitch - share);
        didCount = true;
        lastCountSound = Time.Real;
    }
}
