/*
 * Shows one offer and marks it when it is selected. Init sets what depends on the merchant alone,
 * and Setup fills in the item and clears the selection. Whether the selection object is active is
 * itself the stored state: SetSelectionState switches it, and OnUpdate reads it to wobble the
 * container. Both Init and Setup treat any step other than Special_Merchant as the merchant who
 * pays keys for a mishap.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>One offer of a merchant in the legendary dungeon: a blessing for keys, or keys for a mishap.</summary>
public sealed class DungeonShopOffer : Component
{
    const float WobbleSpeed = 5, WobbleSize = 0.05f;
    static readonly Color BuffSelectionColor = new(0.1444019f, 0.4152775f, 0.5566038f, 0.8f), DebuffSelectionColor = new(0.7490196f, 0.3686275f, 1, 0.5f);
    static readonly Vector2 BuffPriceLabelPosition = new(-50, -3), BuffKeyIconPosition = new(40, 0);
    static readonly Vector2 DebuffPriceLabelPosition = new(40, -3), DebuffKeyIconPosition = new(-50, 0);

    [Bound] LocaText nameText = null!;
    [Bound] KestroText descriptionText = null!, costsText = null!;
    [Bound] Image keyImage = null!, container = null!, buffIcon = null!, selection = null!;

    static DotBuffSprites BuffSprites => ContentManager.GetContent<DotBuffSprites>()!;

    /// <summary>Takes on the look of one of the two merchants.</summary>
    public void Init(DungeonStep shopType)
    {
        bool isBuff = shopType == DungeonStep.Special_Merchant;
        container.Sprite = isBuff ? BuffSprites.EmptyBuffSlot : BuffSprites.EmptyDebuffSlot;
        costsText.Align = isBuff ? TextAlign.Right : TextAlign.Left;
        costsText.Rect.AnchoredPosition = isBuff ? BuffPriceLabelPosition : DebuffPriceLabelPosition;
        keyImage.Rect.AnchoredPosition = isBuff ? BuffKeyIconPosition : DebuffKeyIconPosition;
        selection.Color = isBuff ? BuffSelectionColor : DebuffSelectionColor;
    }

    public void Setup(DungeonMerchantItem item, int keysOwned, DungeonStep shopType)
    {
        bool isBuff = shopType == DungeonStep.Special_Merchant;
        nameText.TextID = DotLocaHelper.GetBuffNameID(item.Type);
        descriptionText.Text = DotLocaHelper.GetBuffDescription(item);
        buffIcon.Sprite = BuffSprites.GetBuffSprite(item.Type);
        // A price of 3 reads "3" for a blessing and "+3" for a mishap, where the keys are gained.
        costsText.Text = (isBuff ? "" : "+") + item.KeyPrice.ToNumberString();
        // Only a blessing can be too dear, and owning exactly the price is enough.
        costsText.Color = isBuff && keysOwned < item.KeyPrice ? ColorProvider.FontColors.RedLight : Color.White;
        SetSelectionState(false);
    }

    public void SetSelectionState(bool isSelected)
    {
        selection.Object.Active = isSelected;
        // OnUpdate leaves the scale alone once the selection is off, so without this the container
        // would stay frozen in mid-wobble.
        if (!isSelected) container.Rect.LocalScale = Vector3.One;
    }

    protected override void OnUpdate()
    {
        if (!selection.Object.Active) return;
        var (sin, cos) = MathF.SinCos(WobbleSpeed * Time.Wave);
        // Subtracting 1 keeps both factors between 0.9 and 1, so the container never outgrows its
        // normal size. Sine and cosine are a quarter turn apart: at full width (sine 1, cosine 0)
        // the height is 0.95.
        container.Rect.LocalScale = new(1 + WobbleSize * (sin - 1), 1 + WobbleSize * (cos - 1), 1);
    }
}
