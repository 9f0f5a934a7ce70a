/*
 * Builds the timed movements of a minion's picture: arrival, departure, renewal, block and strike.
 * The first four are handed to side.Step, while LetMinionStrike runs its sequence directly. They
 * all move the one SpecialImage of portraitSpecial, and arrival, renewal and block also borrow its
 * underlay or overlay and reset it at the end. Sideways moves of the minion are multiplied by
 * Direction, so that both sides mirror each other.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A necromancer's minion comes, strikes, jumps before its master, rises again and goes.</summary>
sealed class NecromancerMinion(FightStatusEffectAnimator side, FightPortraitSpecial portraitSpecial, FightBuffMarkerAnimation durationMarkerAnimation)
{
    const float MinionTilt = 30;

    static Vector3 MinionScale => new(FightPortraitSpecial.NecromancerMinionScale, 0);

    Image Special => portraitSpecial.SpecialImage;
    Vector2 Place => portraitSpecial.GetMinionPosition();
    /// <summary>
    /// The sign follows the side: a Direction of -1 leans by -30 degrees.
    /// </summary>
    Vector3 Leaning => new(0, 0, MinionTilt * Direction);
    float Direction => side.Direction;

    public void QueueNecromancerSpawnMinion(FightStatusEffect minion)
    {
        // A refused buff ends the method before anything is queued, so neither picture nor sound
        // appears.
        if (!durationMarkerAnimation.SetNewBuff(minion)) return;
        // Read once while queueing, so that the start and all targets of this arrival refer to the
        // same point.
        var place = Place;
        var circle = portraitSpecial.SpecialUnderlay;
        // The minion straightens, rises and becomes opaque in 0.7 seconds. The circle grows during
        // the first second, and from 0.5 to 1.1 it fades and drops to 500 below the place. The
        // last Call has no time of its own and stands at the end, so the underlay is reset only
        // after that.
        side.Step(new Sequence()
            .Call(0, () =>
            {
                Special.SetAlpha(0);
                Special.Object.Active = true;
                Special.Rect.LocalAngles = Leaning;
                circle.Object.Active = true;
                // The circle's picture comes through this callback once the mapping is there. The
                // sequence does not wait for it.
                var show = circle.ShowLater();
                FightSprites.LoadFightSpriteMapping(mapping => show(mapping.NecromancerSummonEffect));
                NecromancerHelper.PlaySummonSound(minion.Tier);
                circle.Rect.LocalScale = MinionScale;
                // It starts 50 below its place, which gives the move to place its way upwards.
                Special.Rect.AnchoredPosition = place - new Vector2(0, 50);
            })
            .Insert(0, circle.Rect.ScaleTo(1.5f, 1))
            .Insert(0.5, Tween.Float(() => 1, circle.SetAlpha, 0, 0.6).SetTarget(circle))
            .Insert(0.5, circle.Rect.MoveAnchoredTo(place - new Vector2(0, 500), 0.6).SetEase(Ease.InExpo))
            .Insert(0, Special.Rect.TurnTo(Vector3.Zero, 0.7).SetEase(Ease.OutSine))
            .Insert(0, Special.Rect.MoveAnchoredTo(place, 0.7).SetEase(Ease.OutSine))
            .Insert(0, Special.AlphaTo(1, 0.7))
            .Insert(0, durationMarkerAnimation.GetMarkerSpawnSequence(minion.Duration, portraitSpecial.PortraitSpecialContainer).Play())
            .Call(portraitSpecial.ResetUnderlay));
    }

    /// <summary>
    /// The arrival backwards, in 0.2 seconds: it leans, fades and sinks by 50. The object stays
    /// active with alpha 0, in the position from which a renewal lifts it again.
    /// </summary>
    public void QueueNecromancerMinionHide() => side.Step(new Sequence()
        .Insert(0, Special.Rect.TurnTo(Leaning, 0.2).SetEase(Ease.InSine))
        .Insert(0, Special.AlphaTo(0, 0.2))
        .Insert(0, Special.Rect.MoveAnchoredTo(Place - new Vector2(0, 50), 0.2).SetEase(Ease.InSine)));

    public void QueueNecromancerRenew(FightStatusEffect minion)
    {
        var place = Place;
        var heal = portraitSpecial.SpecialOverlay;
        // The minion is up after 0.05 seconds, crouches until 0.25 with its height scaled to 0.6,
        // springs 50 above its place until 0.55 and lands at 0.75. The healing picture rises from
        // 200 below to 200 above between 0.25 and 1.25, and fades from 0.55 on.
        side.Step(new Sequence()
            .Call(0, () =>
            {
                // The buff is set when the step begins, not while queueing, and the result is
                // ignored: the renewal plays in either case.
                durationMarkerAnimation.SetNewBuff(minion);
                // The overlay is shared with the flash of the block, so its old picture is removed
                // before the new one arrives.
                heal.Sprite = null;
                var show = heal.ShowLater();
                FightSprites.LoadFightSpriteMapping(mapping => show(mapping.NecromancerHealEffect));
                heal.Rect.AnchoredPosition = new(-8, 35);
                heal.Object.Active = true;
                Special.Object.Active = true;
                // The same spot at which the hiding ends. The angle is not set here, so the turn
                // to zero starts from whatever lean is left.
                Special.Rect.AnchoredPosition = place - new Vector2(0, 50);
                NecromancerHelper.PlayReviveSound();
            })
            .Insert(0, Special.Rect.TurnTo(Vector3.Zero, 0.05).SetEase(Ease.OutSine))
            .Insert(0, Special.Rect.MoveAnchoredTo(place, 0.05).SetEase(Ease.OutSine))
            .Insert(0, Special.AlphaTo(1, 0.05))
            .Insert(0.05, Special.Rect.MoveAnchoredTo(place - new Vector2(0, 30), 0.2))
            .Insert(0.05, Special.Rect.ScaleTo(MinionScale with { Y = 0.6f }, 0.2))
            .Insert(0.25, Special.Rect.MoveAnchoredTo(place + new Vector2(0, 50), 0.3))
            .Insert(0.25, Special.Rect.ScaleTo(MinionScale, 0.3))
            .Insert(0.55, Special.Rect.MoveAnchoredTo(place, 0.2))
            .Insert(0.25, Tween.Vector(() => place - new Vector2(0, 200), v => heal.Rect.AnchoredPosition = v, place + new Vector2(0, 200), 1).SetTarget(heal))
            .Insert(0.55, Tween.Float(() => 1, heal.SetAlpha, 0, 0.7).SetTarget(heal))
            .Insert(0.25, durationMarkerAnimation.GetMarkerSpawnSequence(1, portraitSpecial.PortraitSpecialContainer).Play())
            .Call(portraitSpecial.ResetOverlay));
    }

    /// <summary>The minion throws itself before the blow.</summary>
    public void QueueNecromancerMinionBlock(Action? onBlock)
    {
        var place = Place;
        var flash = portraitSpecial.SpecialOverlay;
        var scale = MinionScale;
        // Requested while queueing, so that loading can begin before the hit. The flash stays
        // inactive until the callback at 0.75.
        FightSprites.LoadMageHit(flash, 1);
        flash.Object.Active = false;
        // In portrait format jump and hit move 40 against Direction. On the left with a Direction
        // of 1, the hit lies at 14 - 40 = -26 instead of 14.
        float shift = ScreenManager.IsPortrait ? -40 * Direction : 0;
        var hit = new Vector2((side.IsLeft ? 14 : -54) + shift, 144);
        var jump = new Vector2(place.X + shift, place.Y + 130);
        // It draws back by 120 until 0.6, leaps to 130 above its place until 0.9 and is hit on the
        // way at 0.75. It then falls to a height of -50 until 1.1 and is back in place at 1.2.
        side.Step(new Sequence()
            .Call(0, () => onBlock?.Invoke())
            .Insert(0, MoveX(Special, place.X - 120 * Direction, 0.6).SetEase(Ease.OutQuart))
            .Insert(0, Special.Rect.NecromancerMinionWiggle(0.6, 1, 10))
            .Insert(0.6, Special.Rect.MoveAnchoredTo(jump, 0.3).SetEase(Ease.OutQuart))
            .Insert(0.6, Special.Rect.TurnTo(new(0, 0, 20 * Direction), 0.3))
            .Call(0.75, () =>
            {
                // The hit narrows it by 0.2 at once. The bouncing tween from 0.85 on brings back
                // the full scale.
                Special.Rect.LocalScale = scale with { X = scale.X - 0.2f };
                flash.Rect.LocalScale = new(0.5f);
                flash.Rect.AnchoredPosition = hit;
                flash.Object.Active = true;
            })
            .Insert(0.75, flash.Rect.ScaleTo(1, 0.4))
            .Insert(0.95, Tween.Float(() => 1, flash.SetAlpha, 0, 0.2).SetTarget(flash))
            .Insert(0.85, Special.Rect.ScaleTo(scale, 0.4).SetEase(Ease.OutBounce))
            .Insert(0.9, Special.Rect.MoveAnchoredTo(new(place.X, -50), 0.2).SetEase(Ease.InExpo))
            .Insert(0.9, Special.Rect.TurnTo(Vector3.Zero, 0.2).SetEase(Ease.InExpo))
            .Insert(1.1, Special.Rect.MoveAnchoredTo(place, 0.1))
            .OnComplete(() =>
            {
                // Set exactly, so that the next step begins upright.
                Special.Rect.LocalAngles = Vector3.Zero;
                portraitSpecial.ResetOverlay();
            }));
    }

    /// <summary>Runs at the opponent and back, while its marker flies.</summary>
    public void LetMinionStrike()
    {
        var place = Place;
        // This sequence does not pass through side.Step, so it takes the speed of the side itself.
        // At a time scale of 1 it lasts 0.3 + 0.2 + 0.4 = 0.9 seconds.
        new Sequence()
            .Append(Special.Rect.MoveAnchoredTo(place + new Vector2(-18 * Direction, 0), 0.3).SetEase(Ease.OutCubic))
            .Append(Special.Rect.MoveAnchoredTo(place + new Vector2(190 * Direction, 26), 0.2).SetEase(Ease.InQuad))
            .Append(Special.Rect.MoveAnchoredTo(place, 0.4).SetEase(Ease.InOutSine))
            .SetTarget(Special).SetTimeScale(side.SpeedModifier);
    }

    /// <summary>
    /// Moves X alone and leaves the height to other tweens. The start is read from the present
    /// position.
    /// </summary>
    static ValueTween<float> MoveX(Image image, float to, double seconds) =>
        Tween.Float(() => image.Rect.AnchoredPosition.X, image.Rect.SetX, to, seconds).SetTarget(image.Rect);
}
