/*
 * Fills one pack and keeps its time limit running. SetItemInfo stores the offer first, because the
 * methods it calls for the eyes and the content read it from the property. SetRestriction writes
 * the fixed conditions, while OnUpdate writes the remaining time and switches the button off when
 * it is over.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A pack: what it holds, for whom or how long it is on offer, and its price.</summary>
public sealed class SpecialOfferItem : APackItem
{
    const int HeightWithHeader = 830, HeightWithoutDealer = 605;

    [Bound] SpecialOfferContent contentTemplate = null!;
    [Bound] RectTransform goodsRect = null!;
    [Bound] SpriteFrameAnimation eyes = null!;
    [Bound] KestroText restriction = null!;

    /// <summary>
    /// Grows to the longest content shown so far. Entries are kept for later offers, and SetContent
    /// hides the surplus.
    /// </summary>
    readonly List<SpecialOfferContent> offerContent = [];
    long? shownSeconds;

    public SpecialOffer SpecialOffer { get; private set; } = null!;

    public void SetItemInfo(SpecialOffer offer, string currencyCode, SpecialOfferSprites sprites, bool showDealer)
    {
        SpecialOffer = offer;
        header.TextID = offer.TitleLocaKey;
        Dress(sprites, showDealer);
        SetDealerHeader(showDealer, sprites, OfferSprites.Get<SpecialOfferAnimationSprites>());
        SetContent(sprites.GlowColor);
        // An offer that is neither free nor has a package cannot be bought, and its price label
        // says sold out.
        buyButton.Interactable = offer.IsFree || offer.Package != null;
        if (offer is { IsFree: false, Package: { } package }) IAPLocaHelper.GetPriceString(priceLabel, package.Price, currencyCode);
        else priceLabel.Text = LocaProvider.Localize(offer.IsFree ? "free" : "sold_out");
        SetRestriction(offer.Restriction);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (SpecialOffer.Restriction is not (SpecialOfferRestrictionType.Time, var end)) return;
        // The cast drops fractions, so the value changes once per second and the text is rebuilt
        // only then. With an end of 1000 and a time of 990.7, 10 are left.
        long left = end - (long)GameModelManager.CurrentGameModel.Server.EstimatedServerTime;
        if (left == shownSeconds) return;
        shownSeconds = left;
        string duration = TimeLocaHelper.LocalizeDuration(Math.Max(0, left), showMinuteZeros: true, showReadyText: false);
        restriction.Text = LocaProvider.Localize("time_remaining", duration);
        // At 0 the pack can still be bought, at -1 no longer. This also stops clicks on its
        // contents, through OnOfferClicked in the base class.
        if (left < 0) buyButton.Interactable = false;
    }

    void SetDealerHeader(bool isActive, SpecialOfferSprites sprites, SpecialOfferAnimationSprites animationSprites)
    {
        // The pack is lower without the dealer, and the layout must be marked for the new height
        // to count.
        Rect.WantedSize = Rect.WantedSize with { Y = isActive ? HeightWithHeader : HeightWithoutDealer };
        Rect.MarkLayout();
        finger.Sprite = animationSprites.DealerFinger;
        eyes.Object.Active = isActive && sprites.HasAnimatedEyes;
        // An offer uses its own eyes only if its Id lies in the event range and its sprites
        // include some. Otherwise it gets the common ones.
        eyes.AnimationFrames = SpecialOffer.Id >= SpecialOffer.FirstEventID && sprites.DealerEyes.Count > 0 ? sprites.DealerEyes : animationSprites.DealerEyes;
        // The new list of frames may be shorter than the last, so the animation starts again from
        // 0.
        eyes.CurrentAnimationFrame = 0;
        eyes.Rect.SetSize(sprites.EyeSize);
        eyes.Rect.AnchoredPosition = sprites.EyePosition;
    }

    void SetContent(Color glowColor)
    {
        var contents = SpecialOffer.Content;
        while (offerContent.Count < contents.Count)
        {
            offerContent.Add(Templates.Instantiate(contentTemplate, goodsRect));
            // Subscribed only on creation. Doing it on each setup would raise several clicks for
            // one.
            offerContent[^1].Clicked += OnOfferClicked;
        }
        foreach (var (place, entry) in offerContent.Index())
        {
            entry.Object.Active = place < contents.Count;
            if (place >= contents.Count) continue;
            // Only mushrooms can have an amount without bonus. For other things, or if the offer
            // turns it off, null hides that label.
            bool hasBonus = contents[place].Type == OfferContentType.Mushrooms && !SpecialOffer.DisplayWithoutBonus;
            entry.Setup(contents[place], hasBonus ? SpecialOffer.MushroomPayoutNoSale : null, glowColor, place);
        }
    }

    void SetRestriction(SpecialOfferRestriction rule)
    {
        // Forces the next OnUpdate to run in full. Otherwise a pack set up again within the same
        // second would keep an empty text, and an expired one its enabled button.
        shownSeconds = null;
        // A time limit gives "" here, and the next OnUpdate fills it in.
        restriction.Text = rule.Type switch
        {
            SpecialOfferRestrictionType.Level => LocaProvider.Localize("available_until_level", rule.Value.ToNumberString()),
            SpecialOfferRestrictionType.TutorialProgress => LocaProvider.Localize("available_for_new_players"),
            _ => "",
        };
    }
}
