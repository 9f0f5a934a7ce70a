/*
 * Fills one row of the bill with a picture, a description and, if there is one, a warning behind
 * it.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A line on the dealer's bill.</summary>
public sealed class IAPCheckoutItem : Component
{
    const int MountWeeks = 4;

    [Bound] Image icon = null!;
    [Bound] KestroText amountLabel = null!;

    /// <param name="amount">Of a frame, its type.</param>
    public void Setup(OfferContentType type, int amount, string warning)
    {
        // The helper's result decides whether the picture is visible. A frame counts as visible
        // regardless, because its sprite is fetched separately on the next line.
        icon.Object.Active = IAPIconHelper.SetCheckoutIcon(type, icon) || type == OfferContentType.Frame;
        if (type == OfferContentType.Frame) FrameSpriteHelper.GetFrameSprite(amount, icon.ShowLater());
        amountLabel.Text = Describe(type, amount) + warning;
    }

    /// <summary>
    /// The meaning of the amount depends on the type. It is a count for potions, so 3 gives "3x"
    /// and the name, and a FrameType for frames. Mounts and level-ups ignore it.
    /// </summary>
    static string Describe(OfferContentType type, int amount) => type switch
    {
        OfferContentType.Mount => LocaProvider.Localize("starterpack_mount", MountWeeks.ToNumberString(), IAPLocaHelper.GetMountName()),
        OfferContentType.LifePotion => $"{amount.ToNumberString()}x {LocaProvider.Localize(ItemLocaConstants.LIFE_POTION)}",
        OfferContentType.LevelUp => LocaProvider.Localize("xp_package"),
        OfferContentType.Frame => $"1x {LocaProvider.Localize(IAPLocaHelper.GetFrameNameLocaKey((FrameType)amount))}",
        _ => amount.ToNumberString(),
    };
}
