/*
 * Handles hover and clicks for the small offer pictures. Entering sets isSelected and the glint,
 * and OnUpdate then scales the picture along a sine wave. Leaving and being disabled both end in
 * Deselect, which restores flag, material and size together.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A small picture of an offer, which glints and pulses under the pointer.</summary>
public abstract class AOfferItem : Component, IHover, IOfferItem
{
    const float PulseSpeed = 3;

    [Bound] protected Image background = null!;
    [Bound] protected Image itemImage = null!;

    bool isSelected;

    public event Action? Clicked;

    protected virtual float AdditionalHoverScale => 0.12f;

    public void OnOfferClicked() => Clicked?.Invoke();

    public void OnPointerEnter(PointerEvent e) => (isSelected, itemImage.Material) = (true, MaterialProvider.Glint);

    public void OnPointerExit(PointerEvent e) => Deselect();

    /// <summary>
    /// An item hidden under the pointer could otherwise still be selected when it is shown again.
    /// </summary>
    protected override void OnDisabled() => Deselect();

    protected override void OnUpdate()
    {
        // With a scale of 0.12 the size swings between 0.88 and 1.12.
        if (isSelected) itemImage.Rect.LocalScale = new(1 + (float)Math.Sin(PulseSpeed * Time.Now) * AdditionalHoverScale);
    }

    void Deselect()
    {
        isSelected = false;
        itemImage.Material = MaterialProvider.DefaultUI;
        itemImage.Rect.LocalScale = new(1);
    }
}
