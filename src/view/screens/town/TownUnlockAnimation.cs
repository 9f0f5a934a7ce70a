/*
 * Plays the opening of a locked building in two stages. Start sends a glow to the lock, and its
 * arrival calls BreakLock, which runs the timed sequence and calls Revealed and then Ended. The
 * fields glow and sequence tell which stage is running, so that Restore can break off either one
 * and put lock and icon back.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A glow flies to the lock of a sign; the lock swells, leaps before the icon, opens and bursts.</summary>
/// <param name="Revealed">The building may show itself.</param>
sealed record TownUnlockAnimation(Image Lock, Image Icon, Sprite? GlowSprite, Action Revealed, Action Ended)
{
    const float FlightSeconds = 0.4f, GlowSize = 200, GlowTurn = 120, PortraitStart = 350, ScaleDownDistance = 1, TrailWidth = 1, SmallestGlow = 0.2f;

    static readonly Vector2 middle = new(0.5f), foot = new(0.5f, 0.2f);

    /// <summary>
    /// Taken when the record is made, so it must be made while the lock is at rest; Restore writes
    /// these values back.
    /// </summary>
    readonly (Vector2 Pivot, Vector2 Place, Vector3 Angles) lockAtRest = (Lock.Rect.Pivot, Lock.Rect.AnchoredPosition, Lock.Rect.LocalAngles);
    readonly Vector2 iconPivot = Icon.Rect.Pivot;
    FlyingImage? glow;
    Sequence? sequence;

    RectTransform Rect => Lock.Rect;

    public void Start()
    {
        Rect.SetPivotWithoutChangingPosition(middle);
        Icon.Rect.SetPivotWithoutChangingPosition(middle);
        // In portrait a lock above the middle (Y over 0) gets -350 and any other 350; in landscape
        // it is 0.
        float start = !ScreenManager.IsPortrait ? 0 : Rect.Position.Y > 0 ? -PortraitStart : PortraitStart;
        glow = FlyingImageManager.CreateTween(Rect.Position, FlightSeconds, GlowSize, BreakLock, new(0, start, 0),
            (image, _, left) => FlyingImage.ScaleDownOnMoving(image, left, ScaleDownDistance, TrailWidth, SmallestGlow));
        // Without a glow nothing would arrive to call BreakLock, so it is called at once and both
        // callbacks still get their turn.
        if (glow == null)
        {
            BreakLock();
            return;
        }
        if (GlowSprite != null) glow.Image.Sprite = GlowSprite;
        glow.Rect.TurnTo(new(0, 0, GlowTurn), FlightSeconds);
    }

    /// <summary>Everything is where it was, also when the animation was broken off.</summary>
    public void Restore()
    {
        // The manager takes back what is hidden.
        if (glow != null) glow.Object.Active = false;
        sequence?.Kill();
        glow = null;
        sequence = null;
        Lock.Sprite = IconProvider.LockClosedIcon;
        Lock.SetAlpha(1);
        // The pivot goes back before the position, because the stored position is only right
        // together with the stored pivot.
        Rect.LocalScale = Icon.Rect.LocalScale = Vector3.One;
        (Rect.Pivot, Rect.AnchoredPosition, Rect.LocalAngles) = lockAtRest;
        Icon.Rect.SetPivotWithoutChangingPosition(iconPivot);
    }

    void BreakLock()
    {
        // The flight is over, so Restore must no longer hide this image.
        glow = null;
        var goal = Rect.GetAnchoredPositionFromOther(Icon.Rect);
        Rect.SetPivotWithoutChangingPosition(foot);
        Rect.LocalAngles = default;
        // Swelling lasts to 0.3, the leap to 0.5, settling to 0.8 and shrinking to 1.05. The fade
        // runs from 0.925 to 1.05, so the lock is invisible when Revealed is called; the icon's
        // punch of 0.3 then ends with Ended at 1.35. The second move to the goal is needed because
        // the first one brought the foot there, not the middle.
        sequence = new Sequence().SetTarget(Rect)
            .Insert(0, Rect.ScaleTo(new Vector3(1.5f, 1.3f, 1), 0.3).SetEase(Ease.InQuart)).Insert(0, Rect.Wiggle(0.3, 1, 15))
            .Insert(0.3, Rect.MoveAnchoredTo(goal, 0.2)).Insert(0.3, Rect.ScaleTo(new Vector3(2.5f, 2.75f, 1), 0.2))
            .Call(0.5, () =>
            {
                Lock.Sprite = IconProvider.LockOpenIcon;
                Rect.SetPivotWithoutChangingPosition(middle);
            })
            .Insert(0.5, Rect.MoveAnchoredTo(goal, 0.3)).Insert(0.5, Rect.ScaleTo(2.5f, 0.3))
            .Insert(0.8, Rect.ScaleTo(0.5f, 0.25).SetEase(Ease.OutCubic))
            .Insert(0.925, Lock.AlphaTo(0, 0.125).SetEase(Ease.OutCubic))
            .Call(1.05, Revealed)
            .Insert(1.05, Icon.Rect.PunchScale(new Vector3(1.05f), 0.3, 5, 0.2f))
            .Call(1.35, Ended);
    }
}
