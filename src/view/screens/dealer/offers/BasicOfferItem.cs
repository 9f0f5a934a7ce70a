/*
 * Shows one mushroom package in the shop. SetItemInfo writes each label and sprite anew, because
 * the list reuses its items for other packages.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A mushroom package. During a sale it has a badge, and the usual amount is struck out.</summary>
public sealed class BasicOfferItem : AOfferItem
{
    [Bound] KestroText payoutLabel = null!;
    [Bound] KestroText noBonusPayoutLabel = null!;
    [Bound] KestroText priceLabel = null!;
    [Bound] Image bonusBadge = null!;
    [Bound] KestroText bonusPercentageLabel = null!;

    /// <summary>
    /// Null until SetItemInfo has run, so TitleLocaKey must not be read before that.
    /// </summary>
    public PaymentPackage Package { get; private set; } = null!;
    public string TitleLocaKey => IAPLocaHelper.GetBasicOfferNameKey(Package.Mushrooms);

    public void SetItemInfo(PaymentPackage package, string currencyCode, int bonusPercentage, BasicOfferSprites sprites)
    {
        // At 0 percent the main label shows the plain amount, and the badge and second amount are
        // hidden. At 50 the main label shows MushroomsWithBonus, and the plain amount moves to the
        // second label.
        bool hasBonus = bonusPercentage > 0;
        Package = package;
        payoutLabel.Text = ResourceLocaHelper.LocalizeMushroomsGuildTournament(hasBonus ? package.MushroomsWithBonus : package.Mushrooms);
        noBonusPayoutLabel.Text = package.Mushrooms.ToNumberString();
        bonusPercentageLabel.Text = bonusPercentage.ToPercentString();
        noBonusPayoutLabel.Object.Active = bonusBadge.Object.Active = hasBonus;
        IAPLocaHelper.GetPriceString(priceLabel, package.Price, currencyCode);
        bonusBadge.Sprite = sprites.BonusBadge;
        background.Sprite = sprites.BasicOfferBackground;
        itemImage.Sprite = sprites.GetMushroomGuy(package.Mushrooms);
    }
}
