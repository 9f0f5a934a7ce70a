namespace KestroGames.Varnquist.View.Components;

/// <summary>The picture of a building: grey until it is bought, and marked by the merchant's upgrades. The completed game shows only these.</summary>
public sealed class IdleGameIcon : Component
{
    [Bound] GrayscaleImage icon = null!;
    [Bound] Image iconGold = null!;
    [Bound] SpeedEffect speedEffect = null!;
    [Bound] ToolTip iconsTooltips = null!;

    /// <summary>The building's name, and after a line break what it does.</summary>
    public static string TextIDOf(int index) => $"idle_game_item_{index + 1}";

    public static string NameOf(int index) => LocaProvider.Localize(TextIDOf(index)).CutOffAtSpecialChar();

    public void Show(ArenaManager manager, int index, MetalPools pools)
    {
        long moneyUpgrade = manager.MoneyUpgrade[index];
        bool isGrey = manager.Level[index] == 0;
        icon.Sprite = iconGold.Sprite = IdleGameShopSprites.Loaded.GetShopItem(index + 1);
        if (icon.IsGrayscale != isGrey) icon.IsGrayscale = isGrey;
        icon.Object.Active = moneyUpgrade < MetalPools.Gold;
        iconGold.Object.Active = moneyUpgrade >= MetalPools.Gold;
        pools.Coat(iconGold, moneyUpgrade);
        speedEffect.IsActive = manager.SpeedUpgrade[index] > 0;
        iconsTooltips.ToolTipTextID = TextIDOf(index);
    }
}
