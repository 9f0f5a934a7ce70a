/*
 * Lays a copy of a slot's look over the slot while a request runs, and animates that copy once the
 * answer is handled. PrepareForAnimation subscribes to the request and the slot; a failed answer,
 * a touch, a foreign drop or being disabled leads to Interrupt, which is also the normal end of
 * both effects. slotReference marks the component as busy, and Interrupt clears it and returns the
 * component to its idle state for reuse.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>
/// Covers a slot with its old look while a request about its item is under way, then plays the effect and reveals what the answer left there.
/// </summary>
public sealed class AnimatedItemSlot : Component
{
    const float ShineWidth = 0.164f, ShineFactor = 1.5f, ShineOffset = -0.25f;

    static readonly Color redColor = new(205 / 255f, 17 / 255f, 22 / 255f);

    [Bound] Image slotImage = null!;
    [Bound] CanvasGroup itemCanvasGroup = null!;
    [Bound] DraggableItemView itemView = null!;

    Sequence? currentSequence;
    ARequest? itemUpdateRequest;
    Slot? slotReference;
    ItemAnimationType animationType;
    Material? glintMaterial;

    /// <summary>Only the item, where a drag let it go.</summary>
    public bool ShowNoSlot { get; set; }

    /// <summary>Only the empty place.</summary>
    public bool ShowNoItem { get; set; }

    public bool IsIdle => slotReference == null;

    /// <param name="alternativeReferencePosition">What to lie over instead of the slot.</param>
    public void PrepareForAnimation(ARequest request, ItemAnimationType type, Slot slot, RectTransform? alternativeReferencePosition = null)
    {
        // Call this only while IsIdle. The fields hold a single slot and request, and overwriting
        // them would leave the earlier handlers attached with no way to remove them.
        itemUpdateRequest = request;
        animationType = type;
        slotReference = slot;
        Cover(alternativeReferencePosition ?? slot.Rect);
        // ShowNoSlot and ShowNoItem are read here, so they must be set before the call.
        MirrorLookOf(slot);
        request.Ended += OnRequestEnded;
        request.OnResponseHandled += OnResponseHandled;
        slot.OnBeginDrag += OnSlotTouched;
        slot.OnPointerDown += OnSlotTouched;
        slot.OnSuccessfulDrop += OnSlotDroppedOn;
        Object.Active = true;
    }

    /// <summary>Ends the waiting or the effect at once.</summary>
    public void Interrupt()
    {
        if (slotReference is not { } slot) return;
        // Cleared first, because deactivating the object below calls OnDisabled and so Interrupt
        // again, which then returns at the guard.
        slotReference = null;
        slot.OnBeginDrag -= OnSlotTouched;
        slot.OnPointerDown -= OnSlotTouched;
        slot.OnSuccessfulDrop -= OnSlotDroppedOn;
        // Removing a handler that was not added does nothing, so this also fits an interruption
        // during the wait.
        slot.OnInsertedItem -= OnSlotFilled;
        ForgetRequest();
        currentSequence?.Kill();
        currentSequence = null;
        // An effect can be cut off at any moment, so opacity, scale and material go back to their
        // resting values here.
        itemCanvasGroup.Alpha = 1;
        itemCanvasGroup.Rect.LocalScale = Vector3.One;
        itemView.Image.Material = MaterialProvider.DefaultUI;
        // Both switches hold for one animation and have to be set anew for the next.
        ShowNoSlot = ShowNoItem = false;
        Object.Active = false;
    }

    protected override void OnDisabled() => Interrupt();

    void OnSlotTouched(PointerEvent e, Slot slot) => Interrupt();

    void OnSlotFilled(Slot slot) => Interrupt();

    /// <summary>The drop that asked for this effect does not end it.</summary>
    void OnSlotDroppedOn(DraggedItem dragged)
    {
        if (dragged.OriginSlot != slotReference) Interrupt();
    }

    void OnRequestEnded(Response? response)
    {
        // No answer counts as failure. On success the cover stays until OnResponseHandled starts
        // the effect.
        if (response is not { Success: true }) Interrupt();
    }

    void OnResponseHandled(Response response)
    {
        ForgetRequest();
        if (slotReference == null) return;
        // An item inserted during the wait does not end the cover; from here on it does.
        slotReference.OnInsertedItem += OnSlotFilled;
        currentSequence = (animationType == ItemAnimationType.Destructive ? Destroying() : Improving()).OnComplete(Interrupt);
    }

    void ForgetRequest()
    {
        itemUpdateRequest?.Ended -= OnRequestEnded;
        itemUpdateRequest?.OnResponseHandled -= OnResponseHandled;
        itemUpdateRequest = null;
    }

    void Cover(RectTransform place)
    {
        // Anchors and position are relative to the parent, so the cover must share it before
        // copying them. As last sibling it is drawn over the slot.
        Rect.SetParent(place.Parent, keepWorldPosition: false);
        Rect.SetAsLast();
        Rect.AnchorMin = place.AnchorMin;
        Rect.AnchorMax = place.AnchorMax;
        Rect.Pivot = place.Pivot;
        Rect.SizeDelta = place.SizeDelta;
        Rect.AnchoredPosition = place.AnchoredPosition;
    }

    void MirrorLookOf(Slot slot)
    {
        slotImage.Enabled = !ShowNoSlot && slot.View != null;
        slotImage.Sprite = ShowNoItem ? SpriteProvider.DefaultItemSlot : slot.View?.Image.Sprite;
        itemCanvasGroup.Object.Active = !ShowNoItem && slot.HasItem;
        if (!slot.HasItem) return;
        itemView.UpdateView(slot.Item);
        itemView.MirrorInfosOf(slot.DragItem.DraggableItemView);
    }

    Sequence Destroying()
    {
        itemView.SetColor(redColor);
        itemView.ShowStateImage(false);
        itemView.ShowResourceInfos(false);
        // Grows until 0.2, then shrinks until 0.5. The fade starts at 0.35 and also ends at 0.5,
        // so the item vanishes as the shrinking stops.
        return new Sequence()
            .Insert(0, Swell(1.5f, 0.2))
            .Insert(0.2, Settle(0.65f, 0.3))
            .Insert(0.35, itemCanvasGroup.AlphaTo(0, 0.15));
    }

    Sequence Improving()
    {
        // A copy, so that moving the glint does not change the shared material. It is made once
        // and kept for later effects.
        glintMaterial ??= MaterialProvider.Glint.Copy();
        GlintHelper.UpdateGlintWidth(glintMaterial, ShineWidth);
        Shine(0);
        itemView.Image.Material = glintMaterial;
        // The glint runs from 0.1 to 0.38, when the default material returns and the second
        // swelling starts. The item is invisible from 0.58, which hides the change to its new
        // look, and fades back in from 0.7 to 0.75.
        return new Sequence()
            .Insert(0, Swell(1.2f, 0.2))
            .Insert(0.2, Settle(1, 0.1))
            .Insert(0.1, Tween.Float(() => 0, Shine, 1, 0.28))
            .Call(0.38, () => itemView.Image.Material = MaterialProvider.DefaultUI)
            .Insert(0.38, Swell(1.6f, 0.2))
            .Insert(0.53, itemCanvasGroup.AlphaTo(0, 0.05))
            .Call(0.58, ShowNewLook)
            .Insert(0.7, Settle(1, 0.05))
            .Insert(0.7, itemCanvasGroup.AlphaTo(1, 0.05));
    }

    void ShowNewLook()
    {
        // The slot may be empty by now, and then there is no new look to reveal.
        if (slotReference is { HasItem: true }) MirrorLookOf(slotReference);
        else Interrupt();
    }

    void Shine(float progress) => GlintHelper.UpdateGlintByPercentage(glintMaterial, progress, ShineFactor, ShineOffset);

    Tween Swell(float scale, double seconds) => itemCanvasGroup.Rect.ScaleTo(scale, seconds).SetEase(Ease.InCirc);

    Tween Settle(float scale, double seconds) => itemCanvasGroup.Rect.ScaleTo(scale, seconds).SetEase(Ease.OutCirc);
}
