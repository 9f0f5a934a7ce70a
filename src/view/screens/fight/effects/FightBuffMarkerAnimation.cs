/*
 * Keeps a row of round markers and takes them through three phases: a new buff sets up the row, a
 * spawn routine or sequence brings the markers in, and an attack sends one of them to
 * attackPosition. SetNewBuff or SetDurationMarkers has to come before a spawn, since they set
 * OriginalDuration, on which the places in the row depend. TryPlayAttack lowers MarkerCount, and
 * the spawn routine reads that count in each frame so as to leave a departed marker alone.
 * SetDurationMarkersInstantly shows a state without movement, and Hide clears the row.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A row of markers above a fighter: the rounds that his song or minion still lasts. Each round, the last one flies at the opponent.</summary>
public sealed class FightBuffMarkerAnimation : Component
{
    const float DurationMarkerPaddingPaddingFactor = 0.05f;
    const int Tiers = 3, Sparks = 5;

    [Bound] List<FightDurationMarker> durationMarkers = [];
    [Bound] RectTransform spawnPosition = null!;
    [Bound] RectTransform topPosition = null!;
    [Bound] RectTransform attackPosition = null!;

    float markerSize;

    /// <summary>Notes face the opponent.</summary>
    public bool IsFlipped { get; set; }
    public float SpeedModifier { get; set; } = 1;

    /// <summary>Markers still standing.</summary>
    public int MarkerCount { get; private set; }

    /// <summary>The row stays centred for as many as there were at first.</summary>
    public int OriginalDuration { get; private set; }

    public int BuffType { get; private set; }

    public int MaxMarker => durationMarkers.Count;
    /// <summary>
    /// Progress per frame on a scale from 0 to 1. At a SpeedModifier of 1 an attack takes 1 / 1.5,
    /// or about 0.67 seconds.
    /// </summary>
    float DeltaSpeed => Time.Delta * SpeedModifier * 1.5f;
    /// <summary>
    /// A width of 0 counts as not yet measured, so it is read again at the next use.
    /// </summary>
    float MarkerSize => markerSize > 0 ? markerSize : markerSize = durationMarkers[0].Rect.Size.X;

    static Rand Random => Rand.Shared;

    // ---- the row

    /// <returns>Whether it lasts at all.</returns>
    public bool SetNewBuff(FightStatusEffect statusEffect)
    {
        int duration = statusEffect.OriginalBuffDuration;
        if (duration > MaxMarker)
        {
            Log.Error($"unexpected duration: {duration}, max is {MaxMarker}");
            // The cap is written into the effect because SetDurationMarkers reads the duration
            // from there, not from the local variable.
            statusEffect.OriginalBuffDuration = MaxMarker;
        }
        MarkerCount = Math.Clamp(duration, 0, MaxMarker);
        SetDurationMarkers(statusEffect);
        // SetDurationMarkers has just switched markers on. They go dark again here, until the
        // spawn shows them.
        foreach (var marker in durationMarkers) marker.Object.Active = false;
        StopRoutines();
        return duration > 0;
    }

    public void SetDurationMarkers(FightStatusEffect statusEffect)
    {
        OriginalDuration = statusEffect.OriginalBuffDuration;
        for (int i = 0; i < MaxMarker; i++)
        {
            var marker = durationMarkers[i];
            marker.Object.Active = i < OriginalDuration;
            if (i >= OriginalDuration) continue;
            marker.Sprite = null;
            marker.ResetDurationMarker(IsFlipped && statusEffect.Type == StatusEffectType.BardLute);
        }
        SetDurationMarkerSprites(statusEffect);
        Object.Active = true;
    }

    public void SetDurationMarkerSprites(FightStatusEffect statusEffect)
    {
        // BuffType is set before the sprites are asked for, so that the callback can tell whether
        // its tier is still the wanted one.
        int tier = BuffType = statusEffect.Tier;
        if (tier is < 1 or > Tiers)
        {
            // Tier 0 means no picture and is no error. Other tiers outside 1 to 3 are logged, and
            // they too leave the markers without one.
            if (tier != 0) Log.Error($"invalid effect tier: {tier}");
            foreach (var marker in durationMarkers) marker.Sprite = null;
            return;
        }
        FightSprites.LoadFightSpriteMapping(mapping =>
        {
            var pictures = statusEffect.Type switch
            {
                StatusEffectType.NecromancerMinion => mapping.NecromancerMinionWeapons,
                StatusEffectType.BardLute => mapping.BardNotes,
                _ => []
            };
            // The mapping may come after the view is gone or another tier was set, and then it is
            // dropped. Tiers count from 1, so tier 3 needs three pictures and takes index 2. An
            // effect of another type has an empty list and ends here.
            if (Destroyed || BuffType != tier || tier > pictures.Count) return;
            foreach (var marker in durationMarkers) marker.Sprite = pictures[tier - 1];
        });
    }

    public Vector2 GetDurationMarkerPosition(int index)
    {
        // With a size of 100 and 3 rounds at first, the gap is 5 and the width 310, so markers 0,
        // 1 and 2 stand at -105, 0 and 105 from topPosition.
        float size = MarkerSize;
        float gap = DurationMarkerPaddingPaddingFactor * size;
        float width = size * OriginalDuration + gap * (OriginalDuration - 1);
        return topPosition.AnchoredPosition + new Vector2(index * (size + gap) + (size - width) / 2, 0);
    }

    public Vector2 GetMarkerSpawnStart(RectTransform referenceTransform) => durationMarkers[0].Rect.GetAnchoredPositionFromOther(referenceTransform);

    public void Hide()
    {
        MarkerCount = OriginalDuration = BuffType = 0;
        foreach (var marker in durationMarkers) marker.Object.Active = false;
        Object.Active = false;
    }

    /// <summary>As the row stands after a jump.</summary>
    public void SetDurationMarkersInstantly(FightStatusEffect status)
    {
        if (status.Duration == 0)
        {
            Hide();
            return;
        }
        StopRoutines();
        SetDurationMarkers(status);
        MarkerCount = status.Duration;
        // With 3 rounds at first and 1 left, marker 0 keeps its place at the left end, and markers
        // 1 and 2 are switched off again.
        for (int i = 0; i < MaxMarker; i++)
        {
            if (i < MarkerCount) durationMarkers[i].Position = GetDurationMarkerPosition(i);
            else durationMarkers[i].Object.Active = false;
        }
    }

    // ---- coming

    Vector2 Scatter => Random.InsideCircle * (1.5f * MarkerSize);

    /// <summary>They come from somewhere, the one furthest right first.</summary>
    public Sequence GetMarkerSpawnSequence(int duration, RectTransform startReferenceTransform)
    {
        // Marker i fades in for 0.1 seconds, then flies for 0.6. Of 3 markers, marker 2 begins at
        // 0, marker 1 at 0.1 and marker 0 at 0.2, which lands at 0.9.
        const double step = 0.1, flight = 0.6;
        var from = GetMarkerSpawnStart(startReferenceTransform);
        var coming = new Sequence();
        double at = 0;
        for (int i = Math.Min(duration, MaxMarker) - 1; i >= 0; i--, at += step)
        {
            var marker = durationMarkers[i];
            var start = from + Scatter;
            // Switched on only when the sequence begins, and clear, because the markers further
            // left still have to wait for their turn.
            coming.Call(0, () =>
            {
                marker.Object.Active = true;
                marker.SetAlpha(0);
                marker.Position = start;
            });
            // The target is worked out while the sequence is built, so OriginalDuration must be
            // right before this method is called.
            coming.Insert(at, marker.FadeSequence(1, step))
                .Insert(at + step, marker.Rect.MoveAnchoredTo(GetDurationMarkerPosition(i), flight))
                .Insert(at, Spin(marker.Rect, flight));
        }
        return coming.Pause();
    }

    static ValueTween<float> Spin(RectTransform rect, double seconds)
    {
        float turned = 0;
        // Adds only what has changed since the last step, so the turn goes on top of the angle the
        // rect already has.
        return Tween.Float(() => 0, angle =>
        {
            rect.LocalAngles += new Vector3(0, 0, angle - turned);
            turned = angle;
        }, 360, seconds).SetTarget(rect);
    }

    /// <summary>They come from the instrument, all together.</summary>
    /// <param name="animationDuration">At most 1.</param>
    public IEnumerable<Wait> GetMarkerSpawnRoutine(int buffDuration, float animationDuration)
    {
        int count = Math.Min(buffDuration, MaxMarker);
        var starts = new Vector2[count];
        for (int i = 0; i < count; i++)
        {
            starts[i] = spawnPosition.AnchoredPosition + Scatter;
            durationMarkers[i].FadeIn(0.1f * Random.Range(1f, 2f) / SpeedModifier);
        }
        // t stops at 1, so an animationDuration above 1 would never let the loop end.
        for (float t = 0; t < animationDuration; t = Math.Clamp(t + DeltaSpeed * 1.2f, 0, 1))
        {
            // Eases in and out: a t of 0.25 gives about 0.16, and 0.5 gives 0.5.
            float smooth = t * t * (3 - 2 * t);
            // On a slow machine the first one may have left for its attack already.
            for (int i = 0; i < Math.Min(count, MarkerCount); i++) durationMarkers[i].Position = Vector2.Lerp(starts[i], GetDurationMarkerPosition(i), smooth);
            yield return Wait.Frame;
        }
        // The loop ends before it draws its last t, so the markers are put exactly in place here.
        for (int i = 0; i < Math.Min(count, MarkerCount); i++) durationMarkers[i].Position = GetDurationMarkerPosition(i);
    }

    // ---- going

    /// <param name="duration">How many remain. The next one attacks.</param>
    public void TryPlayAttack(int duration, Action? onEnd)
    {
        MarkerCount = duration;
        // What remains after the attack is also the index of the marker that flies: with 2
        // remaining, the third one goes. Below 0 none is left to fly, and the row is hidden
        // without a call to onEnd.
        if (duration < 0)
        {
            Hide();
            return;
        }
        Object.Active = true;
        // Breaks off an attack still in flight, whose onEnd then does not come. The spawn routine
        // of a song runs on FightStatusEffectAnimator and is not stopped here.
        StopRoutines();
        Run(Attack(durationMarkers[Math.Min(duration, MaxMarker - 1)], onEnd));
    }

    IEnumerable<Wait> Attack(FightDurationMarker marker, Action? onEnd)
    {
        const float fading = 0.9f;
        var start = marker.Position;
        var end = attackPosition.AnchoredPosition;
        marker.Glow(new(1, 0, 0), 0.5f / SpeedModifier);
        bool fades = false;
        for (float t = 0; t < 1;)
        {
            marker.Position = Vector2.Lerp(start, end, t);
            t = Math.Clamp(t + DeltaSpeed, 0, 1);
            // The last tenth of the way takes about 0.07 seconds and the fade 0.1, so the marker
            // is still faintly there when it lands.
            if (t >= fading && !fades)
            {
                fades = true;
                marker.FadeOut(0.1f / SpeedModifier);
            }
            yield return Wait.Frame;
        }
        marker.Position = end;
        for (int i = 0; i < Sparks; i++) CreateGlowParticle(new(1, Random.Range(0, 0.6f), 0), attackPosition.Position);
        onEnd?.Invoke();
    }

    public UIParticle? CreateGlowParticle(Color color, Vector3 position)
    {
        float shift = Random.Range(-0.3f, 0.3f);
        // Gives null when no glow could be spawned, so a caller that goes on to change the spark
        // must check for it.
        if (UIParticleManager.SpawnGlow(Rect.Parent!, position + new Vector3(shift, shift, 0)) is not { } spark) return null;
        spark.Image.Color = color;
        spark.Rect.SetSize(new Vector2(Random.Range(15, 20)));
        spark.Velocity = new(Random.Range(-3f, 3f), Random.Range(-3f, 3f), 0);
        spark.ScaleSpeed = Random.Range(300f, 500f);
        spark.AlphaFadeoutSpeed = Random.Range(1.5f, 2.5f);
        return spark;
    }
}
