/*
 * Plays a ray that comes down on a fighter, collapses and leaves a fire that shakes, swells and
 * goes out. One sequence holds it all, with times counted from its start. Prepare runs at
 * RayStartTime and undoes what an earlier run left in scales, places and alphas, and the callback
 * at End hides the pictures. The constants depend on each other, so moving one phase means moving
 * those that follow.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Light that strikes a fighter from above and burns on the ground.</summary>
public sealed class PaladinRayView : AnimationView
{
    /// <summary>
    /// The ray lands at 0.673 + 0.3 = 0.973, which is ScorchTime. Its squash is over at 0.873 + 0.2
    /// = 1.073, which is BurnStartTime.
    /// </summary>
    const float RayStartTime = 0.673f, RayDownDuration = 0.3f, ShineStart = 0.773f, SquashTime = 0.873f, SquashDuration = 0.2f, CircleDuration = 0.669f;
    /// <summary>
    /// End is the moment at which the impact bubble has faded: 0.873 + 0.01 + 0.669 = 1.552. A
    /// longer fade needs a later End, or it is cut off.
    /// </summary>
    const float ScorchTime = 0.973f, BurnStartTime = 1.073f, BurnDuration = 0.4f, End = 1.552f, StartHeight = 450;

    [Bound] Image ray = null!;
    [Bound] Image fire = null!;
    [Bound] Image shine1 = null!;
    [Bound] Image shine2 = null!;
    [Bound] Image impactBubble = null!;
    [Bound] SceneObject pictures = null!;

    public void SetSprites(FightSpriteMapping mapping)
    {
        ray.Sprite = mapping.PaladinRay;
        fire.Sprite = mapping.PaladinFire;
        shine1.Sprite = shine2.Sprite = mapping.SpawnShine;
        impactBubble.Sprite = mapping.PaladinHeal;
    }

    public void QueueTakeRayDamage()
    {
        var burning = new Sequence()
            .Call(RayStartTime, Prepare)
            .Insert(RayStartTime, ray.AlphaTo(1, 0.1))
            .Insert(RayStartTime, ShieldView.MoveY(ray.Rect, 0, RayDownDuration).SetEase(Ease.OutExpo))
            .Insert(0.723, fire.AlphaTo(1, 0.1).SetEase(Ease.Linear))
            .Insert(0.723, ShieldView.MoveY(fire.Rect, 0, 0.25).SetEase(Ease.OutExpo));
        // Both shines are gone at 0.973. The first has just arrived then, while the second would
        // need until 1.073 and vanishes on its way.
        foreach (var (shine, fall) in (ReadOnlySpan<(Image, double)>)[(shine1, 0.2), (shine2, 0.3)])
            burning.Insert(ShineStart, shine.AlphaTo(1, 0.1))
                .Insert(ShineStart, ShieldView.MoveY(shine.Rect, 0, fall))
                .Insert(SquashTime, shine.AlphaTo(0, 0.1));
        // Height and width of the ray shrink in separate tweens that overlap from 0.973 to 1.073.
        // Each setter replaces just its own axis in the current scale, so neither overwrites the
        // other.
        burning.Insert(SquashTime, Tween.Float(() => ray.Rect.LocalScale.Y, y => ray.Rect.LocalScale = ray.Rect.LocalScale with { Y = y }, 0, SquashDuration)
            .SetTarget(ray).SetEase(Ease.InExpo))
            .Insert(SquashTime, ray.AlphaTo(0, SquashDuration).SetEase(Ease.Linear))
            .Insert(ScorchTime, Tween.Float(() => ray.Rect.LocalScale.X, x => ray.Rect.LocalScale = ray.Rect.LocalScale with { X = x }, 0, 0.1)
                .SetTarget(ray).SetEase(Ease.InExpo))
            .Insert(ScorchTime, fire.Rect.ShakePosition(new(8, 0, 0), 0.569))
            .Insert(BurnStartTime, fire.Rect.ScaleTo(2.5f, BurnDuration).SetEase(Ease.InExpo))
            .Insert(BurnStartTime + 0.1, fire.AlphaTo(0, 0.3).SetEase(Ease.Linear))
            .Insert(SquashTime, impactBubble.AlphaTo(1, 0.01).SetEase(Ease.InSine))
            .Insert(SquashTime, Tween.Float(() => impactBubble.Rect.LocalScale.X,
                x => impactBubble.Rect.LocalScale = impactBubble.Rect.LocalScale with { X = x }, 2.5f, CircleDuration)
                    .SetTarget(impactBubble).SetEase(Ease.InSine))
            .Insert(SquashTime + 0.01, impactBubble.AlphaTo(0, CircleDuration).SetEase(Ease.Linear))
            .Call(End, () => pictures.Active = false);
        Queue.AddAnimation(new TweenSequenceAnimation(burning.SetTarget(ray)));
    }

    void Prepare()
    {
        ray.Rect.SetY(StartHeight);
        // The last run left the ray with no height or width and the bubble stretched to 2.5.
        ray.Rect.LocalScale = impactBubble.Rect.LocalScale = Vector3.One;
        foreach (var image in (ReadOnlySpan<Image>)[ray, fire, shine1, shine2, impactBubble]) image.SetAlpha(0);
        // X is set too, because the shaking moves the fire sideways.
        fire.Rect.AnchoredPosition = new(0, StartHeight);
        fire.Rect.LocalScale = new(2);
        // The shines start at half the height, 225, since they set out 0.1 seconds after the ray.
        shine1.Rect.SetY(StartHeight / 2);
        shine2.Rect.SetY(StartHeight / 2);
        PaladinHelper.PlaySmiteSound();
        // Comes after the alphas are zero, so that no picture flashes up in its old state.
        pictures.Active = true;
    }
}
