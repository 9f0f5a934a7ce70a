/*
 * Draws a building and its sign from button data that it is subscribed to while enabled. A change
 * of state ends in SetBuildingLocked through the locked and normal overrides, and also reaches the
 * optional ITownFeature. ShowUnlockAnimation leaves that path for a while: it unsubscribes and
 * holds the locked look until EndUnlocking subscribes again and redraws.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A building of the town, with its sign. It shows what its entry in the menu shows.</summary>
public class TownNavigationButton : NavigationButton
{
    [Bound] protected HighlightedImage highlightedImage = null!;
    [Bound] protected CanvasGroup pin = null!;
    [Bound] LocaText titleText = null!;
    [Bound] Image rayImage = null!;
    [Bound] SceneObject? decoration;
    [Bound] LightFxHover? doorLight;

    ITownFeature? townFeature;
    TownUnlockAnimation? unlockAnimation;

    /// <summary>Gets the section that the building stands for at the moment.</summary>
    public Action<NavigationSection>? OnClickAction { get; set; }

    public override LocaText Title => titleText;
    public Image Image => highlightedImage;
    public RectTransform BuildingRectTransform => highlightedImage.Rect;
    public RectTransform PinRectTransform => pin.Rect;
    public RectTransform RayRectTransform => rayImage.Rect;
    public bool IsInUnlockAnimation => unlockAnimation != null;
    /// <summary>
    /// Looked up at first use and then kept. A building without a feature repeats the lookup each
    /// time, as null is not remembered.
    /// </summary>
    public ITownFeature? TownFeature => townFeature ??= Get<ITownFeature>();

    public override bool Interactable
    {
        get => base.Interactable;
        set
        {
            base.Interactable = value;
            if (doorLight != null) doorLight.IsActive = value;
        }
    }

    public void OnClicked() => OnClickAction?.Invoke(ViewSection);

    public void UpdateSprite(Sprite sprite) => highlightedImage.Sprite = sprite;

    /// <summary>As if the pointer were on it.</summary>
    public void SimulateHoverState(bool highlight)
    {
        var pointer = new PointerEvent { Position = Pointer.Position };
        if (highlight)
        {
            kestroButton.OnPointerEnter(pointer);
            doorLight?.OnPointerEnter(pointer);
        }
        else
        {
            kestroButton.OnPointerExit(pointer);
            doorLight?.OnPointerExit(pointer);
        }
    }

    public virtual void SetBuildingLocked(bool locked)
    {
        highlightedImage.Highlighted = false;
        highlightedImage.Color = locked ? DisabledColor : EnabledColor;
        if (decoration != null) decoration.Active = !locked;
        if (doorLight?.LightFxImage is { } light) light.Object.Active = !locked;
    }

    // ---- unlocking

    /// <summary>The lock breaks off the sign. Until then the building looks as if it were still closed.</summary>
    public void ShowUnlockAnimation(Sprite? unlockGlowSprite, Action? onAfterBuildingUnlocked)
    {
        // Without a lock icon nothing plays and the callback is not invoked.
        if (lockIcon == null) return;
        // Otherwise a change in the data could redraw the building as open while its lock is still
        // breaking.
        UnsubscribeFromButtonData();
        ShowLockedState();
        icon.Color = DisabledColor;
        toolTip.Enabled = false;
        // Revealed draws the real state while still unsubscribed; Ended cleans up first, so the
        // callback meets a building that works normally again.
        unlockAnimation = new(lockIcon, icon, unlockGlowSprite, Revealed: () =>
        {
            ShowRays();
            OnStateChanged();
        }, Ended: () =>
        {
            EndUnlocking();
            onAfterBuildingUnlocked?.Invoke();
        });
        unlockAnimation.Start();
    }

    void ShowRays()
    {
        const float RiseSeconds = 0.5f, TurnDegrees = 30, TurnSeconds = 6;
        rayImage.Object.Active = true;
        rayImage.Rect.LocalScale = Vector3.Zero;
        rayImage.Rect.LocalAngles = default;
        rayImage.Rect.ScaleTo(1, RiseSeconds).SetEase(Ease.OutBack);
        rayImage.Rect.TurnTo(new(0, 0, TurnDegrees), TurnSeconds).SetEase(Ease.OutSine);
    }

    void EndUnlocking()
    {
        // OnDisabled calls this whether or not an animation runs; without this check it would
        // subscribe a second time.
        if (unlockAnimation == null) return;
        unlockAnimation.Restore();
        unlockAnimation = null;
        toolTip.Enabled = true;
        SubscribeToButtonData();
        OnStateChanged();
    }

    // ---- states

    protected override void OnWake()
    {
        if (!kestroButton.HighlightedImages.Contains(highlightedImage)) kestroButton.HighlightedImages.Add(highlightedImage);
        pin.Get<TownPin>()!.Button = kestroButton;
        StandOnGround();
    }

    protected override void OnEnabled()
    {
        pin.Object.Active = true;
        SubscribeToButtonData();
        OnStateChanged();
    }

    /// <summary>Whatever was going on is over when the town is seen again.</summary>
    protected override void OnDisabled()
    {
        pin.Object.Active = false;
        doorLight?.Hide();
        // Must come before UnsubscribeFromButtonData, because it may subscribe again; the other
        // way round a disabled building would stay subscribed.
        EndUnlocking();
        rayImage.Object.Active = false;
        UnsubscribeFromButtonData();
    }

    /// <summary>The building's place is where its picture touches the ground; the sign stands in the middle before it.</summary>
    protected virtual void StandOnGround()
    {
        if (Image.Sprite is not { } sprite) return;
        // Small pictures take the place of the full ones.
        Image.AdjustSizeAndPivotToMatchSprite(1);
        // Distance from the pivot to the middle of the picture: a pivot at 0.25 of a width of 400
        // gives 100 to the right. The moves below are relative, so a second call would shift the
        // sign again.
        float middle = (0.5f - sprite.Pivot.X) * sprite.Size.X;
        pin.Rect.AddX(middle);
        rayImage.Rect.AnchoredPosition += new Vector2(middle, (0.5f - sprite.Pivot.Y) * sprite.Size.Y);
    }

    public override void SetTitleText()
    {
        base.SetTitleText();
        FitSign();
    }

    void FitSign()
    {
        const float ShortestSign = 150, BesideText = 112;
        // A text 30 wide would need 142 and gets the minimum of 150; one 100 wide gets 212.
        pin.Rect.SetWidth(MathF.Max(ShortestSign, titleText.PreferredSize().X + BesideText));
    }

    public void HideToolTip(bool hidden) => toolTip.ForceHide = hidden;

    /// <summary>The words stand above the roof: below them the building is seen lighting up.</summary>
    protected override void SetTooltip()
    {
        base.SetTooltip();
        var house = BuildingRectTransform;
        // Foot and roof of the house are both taken through screen space into the tooltip's frame,
        // since the two may be scaled differently. If either cannot be converted, the tooltip
        // stays as the base class left it.
        if (toolTip.Frame is not { } frame || !frame.ToLocal(house.ToScreen(Vector2.Zero), out var ground)
            || !frame.ToLocal(house.ToScreen(new(house.Rect.Center.X, house.Rect.Top)), out var roof)) return;
        toolTip.DynamicMode = false;
        toolTip.Offset = roof - ground;
    }

    protected override void UpdateDisplayState()
    {
        base.UpdateDisplayState();
        TownFeature?.OnStateUpdate(NavigationButtonData);
    }

    protected override void ShowLockedState()
    {
        base.ShowLockedState();
        SetBuildingLocked(true);
    }

    protected override void ShowNormalState()
    {
        base.ShowNormalState();
        SetBuildingLocked(false);
    }

    protected override void ExecuteHighlightTownBuildingCommand(bool highlight) { }
}
