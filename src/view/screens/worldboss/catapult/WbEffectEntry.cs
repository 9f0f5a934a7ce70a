/*
 * Paints one catapult slot from an upgrade and a flag that says whether it acts now, switching the
 * slot's parts on or off before it fills them.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A slot of the catapult. An upgrade that does not act now is grey.</summary>
public sealed class WbEffectEntry : Component
{
    static readonly Color Inactive = new(0.5f, 0.5f, 0.5f);

    [Bound] Image maxEffect = null!;
    [Bound] Image effectImage = null!;
    [Bound] KestroText effectLevel = null!;

    public void Show(WbUpgradeBought upgrade, bool isActive)
    {
        var toolTip = Get<ToolTip>()!;
        bool isFilled = upgrade.Effect != WbUpgradeEffectType.None;
        // An empty slot keeps the normal frame even when isActive is false; the inactive frame is
        // for a filled slot that does not act.
        Get<Image>()!.Sprite = isActive || !isFilled ? UIAssetProvider.UiContainerStraightSmall : UIAssetProvider.UiContainerStraightSmallInactive;
        maxEffect.Object.Active = isFilled && upgrade.IsMaxEffectReached;
        effectImage.Object.Active = effectLevel.Object.Active = toolTip.Enabled = isFilled;
        // The hidden parts keep their old picture and text, which the next filled upgrade
        // overwrites.
        if (!isFilled) return;
        maxEffect.Color = effectImage.Color = effectLevel.Color = isActive ? Color.White : Inactive;
        effectImage.Sprite = WbUpgrades.SpriteOf(upgrade);
        effectLevel.Text = ((int)upgrade.UpgradeLevel).ToNumberString();
        WbTexts.Fill(toolTip, $"{WbUpgrades.NameOf(upgrade)} ({upgrade.UpgradeLevel})", () => WbUpgrades.Describe(upgrade));
    }
}
