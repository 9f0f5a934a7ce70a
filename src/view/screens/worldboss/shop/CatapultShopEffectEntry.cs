/*
 * Fills one entry of the catapult shop from an upgrade offer: Show picks the effect's name and
 * sprite, writes its value as a percentage, marks the selection and sets the tooltip.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>An upgrade on offer. It glows if buying it finishes one of the catapult's.</summary>
public sealed class CatapultShopEffectEntry : Component
{
    [Bound] LocaText effectName = null!;
    [Bound] KestroText effectValue = null!;
    [Bound] SceneObject maxReachedBackground = null!;
    [Bound] SceneObject selection = null!;
    [Bound] Image effectImage = null!;

    public void Show(WbUpgradeOffer offer, List<WbUpgradeBought> bought, bool isSelected, Func<string> costs)
    {
        effectName.TextID = offer.Effect switch
        {
            WbUpgradeEffectType.AttackDamage => "wb_attack_dmg",
            WbUpgradeEffectType.AttackSpeed => "wb_attack_speed",
            WbUpgradeEffectType.CriticalChance => "wb_critchance",
            WbUpgradeEffectType.CriticalDamage => "wb_critdmg",
            _ => "",
        };
        effectImage.Sprite = WbUpgrades.SpriteOf(offer);
        effectValue.Text = offer.UpgradeValue.ToPercentStringOptionalDecimals();
        // Lights up only if an upgrade like this one stands exactly one level below the maximum,
        // so that this purchase would be the last step. With nothing alike bought, or the maximum
        // already reached, it stays off.
        maxReachedBackground.Active = bought.Exists(upgrade => upgrade.IsLike(offer) && upgrade.UpgradeLevel == WorldBoss.UpgradeMaxLevel - 1);
        selection.Active = isSelected;
        WbTexts.Fill(Get<ToolTip>()!, WbUpgrades.NameOf(offer), () => $"{WbUpgrades.Describe(offer)}\n\n{costs()}");
    }
}
