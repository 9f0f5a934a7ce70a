/*
 * Shows one way of a crossroad and plays its coming and going. UpdateValues must run first: it
 * stores the parent screen and place that OnClicked reports, and the ID and points on which the
 * bounty animation builds. GetAppearAnimation then opens the figure to clicks through
 * canvasGroup.Interactable, and GetDisappearSequence shuts it again. Hovering only switches the
 * spot, and OnUpdate reads that spot to decide whether the figure bobs.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What waits on one way of a crossroad, with its points on a shield at its feet.</summary>
public sealed class ExpeditionsEncounter : Component, IHover
{
    public const double AppearAnimationDuration = 0.2;
    const double DisappearAnimationDuration = 0.3, BountyAnimationDuration = 0.4;
    const float ClickedJumpHeight = 100, BountyFallHeight = 400, BobHeight = 12, BobSpeed = 5;

    [Bound] CanvasGroup canvasGroup = null!;
    [Bound] RectTransform figure = null!;
    [Bound] Image encounterImage = null!;
    [Bound] SceneObject spot = null!;
    [Bound] LocaText nameText = null!;
    [Bound] Image scoreBackground = null!;
    [Bound] KestroText score = null!;
    [Bound] KestroText bountyBonus = null!;

    ExpeditionsCrossroadScreen parentScreen = null!;
    int index, points;

    public EncounterID ID { get; private set; }
    public bool IsInteractable => Running && canvasGroup.Interactable;

    static ExpeditionsCrossroadSprites? Sprites => ContentManager.GetContent<ExpeditionsCrossroadSprites>();

    /// <summary>
    /// A place beyond the list of offers yields null: the object is hidden, ID becomes None and
    /// points 0. Otherwise the resets below undo what the last round left behind, namely the leap
    /// and turn of GetDisappearSequence and the raised shield of AddBounty.
    /// </summary>
    public void UpdateValues(ExpeditionsCrossroadScreen parent, int place)
    {
        parentScreen = parent;
        index = place;
        var offered = parent.GameModel.Expeditions.CrossroadEncounters.ElementAtOrDefault(place);
        Object.Active = offered != null;
        ID = offered?.ID ?? EncounterID.None;
        points = offered?.Points ?? 0;
        if (offered == null) return;
        ExpeditionsViewHelper.SetEncounterImage(ID, encounterImage);
        nameText.TextID = ExpeditionsLocaHelper.GetEncounterNameID(ID);
        encounterImage.Rect.AnchoredPosition = Vector2.Zero;
        encounterImage.Rect.LocalAngles = Vector3.Zero;
        scoreBackground.Sprite = Sprites?.HeroismBackground;
        scoreBackground.Rect.LocalScale = Vector3.One;
        ExpeditionsViewHelper.SetScore(score, points);
        bountyBonus.SetAlpha(0);
    }

    public void OnClicked() => parentScreen.OnEncounterClicked(index);
    public void OnPointerEnter(PointerEvent e) => spot.Active = true;
    public void OnPointerExit(PointerEvent e) => spot.Active = false;

    /// <summary>
    /// OnPointerExit is the only other place that puts the spot out, so a figure disabled under the
    /// pointer would otherwise come back lit.
    /// </summary>
    protected override void OnDisabled() => spot.Active = false;
    /// <summary>
    /// The absolute sine keeps the height between 0 and 12, so the figure hops off the ground and
    /// never sinks below it.
    /// </summary>
    protected override void OnUpdate() => figure.AnchoredPosition = new(0, spot.Active ? BobHeight * MathF.Abs(MathF.Sin(Time.Wave * BobSpeed)) : 0);

    public Sequence GetAppearAnimation(Expeditions expeditions)
    {
        canvasGroup.Interactable = false;
        // Clicks are accepted once the fade of 0.2 seconds is over; a bounty is appended after
        // that, so the figure can be clicked while the bonus still falls.
        var appearing = new Sequence().Append(canvasGroup.AlphaTo(1, AppearAnimationDuration).From(0)).Call(() => canvasGroup.Interactable = true);
        return Object.Active && ExpeditionsHelper.CheckForBounty(expeditions, ID) ? appearing.Append(GetBountySequence()) : appearing;
    }

    /// <summary>The bounty falls onto the shield.</summary>
    Sequence GetBountySequence()
    {
        // Half is 0.2 and Fade 0.02 seconds. The bonus falls until 0.2, where AddBounty changes
        // the shield, and the punch lasts until 0.4. The fade is inserted at 0.18, so the bonus is
        // gone just as it lands.
        const double Half = BountyAnimationDuration / 2, Fade = Half / 10;
        bountyBonus.Text = Expeditions.BountyBonus.ToSignedNumberString();
        return new Sequence().Call(() => bountyBonus.SetAlpha(1))
            .Append(bountyBonus.Rect.MoveAnchoredTo(Vector2.Zero, Half).From(new(0, BountyFallHeight)).SetEase(Ease.InExpo))
            .Call(AddBounty)
            .Append(scoreBackground.Rect.PunchScale(new(0.6f), Half, vibrato: 5))
            .Insert(Half - Fade, bountyBonus.AlphaTo(0, Fade));
    }

    void AddBounty()
    {
        scoreBackground.Sprite = Sprites?.HeroismBackgroundExtra;
        // The sum is only displayed and points keeps its value, so playing the bounty again does
        // not add the bonus twice.
        ExpeditionsViewHelper.SetScore(score, points + Expeditions.BountyBonus);
        score.Color = ColorProvider.FontColors.Default;
    }

    /// <summary>The chosen one leaps and turns round once.</summary>
    public Sequence GetDisappearSequence(bool clicked)
    {
        canvasGroup.Interactable = false;
        var leaving = new Sequence().Append(canvasGroup.AlphaTo(0, DisappearAnimationDuration));
        // The joined tweens run alongside the fade. The turn ends at 359 degrees because 360 is
        // the same heading as 0.
        return !clicked ? leaving : leaving
            .Join(encounterImage.Rect.MoveAnchoredTo(new(0, ClickedJumpHeight), DisappearAnimationDuration))
            .Join(encounterImage.Rect.TurnTo(new(0, 359, 0), DisappearAnimationDuration));
    }
}
