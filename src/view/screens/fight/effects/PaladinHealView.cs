/*
 * Plays a healing effect in one sequence: a glow leaves the shield for the centre and drifts away,
 * a bubble swells and collapses, and two shines rise. All times count from the start of the
 * sequence, so nothing is seen before StartTime. There Prepare puts every picture back to its
 * first state, and the last callback switches their common object off.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A bubble that grows from the shield and heals who stands behind it.</summary>
public sealed class PaladinHealView : AnimationView
{
    /// <summary>
    /// The glow reaches the centre at 0.723 and has finished growing at 0.723 + 0.819 = 1.542.
    /// </summary>
    const float StartTime = 0.673f, InnerGlowTravelDuration = 0.05f, InnerGlowGrowStart = StartTime + InnerGlowTravelDuration, InnerGlowGrowDuration = 0.819f;
    /// <summary>
    /// The two phases must add up to the total: 0.5033 + 0.2157 = 0.719. The alpha turns at half of
    /// the total, so the bubble starts to fade at about 1.18, before it is largest at about 1.33.
    /// Both end at 1.542, together with the glow.
    /// </summary>
    const float BubbleStart = 0.823f, BubbleTotalDuration = 0.719f, BubblePhase1Duration = 0.5033f, BubblePhase2Duration = 0.2157f, ShineDuration = 0.719f;
    const float InnerGlowDiagonalDistance = 30;

    [Bound] Image bubble = null!;
    [Bound] Image innerBubbleGlow = null!;
    [Bound] Image shine1 = null!;
    [Bound] Image shine2 = null!;
    [Bound] SceneObject pictures = null!;

    public void SetSprites(FightSpriteMapping mapping)
    {
        bubble.Sprite = mapping.PaladinHeal;
        innerBubbleGlow.Sprite = mapping.Shine2;
        shine1.Sprite = shine2.Sprite = mapping.SpawnShine;
    }

    public void QueuePaladinHeal(RectTransform shield)
    {
        var glow = innerBubbleGlow.Rect;
        // Prepare is called at StartTime and not while queueing, so the glow starts where the
        // shield is at that moment.
        var healing = new Sequence()
            .Call(StartTime, () => Prepare(shield))
            .Insert(StartTime, innerBubbleGlow.AlphaTo(1, InnerGlowTravelDuration))
            .Insert(StartTime, glow.MoveAnchoredTo(Vector2.Zero, InnerGlowTravelDuration))
            .Insert(InnerGlowGrowStart, glow.TurnTo(new(0, 0, 20), InnerGlowGrowDuration))
            .Insert(InnerGlowGrowStart, glow.ScaleTo(1.2f, InnerGlowGrowDuration))
            .Insert(InnerGlowGrowStart, glow.MoveAnchoredTo(new(-InnerGlowDiagonalDistance, InnerGlowDiagonalDistance), InnerGlowGrowDuration))
            .Insert(InnerGlowGrowStart + InnerGlowGrowDuration / 2, innerBubbleGlow.AlphaTo(0, InnerGlowGrowDuration / 2))
            .Insert(BubbleStart, bubble.AlphaTo(0.76f, BubbleTotalDuration / 2))
            .Insert(BubbleStart, bubble.Rect.ScaleTo(1.2f, BubblePhase1Duration))
            .Insert(BubbleStart + BubblePhase1Duration, bubble.Rect.ScaleTo(0, BubblePhase2Duration))
            .Insert(BubbleStart + BubbleTotalDuration / 2, bubble.AlphaTo(0, BubbleTotalDuration / 2))
            .Call(BubbleStart, PaladinHelper.PlayHealSound);
        // The second shine climbs 20 higher and takes 0.1 seconds longer, until 1.642. The closing
        // callback comes after that.
        Rise(healing, shine1, 300, ShineDuration);
        Rise(healing, shine2, 320, ShineDuration + 0.1f);
        Queue.AddAnimation(new TweenSequenceAnimation(healing.Call(() => pictures.Active = false).SetTarget(bubble)));
    }

    void Prepare(RectTransform shield)
    {
        var glow = innerBubbleGlow.Rect;
        // The shield's position is converted for the glow's own rect, whose target is then simply
        // zero.
        glow.AnchoredPosition = glow.GetAnchoredPositionFromOther(shield);
        glow.LocalAngles = Vector3.Zero;
        glow.LocalScale = new(0.4f);
        bubble.Rect.LocalScale = new(0.5f);
        foreach (var shine in (ReadOnlySpan<Image>)[shine1, shine2])
        {
            shine.Rect.AnchoredPosition = Vector2.Zero;
            shine.Rect.LocalScale = Vector3.One;
        }
        // Everything is made transparent before the object is activated, or the pictures would
        // show with the alpha of the last run.
        foreach (var image in (ReadOnlySpan<Image>)[bubble, innerBubbleGlow, shine1, shine2]) image.SetAlpha(0);
        pictures.Active = true;
    }

    static void Rise(Sequence healing, Image shine, float height, float duration)
    {
        // 1.242 + 0.3 = 1.542, the moment at which the bubble is gone. The second shine is
        // invisible by then, though it still moves.
        const float leaving = 1.242f;
        healing.Insert(BubbleStart, shine.AlphaTo(0.76f, 0.1))
            .Insert(BubbleStart, ShieldView.MoveY(shine.Rect, height, duration))
            .Insert(leaving, shine.Rect.ScaleTo(new Vector3(1, 1.2f, 1), 0.3))
            .Insert(leaving, shine.AlphaTo(0, 0.3));
    }
}
