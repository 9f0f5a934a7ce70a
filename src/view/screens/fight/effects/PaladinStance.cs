/*
 * Moves a stance's sign, the SpecialImage of portraitSpecial, and hands each movement to
 * side.Step. The start brings it in with a glow and two sparks, borrowed from the underlay and the
 * overlays and reset afterwards. Block and attack share QueueShine, which fades the sign out,
 * lights a shine on the shield or weapon and fades the sign in again. Only the end deactivates the
 * sign.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A paladin's stance: its sign appears, and hands its power to shield or weapon.</summary>
sealed class PaladinStance(FightStatusEffectAnimator side, FightPortraitSpecial portraitSpecial)
{
    const float StanceScale = FightPortraitSpecial.PaladinStanceScale;

    Image Special => portraitSpecial.SpecialImage;

    public void QueuePaladinStanceStart()
    {
        var stance = portraitSpecial.GetPaladinPosition();
        var glow = portraitSpecial.SpecialUnderlay;
        var first = portraitSpecial.SpecialOverlay;
        var second = portraitSpecial.SpecialOverlay2;
        // The sparks start 15 to either side and at different heights, but both fall to
        // firstPlace.Y - 55, which is 10 below the stance. The first falls 55, the second 85.
        var firstPlace = stance + new Vector2(-15, 45);
        var secondPlace = stance + new Vector2(15, 75);
        // All three callbacks are taken before loading, so that one request for the mapping can
        // fill all three pictures.
        var shows = (Glow: glow.ShowLater(), First: first.ShowLater(), Second: second.ShowLater());
        FightSprites.LoadFightSpriteMapping(mapping =>
        {
            shows.Glow(mapping.Shine);
            shows.First(mapping.SpawnShine);
            shows.Second(mapping.SpawnShine);
        });
        // Until 0.2 the sign leaps to 20 above its place and 0.2 over its scale, then it drops
        // back until 0.6. The glow is gone at 0.4. The sparks have faded at 0.4 + 0.2 and 0.45 +
        // 0.15, both 0.6, so the reset at the end removes nothing visible.
        side.Step(new Sequence()
            .Call(0, () =>
            {
                portraitSpecial.SetPaladinOverAndUnderlaySizes();
                glow.SetAlpha(1);
                first.SetAlpha(0.6f);
                second.SetAlpha(0.6f);
                // The sign alone begins transparent. Glow and sparks are there at once and cover
                // its fade-in.
                Special.SetAlpha(0);
                foreach (var image in (ReadOnlySpan<Image>)[glow, first, second, Special]) image.Object.Active = true;
                glow.Rect.LocalScale = new(0.8f);
                glow.Rect.AnchoredPosition = stance;
                first.Rect.AnchoredPosition = firstPlace;
                second.Rect.AnchoredPosition = secondPlace;
                Special.Rect.AnchoredPosition = stance + new Vector2(0, 10);
            })
            .Insert(0, Special.AlphaTo(1, 0.1))
            .Insert(0, Special.Rect.ScaleTo(StanceScale + 0.2f, 0.2).SetEase(Ease.OutExpo))
            .Insert(0, MoveY(Special, stance.Y + 20, 0.2).SetEase(Ease.OutExpo))
            .Insert(0, glow.Rect.ScaleTo(1, 0.2).SetEase(Ease.OutExpo))
            .Insert(0, MoveY(glow, stance.Y + 20, 0.2).SetEase(Ease.OutExpo))
            .Insert(0, glow.Rect.TurnTo(new(0, 0, -95), 0.4))
            .Insert(0, first.Rect.ScaleTo(StanceScale + 0.6f, 0.6))
            .Insert(0, second.Rect.ScaleTo(StanceScale + 0.6f, 0.6))
            .Insert(0.2, glow.AlphaTo(0, 0.2))
            .Insert(0.2, MoveY(Special, stance.Y, 0.4).SetEase(Ease.InExpo))
            .Insert(0.2, Special.Rect.ScaleTo(StanceScale, 0.4).SetEase(Ease.InExpo))
            .Insert(0.2, MoveY(first, firstPlace.Y - 55, 0.4).SetEase(Ease.InQuad))
            .Insert(0.4, first.AlphaTo(0, 0.2))
            .Insert(0.2, MoveY(second, firstPlace.Y - 55, 0.35).SetEase(Ease.InQuad))
            .Insert(0.45, second.AlphaTo(0, 0.15))
            .Call(() =>
            {
                // Underlay and overlays also serve other effects, so they are given back once the
                // sequence is through.
                portraitSpecial.ResetUnderlay();
                portraitSpecial.ResetOverlay();
                portraitSpecial.ResetOverlay2();
            }));
    }

    public void QueuePaladinStanceEnd()
    {
        float y = portraitSpecial.GetPaladinPosition().Y;
        // The sign lifts by 10, then falls to 25 below its place and is invisible at 0.25. It is
        // deactivated after the fall, at 0.3.
        side.Step(new Sequence()
            .Insert(0, MoveY(Special, y + 10, 0.15).SetEase(Ease.InCirc))
            .Insert(0.15, Special.AlphaTo(0, 0.1))
            .Insert(0.15, MoveY(Special, y - 25, 0.15))
            .Call(() => Special.Object.Active = false));
    }

    /// <summary>
    /// The shine lights up at 0.4, just when the sign has faded. It goes out from 0.725 to 0.771,
    /// the same span in which ShieldView fades the shield, so a change to the durations there has
    /// to be repeated here.
    /// </summary>
    public void QueuePaladinBlock(RectTransform shield, Image shine) => QueueShine(shield, shine, shineIn: 0.4, back: 0.725, end: 0.771);

    /// <summary>
    /// The weapon shines from 0.13, while the sign is still to be seen, and is dark again at 0.673.
    /// </summary>
    public void QueuePaladinStance3Attack(RectTransform weapon, Image shine) => QueueShine(weapon, shine, shineIn: 0.13, back: 0.573, end: 0.673);

    /// <summary>The sign goes over into a thing, which shines, and comes back.</summary>
    void QueueShine(RectTransform thing, Image shine, double shineIn, double back, double end)
    {
        // The same for both uses. After an attack the shine has alpha 0 from 0.673 on, but stays
        // enabled until 0.771.
        const double gone = 0.771;
        // The thing may move during the step, so OnUpdate places the shine on it again and again,
        // converted for the shine's own rect.
        side.Step(new Sequence()
            .Call(0, () =>
            {
                shine.Enabled = true;
                shine.SetAlpha(0);
                // Without this the turn to 30 degrees would start at 30 the second time and show
                // no movement.
                shine.Rect.LocalAngles = Vector3.Zero;
            })
            .Insert(0, Special.Rect.ScaleTo(StanceScale + 0.2f, 0.2).SetEase(Ease.OutExpo))
            .Insert(0.2, Special.Rect.ScaleTo(StanceScale, 0.2).SetEase(Ease.InExpo))
            .Insert(0.2, Special.AlphaTo(0, 0.2))
            .Insert(shineIn, shine.AlphaTo(1, 0.1))
            .Insert(shineIn, shine.Rect.TurnTo(new(0, 0, 30), end - shineIn))
            .Insert(back, shine.AlphaTo(0, end - back))
            .Insert(back, Special.AlphaTo(1, end - back))
            .Call(gone, () => shine.Enabled = false)
            .OnUpdate(() => shine.Rect.AnchoredPosition = shine.Rect.GetAnchoredPositionFromOther(thing)));
    }

    static ValueTween<float> MoveY(Image image, float to, double seconds) => ShieldView.MoveY(image.Rect, to, seconds);
}
