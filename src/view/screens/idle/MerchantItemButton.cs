/*
 * Draws one merchant offer as a button. MerchantScreen calls Show when the offers change, and sets
 * Selected after a click or an arrow key. The choice is kept in no field of its own: the active
 * flag of the glow picture holds it, and OnUpdate reads that each frame to decide whether to
 * wobble.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>One of the merchant's three offers. The selected one wobbles.</summary>
public sealed class MerchantItemButton : KestroButton
{
    const float PulseDepth = 0.05f, PulseSpeed = 5;
    const int HourglassPicture = 3;

    [Bound] Image item = null!;
    [Bound] Image selection = null!;
    [Bound] Image priceTagImage = null!;
    [Bound] KestroText mushroomsText = null!;
    [Bound] LocaText itemTitleText = null!;
    [Bound] KestroText daysText = null!;
    [Bound] SpeedEffect speedEffect = null!;

    public bool Selected
    {
        get => selection.Object.Active;
        set
        {
            var sprites = IdleGameShopSprites.Loaded;
            selection.Object.Active = value;
            selection.Sprite = sprites.PackageGlow;
            Image!.Sprite = value ? sprites.MerchantItemBackgroundHover : sprites.MerchantItemBackground;
            // OnUpdate stops scaling once the button is not selected, so without this reset it
            // would stay at whatever size the wobble had reached.
            speedEffect.Rect.LocalScale = Vector3.One;
        }
    }

    /// <summary>Where there is no offer, there is no button.</summary>
    public void Show(MerchantOffer offer, MetalPools pools)
    {
        Object.Active = offer.Exists;
        if (!offer.Exists) return;
        ShowPicture(offer.Type);
        // Runs for every kind of offer: a metal of None takes off the coat that an earlier offer
        // may have left on the picture.
        pools.Coat(item, offer.Metal);
        speedEffect.IsActive = offer.Type.IsSpeedUpgrade();
        itemTitleText.TextID = offer.TitleID;
        daysText.Text = offer.Detail;
        SetMushrooms(offer);
        var tooltip = Get<ToolTip>()!;
        tooltip.ToolTipTextID = offer.InfoID;
        tooltip.GetValues = () => offer.Names;
    }

    void SetMushrooms(MerchantOffer offer)
    {
        priceTagImage.Sprite = IdleGameShopSprites.Loaded.PriceTag;
        mushroomsText.Text = ResourceLocaHelper.ToCostNumberString(offer.Price, offer.IsAffordable, "<color=\"black\">", "<color=#CD1116FF>")
            + "<sprite=\"symbol_mushroom\" index=1>";
    }

    void ShowPicture(MerchantItemType type)
    {
        // A building index of 0 asks for shop item 1.
        if (type.IsTimeSkip()) ItemSprites.LoadItem(item, new ItemIdentifier(ItemType.Hourglass, HourglassPicture));
        else item.ShowLater()(IdleGameShopSprites.Loaded.GetShopItem(type.BuildingIndex() + 1));
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!Selected) return;
        // Sine minus 1 runs from -2 to 0, so each side shrinks to 0.9 at the least and never grows
        // past 1. Width and height are a quarter turn apart: where the sine is 0 and the cosine 1,
        // the scale is 0.95 by 1.
        var (sin, cos) = MathF.SinCos(PulseSpeed * Time.Wave);
        speedEffect.Rect.LocalScale = new(1 + PulseDepth * (sin - 1), 1 + PulseDepth * (cos - 1), 1);
    }
}
