/*
 * Picks the fill picture and the tooltip of a resource bar by comparing the amount its text shows
 * with Max. Whoever switches AmountTextDisplayOrigin to the secondary amount thereby makes both
 * judge that amount instead.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A store of wood or stone, which shows whether it has room, is full or overflows.</summary>
public sealed class FortressDepotResourceBar : ResourceBar
{
    public ResourceType ResourceType { get; set; } = ResourceType.Wood;
    public Sprite? NonFilledSprite { get; set; }
    public Sprite? ExactlyFilledSprite { get; set; }
    public Sprite? OverFilledSprite { get; set; }

    long ShownAmount => GetBarTypeAmount(AmountTextDisplayOrigin);

    /// <summary>
    /// With a Max of 1000, 999 counts as not filled, 1000 as exactly filled and 1001 as overfilled.
    /// </summary>
    protected override void UpdateFillImage(BarType type) =>
        GetBarType(type)?.Sprite = ShownAmount > Max ? OverFilledSprite : ShownAmount == Max ? ExactlyFilledSprite : NonFilledSprite;

    protected override void SetToolTipText() => tooltip?.GetText ??= () =>
    {
        string fraction = $"{ShownAmount.ToNumberString()} / {Max.ToNumberString()}";
        string name = ResourceLocaHelper.GetResourceTypeDisplayText(ResourceType, useSmall: true);
        return $"{name.MakeWhite()} \n{(ShownAmount > Max ? fraction.MakeRed() : fraction.MakeYellow())}";
    };
}
