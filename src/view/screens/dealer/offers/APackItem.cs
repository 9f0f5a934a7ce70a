/*
 * Holds what the large offers share. Dress applies a set of sprites and shows or hides the dealer,
 * OnUpdate animates the stars, and OnOfferClicked passes clicks on. Derived classes fill in the
 * price and set the button's state, on which the clicks depend.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A large offer with a title and a button of its own, at which the dealer may point.</summary>
public abstract class APackItem : Component, IOfferItem
{
    const float StarSpeed = 0.75f;

    [Bound] protected Image finger = null!;
    [Bound] protected LocaText header = null!;
    [Bound] protected KestroText priceLabel = null!;
    [Bound] protected KestroButton buyButton = null!;
    [Bound] Image background = null!;
    [Bound] Image dealer = null!;
    [Bound] UIImageMoveComponent animatedFinger = null!;
    [Bound] LocaText available = null!;
    [Bound] List<Image> starsYellow = [];
    [Bound] List<Image> starsBlue = [];

    public event Action? Clicked;

    public void OnOfferClicked()
    {
        // The button's state rules the whole pack. Clicks on the things inside a SpecialOfferItem
        // come through here too.
        if (buyButton.Interactable) Clicked?.Invoke();
    }

    protected void Dress(SpecialOfferSprites sprites, bool showDealer)
    {
        background.Sprite = sprites.OfferBackground;
        dealer.Sprite = sprites.Dealer;
        header.Color = sprites.HeaderColor;
        available.SetValues("1", "1");
        dealer.Rect.SetSize(sprites.DealerSize);
        dealer.Rect.AnchoredPosition = sprites.DealerPosition;
        animatedFinger.SetStartPosition(sprites.HandStartPosition);
        // The blue stars and the finger come and go with the dealer, so OnUpdate can take the
        // dealer's state for theirs.
        foreach (var part in starsBlue.Append(dealer).Append(finger)) part.Object.Active = showDealer;
    }

    protected override void OnUpdate()
    {
        starsYellow.AnimateStars(Time.Wave * StarSpeed);
        if (dealer.Object.Active) starsBlue.AnimateStars(Time.Wave * StarSpeed);
    }
}
